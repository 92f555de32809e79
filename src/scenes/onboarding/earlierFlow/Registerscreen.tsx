/*
 * Collects name, e-mail, dial code, number, password and city, and sends a checked form on to be
 * registered. useForm keeps the values in one object and merges the stored record into it once
 * that has been read; each input writes back through change. A press on the round button has the
 * form checked. The first thing found wrong is shown in a snackbar, and a form with no problem
 * goes either to ProminentScreen, when the record asks for the disclosure, or to EmailRegistration
 * through its ref. EmailRegistration is given the same form as a prop, so start sends what the
 * last render held.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TextInputWithCountryCode } from '@/components/fields/TextInputWithCountryCode';
import { TextInputWithRightImage } from '@/components/fields/TextInputWithRightImage';
import { TextInputWithShadow } from '@/components/fields/TextInputWithShadow';
import { useMotion, useValue } from '@/components/motion/motion';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { analyticsForScreen } from '@/core/analytics';
import { goToLoginscreen } from '@/core/navigation/navHelpers';
import type { EmailForm } from '@/core/navigation/params';
import type { ScreenProps } from '@/core/navigation/routes';
import { readRecord } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { longestNumber, NUMBER_WRONG } from '@/domain/dialCodes';
import { AutoComplete } from '@/features/signIn/AutoComplete';
import { useStoredLanguage } from '@/lib/language';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { getString } from '@/texts/earlierOnboarding';
import { AppColors, lifted } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { BackButton } from './shared/BackButton';
import { emptyForm, problemOf } from './shared/emailForm';
import { EmailRegistration, type RegistrationRef } from './shared/EmailRegistration';
import { RoundButton } from './shared/RoundButton';

/** The form, begun with what the stored record knows of her; that record also says whether she is owed the disclosure. */
function useForm() {
  // The dial code reads '00' until a record is found; a record that has no code turns it into ''.
  const [form, setForm] = useState({ ...emptyForm, country_dial_code: '00' });
  // Stays false when there is no record, so a newcomer is registered without passing through
  // ProminentScreen.
  const [needsDisclosure, setNeedsDisclosure] = useState(false);
  // Merges into the newest state rather than the rendered one, so two changes made before a render
  // both survive. change({ city }) touches the city and leaves the rest as it was.
  const change = (fields: Partial<EmailForm>) => setForm((before) => ({ ...before, ...fields }));

  // Reads the record once, after the first render. The fields it doesn't name, such as full_name
  // and the password, keep what was typed while it was being read.
  useEffect(() => {
    void readRecord().then((record) => {
      // Without a record the form keeps its starting values and the disclosure is not asked for.
      if (!record) return;
      const { email = '', country_dial_code = '' } = record;
      // The number without its code is preferred, because the code has a field of its own. The
      // fallback is used only for null or undefined, so an empty first value stays empty. String
      // turns a number held as 98765 into '98765', the kind of value the input needs.
      const mobile_number = String(record.mobile_number_without_code ?? record.mobile_number ?? '');
      setForm((before) => ({ ...before, email, country_dial_code, mobile_number }));
      // Only the exact text 'Yes' counts; a missing value or 'yes' leaves the disclosure out.
      setNeedsDisclosure(record.prominent_screen === 'Yes');
    });
  }, []);
  return { form, change, needsDisclosure };
}

/** An account from a name, an e-mail address, a number, a password and a city. */
export default function Registerscreen({ navigation }: ScreenProps<'Registerscreen'>) {
  // English stands in for as long as no stored language is there.
  const language = useStoredLanguage() ?? 'english';
  const { form, change, needsDisclosure } = useForm();
  const [showsPassword, setShowsPassword] = useState(false);
  // The way to start the registration from here; it is null until EmailRegistration is mounted.
  const registration = useRef<RegistrationRef>(null);
  // The card begins 100 points to the left of its place and springs to 0. Only the transform
  // moves, which the native driver can animate; a layout property such as left could not be run
  // that way.
  const translateX = useValue(-100);
  useMotion(true, () =>
    Animated.spring(translateX, { toValue: 0, friction: 10, tension: 50, useNativeDriver: true }),
  );
  // Reports the screen once for each mount. void makes the effect return undefined, since React
  // would take any other result for a clean-up function.
  useEffect(() => void analyticsForScreen('registerscreen', 'registerscreen', osName), []);

  // Keeps the number free of all but digits, however it was entered. Pasting '98-76 5' shows the
  // warning and stores '98765'; the input is controlled, so it then shows the cleaned text.
  const typeNumber = (typed: string) => {
    if (/\D/.test(typed)) fireSnackbar(NUMBER_WRONG);
    change({ mobile_number: typed.replace(/\D/g, '') });
  };

  // Checks the form as it stood at the last render, then chooses one of two ways on. Nothing is
  // registered before problemOf has found no fault with it.
  const next = () => {
    // Comes before whenOnline, so the press is felt at once, whatever comes of the connection.
    vibrate();
    void whenOnline(() => {
      // Gives a text to show, or something falsy when the form may go on. The e-mail message is
      // passed in because it depends on her language.
      const problem = problemOf(form, {
        emailWrong: getString(language, 'val_email_valid_log'),
        isStrict: true,
      });
      // Returning here keeps a faulty form from reaching either of the two ways below.
      if (problem) return fireSnackbar(problem);
      if (!needsDisclosure) return registration.current?.start();
      // On this way start is not called: the whole form travels in the route's params, with the
      // number repeated under a second key.
      navigation.navigate('ProminentScreen', { ...form, masked_star_monumber: form.mobile_number });
    });
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <AboveKeyboard style={styles.fill}>
        <ScrollView contentContainerStyle={styles.column} keyboardShouldPersistTaps="handled">
          <Animated.View
            style={[LoginStyle.shadowBoxViewInfoLogin, styles.card, { transform: [{ translateX }] }]}
          >
            <TextInputWithShadow
              {...field}
              placeHolder={getString(language, 'name')}
              value={form.full_name}
              onChangeText={(full_name) => change({ full_name })}
            />
            <TextInputWithShadow
              {...field}
              placeHolder="email"
              keyboardType="email-address"
              autoCapitalize="none"
              value={form.email}
              onChangeText={(email) => change({ email })}
            />
            <TextInputWithCountryCode
              {...field}
              plusTextStyle={LoginStyle.plusText}
              styleTextInputCode={[LoginStyle.inputTextCodeNew, styles.code]}
              keyboardTypeCode="phone-pad"
              maxLengthCode={3}
              valueCode={form.country_dial_code}
              onChangeTextCode={(country_dial_code) => change({ country_dial_code })}
              placeHolder="mobile number"
              keyboardType="phone-pad"
              maxLength={longestNumber(form.country_dial_code)}
              value={form.mobile_number}
              onChangeText={typeNumber}
            />
            <TextInputWithRightImage
              {...field}
              placeHolder="password"
              autoCapitalize="none"
              autoCorrect={false}
              secureTextEntry={!showsPassword}
              isShow={showsPassword}
              onPressShowPass={() => setShowsPassword(!showsPassword)}
              styleImageView={styles.eye}
              passImageStyle={LoginStyle.shoHidePassImg}
              value={form.passowrd}
              onChangeText={(passowrd) => change({ passowrd })}
            />
            <AutoComplete
              styleMain={field.styleMain}
              style={field.styleTextInput}
              placeholder="city"
              aria-label="city"
              placeholderTextColor={field.placeholderTextColor}
              value={form.city}
              onSelect={(city) => change({ city })}
            />
            <View style={styles.next}>
              <RoundButton title={getString(language, 'next')} onPress={next} />
            </View>
          </Animated.View>
        </ScrollView>
        <BackButton onPress={() => goToLoginscreen(navigation)} />
      </AboveKeyboard>
      <EmailRegistration ref={registration} form={form} keepsWeeks />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 90, paddingBottom: 20 },
  card: { paddingBottom: 0, backgroundColor: AppColors.white_pure },
  input: { color: AppColors.black_new },
  code: { flex: 1.2, alignSelf: 'stretch' },
  eye: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  next: { marginTop: 10 },
});

/**
 * Shared look of the inputs: four take it by spreading, while AutoComplete has other prop names
 * and is given the parts singly. It has to stand below styles, because it reads styles.input as
 * the module loads. The component above may use both, since it renders only after the module has
 * been evaluated.
 */
const field = {
  styleMain: [LoginStyle.inputViewMargin, lifted(0)],
  styleTextInput: [LoginStyle.inputText, styles.input],
  placeholderTextColor: AppColors.LIGHT_GRAY,
};
