import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';

import { mayOpenOutside, type Opening } from './outsideLinks';

/** The link that started the app. */
export const openingLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that are opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => url && listener(url));
  return () => subscription.remove();
}

export const installReferrer = (): Promise<string> => getInstallReferrerAsync();

/** The phone tells in advance only of the apps that the project names, so the attempt itself is the question. */
export async function tryOutside(url: string, isShop?: boolean): Promise<Opening> {
  if (!mayOpenOutside(url, isShop)) return 'refused';
  return Linking.openURL(url).then(
    () => 'opened',
    // Android's words, and those of iOS.
    (error) => (/No Activity found|Unable to open URL/i.test(String(error)) ? 'refused' : 'failed'),
  );
}

/** Tells whether an app took the address. */
export const openOutside = async (url: string, isShop?: boolean) =>
  (await tryOutside(url, isShop)) === 'opened';
