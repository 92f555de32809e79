import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';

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
  const [index, setIndex] = useState(0);
  const [isLarge, setLarge] = useState(false);
  const images = (pictures.value ?? []).map(({ media_file }) => media_file);
  const { length } = images;
  const shown = images[index];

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
  onSwipe(by: 1 | -1): void;
  onPress(): void;
  children: React.ReactNode;
}

/** Less than this is no swipe. */
const farEnough = 50;

function Swipe({ onSwipe, onPress, children }: SwipeProps) {
  const spoken = useSpoken();
  const start = useRef(0);
  /** A browser sends a click after a swipe too. */
  const hasMoved = useRef(false);
  const travel = (event: GestureResponderEvent) => event.nativeEvent.pageX - start.current;

  return (
    <View
      style={styles.slide}
      onStartShouldSetResponderCapture={(event) => {
        start.current = event.nativeEvent.pageX;
        hasMoved.current = false;
        return false;
      }}
      onMoveShouldSetResponder={(event) => Math.abs(travel(event)) > 10}
      onResponderGrant={() => {
        hasMoved.current = true;
      }}
      onResponderTerminationRequest={() => false}
      onResponderRelease={(event) => {
        if (Math.abs(travel(event)) > farEnough) onSwipe(travel(event) > 0 ? -1 : 1);
      }}
    >
      <Pressable
        role="button"
        aria-label={spoken('Show over the whole screen')}
        style={styles.fill}
        onPress={() => !hasMoved.current && onPress()}
      >
        {children}
      </Pressable>
    </View>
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
