import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

import type { Leave } from './ongoing';
import { quietly } from './quietly';

export type Permission = 'CAMERA' | 'SEND_SMS' | 'ACCESS_FINE_LOCATION';

/**
 * Asks her unless the app holds it already. Android shows `why` first where she has refused before; iOS asks by itself, at
 * the moment when the app uses something.
 */
export async function askFor(name: Permission, why?: Rationale): Promise<Leave> {
  if (Platform.OS === 'ios') return 'granted';
  const permission = PermissionsAndroid.PERMISSIONS[name];
  const leave = await quietly(async () =>
    (await PermissionsAndroid.check(permission)) ? 'granted' : PermissionsAndroid.request(permission, why),
  );
  return leave ?? 'denied';
}
