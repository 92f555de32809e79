/*
 * Measures its children and reports their height to the home screen while this page is the one in
 * front. The same content is wrapped in its own scroll view when nobody asks for a height.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AppColors } from '@/theme';

import type { DayPageProps, DayPageRoutes } from './dayPages';

interface Props extends Partial<Pick<DayPageProps, 'setContainerHeight' | 'currentRoute'>> {
  name: keyof DayPageRoutes;
  children: ReactNode;
}

/** What a page under the day strip holds. The home screen, which scrolls it, is told its height; alone it scrolls itself. */
export function DayPage({ name, setContainerHeight, currentRoute, children }: Props) {
  const [height, setHeight] = useState(0);
  const isInFront = currentRoute === name;
  // An effect event sees the latest callback and height without the callback being a dependency,
  // so a new function from the parent doesn't report again.
  const tellHeight = useEffectEvent(() => setContainerHeight?.(height));
  // Runs on a new height and also when the page comes to the front, since another page may have
  // reported its own meanwhile. A height of 0 means that nothing is laid out yet.
  useEffect(() => {
    if (isInFront && height > 0) tellHeight();
  }, [isInFront, height]);

  const content = (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
  );
  // The callback's presence alone decides who scrolls.
  if (setContainerHeight) return content;
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView>{content}</ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white_pure } });
