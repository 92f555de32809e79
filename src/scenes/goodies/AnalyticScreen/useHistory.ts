import { useEffect, useRef, useState } from 'react';

import { water_count_report_api } from '@/api/water';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import type { Day } from '@/domain/day';
import { listOf } from '@/domain/records/listOf';
import { goesBackTo, type WaterRecord } from '@/domain/water';

const page = 100;

/** Her drinks, as many as it takes to know all since `from`. */
export function useHistory(token: string | undefined, from: Day | undefined) {
  const [records, setRecords] = useState<WaterRecord[]>([]);
  const [isLoading, setLoading] = useState(Boolean(token));
  const known = useRef<WaterRecord[]>([]);
  const isWhole = useRef(false);

  useEffect(() => {
    let wanted = true;
    const load = async () => {
      while (wanted && token && from && !isWhole.current && !goesBackTo(from, known.current)) {
        setLoading(true);
        const answer = await water_count_report_api(known.current.length, page, token);
        if (!wanted) return;
        if (answer.status !== 200) {
          fireSnackbar(messageOf(answer));
          break;
        }
        const more = listOf(answer.data);
        isWhole.current = more.length < page;
        known.current = [...known.current, ...more];
        setRecords(known.current);
      }
      if (wanted) setLoading(false);
    };
    void Promise.resolve().then(load);
    return () => {
      wanted = false;
    };
  }, [token, from]);

  return { records, isLoading };
}
