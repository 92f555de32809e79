/*
 * Gives the puzzle's boxes their common frame: a title, the content, then either answer buttons or
 * a close mark, and last an optional crown. Visibility belongs to the caller; the box only calls
 * back and never closes itself.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

/**
 * An empty answers array still counts as answers, so it would leave the box with neither a button
 * nor a close mark.
 */
interface Props {
  visible: boolean;
  title: string;
  /** Stands over the upper edge of the box. */
  crown?: ReactNode;
  /** Without an answer: by the back button or a tap beside the box. */
  onDismiss(): void;
  /** Only the back button dismisses it then. */
  isFirm?: boolean;
  /** Without them the box has a close mark. */
  answers?: { label: string; onPress(): void }[];
  children: ReactNode;
}

/** A box over the game. */
export function GameDialog({ visible, title, crown, onDismiss, isFirm, answers, children }: Props) {
  const spoken = useSpoken();
  // A firm box slides in and passes no onOutside, while the back button keeps calling onDismiss in
  // both cases. Labels serve as keys and must differ within one box. The crown is rendered last so
  // that it is painted over the rest.
  return (
    <DialogCard
      visible={visible}
      label={title}
      onBack={onDismiss}
      onOutside={isFirm ? undefined : onDismiss}
      animation={isFirm ? 'slide' : 'fade'}
      style={styles.box}
    >
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {children}
      {answers && (
        <View style={styles.answers}>
          {answers.map(({ label, onPress }) => (
            <GradientButton
              key={label}
              title={label}
              style={styles.answer}
              textStyle={styles.answerText}
              onPress={onPress}
            />
          ))}
        </View>
      )}
      {!answers && (
        <Pressable role="button" aria-label={spoken('Close')} style={styles.close} onPress={onDismiss}>
          <Image source={pictures.ic_close} style={styles.closeMark} />
        </Pressable>
      )}
      {crown}
    </DialogCard>
  );
}

/**
 * The close mark hangs over the upper right corner through its negative offsets; its pressable
 * area is 48 wide around a picture of 40.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12 },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.THEME_PINK,
  },
  answers: { flexDirection: 'row', gap: 12, marginTop: 8 },
  answer: {
    width: 134,
    height: 48,
    justifyContent: 'center',
    marginVertical: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
  answerText: { fontSize: 15 },
  close: {
    position: 'absolute',
    top: -16,
    right: -12,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeMark: { width: 40, height: 40 },
});
