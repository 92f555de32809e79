/*
 * Keeps the reminder switch and the chosen hours, and brings the scheduled notifications into line
 * with them. The switch persists by itself, but the hours live in memory until `save` writes them.
 */
import { useEffect, useState } from 'react';

import { ReminderKeys } from '@/domain/toolKeys';
import { replaceWaterReminders } from '@/features/reminders/waterReminders';
import { storeData } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { kept } from '@/lib/kept';
import { requestPermission } from '@/platform/notifications';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

import { nothing, readSelection, timesOf, toggled, type Selection, type Slot } from './times';

const storeKey = 'selectedTimes';

/** The daily reminders to drink: on or off, and at which hours. They change with `save`, or when she turns them off. */
export function useWaterReminders() {
  const [isOn, setOn] = usePersistenceState(ReminderKeys.water, false, 'boolean');
  const [selection, setSelection] = useState<Selection>(nothing);

  // Runs once on mount. Until the stored hours arrive, the selection is empty.
  useEffect(() => void kept(storeKey).then((stored) => setSelection(readSelection(stored))), []);

  const toggleSwitch = () => {
    setOn(!isOn);
    // `isOn` is still the value from before the press, so this is the way on: it asks for
    // permission and schedules nothing yet.
    if (!isOn) return void requestPermission();
    setSelection(nothing);
    void quietly(() => LocalStore.remove(storeKey));
    void replaceWaterReminders([]);
  };
  // Storing comes first, and a failed write leaves the earlier schedule untouched.
  const save = async () => {
    const isStored = await storeData(storeKey, JSON.stringify(selection));
    if (isStored) await replaceWaterReminders(timesOf(selection));
    return isStored;
  };

  return {
    isOn,
    selection,
    toggleSwitch,
    // Works from the latest selection, so two quick presses both count.
    choose: (slot: Slot, time: string) => setSelection((now) => toggled(now, slot, time)),
    save,
  };
}
