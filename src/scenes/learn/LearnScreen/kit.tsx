/*
 * Supplies the small shared pieces of the Learn tab: chips, buttons, section titles and a divider.
 * They hold no state; shapes and most colours come from the LearnStyle sheet, and the caller hands
 * in the content and what a press does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { COLORS, sharedStyles as s } from '@/theme/sheets/LearnStyle';

/**
 * Box style first, text style second. The keys also form the type of Chip's `tone`, so a new entry
 * can be used there at once.
 */
const tones = {
  pink: [s.chipPink, s.chipPinkText],
  blue: [s.chipBlue, s.chipBlueText],
  emerald: [s.chipEmerald, s.chipEmeraldText],
  gray: [s.chipGray, s.chipGrayText],
} as const;

interface ChipProps {
  children: ReactNode;
  tone?: keyof typeof tones;
  /**
   * Without it the chip is a plain label, and `onPress` and `isChosen` have no effect.
   */
  asButton?: boolean;
  /** Of a button that is one of several: whether it is the chosen one. */
  isChosen?: boolean;
  onPress?(): void;
}

export function Chip({ children, tone = 'gray', asButton, isChosen, onPress }: ChipProps) {
  // The fallback serves a tone outside the table, which the types forbid but run-time data could
  // still bring.
  const [box, ink] = tones[tone] ?? tones.gray;
  const chip = (
    <View style={[s.chip, box]}>
      <Text style={[s.chipText, ink]}>{children}</Text>
    </View>
  );
  if (!asButton) return chip;
  // The touch area is at least 44 high while the visible chip keeps its own height, centred
  // inside.
  return (
    <Pressable
      role="button"
      aria-pressed={isChosen}
      style={({ pressed }) => [{ minHeight: 44, justifyContent: 'center' }, pressed && { opacity: 0.7 }]}
      onPress={onPress}
    >
      {chip}
    </Pressable>
  );
}

interface ButtonProps {
  children: ReactNode;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `style` goes to the Pressable around the gradient, so it places the button without changing its
 * fill. `flex: undefined` overrides a flex from the shared sheet. Only x runs from 0 to 1, so the
 * colours change from left to right.
 */
export const PrimaryButton = ({ children, onPress, style }: ButtonProps) => (
  <Pressable role="button" style={({ pressed }) => [style, pressed && { opacity: 0.85 }]} onPress={onPress}>
    <LinearGradient
      colors={[COLORS.rose400, '#EC4899']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[s.primaryButton, { flex: undefined }]}
    >
      <Text style={s.primaryButtonText}>{children}</Text>
    </LinearGradient>
  </Pressable>
);

/**
 * `fullWidth` switches box and text styles together. The caller's `style` follows the base and can
 * override it.
 */
export const GhostButton = ({
  children,
  onPress,
  fullWidth,
  style,
}: ButtonProps & { fullWidth?: boolean }) => (
  <Pressable
    role="button"
    style={({ pressed }) => [
      fullWidth ? s.ghostButtonFull : s.ghostButton,
      style,
      pressed && { opacity: 0.7 },
    ]}
    onPress={onPress}
  >
    <Text style={fullWidth ? s.ghostButtonFullText : s.ghostButtonText}>{children}</Text>
  </Pressable>
);

/** `children` are the title, as a text or with a chip beside it; `right` stands at the other end. */
export const SectionTitle = ({ children, right }: { children: ReactNode; right?: ReactNode }) => (
  <View style={s.sectionTitleWrapper}>
    <View style={s.sectionTitleLeft}>{children}</View>
    {right}
  </View>
);

export const TwoWaysDivider = () => (
  <View style={s.dividerRow}>
    <View style={s.dividerLine} />
    <Text style={s.dividerText}>OR</Text>
    <View style={s.dividerLine} />
  </View>
);
