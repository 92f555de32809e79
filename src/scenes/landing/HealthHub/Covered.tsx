/*
 * Wraps a card's content and swaps it for a placeholder with one button while isCovered is true.
 * The children are then not mounted, but the caller has already built their elements, so their
 * data must be valid even for a covered card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';

import { sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

interface Props {
  isCovered: boolean;
  /** Of the one button on the cover. */
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** A card that is still to be filled: faint lines, and the button that fills it. */
export function Covered({ isCovered, label, onPress, children }: Props) {
  const { faces } = useHubTexts();
  if (!isCovered) return <View style={sheet.card}>{children}</View>;
  // The widths double as keys, so they have to differ. The cover lies absolutely over the lines
  // and adds no height: three lines of 14, two gaps of 14 and 32 of padding make 102, so minHeight
  // 112 decides.
  return (
    <View style={[sheet.card, styles.card]}>
      {(['55%', '80%', '35%'] as const).map((width) => (
        <View key={width} style={[styles.line, { width }]} />
      ))}
      <View style={styles.cover}>
        <GradientButton
          title={label}
          style={styles.button}
          textStyle={[styles.label, { fontFamily: faces.bold }]}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, minHeight: 112, justifyContent: 'center' },
  line: { height: 14, borderRadius: 7, backgroundColor: '#F6E3E9' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  button: { width: 'auto', height: 'auto', minHeight: 46, margin: 0, paddingHorizontal: 24 },
  label: { fontSize: 15, lineHeight: 22 },
});
