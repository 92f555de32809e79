/*
 * Slides pass by in a row of three, with the middle one enlarged. The parent owns the index, and
 * it changes from two sides: arrows and presses set it and the list scrolls after it, while a
 * swipe moves the list first and reports the index once a slide has settled. The ref inView holds
 * the slide the list is on or heading for, so that a change already dealt with is recognised. The
 * scroll offset is also an animated value, which sizes and fades the cards without a render.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Image, Pressable, StyleSheet, View, type ScrollView } from 'react-native';

import { LineIcon, Outline } from '@/components/illustrations/LineIcon';
import { useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import type { AboutMediaItem } from '@/domain/records/content';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scale as h, verticalScale as v, width_layout } from '@/theme';
import { COLORS, RADIUS, sharedStyles } from '@/theme/sheets/LearnStyle';

import { GhostButton } from '../kit';

interface Props {
  slides: AboutMediaItem[];
  currentIndex: number;
  onIndexChange(index: number): void;
  onViewFull(index: number): void;
}

/**
 * The url stands in when media_file is empty or missing. The full-screen pager uses this too, so
 * both views show the same picture.
 */
export const imageOf = ({ media_file, url }: AboutMediaItem) => media_file || url;

export function SlidesSection({ slides, currentIndex, ...actions }: Props) {
  if (slides.length === 0) return null;
  // The parent's index may be too high for a short list: 1 with a single slide becomes 0. The
  // empty list has to be turned away before this, since it would give -1.
  const index = Math.min(currentIndex, slides.length - 1);
  return (
    <View>
      <Text style={sharedStyles.text12Gray}>Swipe through {slides.length} slides—quick overview.</Text>
      <SlidesSliderSimple slides={slides} currentIndex={index} {...actions} />
      <GhostButton fullWidth onPress={() => actions.onViewFull(index)}>
        View slides - {index + 1}/{slides.length}
      </GhostButton>
    </View>
  );
}

// Three slides fill the panel; the one in the middle stands out.
const width = width_layout(100) - 2 * h(16) - 2 * h(12);
const gap = h(6);
/**
 * Rounded down so that three cards and two gaps never exceed the width. With a width of 334 and a
 * gap of 6 this is 322 / 3, so 107, which makes step 113 and inset 114.
 */
const card = Math.floor((width - 2 * gap) / 3);
/**
 * Slide n stands in the middle when the offset is n * step. The scrolling, the snapping and the
 * animation all rely on this.
 */
const step = card + gap;
/**
 * Shifts the row so that slide 0 starts in the middle. The shift is made with "left", which takes
 * no room in the layout, hence the padding of twice the inset at the end of the contents. With 4
 * slides and the numbers above the list can scroll to 452 + 228 - 334 = 346, enough for the last
 * slide at 339.
 */
const inset = Math.round((width - card) / 2);

function SlidesSliderSimple({ slides, currentIndex, onIndexChange, onViewFull }: Props) {
  const spoken = useSpoken();
  const list = useRef<ScrollView>(null);
  // No slide has the index -1, so the first run of the effect below always goes on to place the
  // list.
  const inView = useRef(-1);
  // Starts at the current slide, so that the cards have the right size before the first scroll
  // event.
  const offset = useValue(currentIndex * step);
  const last = slides.length - 1;

  useEffect(() => {
    // After a swipe the new index comes back from the parent as a prop. The list is already there,
    // so it must not be scrolled again.
    if (inView.current === currentIndex) return;
    // The first placement jumps; later ones glide.
    list.current?.scrollTo({ x: currentIndex * step, animated: inView.current >= 0 });
    inView.current = currentIndex;
  }, [currentIndex]);

  // An effect event sees the latest props, so the listener need not be added again when they
  // change. With a step of 113, x = 225 is 1 away from slide 2 and reports it; x = 180 also rounds
  // to 2 but is 46 away and is ignored.
  const scrolled = useEffectEvent((x: number) => {
    // The list can be pulled beyond its ends, where rounding alone could give -1 or one past the
    // last.
    const next = Math.min(Math.max(Math.round(x / step), 0), last);
    // Between two slides it is still moving.
    if (next === inView.current || Math.abs(x - next * step) > 2) return;
    // Set before the parent is told, so that the effect above finds the index already in view.
    inView.current = next;
    onIndexChange(next);
  });
  useEffect(() => {
    const listener = offset.addListener(({ value }) => scrolled(value));
    return () => offset.removeListener(listener);
  }, [offset]);

  return (
    <View style={styles.box}>
      <Animated.ScrollView
        ref={list}
        horizontal
        pagingEnabled
        snapToInterval={step}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingRight: 2 * inset }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: true,
        })}
      >
        {slides.map((slide, place) => {
          // The offsets at which the previous, this and the next slide are in the middle: for
          // place 2 and a step of 113 they are 113, 226 and 339. Clamping holds slides further
          // away at the outer values.
          const inputRange = [place - 1, place, place + 1].map((each) => each * step);
          const follow = (outputRange: number[]) =>
            offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
          const image = imageOf(slide);
          return (
            <View key={place} style={styles.place}>
              <Animated.View
                style={[
                  styles.card,
                  { opacity: follow([0.9, 1, 0.9]), transform: [{ scale: follow([0.94, 1.06, 0.94]) }] },
                ]}
              >
                <Pressable
                  role="button"
                  aria-label={spoken('Slide {{number}}', { number: place + 1 })}
                  style={styles.picture}
                  onPress={() => {
                    // A press on a slide at the side also brings it to the middle, so the row
                    // matches when the full view is closed.
                    onIndexChange(place);
                    onViewFull(place);
                  }}
                >
                  {image ? (
                    <Image source={{ uri: image }} resizeMode="contain" style={StyleSheet.absoluteFill} />
                  ) : (
                    <Outline d={missing} size={32} color={COLORS.pink600} />
                  )}
                </Pressable>
              </Animated.View>
            </View>
          );
        })}
      </Animated.ScrollView>
      <Arrow name="left" disabled={currentIndex <= 0} onPress={() => onIndexChange(currentIndex - 1)} />
      <Arrow name="right" disabled={currentIndex >= last} onPress={() => onIndexChange(currentIndex + 1)} />
    </View>
  );
}

/**
 * Drawn for a slide that has neither media_file nor url.
 */
const missing = 'M4 5H20V19H4V5M4 16L9 11L13 15L15.5 12.5L20 17M15.5 8.5H15.6';

interface ArrowProps {
  name: 'left' | 'right';
  /**
   * True at the ends of the list, which keeps the arrows from asking for -1 or for a place past
   * the last.
   */
  disabled: boolean;
  onPress(): void;
}

/**
 * The name doubles as a style key: 'left' gives { left: 1 } and so pins the arrow to that edge.
 */
const Arrow = ({ name, disabled, onPress }: ArrowProps) => {
  const spoken = useSpoken();
  return (
    <Pressable
      role="button"
      aria-label={name === 'left' ? spoken('Previous slide') : spoken('Next slide')}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={[styles.arrow, { [name]: 1 }, disabled && styles.off]}
    >
      <LineIcon name={name} size={22} color={disabled ? '#FFFFFF59' : COLORS.white} />
    </Pressable>
  );
};

const height = v(170);
/**
 * The box cuts off what sticks out, so the enlarged card has to fit: 0.86 * 1.06 is about 0.91 of
 * the height.
 */
const styles = StyleSheet.create({
  box: {
    height,
    justifyContent: 'center',
    overflow: 'hidden',
    marginVertical: v(8),
    borderRadius: RADIUS.lg,
  },
  place: { left: inset, width: step, height, justifyContent: 'center' },
  card: { width: card, height: 0.86 * height },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: RADIUS.md,
    backgroundColor: COLORS.gray100,
  },
  arrow: {
    position: 'absolute',
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: AppColors.modelBackground,
  },
  off: { backgroundColor: '#0000002E' },
});
