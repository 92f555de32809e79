import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import type { DayPageProps, DayPageRoutes } from '@/app/dayPages';

interface Props extends Partial<Pick<DayPageProps, 'setContainerHeight' | 'currentRoute'>> {
  name: keyof DayPageRoutes;
  children: ReactNode;
}

/** What a page under the day strip holds. The home screen, which scrolls it, is told its height; alone it scrolls itself. */
export function DayPage({ name, setContainerHeight, currentRoute, children }: Props) {
  const [height, setHeight] = useState(0);
  const isInFront = currentRoute === name;
  useEffect(() => {
    if (isInFront && height > 0) setContainerHeight?.(height);
    // The home screen's function is a new one at each drawing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isInFront, height]);

  const content = (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
  );
  return setContainerHeight ? content : <ScrollView>{content}</ScrollView>;
}
