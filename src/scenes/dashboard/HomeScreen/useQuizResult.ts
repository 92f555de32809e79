import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { LocalStore } from '@/platform/stores';

import type { SectionProps } from './sections';

/** The stored result of the planning quiz, "" until she has taken it; read anew whenever she comes back to the page. */
export function useQuizResult({ user, navigation }: SectionProps) {
  const [result, setResult] = useState('');

  useEffect(() => {
    let isCurrent = true;
    const read = () =>
      void LocalStore.get(AppKeys.QUIZ_DATA).then(
        (stored) => isCurrent && setResult(stored),
        () => undefined,
      );
    read();
    const stop = navigation.addListener('focus', read);
    return () => {
      isCurrent = false;
      stop();
    };
  }, [user, navigation]);

  return result;
}
