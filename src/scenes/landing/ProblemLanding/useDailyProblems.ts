import { useEffect, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { listOf } from '@/domain/records/listOf';
import type { ProblemGroup } from '@/domain/records/user';
import { useLater } from '@/lib/useLater';
import { AppColors } from '@/theme';

/** What troubles many women in her programme, in her language; what the server can't tell leaves it as it is. */
export function useDailyProblems(language?: string, programme?: string) {
  const [groups, setGroups] = useState<ProblemGroup[]>([]);
  const [loadedFor, setLoadedFor] = useState<string | null>(null);
  const later = useLater();
  const wanted = `${language} ${programme}`;

  useEffect(() => {
    let isCurrent = true;
    void loadUserInfo({ memory: 'no', endsOn: [] }).then((answer) => {
      if (!isCurrent) return;
      setLoadedFor(wanted);
      if (typeof answer === 'string') return;
      if (answer.status !== 200) {
        later(200, () => fireSnackbar(messageOf(answer), AppColors.red_color));
      } else if (answer.data?.dailyProblem !== undefined) setGroups(listOf(answer.data.dailyProblem));
    });
    return () => {
      isCurrent = false;
    };
  }, [wanted, later]);

  return { groups, isLoading: loadedFor !== wanted };
}
