import { setStringAsync } from 'expo-clipboard';

import { quietly } from './quietly';

/** Tells whether the text lies on the clipboard now. */
export const copyText = async (text: string): Promise<boolean> =>
  (await quietly(() => setStringAsync(text))) ?? false;
