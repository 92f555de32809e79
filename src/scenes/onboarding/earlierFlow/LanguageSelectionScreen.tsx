/*
 * Lists the languages that the server offers and saves the tapped one to the account. useAnswer
 * loads the list, and the grid shows once it has a value. A tap sends the choice with the
 * account's token, and a truthy result leads on to the pregnancy status selection. The loader
 * shows while that call is busy.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { changeLanguageAPI, getLanguageAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { goToPregnancyStatusSelection } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { unlessAnswered, useAnswer } from '@/core/useAnswer';
import { Unready } from '@/features/content/Unready';
import { useStoredLanguage } from '@/lib/language';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { getString } from '@/texts/earlierOnboarding';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { LanguageGrid } from './shared/LanguageGrid';

/** A newly registered user picks one of the server's languages; the first tap makes it hers. */
export default function LanguageSelectionScreen({ navigation }: ScreenProps<'LanguageSelectionScreen'>) {
  // The headings speak the stored language, not the one being tapped; a null is turned into
  // undefined for getString.
  const language = useStoredLanguage() ?? undefined;
  // An empty list becomes undefined, because an empty array is truthy and would show the headings
  // over a grid with nothing to tap.
  const languages = useAnswer(getLanguageAPI, ({ data }) => (data?.length ? data : undefined), {
    opening: 300,
    say: unlessAnswered,
  });
  const { busy, run } = useAccountCall();
  // Runs on mount only. The void keeps the effect from returning the call's result, which React
  // would take for a cleanup.
  useEffect(() => void analyticsForScreen('languagescreen', 'languagescreen', osName), []);

  const change = async (chosen: string) => {
    vibrate();
    // A falsy result leaves her on the grid, where she can tap again.
    if (await run(({ token }) => changeLanguageAPI(token, chosen))) goToPregnancyStatusSelection(navigation);
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      {languages.value && (
        <ScrollView contentContainerStyle={styles.column}>
          <Text style={[LoginStyle.selectLanguageText, styles.centred]} role="heading">
            {getString(language, 'select_lan')}
          </Text>
          <LanguageGrid
            languages={languages.value}
            tileStyle={LoginStyle.pinkCircleShapeLanguage}
            labelStyle={LoginStyle.languageText}
            onPress={change}
          />
          <Text style={LoginStyle.toastText}>{getString(language, 'lan_bottom_tagline')}</Text>
        </ScrollView>
      )}
      <Unready of={languages} />
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center', padding: 15 },
  centred: { textAlign: 'center' },
});
