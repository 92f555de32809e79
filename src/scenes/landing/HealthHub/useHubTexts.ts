/*
 * Reads her language from the global userInfo and binds the hub's texts and faces to it, so
 * components need not pass a language around.
 */
import { useGlobal } from '@/core/globalState';
import { asLanguage } from '@/domain/language';
import { getLangString } from '@/texts/healthHub';
import { facesOf } from '@/theme';

type Key = Parameters<typeof getLangString>[1];

/** The hub's texts in her language, and its faces. */
export function useHubTexts() {
  const language = asLanguage(useGlobal('userInfo')?.user_lang);
  return {
    say: (key: Key, values?: Record<string, string>) => getLangString(language, key, values),
    faces: facesOf(language),
  };
}
