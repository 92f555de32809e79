import { PermissionsAndroid, type Rationale } from 'react-native';

import type { Leave } from './ongoing';
import { quietly } from './quietly';

export type Permission = 'CAMERA' | 'SEND_SMS' | 'ACCESS_FINE_LOCATION';

/** Asks her unless the app holds it already. The phone shows `why` first where she has refused before. */
export async function askFor(name: Permission, why?: Rationale): Promise<Leave> {
  const permission = PermissionsAndroid.PERMISSIONS[name];
  const leave = await quietly(async () =>
    (await PermissionsAndroid.check(permission)) ? 'granted' : PermissionsAndroid.request(permission, why),
  );
  return leave ?? 'denied';
}
