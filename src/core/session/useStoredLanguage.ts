import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import { kept } from '@/lib/kept';

/** The language that she chose before her sign-in; nothing until it has been read. */
export function useStoredLanguage(): Language | null {
  const [language, setLanguage] = useState<Language | null>(null);
  useEffect(() => {
    let wanted = true;
    void kept(AppKeys.SELECTED_LANGUAGE).then((stored) => wanted && setLanguage(asLanguage(stored)));
    return () => {
      wanted = false;
    };
  }, []);
  return language;
}
