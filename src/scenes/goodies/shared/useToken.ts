import { useEffect, useState } from 'react';

import { readUser } from '@/core/session/user';

/** The token that the screen was opened with, or her own; '' until it is known. */
export function useToken(given = '') {
  const [own, setOwn] = useState('');
  useEffect(() => {
    if (!given) void readUser().then((user) => setOwn(user?.token ?? ''));
  }, [given]);
  return given || own;
}
