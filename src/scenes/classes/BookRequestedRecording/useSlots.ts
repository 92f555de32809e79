import { useRef, useState } from 'react';

import { getRecordedEventSlots } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { localDay, type Day } from '@/domain/day';
import type { Num } from '@/domain/records/envelope';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

/** In place of an hour: the recording can be watched at once. */
export const NOW = 'NOW';

interface Slots {
  day: Day;
  times: string[];
}

/** The times offered on a day. The day that she chose last counts; one that can't be had leaves the last list. */
export function useSlots(eventKey: Num | undefined) {
  const [slots, setSlots] = useState<Slots | null>(null);
  const [asked, setAsked] = useState<Day | null>(null);
  const latest = useRef(0);

  const choose = async (day: Day) => {
    const turn = ++latest.current;
    setAsked(day);
    const answer = await whenOnline(async () => {
      const token = (await readUser())?.token ?? '';
      return getRecordedEventSlots(eventKey, day, token).catch(() => ({ status: undefined, message: '' }));
    });
    if (turn !== latest.current) return;
    setAsked(null);
    if (answer?.status === 200) {
      const times = Array.isArray(answer.data) ? answer.data : [];
      setSlots({ day, times: day === localDay(new Date()) ? [NOW, ...times] : times });
    } else if (answer) fireSnackbar(messageOf(answer));
  };
  useReloadOnFocus(() => void choose(slots?.day ?? localDay(new Date())));

  return { slots, shownDay: asked ?? slots?.day ?? localDay(new Date()), isLoading: asked !== null, choose };
}
