/*
 * Draws a switch whose state belongs to the parent: a press only calls `onToggle`, and nothing
 * moves until `isOn` changes. The "on" colour fades over the "off" colour of the track, while the
 * knob jumps sides by its left margin.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppColors } from '@/theme';

import { Fade } from '../motion/Fade';

interface Props {
  label: string;
  isOn: boolean;
  onColor?: string;
  offColor?: string;
  onToggle: () => void;
}

/** On or off. */
export function Switch({
  label,
  isOn,
  onColor = AppColors.THEME_PINK,
  offColor = AppColors.LIGHT_GRAY,
  onToggle,
}: Props) {
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={isOn}
      hitSlop={10}
      style={[styles.track, { backgroundColor: offColor }]}
      onPress={onToggle}
    >
      <Fade shown={isOn} duration={150} style={[styles.on, { backgroundColor: onColor }]}>
        {null}
      </Fade>
      <View style={[styles.knob, isOn && styles.right]} />
    </Pressable>
  );
}

/**
 * The knob keeps a gap of 3 on either side: 3 when off, and 50 - 25 - 22 = 3 when on. A change of
 * the track's or knob's width needs a new `right` margin.
 */
const styles = StyleSheet.create({
  track: { width: 50, height: 28, borderRadius: 14, justifyContent: 'center' },
  on: { ...StyleSheet.absoluteFill, borderRadius: 14 },
  knob: { width: 22, height: 22, marginLeft: 3, borderRadius: 11, backgroundColor: AppColors.white_pure },
  right: { marginLeft: 25 },
});
