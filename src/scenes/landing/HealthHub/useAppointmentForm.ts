/*
 * Keeps the half-finished appointment and the refs of the three sheets that edit it, and sends it
 * to the server. Opening a sheet for a change first fills the choice from the present appointment.
 * Both book and change go through send, which checks the choice, allows one request at a time,
 * reports the outcome to its caller and then sets the reminder. After success the hub is reloaded.
 */
import { useRef, useState } from 'react';

import { add_health_hub_appointment_api } from '@/api/healthHub';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import type { UpcomingAppointment } from '@/domain/records/healthHub';
import { useLater } from '@/lib/useLater';
import { requestPermission } from '@/platform/notifications';
import { AppColors } from '@/theme';

import { choiceOf, momentOf, noChoice, requestOf, type Choice } from './choice';
import { remindOnlyAt } from './reminder';
import { useHubTexts } from './useHubTexts';
import { whileOnline } from './whileOnline';

/** The new appointment reaches the list a moment after it is booked. */
const reloadsAfter = 300;

interface Hub {
  appointment: UpcomingAppointment | null;
  reload: () => Promise<unknown>;
}

/** What the three sheets share: one choice, which is sent to book an appointment, to change it or to add a note. */
export function useAppointmentForm({ appointment, reload }: Hub) {
  const [choice, setChoice] = useState(noChoice);
  const AppointmentDetails = useRef<BottomSheetRef>(null);
  const AppointmentEdit = useRef<BottomSheetRef>(null);
  const addNote = useRef<BottomSheetRef>(null);
  // A ref and not state: it changes at once, so a second tap before the next render already sees
  // it.
  const isSending = useRef(false);
  const { say } = useHubTexts();
  const later = useLater();

  /** `done` is told whether the server has taken it. */
  const send = async (changed: UpcomingAppointment | null, done: (isSaved: boolean) => void) => {
    // A new appointment goes out without a note. The choice may still hold one that was copied
    // from the present appointment, and the booking sheet doesn't show it.
    const request = requestOf(changed ? choice : { ...choice, note: '' });
    const moment = momentOf(choice);
    if (!request || !moment) return fireSnackbar(say('incomplete'));
    if (isSending.current) return;
    isSending.current = true;
    await whileOnline(async (token) => {
      const { health_hub_appointment_key } = changed ?? {};
      const isSaved = await add_health_hub_appointment_api({ ...request, health_hub_appointment_key }, token);
      // Called before the reminder is set, so she sees the outcome without waiting for it. A
      // failed save ends here and leaves the old reminder in place.
      done(isSaved);
      if (!isSaved) return;
      await remindOnlyAt(moment);
      void requestPermission();
    }).finally(() => (isSending.current = false));
  };

  const book = () =>
    send(null, (isSaved) => {
      // Closes on failure too, but the choice is cleared only after success, so opening the sheet
      // again brings back what she picked.
      AppointmentDetails.current?.close();
      if (!isSaved) return fireSnackbar('Failed to submit data. Please try again.', AppColors.red_color);
      fireSnackbar('Data submitted successfully!');
      setChoice(noChoice);
      later(reloadsAfter, reload);
    });

  const change = () =>
    send(appointment, (isSaved) => {
      // Unlike booking, a failed change leaves the sheet open with her input.
      if (!isSaved) return fireSnackbar('Failed to update data. Please try again.', AppColors.red_color);
      fireSnackbar('Appointment updated successfully!');
      void reload();
      AppointmentEdit.current?.close();
      addNote.current?.close();
    });

  /** What the appointment leaves open stays as the sheets have it. */
  const startFromAppointment = () => {
    const { doctor, day, time, note } = appointment ? choiceOf(appointment) : noChoice;
    const next: Choice = {
      doctor: doctor || choice.doctor,
      day: day || choice.day,
      time: time || choice.time,
      note: note || choice.note,
    };
    // The new state is visible only from the next render, so next is also returned for a caller
    // that must judge it at once.
    setChoice(next);
    return next;
  };

  return {
    choice,
    // Merges into the latest state, not the one from this render, so two picks in quick succession
    // both survive.
    choose: (part: Partial<Choice>) => setChoice((now) => ({ ...now, ...part })),
    AppointmentDetails,
    AppointmentEdit,
    addNote,
    enableCard: () => AppointmentDetails.current?.show(),
    enableEditCard: () => {
      startFromAppointment();
      AppointmentEdit.current?.show();
    },
    enableNoteCard: () => {
      // A note can only be sent with all the rest.
      const isWhole = requestOf(startFromAppointment()) !== null;
      // If the doctor, day or time is missing, the edit sheet opens instead, where she can fill it
      // in.
      (isWhole ? addNote : AppointmentEdit).current?.show();
    },
    book,
    change,
  };
}
