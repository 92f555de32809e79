/*
 * Shows a phone number input beside a button that opens the country list. The parent owns both
 * values: what is typed goes out through `onNumber`, a chosen country through `onCountry`, and
 * each comes back as a prop. Only the list's visibility is kept here. Keyboard and sheet take
 * turns: the keyboard is dismissed before the sheet opens, and the input gets the focus back after
 * the sheet has closed.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, TextInput, type TextInputRef } from '@/components/Text';
import { flagOf, isNoNumber, NUMBER_WRONG, type DialCode } from '@/domain/dialCodes';
import { useLater } from '@/lib/useLater';
import { useSpoken } from '@/platform/spoken';
import { takeFocus } from '@/platform/takeFocus';
import { AppColors } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { CountrySelectBottomSheet } from './CountrySelectBottomSheet';

interface Props {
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
  country,
  number,
  placeholder = 'Mobile Number',
  maxLength,
  onNumber,
  onCountry,
  onSubmit,
}: Props) {
  const [showCountryPicker, setShowCountryPicker] = useState(false);
  const input = useRef<TextInputRef>(null);
  const later = useLater();
  const spoken = useSpoken();

  const type = (typed: string) => {
    // The warning doesn't hold the text back. `onNumber` still gets it, because the input is
    // controlled and would otherwise drop what was just typed.
    if (isNoNumber(typed)) fireSnackbar(NUMBER_WRONG, AppColors.red_color);
    onNumber(typed);
  };
  const openCountryPicker = () => {
    Keyboard.dismiss();
    // The keyboard makes room first.
    later(220, () => setShowCountryPicker(true));
  };
  // Runs after a choice as well as after a plain dismissal, so typing can go on either way. Taking
  // the focus before the 500 ms are over would lose it again to the closing sheet.
  const closeCountryPicker = () => {
    setShowCountryPicker(false);
    // The sheet takes the focus with it when it goes.
    later(500, () => takeFocus(input.current));
  };

  return (
    <View style={[LoginStyle.inputViewMarginNew, styles.row]}>
      <Pressable
        style={styles.dialCode}
        role="button"
        aria-label={`${spoken('Country code')} +${country.dial}`}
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
        selected={country}
        onSelect={(choice) => {
          // The choice is reported before the sheet starts to close, so the button's dial code can
          // change while the sheet is still leaving.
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
