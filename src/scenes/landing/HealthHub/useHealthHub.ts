/*
 * Loads the hub from the server and the medicine from the phone, and offers the actions on them.
 * The server's answer gives the doctors and the appointment; whether there is an appointment is
 * also persisted as isCardDisabled. Medicine is read separately, so a failure there leaves the
 * last known one and does not touch the rest.
 */
import { useState } from 'react';

import { delete_health_hub_api, get_health_hubs_api } from '@/api/healthHub';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { useAnswer } from '@/core/useAnswer';
import type { Num } from '@/domain/records/envelope';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

import { noMedicine, readMedicine } from './medicine';
import { whileOnline } from './whileOnline';

/** Her doctors, her next appointment and her medicine. */
export function useHealthHub() {
  const [visibleDoctors, setVisibleDoctors] = useState(1);
  const [isCardDisabled, setCardDisabled] = usePersistenceState('isCardDisabled', true, 'boolean');
  const [medicine, setMedicine] = useState(noMedicine);
  useReloadOnFocus(() => void readMedicine().then(setMedicine, () => undefined));

  const loaded = useAnswer(
    get_health_hubs_api,
    ({ data, upcommingAppointment = null }) => data && { doctors: data, appointment: upcommingAppointment },
    { opening: 300, onFocus: true, onValue: ({ appointment }) => setCardDisabled(!appointment) },
  );
  const { doctors = [], appointment = null } = loaded.value ?? {};

  // On success the doctor is taken out of the loaded list at once, and the reload then brings the
  // server's own state. A refused delete leaves the list alone.
  const deleteDoctor = (key: Num) =>
    whileOnline(async (token) => {
      const isDeleted = await delete_health_hub_api(key, token);
      if (!isDeleted) return fireSnackbar(SOMETHING_WENT_WRONG);
      loaded.change((hub) => ({ ...hub, doctors: hub.doctors.filter((one) => one.health_hub_key !== key) }));
      void loaded.retry();
    });

  return {
    loaded,
    doctors,
    visible: doctors.slice(0, visibleDoctors),
    // Adds two at a time, up to the length of the list: with four doctors she sees 1, then 3, then
    // 4.
    showMore: () => setVisibleDoctors(Math.min(visibleDoctors + 2, doctors.length)),
    deleteDoctor,
    appointment,
    isCardDisabled,
    medicine,
    reload: loaded.retry,
  };
}
