import { fireSnackbar } from '@/components/overlays/snackbar';
import { downloadPage } from '@/features/support/support';
import { getData, storeData, ToolKeys } from '@/features/tools/toolStore';
import { shareKeptPicture } from '@/platform/gallery';
import { LocalStore } from '@/platform/stores';

/** A saved photo: in the gallery, and as the file that is shared. */
export interface PhotoMemoryEntry {
  image: string;
  shareImageUri: string;
}

type Stored = Partial<PhotoMemoryEntry>;

const key = ToolKeys.PHOTO_MEMORY_ARRAY;

/** The stored photos, oldest first; null where the text is no list of photos. */
export function parsePhotos(text: string): Stored[] | null {
  try {
    const { images } = JSON.parse(text);
    return Array.isArray(images) ? images.map((entry) => entry ?? {}) : null;
  } catch {
    return null;
  }
}

export async function readPhotos(): Promise<Stored[] | null> {
  const text = await getData({ key });
  return text === null ? null : parsePhotos(text);
}

export const storePhotos = (images: Stored[]) => storeData(key, JSON.stringify({ images }));

/** A list that can't be read is never replaced by a list of one. */
export async function addPhoto(entry: PhotoMemoryEntry) {
  try {
    const text = await LocalStore.get(key);
    const photos = text ? parsePhotos(text) : [];
    if (photos) await storePhotos([...photos, entry]);
  } catch {
    fireSnackbar('Error getting data');
  }
}

/** She may close the sheet again, and not every browser has one. */
export async function sharePhoto({ shareImageUri }: Stored) {
  if (!shareImageUri) return;
  const message = `Download this app for more such images :\n${downloadPage}`;
  await shareKeptPicture({ uri: shareImageUri, title: 'Share Image', message }).catch(() => undefined);
}

export type { Stored as StoredPhoto };
