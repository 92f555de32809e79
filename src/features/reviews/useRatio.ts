import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** What the pictures seen so far measure. */
const ratios = new Map<string, number>();

/** A picture's width over its height, once that is known. */
export function useRatio(picture: string) {
  const [measured, setMeasured] = useState<{ picture: string; ratio: number }>();
  useEffect(() => {
    if (!picture || ratios.has(picture)) return;
    const take = (width: number, height: number) => {
      if (!(width > 0 && height > 0)) return;
      ratios.set(picture, width / height);
      setMeasured({ picture, ratio: width / height });
    };
    Image.getSize(picture, take, () => undefined);
  }, [picture]);
  return measured?.picture === picture ? measured.ratio : ratios.get(picture);
}
