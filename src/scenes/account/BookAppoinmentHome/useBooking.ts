import { useState } from 'react';

import { getAppoinmentScheduleList, userBookAppoinment } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { useAccountCall } from '@/core/session/session';
import { useAnswer } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import type { Day } from '@/domain/day';
import type { AppointmentSlot } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { inTurn } from '@/lib/inTurn';
import { AppColors } from '@/theme';

interface Options {
  userKey?: Num;
  agentKey: string;
  /** The appointment that gets another time, "" for a new one. */
  moved: Num;
  onBooked(): void;
}

/** A day, one of its free times, and the appointment made of both. */
export function useBooking({ userKey, agentKey, moved, onBooked }: Options) {
  const [date, setDate] = useState<Day>('');
  const loaded = useAnswer(
    (token) => getAppoinmentScheduleList(agentKey, date, moved, token),
    ({ data }) => data,
    { about: date, isWanted: !!date },
  );
  const slots = loaded.value ?? [];
  const [selectedTime, setSelectedTime] = useState<string>();
  const { busy, run } = useAccountCall();
  const [isBooked, setBooked] = useState(false);
  // The same time of another day stays chosen where it is free there too.
  const chosen = slots.find(({ appointment_time }) => appointment_time === selectedTime);

  const send = async (appointment_key: Num) => {
    // Her list waits for it, should she go back before the answer.
    const answer = await run((user) =>
      inTurn('appointments', () =>
        userBookAppoinment(userKey ?? user.user_key, agentKey, date, appointment_key, moved, user.token),
      ),
    );
    // Another may have been faster: what is free now?
    if (!answer) return void loaded.retry();
    setBooked(true);
    setTimeout(() => fireSnackbar(answer.message), 100);
    setTimeout(onBooked, 300);
  };
  const book = () =>
    void whenOnline(() => {
      // The screen stays for a moment after the answer: a second press must not book once more.
      if (isBooked) return;
      const key = chosen?.appointment_key;
      if (key === undefined) fireSnackbar('please select booking date first', AppColors.red_color);
      else void send(key);
    });

  const choose = ({ appointment_time }: AppointmentSlot) => setSelectedTime(appointment_time);
  const pickDate = (day: Day) => (day === date ? void loaded.retry() : setDate(day));
  return { date, slots, loaded, chosen, busy, choose, pickDate, book };
}
