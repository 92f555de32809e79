/*
 * Wraps a title, a text and one action button in a bottom sheet that opens by itself. A parent
 * shows it by mounting it and learns of her choice through two callbacks.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';

/**
 * onPress answers the action button, and onBack the sheet's request to close. The title also
 * serves as the sheet's label.
 */
interface Props {
  title: string;
  text: string;
  action: string;
  onPress(): void;
  onBack(): void;
}

/** A panel from below that asks for her data. */
export function Notice({ title, text, action, onPress, onBack }: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  // Effects run after the ref is filled, so the sheet can be shown on mount.
  useEffect(() => sheet.current?.show(), []);
  // Pressing the button only calls onPress and doesn't close the sheet, so what follows is up to
  // the parent.
  return (
    <BottomSheetNew
      ref={sheet}
      label={title}
      radius={24}
      sheetBackgroundColor={CycleToolColors.background}
      showCloseIcon={false}
      isDisableBackTouch
      onRequestClose={onBack}
    >
      <View style={styles.panel}>
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        <Pressable role="button" style={styles.button} onPress={onPress}>
          <Text style={styles.action}>{action}</Text>
        </Pressable>
      </View>
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 24 },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 18, textAlign: 'center' },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: CycleToolColors.textSecondary,
  },
  button: {
    minHeight: 48,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: CycleToolColors.primary,
  },
  action: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: CycleToolColors.textTertiary },
});
