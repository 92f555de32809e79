import { getString } from '@/texts/photos';
import { facesOf } from '@/theme';

import { useHerLanguage } from '../shared/useHerLanguage';

type Key = Parameters<typeof getString>[1];

/** The texts of the photo memories in her language, and its faces. */
export function usePhotoTexts() {
  const language = useHerLanguage();
  return { say: (key: Key) => getString(language, key), faces: facesOf(language) };
}
