import { useEffect, useState, type Context } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View, VirtualizedList } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { LiveValue, useLive } from '@/lib/liveValue';

import type { WindowProps } from './Window';
import { move, useMotion, useValue } from '../motion/motion';

export type { WindowProps } from './Window';

/** Those that are wanted, the newest last. */
const opened = new LiveValue({ windows: [] as symbol[] });

// Where a list learns what it scrolls in. In a window that is nothing, wherever the window was opened from.
const AroundList = VirtualizedList.contextType!;
const { Context: AroundScroll } = ScrollView as unknown as { Context: Context<unknown> };

/**
 * iOS shows one window at a time, and drops the next where the last has not quite gone. So these are views over the
 * whole app, and only the newest is seen: the others give way with all that stands in them, and come back when it closes.
 */
export const Window = ({ visible, ...shown }: WindowProps) => (visible ? <OpenWindow {...shown} /> : null);

function OpenWindow({ label, animation, children }: Omit<WindowProps, 'visible'>) {
  const [own] = useState(() => Symbol('window'));
  const { windows } = useLive(opened);
  useEffect(() => {
    opened.set({ windows: [...opened.get().windows, own] });
    return () => opened.set({ windows: opened.get().windows.filter((window) => window !== own) });
  }, [own]);
  const isCovered = windows.includes(own) && windows.at(-1) !== own;

  const { height } = useWindowDimensions();
  const arrival = useValue(animation === 'none' ? 1 : 0);
  useMotion(true, () => move(arrival, 1, 250));
  const arriving =
    animation === 'slide'
      ? { transform: [{ translateY: arrival.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] }
      : { opacity: arrival };

  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isCovered}>
      {/* Not `display: none`: a window that was opened from within this one would go with it. */}
      <View
        style={[styles.fill, isCovered && styles.covered]}
        pointerEvents={isCovered ? 'none' : 'auto'}
        aria-hidden={isCovered}
        aria-label={label}
      >
        <Animated.View style={[styles.fill, arriving]}>
          <AroundList value={null}>
            <AroundScroll value={null}>{children}</AroundScroll>
          </AroundList>
        </Animated.View>
      </View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, covered: { opacity: 0 } });
