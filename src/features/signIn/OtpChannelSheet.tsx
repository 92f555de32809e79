import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { useLater } from '@/lib/useLater';
import { vibrate } from '@/platform/vibration';
import { height_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { ChannelRows, hasSms, shownNumber, usualChannel } from './ChannelRows';
import { openCodeScreen, type CodeSent, type Phone, type SendTo } from './signIn';
import { useStep, type Refused } from './useStep';

const heights = Platform.select({
  ios: { usual: 55, inOwnWords: 50 },
  default: { usual: 47, inOwnWords: 35 },
});

interface Props {
  /** `show` opens the sheet half a second later, at the usual way for her country. */
  ref?: Ref<BottomSheetRef>;
  phone: Phone;
  /** For a sheet in words of its own: it offers both ways in every country, each with her number behind it. */
  words?: Record<SendTo | 'title' | 'button', string>;
  /** Has the code sent: registers the number, or asks for another code. */
  request(sendTo: SendTo): Promise<CodeSent | Refused>;
  /** Takes the place of opening the screen on which she types the code. */
  onSent?(sent: CodeSent): void;
}

/** Asks whether the one-time code shall come by SMS or WhatsApp, and has it sent. */
export function OtpChannelSheet({ ref, phone: given, words, request, onSent = openCodeScreen }: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  /** The number it was opened for: she may write on behind it until it stands. */
  const [phone, setPhone] = useState(given);
  const [sendTo, setSendTo] = useState<SendTo>('sms');
  const { busy, run } = useStep();
  const later = useLater();

  const title = words?.title ?? 'SELECT ANY ONE';

  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    show() {
      setPhone(given);
      setSendTo(words ? 'whatsapp' : usualChannel(given.dial));
      later(500, () => sheet.current?.show());
    },
    close,
  }));

  const requestOtp = async () => {
    vibrate();
    const sent = await run(() => request(sendTo));
    if (!sent) return;
    close();
    onSent(sent);
  };

  return (
    <BottomSheetNew
      label={title}
      ref={sheet}
      height={height_layout(words ? heights.inOwnWords : heights.usual)}
      radius={0}
      onRequestClose={close}
    >
      <View style={LoginStyle.calenderBSheetView}>
        <View style={LanguageStyle.underLine} />
        {(words || hasSms(phone.dial)) && (
          <Text style={LoginStyle.changePregStatusSheetHeadText} role="heading">
            {title}
          </Text>
        )}
        {!words && (
          <View style={styles.number}>
            <Text style={LoginStyle.mobileNoLabelOtp}>Mobile No.</Text>
            <Text style={LoginStyle.mobileNoLabelOtpTheme}>{shownNumber(phone)}</Text>
          </View>
        )}
        <ChannelRows
          dial={phone.dial}
          sendTo={sendTo}
          onChange={setSendTo}
          labels={words}
          number={words && shownNumber(phone)}
        />
        <GradientButton title={words?.button ?? 'Request OTP'} onPress={requestOtp} style={styles.button} />
        <Loader isLoading={busy} />
      </View>
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center', marginLeft: 15, marginTop: 25, marginBottom: 10 },
  button: { paddingHorizontal: 30, marginTop: 20 },
});
