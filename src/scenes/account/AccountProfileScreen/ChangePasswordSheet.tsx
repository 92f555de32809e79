/*
 * Shows a bottom sheet with three password fields and sends them to the server. What she types
 * lives in one record in `ChangePasswordSheet`; Submit checks it with `faultOf`, then makes the
 * call through `useAccountCall`, which supplies the token and the busy state for the loader. Only
 * an answer clears the fields and closes the sheet. The ref comes from the parent, which opens the
 * sheet with it, while the sheet closes itself through the same ref.
 */
import { useState, type RefObject } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { changePasswordAPI } from '@/api';
import { TextInputWithRightImage } from '@/components/fields/TextInputWithRightImage';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { AppColors, AppFonts, height_layout } from '@/theme';

/**
 * Both the first state and the one after a success. The keys are also the names that `field`
 * accepts, through `Passwords`.
 */
const untyped = { old_password: '', new_password: '', confirm_new_password: '' };
type Passwords = typeof untyped;

/**
 * Gives the first fault in the order of the fields, or undefined when there is none. Spaces alone
 * count as empty: '  ' as the old password gives 'please enter old password', whatever the other
 * two hold.
 */
function faultOf({ old_password, new_password, confirm_new_password }: Passwords) {
  if (!old_password.trim()) return 'please enter old password';
  if (!new_password.trim()) return 'please enter new password';
  if (!confirm_new_password.trim()) return 'please enter confirm new password';
  return new_password.trim() === confirm_new_password.trim() ? undefined : 'password does not match';
}

/** Changes her password. She signs in by a one-time code, so nothing on her account page opens it. */
export function ChangePasswordSheet({ ref: changePassField }: { ref: RefObject<BottomSheetRef | null> }) {
  const [passwords, setPasswords] = useState(untyped);
  const { busy, run } = useAccountCall();
  const close = () => changePassField.current?.close();

  const _changePasswordValidation = async () => {
    const fault = faultOf(passwords);
    // A fault ends the attempt before any request goes out, and what she typed stays for her to
    // correct.
    if (fault) return fireSnackbar(fault, AppColors.red_color);
    const { old_password, new_password, confirm_new_password } = passwords;
    const answer = await run(({ token }) =>
      changePasswordAPI(old_password, new_password, confirm_new_password, token),
    );
    // Without an answer the sheet stays open with its fields filled, so she can submit again.
    if (!answer) return;
    // `close` only reaches the sheet and touches no state here; without this the old passwords
    // would still be in the fields when it opens again.
    setPasswords(untyped);
    fireSnackbar(answer.message, AppColors.GREEN);
    close();
  };

  // A plain function that returns an element, not a component: a component defined in here would
  // be a new type on every render, and its input would be mounted afresh and lose the focus at
  // each letter. The updater starts from the latest record, so a change to one field keeps the
  // other two.
  const field = (name: keyof Passwords, placeHolder: string) => (
    <Password
      placeHolder={placeHolder}
      value={passwords[name]}
      onChangeText={(text) => setPasswords((typed) => ({ ...typed, [name]: text }))}
    />
  );
  return (
    <BottomSheetNew
      label="change password"
      ref={changePassField}
      height={height_layout(Platform.select({ ios: 60, default: 50 }))}
      radius={0}
      onRequestClose={close}
    >
      <View style={styles.form}>
        <Text role="heading" style={styles.title}>
          change password
        </Text>
        {field('old_password', 'old password')}
        {field('new_password', 'new password')}
        {field('confirm_new_password', 'confirm new password')}
        <PinkButton
          title="Submit"
          style={styles.submit}
          onPress={() => void whenOnline(_changePasswordValidation)}
        />
      </View>
      <Loader isLoading={busy} />
    </BottomSheetNew>
  );
}

/**
 * Each field keeps its own `isShow`, so uncovering one password leaves the others hidden. Fields
 * start hidden. Capitals and corrections are off because the keyboard would otherwise change what
 * she types unseen.
 */
function Password(input: { placeHolder: string; value: string; onChangeText(text: string): void }) {
  const [isShow, setShow] = useState(false);
  return (
    <TextInputWithRightImage
      {...input}
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={AppColors.LIGHT_GRAY}
      isShow={isShow}
      secureTextEntry={!isShow}
      onPressShowPass={() => setShow(!isShow)}
      styleMain={styles.field}
      styleTextInput={styles.input}
      styleImageView={styles.eye}
      passImageStyle={styles.eyeImage}
    />
  );
}

/**
 * The input takes the width that the eye's 52 leave over; `minWidth: 0` lets it shrink below its
 * natural width in a browser, where it could push the eye out of the row.
 */
const styles = StyleSheet.create({
  form: { gap: 16, padding: 20 },
  title: {
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 18,
    color: AppColors.black_new,
  },
  field: { flexDirection: 'row', borderRadius: 14, backgroundColor: AppColors.white_pure },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 52,
    paddingHorizontal: 16,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    color: AppColors.black_new,
  },
  eye: { width: 52, alignItems: 'center', justifyContent: 'center' },
  eyeImage: { width: 23, height: 23, tintColor: AppColors.LIGHT_GRAY },
  submit: { minHeight: 48, marginTop: 8 },
});
