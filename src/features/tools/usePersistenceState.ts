import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getData, storeData } from './toolStore';

interface Kinds {
  string: string;
  number: number;
  boolean: boolean;
}

/** What a stored text says; null: nothing that this kind can be read from. */
const readers: { [Kind in keyof Kinds]: (text: string) => Kinds[Kind] | null } = {
  string: (text) => text,
  number: (text) => (/^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/.test(text) ? Math.trunc(Number(text)) : null),
  boolean: (text) => text === 'true',
};

/**
 * A value of the screen that outlives it under `key`. Gives the value, its setter, whether the store is at work, and
 * whether what was stored has been read. A stored value that is not sound gives way to the first one.
 */
export function usePersistenceState<Kind extends keyof Kinds = 'string'>(
  key: string,
  initial: Kinds[Kind],
  type: Kind = 'string' as Kind,
  isSound: (stored: Kinds[Kind]) => boolean = () => true,
) {
  type Value = Kinds[Kind];
  const [value, show] = useState<Value>(initial);
  // The reading begins with the screen.
  const [atWork, setAtWork] = useState(1);
  const [isLoaded, setLoaded] = useState(false);
  const latest = useRef<Value>(initial);

  const load = useEffectEvent(async () => {
    const text = await getData({ key });
    const stored = text ? readers[type](text) : null;
    if (stored !== null && isSound(stored)) show((latest.current = stored));
    // What could not be read may still be there.
    else if (text !== null) await storeData(key, String(initial));
    setAtWork((count) => count - 1);
    setLoaded(true);
  });
  useEffect(() => void load(), []);

  /** Gives the new value. */
  const setValue = (next: Value | ((current: Value) => Value)) => {
    latest.current = typeof next === 'function' ? next(latest.current) : next;
    show(latest.current);
    setAtWork((count) => count + 1);
    void storeData(key, String(latest.current)).then(() => setAtWork((count) => count - 1));
    return latest.current;
  };

  return [value, setValue, atWork > 0, isLoaded] as const;
}
