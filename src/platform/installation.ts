import { getRandomValues } from 'expo-crypto';
import { Platform } from 'react-native';

import type { OsName } from '@/domain/osName';

import { LocalStore } from './localStore';

const storeKey = '@pn_device_id';

async function findId(): Promise<string> {
  const stored = await LocalStore.get(storeKey).catch(() => '');
  if (stored) return stored;
  const bytes = [...getRandomValues(new Uint8Array(16))];
  const made = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  await LocalStore.set(storeKey, made).catch(() => undefined);
  return made;
}

let id: Promise<string> | undefined;

/** The same text for as long as the app stays installed; never fails. */
export const getDeviceIdPn = (): Promise<string> => (id ??= findId());

/** A browser shows what users install, and reports as the same. */
export const osName: OsName = Platform.OS === 'ios' ? 'ios' : 'android';

export const timeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** What the device tells about itself: an empty text or 0 where it doesn't. */
export interface DeviceFacts {
  osVersion: string;
  modelName: string;
  totalBytes: number;
  freeBytes: number;
}
