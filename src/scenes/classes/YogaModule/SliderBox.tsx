/*
 * Turns a list of images into a horizontal pager, one screen width to the page, with a row of dots
 * beneath when there is more than one item. The index travels in a circle: a scroll by finger or
 * timer moves the offset, the offset is read back into an index once it has stood still, and
 * storing that index repaints the dots and arms the next automatic move. A loop lengthens the row
 * by a page at either end, so positions in the row and indexes of items differ by the number of
 * copies.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { PageDots } from '@/components/pages/PageDots';
import { AppColors, screenWidth } from '@/theme';

import { Slide, type SlideLook, type SliderItem } from './Slide';

interface Props extends SlideLook {
  images: SliderItem[];
  /**
   * Gets the index of the item at rest, not the place of the tapped page in the lengthened row.
   */
  onCurrentImagePressed?(index: number): void;
  /** Told of each item on which the slider comes to rest. */
  currentImageEmitter?(index: number): void;
  dotColor?: string;
  inactiveDotColor?: string;
  dotStyle?: StyleProp<ViewStyle>;
  autoplay?: boolean;
  /**
   * Milliseconds from one item's coming to rest to the next move; letting go of a drag starts the
   * count anew.
   */
  autoplayDelay?: number;
  /** The first item follows the last. */
  circleLoop?: boolean;
}

/** Without a move for this long it has come to rest. */
const REST = 150;

/** Banners side by side; she swipes from one to the next, or they move on by themselves. */
export function SliderBox({
  images,
  onCurrentImagePressed,
  currentImageEmitter,
  dotColor = '#BDBDBD',
  inactiveDotColor = AppColors.white_pure,
  dotStyle,
  autoplay = false,
  autoplayDelay = 3000,
  circleLoop = false,
  ...look
}: Props) {
  const count = images.length;
  // A loop has a copy of the other end's item at each end; from there it jumps, unseen, to the real one.
  const copies = circleLoop && count > 1 ? 1 : 0;
  // With A, B, C and a loop the row is C A B C A; without one both outer slices are empty.
  const slides = [...images.slice(count - copies), ...images, ...images.slice(0, copies)];
  const [currentImage, setCurrentImage] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A timer left from the last scroll would otherwise store an index and call the emitter after
  // unmounting.
  useEffect(() => () => clearTimeout(resting.current), []);

  const show = (index: number, animated = true) =>
    scroller.current?.scrollTo({ x: (index + copies) * screenWidth, animated });

  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // In the looped row of three, page 4 gives place 3 and index 0, while page 0 gives place -1
    // and index 2. Adding count first keeps the remainder from going negative.
    const place = Math.round(nativeEvent.contentOffset.x / screenWidth) - copies;
    const index = (place + count) % count;
    clearTimeout(resting.current);
    // Every scroll event puts this off again, so it runs once for the whole movement.
    resting.current = setTimeout(() => {
      if (place !== index) show(index, false);
      if (index === currentImage) return;
      setCurrentImage(index);
      currentImageEmitter?.(index);
    }, REST);
  };

  const plays = useIsFocused() && autoplay && count > 1 && !isHeld;
  // In a loop the last item moves on to the copy after it, so the motion keeps its direction;
  // otherwise the row runs back to the first. As an effect event it reads the newest index without
  // being a dependency.
  const moveOn = useEffectEvent(() => show(copies ? currentImage + 1 : (currentImage + 1) % count));
  useEffect(() => {
    if (!plays) return;
    const timer = setTimeout(() => moveOn(), autoplayDelay);
    return () => clearTimeout(timer);
  }, [plays, autoplayDelay, currentImage]);

  return (
    <View>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        tabIndex={count > 1 ? 0 : undefined}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onContentSizeChange={() => show(currentImage, false)}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
        onScroll={scrolled}
      >
        {slides.map((item, place) => (
          <View key={place} style={styles.page} aria-hidden={place - copies !== currentImage}>
            <Slide
              {...look}
              item={item}
              onPress={onCurrentImagePressed && (() => onCurrentImagePressed(currentImage))}
            />
          </View>
        ))}
      </ScrollView>
      {count > 1 && (
        <PageDots
          count={count}
          current={currentImage}
          onPick={show}
          look={(isCurrent) => [
            styles.dotStyle,
            dotStyle,
            { backgroundColor: isCurrent ? dotColor : inactiveDotColor },
            !isCurrent && styles.inactive,
          ]}
        />
      )}
    </View>
  );
}

/**
 * The sums in show and scrolled hold only while a page is exactly this wide.
 */
const styles = StyleSheet.create({
  page: { width: screenWidth },
  dotStyle: { width: 10, height: 10, borderRadius: 5 },
  inactive: { opacity: 0.8, transform: [{ scale: 0.8 }] },
});
