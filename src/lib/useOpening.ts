import { useEffect, useState } from 'react';

/** True while a screen slides in, or a tool gets ready. */
export function useOpening(lasts = 500) {
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), lasts);
    return () => clearTimeout(timer);
  }, [lasts]);
  return isOpening;
}
