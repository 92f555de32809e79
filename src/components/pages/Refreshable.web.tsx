import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { onPullDown } from '@/platform/browser/pullDown';
import { AppColors, lifted } from '@/theme';

import { PageContent } from './PageContent';
import type { RefreshableProps } from './Refreshable';
import { Spinner } from '../Spinner';

/** Where the mark rests while the page loads: a pull that brings it there is far enough. */
const rest = 64;
const size = 40;
const shadow = 8;

/** The mark comes slower than the finger, and never further than twice its resting place. */
const comesTo = (pulled: number) => (2 * rest * pulled) / (pulled + 2 * rest);

/** A page that scrolls, and loads anew when she pulls it down from its top. */
export function Refreshable({
  refreshing,
  onRefresh,
  onScroll,
  contentContainerStyle,
  children,
}: RefreshableProps) {
  const page = useRef<ScrollView>(null);
  const mark = useRef<View>(null);
  const load = useEffectEvent(() => {
    if (!refreshing) onRefresh();
  });

  useEffect(() => {
    // The mark follows the finger without a new drawing of the page.
    const { style } = mark.current as unknown as HTMLElement;
    return onPullDown(page.current as unknown as HTMLElement, {
      moved(pulled) {
        const way = comesTo(pulled);
        style.transition = 'none';
        style.transform = `translateY(${way}px) rotate(${way * 4}deg)`;
      },
      released(pulled) {
        style.transition = 'transform 250ms';
        style.transform = '';
        if (comesTo(pulled) >= rest) load();
      },
    });
  }, []);

  return (
    <View style={styles.frame}>
      <ScrollView
        ref={page}
        scrollEventThrottle={100}
        onScroll={onScroll}
        contentContainerStyle={contentContainerStyle}
      >
        <PageContent page={page}>{children}</PageContent>
      </ScrollView>
      <View ref={mark} style={[styles.mark, refreshing && styles.resting]} aria-hidden={!refreshing}>
        <Spinner animating={refreshing} hidesWhenStopped={false} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  mark: {
    position: 'absolute',
    top: -size - shadow,
    alignSelf: 'center',
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: AppColors.white_pure,
    pointerEvents: 'none',
    ...lifted(4),
  },
  resting: { transform: [{ translateY: rest }] },
});
