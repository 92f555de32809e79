import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import { LocalStore } from '@/platform/stores';

/** The language that she chose before her sign-in; nothing until it has been read. */
export function useStoredLanguage(): Language | null {
  const [language, setLanguage] = useState<Language | null>(null);
  useEffect(() => {
    let wanted = true;
    LocalStore.get(AppKeys.SELECTED_LANGUAGE)
      .catch(() => '')
      .then((stored) => wanted && setLanguage(asLanguage(stored)));
    return () => {
      wanted = false;
    };
  }, []);
  return language;
}
