/*
 * Holds the display name of each language and a small "BETA" chip that answers a tap with a
 * snackbar. The `Record` over `Language` makes the compiler demand a name as soon as a language is
 * added.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { AppColors, AppFonts } from '@/theme';

/** Each in its own script. */
export const languageNames: Record<Language, string> = {
  english: 'English',
  hindi: 'हिंदी',
  gujarati: 'ગુજરાતી',
  marathi: 'मराठी',
};

/** Marks the language that we still work on; a tap says so and chooses nothing. */
export const BetaChip = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <Pressable
    role="button"
    style={[styles.target, style]}
    onPress={() => fireSnackbar('Preliminary Release, improvements ongoing')}
  >
    <View style={styles.chip}>
      <Text style={styles.text}>BETA</Text>
      <LineIcon name="alert" size={12} color={AppColors.white_pure} />
    </View>
  </Pressable>
);

/**
 * The pressable `target` is at least 44 high, while the visible `chip` inside it stays small;
 * shrinking the target would make the chip harder to hit. The caller's `style` comes after
 * `target` and so can override it.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: AppColors.LIGHT_GRAY,
  },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 10, color: AppColors.white_pure },
});
