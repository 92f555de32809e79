import { getInstallReferrerAsync } from 'expo-application';
import { Linking } from 'react-native';

import { mayOpenOutside } from './outsideLinks';

/** The link that started the app. */
export const openingLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that are opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => url && listener(url));
  return () => subscription.remove();
}

export const installReferrer = (): Promise<string> => getInstallReferrerAsync();

/** Tells whether an app took the address. */
export async function openOutside(url: string): Promise<boolean> {
  if (!mayOpenOutside(url)) return false;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}
