/*
 * Swaps a mistyped phone number for a new one in two steps within one bottom sheet: the number is
 * typed and checked, then a channel is picked and the code requested. `isChangeNumberSubmited`
 * decides which step is drawn and what the one button does. The dial code comes from outside and
 * can't be edited here. The parent opens the sheet through `ref` and, once a code has gone out,
 * gets the number and the answer through `onSent`.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { TextInputWithCountryCode } from '@/components/fields/TextInputWithCountryCode';
import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, type TextInputRef } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { isNoNumber, NUMBER_WRONG, typedNumber } from '@/domain/dialCodes';
import { isValidPhone } from '@/domain/phone';
import { ChannelRows, shownNumber, usualChannel } from '@/features/signIn/ChannelRows';
import { sendCode, written, type CodeSent, type Phone, type SendTo } from '@/features/signIn/signIn';
import { useStep } from '@/features/signIn/useStep';
import { useLater } from '@/lib/useLater';
import { takeFocus } from '@/platform/takeFocus';
import { vibrate } from '@/platform/vibration';
import { AppColors, height_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

interface Props {
  ref: Ref<BottomSheetRef>;
  dial: string;
  /** The code went to this number, which takes the place of the mistyped one. */
  onSent(phone: Phone, sent: CodeSent): void;
}

/** Takes the right number in place of a mistyped one, and has the code sent to it. */
export function ChangeNumberSheet({ ref, dial, onSent }: Props) {
  const [number, setNumber] = useState('');
  // Only `show` sets this back to false: once a number has passed the check, the field returns
  // with the next opening.
  const [isChangeNumberSubmited, setSubmited] = useState(false);
  // 'sms' is just a start value; `show` puts the usual channel for the dial code in its place.
  const [sendTo, setSendTo] = useState<SendTo>('sms');
  const sheet = useRef<BottomSheetRef>(null);
  const field = useRef<TextInputRef>(null);
  const later = useLater();
  const { busy, run } = useStep();
  const phone = { dial, number };

  const close = () => sheet.current?.close();
  // Clears what the last opening left before the sheet appears. Without a dependency list the
  // handle is renewed with each render, so `show` works with the current `dial`.
  useImperativeHandle(ref, () => ({
    show() {
      setNumber('');
      setSubmited(false);
      setSendTo(usualChannel(dial));
      sheet.current?.show();
      // Android gives a window its keyboard only once it stands.
      later(300, () => takeFocus(field.current));
    },
    close,
  }));

  const say = (problem: string) => fireSnackbar(problem, AppColors.red_color);
  // The raw text is judged, while what `typedNumber` makes of it is stored. The warning doesn't
  // hold the input back.
  const type = (text: string) => {
    if (isNoNumber(text)) say(NUMBER_WRONG);
    setNumber(typedNumber(text, dial));
  };
  // Sends nothing yet: a valid number only leads on to the choice of channel. The empty field is
  // tested first, to get a message of its own.
  const submit = () =>
    whenOnline(() => {
      if (!number) say('please enter new mobile number');
      else if (!isValidPhone(dial, number)) say(NUMBER_WRONG);
      else setSubmited(true);
    });
  const requestOtp = async () => {
    vibrate();
    const sent = await run(() => sendCode(written(phone), sendTo));
    // Without an answer the sheet stays open on the channels, with the number kept for another
    // try.
    if (!sent) return;
    // Closing comes first, since `onSent` leads to the code boxes asking for the focus a little
    // later. `phone` is the one this call sent, even if the state has changed since.
    close();
    onSent(phone, sent);
  };

  // On iOS the sheet is taller while the number is typed (60 against 55); elsewhere it is 40 in
  // both steps.
  return (
    <BottomSheetNew
      label="Wrong Number?"
      ref={sheet}
      height={height_layout(Platform.select({ ios: isChangeNumberSubmited ? 55 : 60, default: 40 }))}
      radius={0}
      onRequestClose={close}
    >
      <View style={LoginStyle.calenderBSheetView}>
        <View style={LanguageStyle.underLine} />
        <Text style={LoginStyle.dateHeadText} role="heading">
          wrong number?
        </Text>
        {isChangeNumberSubmited ? (
          <View style={styles.channels}>
            <ChannelRows dial={dial} sendTo={sendTo} onChange={setSendTo} number={shownNumber(phone)} />
          </View>
        ) : (
          <View style={styles.field}>
            <TextInputWithCountryCode
              ref={field}
              styleMain={LoginStyle.inputViewMargin}
              plusTextStyle={LoginStyle.plusText}
              styleTextInputCode={[LoginStyle.inputTextCode, { alignSelf: 'stretch' }]}
              valueCode={dial}
              editableCode={false}
              styleTextInput={LoginStyle.inputText}
              value={number}
              onChangeText={type}
              placeHolder="new mobile number"
              placeholderTextColor={AppColors.LIGHT_GRAY}
              keyboardType="phone-pad"
              returnKeyType="done"
              onSubmitEditing={submit}
            />
          </View>
        )}
        <GradientButton
          title={isChangeNumberSubmited ? 'Request OTP' : 'Submit'}
          onPress={isChangeNumberSubmited ? requestOtp : submit}
          style={styles.button}
        />
        <Loader isLoading={busy} />
      </View>
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  channels: { marginTop: 20 },
  field: { marginHorizontal: 10 },
  button: { paddingHorizontal: 30, marginTop: 20 },
});
