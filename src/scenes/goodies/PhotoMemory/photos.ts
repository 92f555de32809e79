import { fireSnackbar } from '@/components/overlays/snackbar';
import { downloadPage } from '@/features/support/support';
import { getData, storeData, ToolKeys } from '@/features/tools/toolStore';
import { shareKeptPicture } from '@/platform/gallery';

/** A saved photo: in the gallery, and as the file that is shared. */
export interface PhotoMemoryEntry {
  image: string;
  shareImageUri: string;
}

type Stored = Partial<PhotoMemoryEntry>;

const key = ToolKeys.PHOTO_MEMORY_ARRAY;

const isSound = (entry: Stored | null) =>
  !!entry && [entry.image ?? '', entry.shareImageUri ?? ''].every((uri) => typeof uri === 'string');

/** The stored photos, oldest first; null where the text is no list of photos. */
function parsePhotos(text: string): Stored[] | null {
  try {
    const { images } = JSON.parse(text);
    return Array.isArray(images) ? images.map((entry) => (isSound(entry) ? entry : {})) : null;
  } catch {
    return null;
  }
}

/** Null where they can't be read. */
export async function readPhotos(): Promise<Stored[] | null> {
  const text = await getData({ key });
  if (text === null) return null;
  return text ? parsePhotos(text) : [];
}

export const storePhotos = (images: Stored[]) => storeData(key, JSON.stringify({ images }));

/** Whether it stands in the list now. A list that can't be read is never replaced by a list of one. */
export async function addPhoto(entry: PhotoMemoryEntry): Promise<boolean> {
  const photos = await readPhotos();
  return !!photos && storePhotos([...photos, entry]);
}

/** `gap` stands before the link in its message. */
export async function sharePhoto({ shareImageUri }: Stored, gap: ' ' | '\n') {
  if (!shareImageUri) return;
  const message = `Download this app for more such images :${gap}${downloadPage}`;
  await shareKeptPicture({ uri: shareImageUri, title: 'Share Image', message }).catch(() =>
    fireSnackbar('Unable to share image'),
  );
}

export type { Stored as StoredPhoto };
