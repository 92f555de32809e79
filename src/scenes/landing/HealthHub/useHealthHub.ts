import { useState } from 'react';

import { delete_health_hub_api, get_health_hubs_api } from '@/api/healthHub';
import type { Num } from '@/domain/records/envelope';
import type { Doctor, UpcomingAppointment } from '@/domain/records/healthHub';
import { listOf, recordOf } from '@/domain/records/listOf';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useLater } from '@/lib/useLater';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

import { noMedicine, readMedicine } from './medicine';
import { whileOnline } from './whileOnline';

/** The screen has slid in by then. */
const startsAfter = 300;

/** Her doctors, her next appointment and her medicine. */
export function useHealthHub() {
  const [doctors, setDoctors] = useState<Doctor[]>([]);
  const [visibleDoctors, setVisibleDoctors] = useState(1);
  const [appointment, setAppointment] = useState<UpcomingAppointment | null>(null);
  const [isCardDisabled, setCardDisabled] = usePersistenceState('isCardDisabled', true, 'boolean');
  const [medicine, setMedicine] = useState(noMedicine);
  const [isLoading, setLoading] = useState(true);
  const later = useLater();

  const reload = () =>
    whileOnline(async (token) => {
      const answer = await get_health_hubs_api(token);
      const all = listOf(answer.data);
      if (all.length === 0) return;
      const next = 'upcommingAppointment' in answer ? recordOf(answer.upcommingAppointment) : null;
      setDoctors(all);
      setAppointment(next);
      setCardDisabled(!next);
    });

  const load = async () => {
    await reload();
    setMedicine(await readMedicine().catch(() => medicine));
    setLoading(false);
  };
  useReloadOnFocus(() => later(startsAfter, load));

  const deleteDoctor = (key: Num) =>
    whileOnline(async (token) => {
      const isDeleted = await delete_health_hub_api(key, token);
      if (isDeleted === null) return;
      if (isDeleted) setDoctors((all) => all.filter(({ health_hub_key }) => health_hub_key !== key));
      void reload();
    });

  return {
    doctors,
    visible: doctors.slice(0, visibleDoctors),
    showMore: () => setVisibleDoctors(Math.min(visibleDoctors + 2, doctors.length)),
    deleteDoctor,
    appointment,
    isCardDisabled,
    medicine,
    isLoading,
    reload,
  };
}
