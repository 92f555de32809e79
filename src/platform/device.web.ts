/*
 * Gives the browser's answers about the device: what it doesn't tell is an empty string, zero or
 * `null`, so callers need no case of their own.
 */
import Constants from 'expo-constants';

import type { DeviceFacts } from './installation';

export { getDeviceIdPn, osName, timeZone, type DeviceFacts } from './installation';

export const appVersion = Constants.expoConfig?.version ?? '';

export const locale = (): string => navigator.language;

export const deviceFacts = (): DeviceFacts => ({ osVersion: '', modelName: '', totalBytes: 0, freeBytes: 0 });

export const advertisingId = async (): Promise<string | null> => null;
