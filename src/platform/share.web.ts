import { quietly } from './quietly';

/** Opens the browser's share sheet; `false` where it has none. */
export async function shareText(message: string): Promise<boolean> {
  if (!('share' in navigator)) return false;
  await quietly(() => navigator.share({ text: message }));
  return true;
}
