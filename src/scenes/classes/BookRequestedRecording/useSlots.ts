import { useEffect, useEffectEvent, useState } from 'react';

import { getRecordedEventSlots } from '@/api';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { localDay, type Day } from '@/domain/day';
import type { Num } from '@/domain/records/envelope';

/** In place of an hour: the recording can be watched at once. */
export const NOW = 'NOW';

/** The times offered on a day. The day that she chose last counts; one that can't be had leaves the last list. */
export function useSlots(eventKey: Num | undefined, firstDay: Day, onList: () => void) {
  // A record, so that each press asks anew, also one on the same day.
  const [asked, setAsked] = useState({ day: firstDay, isPressed: false });
  const { day } = asked;
  const slots = useAnswer(
    (token) => getRecordedEventSlots(eventKey, day, token),
    ({ data: times = [] }) => ({ day, times: day === localDay(new Date()) ? [NOW, ...times] : times }),
    { isWanted: false, say: itsMessage, onValue: onList },
  );
  const ask = useEffectEvent(slots.retry);
  useEffect(() => {
    if (asked.isPressed) return void ask();
    const timer = setTimeout(() => void ask(), 300);
    return () => clearTimeout(timer);
  }, [asked]);

  return {
    ...slots,
    shownDay: slots.isAsking ? day : (slots.value?.day ?? day),
    choose: (next: Day) => setAsked({ day: next, isPressed: true }),
  };
}
