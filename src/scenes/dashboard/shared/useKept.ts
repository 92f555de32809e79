import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import { kept } from '@/lib/kept';

/** What other screens keep under a key, null until read; read anew when she comes back, with each answer and each `cause`. */
export function useKept(key: string, cause?: unknown): string | null {
  const isFocused = useIsFocused();
  const answers = useGlobal('homeAnswers');
  const [value, setValue] = useState<string | null>(null);

  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    void kept(key).then((stored) => isCurrent && setValue(stored));
    return () => {
      isCurrent = false;
    };
  }, [isFocused, answers, key, cause]);

  return value;
}
