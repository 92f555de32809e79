/*
 * Draws a small tab at the edge of a page that scrolls it to the end or back to the top. The owner
 * holds the scroll view's ref and reports whether the page is at its top; that one flag sets the
 * action, the spoken label and the direction of the arrow, so the three cannot disagree.
 */
import type { RefObject } from 'react';
import { Pressable, StyleSheet, View, type ScrollView } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Repeating } from '@/components/motion/Repeating';
import { useOpening } from '@/lib/useOpening';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

interface Props {
  scrollRef: RefObject<ScrollView | null>;
  isAtTop: boolean;
  bottom?: number;
  right?: number;
  disabled?: boolean;
}

const pulsesFor = 5000;

/** Takes a long page to its end, and from anywhere else back to its top. It blinks at first, to be noticed. */
export function ScrollArrowFab({ scrollRef, isAtTop, bottom = 24, right = 0, disabled }: Props) {
  const spoken = useSpoken();
  const isPulsing = useOpening(pulsesFor);

  // Comes after the hooks, so the button can be switched on and off without changing their order.
  if (disabled) return null;
  // While the ref is still null a tap does nothing.
  const scroll = () =>
    isAtTop ? scrollRef.current?.scrollToEnd() : scrollRef.current?.scrollTo({ y: 0, animated: true });
  return (
    <Pressable
      role="button"
      aria-label={isAtTop ? spoken('To the end') : spoken('To the top')}
      style={[styles.target, { bottom, right }]}
      onPress={scroll}
    >
      <View style={styles.tab}>
        <Repeating duration={1000} opacity={[1, 0.2, 1]} isOn={isPulsing}>
          <View style={!isAtTop && styles.up}>
            <LineIcon name="down" size={14} strokeWidth={3} color={AppColors.white_pure} />
          </View>
        </Repeating>
      </View>
    </Pressable>
  );
}

/**
 * The touch area is 44 wide but the visible tab only 16, set at its right end, so the 28 to its
 * left take taps too.
 */
const styles = StyleSheet.create({
  target: { position: 'absolute', width: 44, height: 48, alignItems: 'flex-end' },
  // It stands in the page's margin and covers no word.
  tab: {
    flex: 1,
    width: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: '#3b547ee6',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  up: { transform: [{ rotate: '180deg' }] },
});
