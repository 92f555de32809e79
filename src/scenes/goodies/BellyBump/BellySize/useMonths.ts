import { useEffect, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { kept } from '@/lib/kept';
import { LocalStore } from '@/platform/stores';

import { measured, readMonths, type Measure, type MonthRecord } from './months';

const storeKey = 'monthsData';

const loadDataFromStorage = () => kept(storeKey).then(readMonths);

/** The months with her measures; none until the stored ones have been read, so that nothing typed is replaced. */
export function useMonths() {
  const [monthsData, setMonthsData] = useState<MonthRecord[]>([]);
  useEffect(() => void loadDataFromStorage().then(setMonthsData), []);

  const handleInputChange = (id: string, field: Measure, text: string) =>
    setMonthsData((before) =>
      before.map((month) => (month.id === id ? { ...month, [field]: measured(field, text) } : month)),
    );

  /** Keeps what she entered for any month. */
  const handleSubmit = async ({ bellySize, Weight }: MonthRecord) => {
    if (!bellySize || !Weight) return fireSnackbar('Please fill all the data');
    try {
      await LocalStore.set(storeKey, JSON.stringify(monthsData));
      fireSnackbar('Data saved successfully');
    } catch {
      fireSnackbar('Error saving data');
    }
  };

  return { monthsData, handleInputChange, handleSubmit };
}
