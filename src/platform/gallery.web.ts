import { Database } from './browser/database';
import type { KeptPicture, SharedFile } from './gallery';
import { pictureToShare } from './sharePicture';

export type { KeptPicture, SharedFile } from './gallery';

export const mayKeepPictures = async (): Promise<boolean> => true;

const prefix = 'gallery:';

/** Puts a PNG picture into an album, which the browser's database holds. */
export async function keepPicture(uri: string, album: string): Promise<KeptPicture> {
  // Its bytes: a private window of Safari keeps no blob.
  const picture = await (await fetch(uri)).arrayBuffer();
  const key = `${prefix}${album}/${crypto.randomUUID()}.png`;
  await Database.add(key, picture);
  return { image: key, shareImageUri: key };
}

const opened = new Map<string, Promise<string>>();

async function open(key: string): Promise<string> {
  // Earlier ones were kept as blobs.
  const picture = await Database.get<ArrayBuffer | Blob>(key);
  return picture ? URL.createObjectURL(new Blob([picture], { type: 'image/png' })) : '';
}

/** What an image shows for the address of a kept picture. */
export async function keptPictureUri(uri: string): Promise<string> {
  if (!uri.startsWith(prefix)) return uri;
  const address = opened.get(uri) ?? open(uri);
  opened.set(uri, address);
  return address;
}

/** Opens the share sheet with a kept picture. */
export async function shareKeptPicture({ uri, title, message }: SharedFile): Promise<unknown> {
  const share = await pictureToShare({ url: await keptPictureUri(uri), title, subject: title, message });
  return share();
}
