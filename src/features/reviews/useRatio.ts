import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** What the pictures seen so far measure. */
const ratios = new Map<string, number>();

/** A picture's width over its height, once that is known. */
export function useRatio(picture: string) {
  const [ratio, setRatio] = useState(ratios.get(picture));
  useEffect(() => {
    if (!picture || ratios.has(picture)) return;
    let isWanted = true;
    const measured = (width: number, height: number) => {
      if (!(width > 0 && height > 0)) return;
      ratios.set(picture, width / height);
      if (isWanted) setRatio(width / height);
    };
    Image.getSize(picture, measured, () => undefined);
    return () => {
      isWanted = false;
    };
  }, [picture]);
  return ratio;
}
