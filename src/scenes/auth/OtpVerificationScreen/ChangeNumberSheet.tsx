import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextInputWithCountryCode } from '@/components/fields/TextInputWithCountryCode';
import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { isNoNumber, typedNumber } from '@/domain/dialCodes';
import type { Language } from '@/domain/language';
import { isValidPhone } from '@/domain/phone';
import { ChannelRows, shownNumber, usualChannel } from '@/features/signIn/ChannelRows';
import { sendCode, written, type CodeSent, type Phone, type SendTo } from '@/features/signIn/signIn';
import { useStep } from '@/features/signIn/useStep';
import { vibrate } from '@/platform/vibration';
import { getString } from '@/texts/auth';
import { AppColors, facesOf, height_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

interface Props {
  ref: Ref<BottomSheetRef>;
  language: Language;
  dial: string;
  /** The code went to this number, which takes the place of the mistyped one. */
  onSent(phone: Phone, sent: CodeSent): void;
}

/** Takes the right number in place of a mistyped one, and has the code sent to it. */
export function ChangeNumberSheet({ ref, language, dial, onSent }: Props) {
  const [number, setNumber] = useState('');
  const [isChangeNumberSubmited, setSubmited] = useState(false);
  const [sendTo, setSendTo] = useState<SendTo>('sms');
  const sheet = useRef<BottomSheetRef>(null);
  const { busy, run } = useStep();
  const { w400, bold } = facesOf(language);
  const phone = { dial, number };

  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    show() {
      setNumber('');
      setSubmited(false);
      setSendTo(usualChannel(dial));
      sheet.current?.show();
    },
    close,
  }));

  const say = (key: Parameters<typeof getString>[1]) =>
    fireSnackbar(getString(language, key), AppColors.red_color);
  const type = (text: string) => {
    if (isNoNumber(text)) say('number_wrong');
    setNumber(typedNumber(text, dial));
  };
  const submit = () =>
    whenOnline(() => {
      if (!number) say('new_number_missing');
      else if (!isValidPhone(dial, number)) say('number_wrong');
      else setSubmited(true);
    });
  const requestOtp = async () => {
    vibrate();
    const sent = await run(() => sendCode(written(phone), sendTo));
    if (!sent) return;
    close();
    onSent(phone, sent);
  };

  return (
    <BottomSheetNew
      label={getString(language, 'wrong_number')}
      ref={sheet}
      height={height_layout(40)}
      radius={0}
      onRequestClose={close}
    >
      <View style={LoginStyle.calenderBSheetView}>
        <View style={LanguageStyle.underLine} />
        <Text style={[LoginStyle.dateHeadText, { fontFamily: bold }]} role="heading">
          {getString(language, 'wrong_number_title')}
        </Text>
        {isChangeNumberSubmited ? (
          <View style={styles.channels}>
            <ChannelRows
              language={language}
              dial={dial}
              sendTo={sendTo}
              onChange={setSendTo}
              number={shownNumber(phone)}
            />
          </View>
        ) : (
          <View style={styles.field}>
            <TextInputWithCountryCode
              autoFocus
              styleMain={LoginStyle.inputViewMargin}
              plusTextStyle={LoginStyle.plusText}
              styleTextInputCode={[LoginStyle.inputTextCode, { alignSelf: 'stretch' }]}
              valueCode={dial}
              editableCode={false}
              styleTextInput={LoginStyle.inputText}
              value={number}
              onChangeText={type}
              placeHolder={getString(language, 'new_number')}
              placeholderTextColor={AppColors.LIGHT_GRAY}
              keyboardType="phone-pad"
              returnKeyType="done"
              onSubmitEditing={submit}
            />
          </View>
        )}
        <GradientButton
          title={getString(language, isChangeNumberSubmited ? 'request_otp' : 'submit')}
          onPress={isChangeNumberSubmited ? requestOtp : submit}
          style={styles.button}
          textStyle={{ fontFamily: w400 }}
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
