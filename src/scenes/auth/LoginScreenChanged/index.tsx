/*
 * Signs a user in by phone number, and asks for a name and a city when the form is marked as new.
 * The outer component waits for the stored language and then mounts `Login`, which takes its form
 * and actions from `useLogin` and draws them. Every field reports through `change`, and the button
 * and the keyboards' done keys lead to the same `submit`. A code can be requested through the
 * channel sheet, which gets `requestCode`. `Header` alone depends on whether the user comes from
 * the onboarding questions.
 */
import { useRef } from 'react';
import { Image, Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { PhoneField } from '@/components/fields/PhoneField';
import { GradientButton } from '@/components/GradientButton';
import { Loader } from '@/components/overlays/Loader';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { SafePage } from '@/components/pages/SafePage';
import { Text, TextInput, type TextInputRef } from '@/components/Text';
import type { LastStep } from '@/core/navigation/params';
import type { ScreenProps } from '@/core/navigation/routes';
import type { Language } from '@/domain/language';
import { AutoComplete } from '@/features/signIn/AutoComplete';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import { usePushToken } from '@/features/signIn/signIn';
import { useStoredLanguage } from '@/lib/language';
import { useKeyboardVisible } from '@/lib/useKeyboard';
import { cityField } from '@/platform/autofill';
import { getLangString, getString } from '@/texts/auth';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, normalize, verticalScale } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { useArrival } from './useArrival';
import { useLogin } from './useLogin';
import { Card } from '../shared/Card';

/** Everyone who is not signed in comes here: a phone number opens the app, or an account for who has none. */
export default function LoginScreenChanged({ route: { params } }: ScreenProps<'Loginscreen'>) {
  // Falsy until a language is known; nothing is drawn until then. The two hooks below still run on
  // every render, as React requires, so they must stay above the return.
  const language = useStoredLanguage();
  useArrival();
  usePushToken();
  // The params count as a last step only if `isFromLmp` is set; otherwise a falsy value goes down
  // and the welcome is shown. Since `Login` mounts only with a language, `useLogin` never starts
  // without one.
  return language ? <Login language={language} lastStep={params?.isFromLmp && params} /> : null;
}

function Login({ language, lastStep }: { language: Language; lastStep?: Partial<LastStep> }) {
  // `form.isNew` switches the page between its two shapes: it adds the name and city fields,
  // changes the button from "Login" to "Next" and shows the back button, which calls `startOver`.
  // The refs `card` and `channelSheet` are made in the hook and have to be attached below for it
  // to reach those elements.
  const { form, change, phone, busy, card, channelSheet, submit, requestCode, startOver } = useLogin();
  // Lets the name field hand the focus on. Its `submitBehavior="submit"` keeps it from blurring
  // first, so the keyboard stays up on the way to the city.
  const city = useRef<TextInputRef>(null);
  // Used to hide the line about the terms while typing, which leaves its room to the form.
  const isKeyboardVisible = useKeyboardVisible();
  const { w300, w500 } = facesOf(language);
  const spoken = useSpoken();

  // `keyboardShouldPersistTaps="handled"` lets the first tap on a button work while the keyboard
  // is open, instead of only closing it. The back button, the sheet and the loader stand outside
  // the scroll view, so they don't move with the form; the loader comes last, to lie above the
  // rest.
  return (
    <SafePage style={styles.screen}>
      <AboveKeyboard style={styles.screen}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          <Image
            source={pictures.logo_pn}
            resizeMode="contain"
            style={lastStep ? styles.smallLogo : styles.logo}
          />
          <Header language={language} lastStep={lastStep} />
          <Card ref={card}>
            <Text style={[styles.title, { fontFamily: w500 }]}>{getString(language, 'login_2')}</Text>
            <Text style={[styles.subtitle, { fontFamily: w300 }]}>{getString(language, 'login_3')}</Text>
            <PhoneField
              country={form.country}
              number={form.number}
              onNumber={(typed) => change({ type: 'number', text: typed })}
              onCountry={(country) => change({ type: 'country', country })}
              onSubmit={submit}
            />
            {form.isNew && (
              <>
                <View style={[LoginStyle.inputViewMarginNew, styles.field]}>
                  <TextInput
                    autoFocus
                    style={[LoginStyle.inputText, styles.input]}
                    value={form.name}
                    onChangeText={(name) => change({ type: 'name', text: name })}
                    placeholder="Name"
                    aria-label="Name"
                    placeholderTextColor={AppColors.descriptionColorP}
                    maxLength={30}
                    autoCapitalize="none"
                    autoComplete="name"
                    textContentType="name"
                    returnKeyType="next"
                    submitBehavior="submit"
                    onSubmitEditing={() => city.current?.focus()}
                  />
                </View>
                <AutoComplete
                  ref={city}
                  styleMain={[LoginStyle.inputViewMarginNew, styles.field]}
                  style={[LoginStyle.inputText, styles.input]}
                  value={form.city}
                  onSelect={(name) => change({ type: 'city', text: name })}
                  placeholder="City"
                  aria-label="City"
                  placeholderTextColor={AppColors.LIGHT_GRAY}
                  autoComplete={cityField}
                  textContentType="addressCity"
                  returnKeyType="done"
                  onSubmitEditing={submit}
                />
              </>
            )}
            <GradientButton title={form.isNew ? 'Next' : 'Login'} onPress={submit} style={styles.button} />
            <View style={styles.trust}>
              <Text style={styles.trustText}>• 100% Secure & Private</Text>
              <Text style={styles.trustText}>• No data sharing</Text>
            </View>
          </Card>
        </ScrollView>
        {!isKeyboardVisible && (
          <Text style={[LoginStyle.bottomTextSmall, styles.terms]}>
            By continuing, you agree to our Terms and Privacy Policy
          </Text>
        )}
      </AboveKeyboard>
      {form.isNew && (
        <Pressable style={styles.back} role="button" aria-label={spoken('Back')} onPress={startOver}>
          <Image source={pictures.ic_back} style={LoginStyle.backIconImg} />
        </Pressable>
      )}
      <OtpChannelSheet ref={channelSheet} phone={phone} request={requestCode} />
      <Loader isLoading={busy} />
    </SafePage>
  );
}

/** A welcome, or after the questions of the onboarding how near she is. */
function Header({ language, lastStep }: { language: Language; lastStep?: Partial<LastStep> }) {
  const { w400, w700 } = facesOf(language);
  // Returning here also guarantees that `lastStep` is an object when it is destructured below.
  if (!lastStep) {
    return (
      <Text style={[LoginStyle.languageHeadText, styles.welcome, { fontFamily: w400 }]} role="heading">
        {getString(language, 'login_1')}
      </Text>
    );
  }
  // Both fields are optional, as the params are only a `Partial<LastStep>`.
  const { isFromPlanner, selected_week: week } = lastStep;
  // The week is left out for those who come from the planner, and when it is missing or 0. For
  // example, `selected_week` 12 with `isFromPlanner` 'no' fills 12 into the text, while 'yes'
  // leaves the heading alone.
  return (
    <View style={styles.lastStep}>
      <Text style={[styles.lastStepHead, { fontFamily: w700 }]} role="heading">
        {getString(language, 'last_step')}
      </Text>
      {isFromPlanner !== 'yes' && !!week && (
        <Text style={[styles.lastStepText, { fontFamily: w400 }]}>
          {getLangString(language, 'last_step_week', { week })}
        </Text>
      )}
    </View>
  );
}

/**
 * Has to stand above `styles`, which reads these constants as soon as the module loads.
 */
const { black_new, LIGHT_GRAY, white_pure } = AppColors;

/**
 * `flexGrow` lets short content fill the screen and taller content scroll. `paddingBottom` takes
 * precedence over the general `padding` of 15: it stays 15 on iOS and is 30 elsewhere. `back` is
 * placed absolutely, so it takes no room from the form, and its 44 by 44 box gives the icon a
 * larger area to press.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white_pure },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    padding: 15,
    paddingBottom: Platform.select({ ios: 15, default: 30 }),
  },
  logo: LoginStyle.languageHeadImgNew1,
  smallLogo: LoginStyle.languageHeadImgNew2,
  welcome: { fontSize: normalize(16), marginTop: verticalScale(15), marginBottom: verticalScale(20) },
  lastStep: { alignItems: 'center', marginTop: verticalScale(15), marginBottom: verticalScale(20) },
  lastStepHead: { fontSize: normalize(22), color: black_new },
  lastStepText: {
    fontSize: normalize(12),
    color: black_new,
    textAlign: 'center',
    marginTop: verticalScale(5),
  },
  title: { fontSize: normalize(14), color: black_new, textAlign: 'center', marginTop: 10 },
  subtitle: { fontSize: normalize(12), color: black_new, textAlign: 'center', marginTop: 8 },
  field: { minHeight: 48, borderRadius: 12, marginTop: 14 },
  input: { color: black_new },
  button: { paddingHorizontal: 35, marginBottom: 16 },
  trust: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 10 },
  trustText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: normalize(12),
    color: LIGHT_GRAY,
    textAlign: 'center',
  },
  terms: { paddingHorizontal: 20, paddingVertical: 8 },
  back: {
    position: 'absolute',
    top: 12,
    left: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
