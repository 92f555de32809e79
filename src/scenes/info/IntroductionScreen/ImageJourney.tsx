/*
 * Loads the pictures and shows one of them, with swipes, two arrows and a full-screen pager that
 * all move the same `index`. `Swipe` tells a drag from a tap by a small touch record that lives
 * outside React's state: a drag turns the page, a tap opens the pager. `Unready` is given the
 * loading state and stands below in either case.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { ImagePager } from '@/components/pictures/ImagePager';
import { analyticsForScreen } from '@/core/analytics';
import { picturesOf, useAboutMedia } from '@/features/about/useAboutMedia';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AppColors, hitSlop, scale as s, verticalScale as vs } from '@/theme';

/** The programme's story in pictures, one at a time; a tap shows them over the whole screen. */
export function ImageJourney() {
  const spoken = useSpoken();
  const pictures = useAboutMedia(picturesOf, 300);
  // Swipes go round: with 5 pictures, one back from the first gives (0 - 1 + 5) % 5 = 4, the last.
  // The arrows only add or take away 1, which is why they are disabled at the ends.
  const [index, setIndex] = useState(0);
  const [isLarge, setLarge] = useState(false);
  const images = (pictures.value ?? []).map(({ media_file }) => media_file);
  const { length } = images;
  // Undefined when the index lies outside the list, so the image is drawn only when there is an
  // address for it.
  const shown = images[index];

  // `void` drops the call's result, since an effect may return nothing but a cleanup function.
  useEffect(() => void analyticsForScreen('Image_video', 'Image_video', osName), []);

  return (
    <View style={styles.page}>
      {length > 0 && (
        <>
          <Swipe onSwipe={(by) => setIndex((index + by + length) % length)} onPress={() => setLarge(true)}>
            {!!shown && (
              <Image
                source={{ uri: shown }}
                aria-label={spoken('Picture {{number}} of {{count}}', { number: index + 1, count: length })}
                style={styles.picture}
                resizeMode="contain"
              />
            )}
          </Swipe>
          <View style={styles.arrows}>
            <Arrow name="left" disabled={index === 0} onPress={() => setIndex(index - 1)} />
            <Arrow name="right" disabled={index === length - 1} onPress={() => setIndex(index + 1)} />
          </View>
        </>
      )}
      <ImagePager
        visible={isLarge}
        images={images}
        index={index}
        onIndex={setIndex}
        onClose={() => setLarge(false)}
      />
      <Unready of={pictures} empty="Data not available" />
    </View>
  );
}

interface SwipeProps {
  /**
   * 1 asks for the next picture, -1 for the one before.
   */
  onSwipe(by: 1 | -1): void;
  onPress(): void;
  children: React.ReactNode;
}

/** Less than this is no swipe. */
const farEnough = 50;

/** Where a touch began, and whether it has moved since. */
function makeTouch() {
  // A plain object that the closures below change in place, so a moving finger causes no render.
  const touch = { from: 0, hasMoved: false };
  return {
    // Runs as soon as the finger is down, before it is known to be a drag, and so clears the mark
    // that the last swipe left.
    begin: (at: number) => void Object.assign(touch, { from: at, hasMoved: false }),
    move: () => void (touch.hasMoved = true),
    travel: (at: number) => at - touch.from,
    hasMoved: () => touch.hasMoved,
  };
}

/**
 * Puts a pan gesture around a pressable. Both read the same touch, so that one movement does not
 * turn the page and open the pager too.
 */
function Swipe({ onSwipe, onPress, children }: SwipeProps) {
  const spoken = useSpoken();
  // Kept in state for its identity alone: the gesture is built anew on each render, and the new
  // handlers must find the touch that the old ones began.
  const [touch] = useState(makeTouch);
  // On Android the tabs around it end every touch that moves, but not a gesture.
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .onBegin(({ absoluteX }) => touch.begin(absoluteX))
    .onStart(touch.move)
    .onEnd(({ absoluteX }, isWhole) => {
      // From 200 to 120 the travel is -80: further than 50 and to the left, so the next picture
      // comes. A travel of exactly 50 does nothing, nor does a gesture that was broken off, for
      // which `isWhole` is false.
      const travel = touch.travel(absoluteX);
      if (isWhole && Math.abs(travel) > farEnough) onSwipe(travel > 0 ? -1 : 1);
    });

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.slide}>
        <Pressable
          role="button"
          aria-label={spoken('Show over the whole screen')}
          style={styles.fill}
          // A browser sends a click after a swipe too.
          onPress={() => touch.hasMoved() || onPress()}
        >
          {children}
        </Pressable>
      </View>
    </GestureDetector>
  );
}

interface ArrowProps {
  name: 'left' | 'right';
  disabled: boolean;
  onPress(): void;
}

const Arrow = ({ name, disabled, onPress }: ArrowProps) => {
  const spoken = useSpoken();
  return (
    <Pressable
      role="button"
      aria-label={name === 'left' ? spoken('Previous') : spoken('Next')}
      disabled={disabled}
      hitSlop={hitSlop(8, 4, 8, 4)}
      style={({ pressed }) => [styles.arrow, disabled && styles.off, pressed && styles.pressed]}
      onPress={onPress}
    >
      <LineIcon name={name} size={20} color={AppColors.white_pure} />
    </Pressable>
  );
};

/**
 * With `box-none` the row of arrows takes no touches itself, only its buttons do; a swipe that
 * begins between them still reaches the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  fill: { flex: 1 },
  slide: { flex: 1, marginHorizontal: s(15), marginBottom: vs(15), borderRadius: s(5), overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  arrows: {
    position: 'absolute',
    top: '45%',
    left: 4,
    right: 4,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  arrow: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: AppColors.todayText,
  },
  off: { opacity: 0.3 },
  pressed: { opacity: 0.8 },
});
