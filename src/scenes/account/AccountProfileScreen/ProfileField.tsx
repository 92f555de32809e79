/*
 * Draws an icon, a small label and a text input in one row. Whether `onChangeText` is given
 * decides everything else: with it the input can be edited and takes up to 30 characters; without
 * it the input is locked, has no limit that could cut a long email, and the row takes its fixed
 * look.
 */
import { StyleSheet, View } from 'react-native';

import { TextInputRound } from '@/components/fields/TextInputRound';
import { MenuIcon, type MenuIconName } from '@/components/illustrations/MenuIcon';
import { Text } from '@/components/Text';
import type { Num } from '@/domain/records/envelope';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  icon: MenuIconName;
  /**
   * Goes to the input as well, so the visible text is hidden from screen readers, which would
   * otherwise say it twice.
   */
  label: string;
  /**
   * Null and undefined show as an empty field, and a number as its digits; 0 shows as '0'.
   */
  value?: Num | null;
  /** Without it the field can only be read. */
  onChangeText?(text: string): void;
}

/** One line of what we know of someone. */
export const ProfileField = ({ icon, label, value, onChangeText }: Props) => (
  <View style={[styles.row, !onChangeText && styles.fixed]}>
    <MenuIcon name={icon} size={22} color={AppColors.THEME_PINK} />
    <View style={styles.texts}>
      <Text style={styles.label} aria-hidden>
        {label}
      </Text>
      <TextInputRound
        label={label}
        value={String(value ?? '')}
        maxLength={onChangeText && 30}
        editable={!!onChangeText}
        onChangeText={onChangeText}
        styleTextInput={[styles.input, !onChangeText && styles.fixedInput]}
      />
    </View>
  </View>
);

/**
 * `fixed` and `fixedInput` stand last in their style arrays and so override the colours before
 * them. The fixed row makes its border transparent instead of removing it, which keeps both kinds
 * of row the same size.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: AppColors.borderS,
    borderRadius: 16,
  },
  fixed: { borderColor: 'transparent', backgroundColor: AppColors.accent25 },
  texts: { flex: 1, paddingTop: 8 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 12, color: AppColors.LIGHT_GRAY },
  input: {
    minHeight: 44,
    padding: 0,
    paddingBottom: 6,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 16,
    color: AppColors.black_new,
  },
  fixedInput: { color: AppColors.LIGHT_GRAY },
});
