import { useEffect, useEffectEvent, useState } from 'react';

import { getRecordedEventSlots } from '@/api';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import type { Day } from '@/domain/day';
import type { Num } from '@/domain/records/envelope';

/** In place of an hour: the recording can be watched at once. */
export const NOW = 'NOW';

/**
 * The times offered on a day, today's to begin with. The day that she chose last counts, until it is over; one that
 * can't be had leaves the last list.
 */
export function useSlots(eventKey: Num | undefined, today: Day, onList: () => void) {
  // A record, so that each press asks anew, also one on the same day.
  const [pressed, setPressed] = useState<{ day: Day } | null>(null);
  const day = pressed && pressed.day > today ? pressed.day : today;
  const slots = useAnswer(
    (token) => getRecordedEventSlots(eventKey, day, token),
    ({ data: times = [] }) => ({ day, times: day === today ? [NOW, ...times] : times }),
    { about: today, opening: 300, say: itsMessage, onValue: onList },
  );
  const ask = useEffectEvent(slots.retry);
  useEffect(() => {
    if (pressed) void ask();
  }, [pressed]);

  return {
    ...slots,
    shownDay: slots.isAsking ? day : (slots.value?.day ?? day),
    choose: (next: Day) => setPressed({ day: next }),
  };
}
