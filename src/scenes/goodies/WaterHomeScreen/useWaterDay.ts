import { useEffect, useState } from 'react';

import { delete_water_count_api, save_water_count_api, water_count_report_api } from '@/api/water';
import { fireSnackbar, fireToast } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { useAnswer } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import { localDay } from '@/domain/day';
import { list } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { WaterKeys } from '@/domain/toolKeys';
import { dayOfDrink, drinkTime, totalMl, waterRecord, type WaterRecord } from '@/domain/water';
import { keep, kept } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { useNow } from '@/lib/useNow';

import { parsedList } from '../shared/parsedList';

/** More than anyone drinks in a day. */
const glassesOfADay = 100;
/** The next glass slides under her finger: a second tap must not take that one too. */
const lockedFor = 2000;

const ofToday = (records: WaterRecord[], now = new Date()) =>
  records.filter((record) => dayOfDrink(record) === localDay(now));

/** How many glasses of this size she drank in this minute. */
const countOf = (glass: WaterRecord, records: WaterRecord[]) =>
  records.filter(
    ({ water_ml, water_drink_time }) =>
      Number(water_ml) === glass.water_ml && water_drink_time === glass.water_drink_time,
  ).length;

/** The glasses as the server last listed them, also at an earlier visit; null while none of today is known. */
function useKeptRecords() {
  const [records, setRecords] = useState<WaterRecord[] | null>(null);
  useEffect(() => {
    void kept(WaterKeys.records).then((text) => {
      const stored = ofToday(list(waterRecord)(parsedList(text)));
      if (stored.length > 0) setRecords((answered) => answered ?? stored);
    });
  }, []);
  const setWaterRecords = (next: WaterRecord[]) => {
    setRecords(next);
    void keep(WaterKeys.records, JSON.stringify(next));
  };
  return [records, setWaterRecords] as const;
}

/** What she has drunk today. A glass counts at once, and is taken back when it can't be saved. */
export function useWaterDay(token: Token) {
  const [known, setWaterRecords] = useKeptRecords();
  // She may have left the page open since yesterday.
  const now = useNow(60_000);
  const records = known && ofToday(known, now);
  /** On its way to the server. */
  const [unsaved, setUnsaved] = useState(0);
  /** Saved, but not yet in the records. */
  const [saved, setSaved] = useState<WaterRecord[]>([]);
  const unlisted = ofToday(saved, now);
  const [isLocked, setLocked] = useState(false);
  const { busy, press } = usePress();
  const later = useLater();

  const report = useAnswer(
    () => water_count_report_api(0, glassesOfADay, token),
    ({ data = [] }) => ofToday(data),
    {
      onFocus: true,
      onValue: (answered) => {
        setWaterRecords(answered);
        setSaved([]);
      },
    },
  );

  /** Gives what she has drunk with this glass; nothing where it was not saved. */
  const add = (ml: number) =>
    press(async () => {
      const moment = new Date();
      const time = drinkTime(moment);
      const glass = {
        water_counter_key: '',
        water_ml: ml,
        water_drink_time: time,
        created_at: moment.toISOString(),
      };
      const before = [...(records ?? []), ...unlisted];
      setUnsaved(ml);
      const answer = await save_water_count_api(ml, time, token);
      // No answer came: only the list tells whether the server has taken it.
      const found = answer.status === undefined ? await report.retry() : null;
      setUnsaved(0);
      if (answer.status === 200) {
        setSaved((glasses) => [...glasses, glass]);
        const listed = await report.retry();
        return totalMl(listed ?? [...before, glass]);
      }
      if (found && countOf(glass, found) > countOf(glass, before)) return totalMl(found);
      fireSnackbar(messageOf(answer));
      return undefined;
    });

  const remove = (key: string) =>
    press(async () => {
      setLocked(true);
      const answer = await delete_water_count_api(key, token);
      later(lockedFor, () => setLocked(false));
      if (answer.status !== 200) return fireToast('Error', 'Failed to Delete Data');
      fireToast('Success', 'Successfully Deleted Data');
      setWaterRecords((records ?? []).filter(({ water_counter_key }) => water_counter_key !== key));
      await report.retry();
    });

  const drunk = records && totalMl([...records, ...unlisted]) + unsaved;
  return { records, report, drunk, busy, isLocked: isLocked || busy, add, remove };
}
