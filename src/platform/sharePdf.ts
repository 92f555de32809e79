import { File, Paths } from 'expo-file-system';
import { Alert, PermissionsAndroid, Platform } from 'react-native';
import Share, { Social } from 'react-native-share';

import { openAppSettings } from './ongoing';

export interface SharedPdf {
  name: string;
  bytes: Uint8Array<ArrayBuffer>;
  target: 'whatsapp' | 'email';
  title: string;
  subject?: string;
  message: string;
}

/** Only phones before Android 10 ask whether the app may store a file. Who refuses is shown where to allow it. */
export async function mayDownload(): Promise<boolean> {
  if (Platform.OS === 'ios' || Number(Platform.Version) >= 29) return true;
  const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE', {
    title: 'Storage Permission',
    message: 'App needs access to your storage to download the file',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  });
  if (answer === 'granted') return true;
  Alert.alert('Permission Denied', 'Storage permission is required to download and share files.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open Settings', onPress: openAppSettings },
  ]);
  return false;
}

/** The manifest names these two; Android would hide them otherwise. */
const apps = {
  whatsapp: { id: 'com.whatsapp', social: Social.Whatsapp },
  email: { id: 'com.google.android.gm', social: Social.Email },
} as const;

/** Hands a PDF to the target's app; a phone without that app, or one that doesn't tell, offers those that it has. */
export async function sharePdf({ name, bytes, target, ...about }: SharedPdf): Promise<unknown> {
  // The share library serves files from the cache alone.
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  file.write(bytes);
  const shared = { ...about, url: file.uri, type: 'application/pdf' };
  const { id, social } = apps[target];
  const isInstalled = Platform.OS !== 'ios' && (await Share.isPackageInstalled(id)).isInstalled;
  return isInstalled
    ? Share.shareSingle({ ...shared, social })
    : Share.open({ ...shared, failOnCancel: false });
}
