import { nativeApplicationVersion } from 'expo-application';
import { modelName, osVersion } from 'expo-device';
import { Paths } from 'expo-file-system';
import { getLocales } from 'expo-localization';
import { getAdvertisingId } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import type { DeviceFacts } from './installation';

export { getDeviceIdPn, osName, timeZone, type DeviceFacts } from './installation';

export const appVersion = nativeApplicationVersion ?? '';

/** The tag of the language that the user prefers, such as "en-IN". */
export const locale = (): string => getLocales()[0].languageTag || (getLocales()[0].languageCode ?? '');

export const deviceFacts = (): DeviceFacts => ({
  osVersion: osVersion ?? '',
  modelName: modelName ?? '',
  totalBytes: Paths.totalDiskSpace,
  freeBytes: Paths.availableDiskSpace,
});

/** `null` where the user has limited ad tracking, and on iOS; fails where the phone has no such service. */
export const advertisingId = async (): Promise<string | null> =>
  Platform.OS === 'ios' ? null : getAdvertisingId();
