/*
 * Lets her enter the one-time code, ask for another, or correct the number it went to. The outer
 * screen waits for the stored language and then mounts `Otp`, which takes its state and actions
 * from `useOtp`. Typed digits go up through `setCode`, and `verify` checks them. The two sheets
 * are opened through refs and report back through `codeSent` and `changeNumber`, which start the
 * countdown again.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { RoundBackIcon } from '@/components/illustrations/RoundBackIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { SafePage } from '@/components/pages/SafePage';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { minutesAndSeconds } from '@/domain/clock';
import type { Language } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import { shownNumber } from '@/features/signIn/ChannelRows';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import { sendCode, usePushToken } from '@/features/signIn/signIn';
import { openChat } from '@/features/support/support';
import { useStoredLanguage } from '@/lib/language';
import { useKeyboardVisible } from '@/lib/useKeyboard';
import { vibrate } from '@/platform/vibration';
import { getString } from '@/texts/auth';
import { useSpoken } from '@/texts/spoken';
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
  // Until the language is known `Otp` isn't mounted, so neither the reading of the pending sign-in
  // nor the countdown has begun.
  return language ? <Otp language={language} chatNumber={route.params?.chat_number} onBack={back} /> : null;
}

interface OtpProps {
  language: Language;
  /**
   * Comes from the route's params, which may be absent.
   */
  chatNumber?: Num;
  onBack(): void;
}

function Otp({ language, chatNumber, onBack }: OtpProps) {
  const { target, code, setCode, timer, busy, card, boxes, verify, codeSent, changeNumber } = useOtp();
  const isKeyboardVisible = useKeyboardVisible();
  const resendSheet = useRef<BottomSheetRef>(null);
  const changeNumberSheet = useRef<BottomSheetRef>(null);
  const spoken = useSpoken();
  // `target` is undefined until the pending sign-in has been read, and stays so when there is
  // none, in which case `useOtp` goes back to the login. This return has to stand below the hooks,
  // so that they run in the same order on each render.
  if (!target) return <View style={styles.screen} />;

  // `verify` takes the code as an argument because a code read from a message is checked through
  // it too. An empty one is passed on as well: `verify` answers it with a shake and a message,
  // unless the number has already been proved.
  const submit = () => verify(code);
  // Support appears below 150 seconds: with dial code 91 the wait is 180, so after about 30
  // seconds, and with others it is 60, so at once. The resend sheet asks with
  // `target.mobile_number`, the server's own spelling, and hands on only the answer, so `codeSent`
  // keeps the present phone. `ChangeNumberSheet` gives the new phone along with it. The logo makes
  // way for the keyboard, and "handled" lets a tap on the button count while the keyboard is open.
  return (
    <SafePage style={styles.screen}>
      <AboveKeyboard style={styles.screen}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {!isKeyboardVisible && <Image source={pictures.logo_pn} resizeMode="contain" style={styles.logo} />}
          <Card ref={card}>
            <Text style={styles.text}>
              {"We've sent OTP to\n"}
              <Text style={styles.number}>{shownNumber(target.phone)}</Text>
            </Text>
            <Text style={styles.text}>Wait before requesting an SMS/WhatsApp with your Code.</Text>
            <Link
              text="Wrong Number?"
              style={styles.wrongNumber}
              onPress={() => changeNumberSheet.current?.show()}
            />
            <CodeBoxes ref={boxes} language={language} code={code} onChange={setCode} onSubmit={submit} />
            <GradientButton title="Tap to verify OTP" onPress={submit} style={styles.button} />
            <Resend language={language} timer={timer} onPress={() => resendSheet.current?.show()} />
            {timer < 150 && <Support chatNumber={chatNumber} />}
          </Card>
        </ScrollView>
      </AboveKeyboard>
      <Pressable style={styles.back} role="button" aria-label={spoken('Back')} onPress={onBack}>
        <RoundBackIcon width={50} height={50} />
      </Pressable>
      <OtpChannelSheet
        ref={resendSheet}
        phone={target.phone}
        request={(sendTo) => sendCode(target.mobile_number, sendTo)}
        onSent={(sent) => codeSent(sent)}
      />
      <ChangeNumberSheet ref={changeNumberSheet} dial={target.phone.dial} onSent={changeNumber} />
      <Loader isLoading={busy} />
    </SafePage>
  );
}

/** How long she waits for another code, then the way to ask for it. */
function Resend({ language, timer, onPress }: { language: Language; timer: number; onPress(): void }) {
  const { w300, w700 } = facesOf(language);
  // Zero means that the wait is over. `useCountdown` turns a last single second into 0, so the
  // display goes from 2 straight to the link.
  if (!timer) {
    return (
      <Link
        text={getString(language, 'resend_otp')}
        style={[LoginStyle.resendOtpText, styles.resend, { fontFamily: w700 }]}
        onPress={onPress}
      />
    );
  }
  // Only the time in the middle has the timer role; the words around it are separate texts, in the
  // light face for her language.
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
function Support({ chatNumber }: { chatNumber?: Num }) {
  // The second argument is the text handed to the chat. With no number to write to, the tap does
  // nothing.
  const connect = () => chatNumber && openChat(chatNumber, 'Issue in receiving OTP.');
  return (
    <View style={styles.support}>
      <Text style={LoginStyle.receivingOtpText}>Not receiving OTP ?</Text>
      <Link text="Connect with us" style={LoginStyle.receivingOtpTextError} onPress={connect} />
    </View>
  );
}

interface LinkProps {
  text: string;
  /**
   * Takes whatever `Text` accepts as a style, so callers can pass a single style or an array, as
   * `Resend` does.
   */
  style: React.ComponentProps<typeof Text>['style'];
  onPress(): void;
}

/**
 * `styles.underlined` stands last in the array, so the underline holds whatever the caller's style
 * says. The padding and minimum height belong to the `Pressable`, which makes the area to tap
 * larger than the words.
 */
function Link({ text, style, onPress }: LinkProps) {
  return (
    <Pressable style={styles.link} role="button" onPress={onPress}>
      <Text style={[style, styles.underlined]}>{text}</Text>
    </Pressable>
  );
}

const { black_new, THEME_PINK, white_pure } = AppColors;

/**
 * The back button lies over the page: it starts at 15 and its icon is 50 high, so it ends at 65,
 * and the content's top padding of 70 keeps the unscrolled card clear of it. `link` and `timer`
 * share a minimum height of 44, which keeps the card steadier when the countdown gives way to the
 * link.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white_pure },
  content: { flexGrow: 1, justifyContent: 'center', padding: 15, paddingTop: 70 },
  logo: { ...LoginStyle.languageHeadImgNew2, alignSelf: 'center', marginBottom: 30 },
  back: { position: 'absolute', top: 15, left: 5 },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: normalize(14),
    color: black_new,
    textAlign: 'center',
    marginTop: 10,
  },
  number: { fontFamily: AppFonts.FONT_FAMILY_EN_700 },
  wrongNumber: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: normalize(14), color: black_new },
  button: { paddingHorizontal: 30, marginBottom: 13 },
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  underlined: { textDecorationLine: 'underline' },
  resend: { fontSize: normalize(14), color: THEME_PINK },
  timer: { alignSelf: 'center', minHeight: 44 },
  time: { marginLeft: 5 },
  support: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
