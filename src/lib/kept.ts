import { LocalStore } from '@/platform/stores';

// For values that the app can do without: a store that fails stops nobody.

/** What is stored under the key; "" where nothing is, or where it can't be read. */
export const kept = (key: string): Promise<string> => LocalStore.get(key).catch(() => '');

export const keep = (key: string, value: string): Promise<void> =>
  LocalStore.set(key, value).catch(() => undefined);
