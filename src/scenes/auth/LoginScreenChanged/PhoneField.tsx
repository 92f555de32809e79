/*
 * Lets the user type a phone number and choose its dial code from a bottom sheet. Number and
 * country belong to the parent: each edit goes out through `onChange` and comes back as props.
 * Only the sheet's visibility is kept here, and the opening and closing of the sheet are timed
 * around the keyboard, so that the two don't compete for room and focus.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, TextInput, type TextInputRef } from '@/components/Text';
import { flagOf, isNoNumber, type DialCode } from '@/domain/dialCodes';
import type { Language } from '@/domain/language';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/auth';
import { AppColors } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { CountrySelectBottomSheet } from './CountrySelectBottomSheet';
import type { Change } from './loginForm';

interface Props {
  language: Language;
  country: DialCode;
  number: string;
  /**
   * Receives one change at a time, marked by its `type`: `number` with the text, or `country` with
   * the chosen entry.
   */
  onChange(change: Change): void;
  onSubmit(): void;
}

/** The number that she signs in with, and the dial code of its country. */
export function PhoneField({ language, country, number, onChange, onSubmit }: Props) {
  const [showCountryPicker, setShowCountryPicker] = useState(false);
  const input = useRef<TextInputRef>(null);
  const later = useLater();

  // The warning doesn't hold the text back. It is reported even if `isNoNumber` objects, because
  // the input shows the parent's `number` and would otherwise drop what was typed.
  const type = (text: string) => {
    if (isNoNumber(text)) fireSnackbar(getString(language, 'number_wrong'), AppColors.red_color);
    onChange({ type: 'number', text });
  };
  const openCountryPicker = () => {
    Keyboard.dismiss();
    // The keyboard makes room first.
    later(220, () => setShowCountryPicker(true));
  };
  // Serves both a choice and a plain dismissal, so typing can go on either way. `?.` covers the
  // case that the input is gone when the 500 ms are over.
  const closeCountryPicker = () => {
    setShowCountryPicker(false);
    // The sheet takes the focus with it when it goes.
    later(500, () => input.current?.focus());
  };

  return (
    <View style={[LoginStyle.inputViewMarginNew, styles.row]}>
      <Pressable
        style={styles.dialCode}
        role="button"
        aria-label={`${getString(language, 'country')} +${country.dial}`}
        onPress={openCountryPicker}
      >
        <Text style={LoginStyle.placeholderStyleDialCode}>
          {flagOf(country)} +{country.dial}
        </Text>
        <LineIcon name="down" size={18} color={AppColors.black_new} />
      </Pressable>
      <TextInput
        ref={input}
        autoFocus
        style={[LoginStyle.inputText, styles.number]}
        value={number}
        onChangeText={type}
        placeholder={getString(language, 'number')}
        aria-label={getString(language, 'number')}
        placeholderTextColor="#433C4AB2"
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
      <CountrySelectBottomSheet
        visible={showCountryPicker}
        language={language}
        selected={country}
        onSelect={(choice) => {
          // The choice is reported before the sheet closes; closing alone leaves the country
          // unchanged.
          onChange({ type: 'country', country: choice });
          closeCountryPicker();
        }}
        onClose={closeCountryPicker}
      />
    </View>
  );
}

/**
 * `paddingLeft: 0` overrides the shared input style, so the pressable dial code reaches the edge
 * of the field, and `alignSelf: 'stretch'` gives it the full height.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, borderRadius: 12, paddingLeft: 0 },
  dialCode: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 4,
    paddingHorizontal: 12,
  },
  number: { flex: 1, color: AppColors.black_new },
});
