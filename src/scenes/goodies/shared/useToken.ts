import { useEffect, useState } from 'react';

import { readUser } from '@/core/session/user';
import { noToken } from '@/domain/records/token';

/** The token that the screen was opened with, or her own; '' until it is known. */
export function useToken(given = noToken) {
  const [own, setOwn] = useState(noToken);
  useEffect(() => {
    if (!given) void readUser().then((user) => setOwn(user?.token ?? noToken));
  }, [given]);
  return given || own;
}
