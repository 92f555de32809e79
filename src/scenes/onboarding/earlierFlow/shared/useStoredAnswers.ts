import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import { kept } from '@/lib/kept';

export interface StoredAnswers {
  language: Language;
  /** English also stands in for a language that she never chose. */
  isLanguageChosen: boolean;
  user_type: string;
  lmp_date: string;
}

const keys = [AppKeys.SELECTED_LANGUAGE, AppKeys.selected_pregnancy_status, AppKeys.lmpDate];

/** What the steps before this one have stored; null until it has been read. */
export function useStoredAnswers(): StoredAnswers | null {
  const [answers, setAnswers] = useState<StoredAnswers | null>(null);
  useEffect(() => {
    void Promise.all(keys.map(kept)).then(([stored, user_type = '', lmp_date = '']) => {
      const language = asLanguage(stored);
      setAnswers({ language, isLanguageChosen: stored === language, user_type, lmp_date });
    });
  }, []);
  return answers;
}
