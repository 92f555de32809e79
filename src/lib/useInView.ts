import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type RefObject } from 'react';
import { Dimensions, type View } from 'react-native';

/** Whether a good part of a section is on the screen; the page around it doesn't say how far it has scrolled. */
export function useInView(section: RefObject<View | null>) {
  const isFocused = useIsFocused();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(
      () =>
        section.current?.measureInWindow((_x, top, _width, height) => {
          const bottom = Math.min(top + height, Dimensions.get('window').height);
          if (height > 0) setShown((bottom - Math.max(top, 0)) / height >= 0.35);
        }),
      400,
    );
    return () => clearInterval(timer);
  }, [isFocused, section]);
  return isFocused && isShown;
}
