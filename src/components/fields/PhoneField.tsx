import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, TextInput, type TextInputRef } from '@/components/Text';
import { flagOf, isNoNumber, type DialCode } from '@/domain/dialCodes';
import type { Language } from '@/domain/language';
import { useLater } from '@/lib/useLater';
import { AppColors } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { CountrySelectBottomSheet, type CountryText } from './CountrySelectBottomSheet';

interface Props {
  language: Language;
  /** Gives the texts of the field and of its list of countries. */
  text(key: CountryText | 'number' | 'number_wrong' | 'country'): string;
  /** Without a `dial` she has still to choose one. */
  country: DialCode;
  number: string;
  placeholder?: string;
  maxLength?: number;
  /** What she typed, as it is: `typedNumber` makes a number of it. */
  onNumber(typed: string): void;
  onCountry(country: DialCode): void;
  onSubmit(): void;
}

/** A phone number, and the dial code of its country. */
export function PhoneField({
  language,
  text,
  country,
  number,
  placeholder = text('number'),
  maxLength,
  onNumber,
  onCountry,
  onSubmit,
}: Props) {
  const [showCountryPicker, setShowCountryPicker] = useState(false);
  const input = useRef<TextInputRef>(null);
  const later = useLater();

  const type = (typed: string) => {
    if (isNoNumber(typed)) fireSnackbar(text('number_wrong'), AppColors.red_color);
    onNumber(typed);
  };
  const openCountryPicker = () => {
    Keyboard.dismiss();
    // The keyboard makes room first.
    later(220, () => setShowCountryPicker(true));
  };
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
        aria-label={`${text('country')} +${country.dial}`}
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
        maxLength={maxLength}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={AppColors.descriptionColorP}
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
      <CountrySelectBottomSheet
        visible={showCountryPicker}
        language={language}
        text={text}
        selected={country}
        onSelect={(choice) => {
          onCountry(choice);
          closeCountryPicker();
        }}
        onClose={closeCountryPicker}
      />
    </View>
  );
}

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
