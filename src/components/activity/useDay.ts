/*
 * Reads the activity list from the global state and gives back a function that marks an entry of
 * it done there.
 */
import { getGlobal, setAppModuleData, setLoadActivityModuleFromDetail, useGlobal } from '@/app/globalState';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';

/** The day's shared list as the activity screens need it. */
export function useDay(_day: Num) {
  const items = listOf(useGlobal('appModuleData')?.appModuleDataRes.data);

  const markDone = (moduleKey: Num | undefined) => {
    // Read at the time of the call, not of the render, so that a late call builds on the newest
    // list.
    const answer = getGlobal('appModuleData')?.appModuleDataRes;
    if (!answer) return;
    const data = listOf(answer.data).map((item) =>
      String(item.module_key) === String(moduleKey) ? { ...item, is_done: 1 } : item,
    );
    setAppModuleData({ appModuleDataRes: { ...answer, data } });
    setLoadActivityModuleFromDetail({ loadActivityModuleFromDetail: true });
  };

  return { items, markDone };
}
