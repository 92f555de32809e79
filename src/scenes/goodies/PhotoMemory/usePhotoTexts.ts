import { useGlobal } from '@/core/globalState';
import { asLanguage } from '@/domain/language';
import { getString } from '@/texts/photos';
import { facesOf } from '@/theme';

type Key = Parameters<typeof getString>[1];

/** The texts of the photo memories in her language, and its faces. */
export function usePhotoTexts() {
  const language = asLanguage(useGlobal('userInfo')?.user_lang);
  return { say: (key: Key) => getString(language, key), faces: facesOf(language) };
}
