import { useRef } from 'react';
import { Image, KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { RoundBackIcon } from '@/components/illustrations/RoundBackIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { SafePage } from '@/components/pages/SafePage';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useStoredLanguage } from '@/core/session/useStoredLanguage';
import { minutesAndSeconds } from '@/domain/clock';
import type { Language } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import { shownNumber } from '@/features/signIn/ChannelRows';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import { sendCode, usePushToken } from '@/features/signIn/signIn';
import { openChat } from '@/features/support/support';
import { useKeyboardVisible } from '@/lib/useKeyboard';
import { vibrate } from '@/platform/vibration';
import { getString } from '@/texts/auth';
import { AppColors, AppFonts, facesOf, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { ChangeNumberSheet } from './ChangeNumberSheet';
import { CodeBoxes } from './CodeBoxes';
import { useOtp } from './useOtp';
import { Card } from '../shared/Card';

/** Takes the one-time code that proves her number. */
export default function OtpVerificationScreen({ navigation, route }: ScreenProps<'OtpVerificationScreen'>) {
  const language = useStoredLanguage();
  usePushToken();
  const back = () => {
    vibrate();
    navigation.goBack();
  };
  return language ? <Otp language={language} chatNumber={route.params?.chat_number} onBack={back} /> : null;
}

interface OtpProps {
  language: Language;
  chatNumber?: Num;
  onBack(): void;
}

function Otp({ language, chatNumber, onBack }: OtpProps) {
  const { target, code, setCode, timer, busy, card, boxes, verify, codeSent, changeNumber } =
    useOtp(language);
  const isKeyboardVisible = useKeyboardVisible();
  const resendSheet = useRef<BottomSheetRef>(null);
  const changeNumberSheet = useRef<BottomSheetRef>(null);
  const { w300, w400, w700 } = facesOf(language);
  if (!target) return <View style={styles.screen} />;

  const submit = () => verify(code);
  return (
    <SafePage style={styles.screen}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {!isKeyboardVisible && <Image source={pictures.logo_pn} resizeMode="contain" style={styles.logo} />}
          <Card ref={card}>
            <Text style={[styles.text, { fontFamily: w300 }]}>
              {getString(language, 'sent_to')}
              {'\n'}
              <Text style={styles.number}>{shownNumber(target.phone)}</Text>
            </Text>
            <Text style={[styles.text, { fontFamily: w300 }]}>{getString(language, 'wait_for_code')}</Text>
            <Link
              text={getString(language, 'wrong_number')}
              style={[styles.wrongNumber, { fontFamily: w700 }]}
              onPress={() => changeNumberSheet.current?.show()}
            />
            <CodeBoxes ref={boxes} language={language} code={code} onChange={setCode} onSubmit={submit} />
            <GradientButton
              title={getString(language, 'verify')}
              onPress={submit}
              style={styles.button}
              textStyle={{ fontFamily: w400 }}
            />
            <Resend language={language} timer={timer} onPress={() => resendSheet.current?.show()} />
            {timer < 150 && <Support language={language} chatNumber={chatNumber} />}
          </Card>
        </ScrollView>
      </KeyboardAvoidingView>
      <Pressable style={styles.back} role="button" aria-label={getString(language, 'back')} onPress={onBack}>
        <RoundBackIcon width={50} height={50} />
      </Pressable>
      <OtpChannelSheet
        ref={resendSheet}
        language={language}
        phone={target.phone}
        request={(sendTo) => sendCode(target.mobile_number, sendTo)}
        onSent={(sent) => codeSent(sent)}
      />
      <ChangeNumberSheet
        ref={changeNumberSheet}
        language={language}
        dial={target.phone.dial}
        onSent={changeNumber}
      />
      <Loader isLoading={busy} />
    </SafePage>
  );
}

/** How long she waits for another code, then the way to ask for it. */
function Resend({ language, timer, onPress }: { language: Language; timer: number; onPress(): void }) {
  const { w300, w700 } = facesOf(language);
  if (!timer) {
    return (
      <Link
        text={getString(language, 'resend_otp')}
        style={[LoginStyle.resendOtpText, styles.resend, { fontFamily: w700 }]}
        onPress={onPress}
      />
    );
  }
  return (
    <View style={[LoginStyle.resendOtpTimerView, styles.timer]}>
      <Text style={[LoginStyle.resendInText, { fontFamily: w300 }]}>
        {getString(language, 'resend_otp_in')}
      </Text>
      <Text style={[LoginStyle.waitTimeoutText, styles.time]} role="timer">
        {minutesAndSeconds(timer)}
      </Text>
      <Text style={[LoginStyle.resendInText, { fontFamily: w300 }]}>{getString(language, 'sec')}</Text>
    </View>
  );
}

/** A chat with somebody who helps when no code arrives. */
function Support({ language, chatNumber }: { language: Language; chatNumber?: Num }) {
  const { w400 } = facesOf(language);
  const connect = () => chatNumber && openChat(chatNumber, 'Issue in receiving OTP.');
  return (
    <View style={styles.support}>
      <Text style={[LoginStyle.receivingOtpText, { fontFamily: w400 }]}>
        {getString(language, 'no_code')}
      </Text>
      <Link
        text={getString(language, 'connect')}
        style={[LoginStyle.receivingOtpTextError, { fontFamily: w400 }]}
        onPress={connect}
      />
    </View>
  );
}

interface LinkProps {
  text: string;
  style: React.ComponentProps<typeof Text>['style'];
  onPress(): void;
}

function Link({ text, style, onPress }: LinkProps) {
  return (
    <Pressable style={styles.link} role="button" onPress={onPress}>
      <Text style={[style, styles.underlined]}>{text}</Text>
    </Pressable>
  );
}

const { black_new, THEME_PINK, white_pure } = AppColors;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white_pure },
  content: { flexGrow: 1, justifyContent: 'center', padding: 15, paddingTop: 70 },
  logo: { ...LoginStyle.languageHeadImgNew2, alignSelf: 'center', marginBottom: 30 },
  back: { position: 'absolute', top: 15, left: 5 },
  text: { fontSize: normalize(14), color: black_new, textAlign: 'center', marginTop: 10 },
  number: { fontFamily: AppFonts.FONT_FAMILY_EN_700 },
  wrongNumber: { fontSize: normalize(14), color: black_new },
  button: { paddingHorizontal: 30, marginBottom: 13 },
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  underlined: { textDecorationLine: 'underline' },
  resend: { fontSize: normalize(14), color: THEME_PINK },
  timer: { alignSelf: 'center', minHeight: 44 },
  time: { marginLeft: 5 },
  support: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
