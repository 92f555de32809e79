/*
 * Shows the disclosure with a checkbox and starts an email registration once the form passes its
 * check and the box is ticked. The form arrives in the route params and is not edited here; it
 * goes both to problemOf and, as a prop, to EmailRegistration. That component is mounted from the
 * beginning and waits for start, which create calls through a ref. A failed check leads to a
 * snackbar and leaves the page as it is.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { ImageComponent } from '@/components/pictures/ImageComponent';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { webPages } from '@/features/support/webPages';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { quietly } from '@/platform/quietly';
import { vibrate } from '@/platform/vibration';
import { prominent_english } from '@/texts/earlierOnboarding';
import { AppColors, width_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { BackButton } from './shared/BackButton';
import { emptyForm, problemOf } from './shared/emailForm';
import { EmailRegistration, type RegistrationRef } from './shared/EmailRegistration';

/** What the app collects. Once she has accepted that, the form that it was handed is registered. */
export default function ProminentScreen({ navigation, route }: ScreenProps<'ProminentScreen'>) {
  // Fields missing from the params fall back to those of emptyForm, so the check below also works
  // on a page opened without any.
  const form = { ...emptyForm, ...route.params };
  // Lives only in this component, so a freshly opened page has to be accepted again.
  const [isAccepted, setAccepted] = useState(false);
  // start takes no argument: the registration works with the form it was given as a prop, so that
  // prop must be the same form that create has checked.
  const registration = useRef<RegistrationRef>(null);
  // void makes the effect return undefined. React would otherwise take a returned value for a
  // cleanup function.
  useEffect(() => void analyticsForScreen('prominentscreen', 'prominentscreen', osName), []);

  // The check and the start both sit inside whenOnline, so neither a form problem nor the missing
  // tick is reported unless that callback runs.
  const create = () => {
    vibrate();
    void whenOnline(() => {
      const problem = problemOf(form, { emailWrong: 'please enter valid email', isStrict: false });
      // One message at a time, the form first: with a bad email and no tick she reads about the
      // email, and only when problem is null or undefined does the text about acceptance appear.
      // The registration starts when neither condition holds.
      if (problem || !isAccepted) fireSnackbar(problem ?? 'please accept prominent disclosure');
      else registration.current?.start();
    });
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <View style={styles.fill}>
        <ScrollView contentContainerStyle={styles.column}>
          <ImageComponent source={pictures.ic_baby} style={LoginStyle.mainHeadImg} />
          <Text style={LoginStyle.selectLanguageText} role="heading">
            Prominent Disclosure
          </Text>
          <Text style={LoginStyle.prominentDescription}>{prominent_english}</Text>
          <View style={[LoginStyle.acceptContainer, styles.accept]}>
            <Pressable
              role="checkbox"
              aria-checked={isAccepted}
              aria-label="Are you agree to our terms of services, privacy policies and Prominent Disclosure?"
              style={styles.target}
              onPress={() => setAccepted(!isAccepted)}
            >
              <View style={[styles.box, isAccepted && styles.ticked]}>
                {isAccepted && (
                  <LineIcon name="check" size={16} strokeWidth={3} color={AppColors.white_pure} />
                )}
              </View>
            </Pressable>
            <View style={styles.fill}>
              <Text style={LoginStyle.prominentDescription}>Are you agree to our</Text>
              <View style={styles.links}>
                <Link text="terms of services" to={webPages.terms} />
                <Text style={LoginStyle.prominentDescription}>, </Text>
                <Link text="privacy policies" to={webPages.privacy} />
              </View>
              <Text style={LoginStyle.prominentDescription}>and Prominent Disclosure?</Text>
            </View>
          </View>
          <PinkButton title="Click to Create my Account" style={styles.create} onPress={create} />
        </ScrollView>
        <BackButton onPress={navigation.goBack} />
      </View>
      <EmailRegistration ref={registration} form={form} />
    </SafeAreaView>
  );
}

/**
 * Sits beside the checkbox and not inside it, so opening a page does not change the tick. The
 * address is opened outside the app, and the result of the call is dropped.
 */
function Link({ text, to }: { text: string; to: string }) {
  return (
    <Pressable role="link" style={styles.link} onPress={() => void quietly(() => openOutside(to))}>
      <Text style={[LoginStyle.prominentDescription, styles.underlined]}>{text}</Text>
    </Pressable>
  );
}

/**
 * The tick box is 22 wide inside a target of 44, which leaves 11 free on each side; the margin of
 * -10 on the row takes back most of that on the left. The links row is at least 44 high, but its
 * margins of -12 above and below make it count for 20 in the column, about a line of text. Making
 * the links taller means changing that margin too, or the three lines drift apart.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { alignItems: 'center', gap: 18, padding: 20, paddingTop: 30 },
  accept: { alignSelf: 'stretch', marginLeft: -10 },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: AppColors.LIGHT_GRAY,
  },
  ticked: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.THEME_PINK },
  // The links reach over the lines above and below theirs, so that a finger hits them.
  links: { flexDirection: 'row', alignItems: 'center', marginVertical: -12, zIndex: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  create: { width: width_layout(78), minHeight: 48 },
});
