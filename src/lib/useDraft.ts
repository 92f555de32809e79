import { useEffect, useState } from 'react';

import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

/**
 * What she has begun to write under this key. The phone keeps it until it is emptied: leaving the screen, a phone call
 * or an empty battery takes nothing from her.
 */
export function useDraft(key: string): [text: string, write: (text: string) => void] {
  const [text, setText] = useState<string | null>(null);

  useEffect(() => {
    let wanted = true;
    void quietly(() => LocalStore.get(key)).then((kept) => {
      // What she has typed meanwhile is newer.
      if (wanted && kept) setText((now) => now ?? kept);
    });
    return () => {
      wanted = false;
    };
  }, [key]);

  const write = (next: string) => {
    setText(next);
    void quietly(() => (next ? LocalStore.set(key, next) : LocalStore.remove(key)));
  };
  return [text ?? '', write];
}
