import { changeLanguageAPI } from '@/api';
import { announce, useAccountCall } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import type { Language } from '@/domain/language';
import { keep } from '@/lib/kept';
import { keepLanguage } from '@/lib/language';

/** Makes a language hers, on the server and then on this phone; `change` tells whether it has. */
export function useLanguageChange() {
  const { busy, run } = useAccountCall();

  const change = async (language: Language) => {
    if (!(await run(({ token }) => changeLanguageAPI(token, language)))) return false;
    void keepLanguage(language);
    void keep(AppKeys.specific_workshop_language, language);
    // The result of the planning quiz is written in the old language.
    void keep(AppKeys.QUIZ_DATA, '');
    announce.language(language);
    return true;
  };

  return { busy, change };
}
