import { useLanguage } from '@/lib/language';
import { getString } from '@/texts/photos';
import { facesOf } from '@/theme';

type Key = Parameters<typeof getString>[1];

/** The texts of the photo memories in her language, and its faces. */
export function usePhotoTexts() {
  const language = useLanguage();
  return { say: (key: Key) => getString(language, key), faces: facesOf(language) };
}
