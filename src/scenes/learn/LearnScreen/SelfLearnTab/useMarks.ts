/*
 * Loads the marks stored for the current user, joins them with those made in the meantime, and
 * writes the map back as it changes.
 */
import { useEffect, useState } from 'react';

import { readUser } from '@/core/session/user';
import { keep, kept } from '@/lib/kept';

import { safeParseMap, type Marks } from './marks';

/** What she has seen of a list, kept on this phone for each user. */
export function useMarks(name: string) {
  const [marks, setMarks] = useState<Marks>({});
  const [key, setKey] = useState('');

  useEffect(() => {
    const read = async () => {
      const own = name + ((await readUser())?.user_key || 'anon');
      const stored = safeParseMap(await kept(own));
      // Merged and not replaced, so that a place marked while the read was under way is kept.
      setMarks((now) => ({ ...stored, ...now }));
      setKey(own);
    };
    read().catch(() => undefined);
  }, [name]);

  useEffect(() => {
    if (key && Object.keys(marks).length > 0) void keep(key, JSON.stringify(marks));
  }, [key, marks]);

  // A place already marked returns the same map, so React sees no change and nothing is written
  // again.
  const mark = (place: number) => setMarks((now) => (now[place] ? now : { ...now, [place]: true }));
  return { marks, mark };
}
