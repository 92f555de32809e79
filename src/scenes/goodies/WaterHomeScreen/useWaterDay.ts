import { useRef, useState } from 'react';

import { delete_water_count_api, save_water_count_api, water_count_report_api } from '@/api/water';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import { localDay } from '@/domain/day';
import { listOf } from '@/domain/records/listOf';
import { drinkTime, isWithin, totalMl, type WaterRecord } from '@/domain/water';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

/** More than anyone drinks in a day. */
const glassesOfADay = 100;

const isFromToday = (record: WaterRecord) => {
  const today = localDay(new Date());
  return isWithin(record, { from: today, to: today });
};

/** What she has drunk today. A glass counts at once, and is taken back when it can't be saved. */
export function useWaterDay(token: string) {
  const [records, setRecords] = useState<WaterRecord[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  /** Drunk, but not yet in the records. */
  const [unlisted, setUnlisted] = useState(0);
  const newest = useRef(0);
  const { busy, press } = usePress();

  const load = async () => {
    const mine = ++newest.current;
    const answer = await water_count_report_api(0, glassesOfADay, token);
    if (mine !== newest.current) return;
    setFailed(answer.status !== 200);
    if (answer.status !== 200) return;
    setRecords(listOf(answer.data).filter(isFromToday));
    setUnlisted(0);
  };
  useReloadOnFocus(() => void load());

  const add = (ml: number) =>
    press(async () => {
      setUnlisted((before) => before + ml);
      const answer = await save_water_count_api(ml, drinkTime(new Date()), token);
      if (answer.status === 200) {
        await load();
        return true;
      }
      setUnlisted((before) => before - ml);
      fireSnackbar(messageOf(answer));
      return false;
    });

  const remove = (key: string) =>
    press(async () => {
      const answer = await delete_water_count_api(key, token);
      const isGone = answer.status === 200;
      fireSnackbar(isGone ? 'Successfully Deleted Data' : 'Failed to Delete Data');
      if (!isGone) return;
      setRecords((list) => list && list.filter(({ water_counter_key }) => water_counter_key !== key));
      await load();
    });

  return { records, hasFailed, drunk: totalMl(records ?? []) + unlisted, busy, load, add, remove };
}
