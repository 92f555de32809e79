/*
 * Shows its children in a horizontal, paging scroll view while the owner keeps the current page. A
 * swipe turns the scroll offset into a page number and reports it through `onPage`; the owner
 * hands it back as `page`, which moves the dots and the `aria-hidden` marks. A `page` changed from
 * outside goes the opposite way and scrolls the view. The `inView` ref, shared by both ways, stops
 * one from setting off the other.
 */
import { useEffect, useRef, type ReactElement } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { AppColors, screenWidth } from '@/theme';

interface Props {
  /** Each as wide as the window, with a key of its own. */
  children: ReactElement[];
  page: number;
  onPage(page: number): void;
  /** Stays on its page. */
  isStill?: boolean;
  hasDots?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side; she swipes from one to the next, and dots tell where she is. */
export function Pager({ children, page, onPage, isStill = false, hasDots = true, style }: Props) {
  const scroller = useRef<ScrollView>(null);
  // The page last reported or scrolled to. As a ref it is up to date between scroll events, before
  // the owner has rendered again.
  const inView = useRef(page);

  useEffect(() => {
    // After a swipe the owner hands back the number already held here, so no jump cuts the scroll
    // short.
    if (inView.current === page) return;
    inView.current = page;
    scroller.current?.scrollTo({ x: page * screenWidth, animated: false });
  }, [page]);

  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A page counts once more than half of it is in view: at a width of 400, offset 190 gives 0
    // and 210 gives 1.
    const next = Math.round(nativeEvent.contentOffset.x / screenWidth);
    if (next === inView.current) return;
    inView.current = next;
    onPage(next);
  };

  return (
    <View style={style}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        decelerationRate={Platform.select({ ios: 0 })}
        // A keyboard pages with its arrows.
        tabIndex={0}
        scrollEnabled={!isStill}
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={scrolled}
      >
        {children.map((child, index) => (
          <View key={child.key ?? index} style={styles.page} aria-hidden={index !== page}>
            {child}
          </View>
        ))}
      </ScrollView>
      {hasDots && children.length > 1 && (
        <View style={styles.dots}>
          {children.map((_, index) => (
            <View key={index} style={[styles.dot, index === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, width: screenWidth, justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: AppColors.VERY_LIGHT_GRAY },
  current: { backgroundColor: AppColors.THEME_PINK },
});
