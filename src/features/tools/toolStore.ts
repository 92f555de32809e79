import { fireSnackbar } from '@/components/overlays/snackbar';
import { ReminderKeys } from '@/domain/toolKeys';
import { LocalStore } from '@/platform/stores';

/** What the tools keep on the phone. Every value is a text; a key is stored under its own name. */
const names = [
  // The water calculator
  'WATER_TARGET',
  'WATER_TARGET_COMPLETED',
  'RIBBON_WATER_TARGET', // the target that was celebrated last
  ReminderKeys.hourlyWater,
  'WATER_NOTIFICATION_TIME',
  'WATER_RESET_TOKEN', // in seconds since 1970
  // The walk
  'STEP_GOAL',
  'STEP_COMPLETED',
  'STEP_TIME', // in seconds
  'STEP_ACTIVE',
  'STEP_RESET_TOKEN', // in seconds since 1970
  // Om chanting
  'AUM_TIME', // in minutes
  'AUM_SPEED',
  // JSON: { images: [{ image, shareImageUri }] }, oldest first
  'PHOTO_MEMORY_ARRAY',
  // Kept free for the tools to come
  'BABY_WEEK',
  'BABY_SIZE',
  'SET_USER_DATA',
  'SET_USER_TOKEN',
  'SET_USER_ID',
] as const;

export type ToolKey = (typeof names)[number];

export const ToolKeys = Object.fromEntries(names.map((name) => [name, name])) as {
  [Name in ToolKey]: Name;
};

/** The stored text, "" without one. A store that fails tells her so, and gives null. */
export async function getData({ key }: { key: string }): Promise<string | null> {
  try {
    return await LocalStore.get(key);
  } catch {
    fireSnackbar('Error getting data');
    return null;
  }
}

/** Whether the store has taken it; one that fails tells her so. */
export async function storeData(key: string, value: string): Promise<boolean> {
  try {
    await LocalStore.set(key, value);
    return true;
  } catch {
    fireSnackbar('Error saving data');
    return false;
  }
}
