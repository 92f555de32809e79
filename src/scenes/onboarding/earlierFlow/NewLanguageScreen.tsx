/*
 * Offers four languages, shows the headings in the marked one and keeps it when she goes on. A tap
 * in the grid changes nothing but the chosen value, so she can try several before anything is
 * stored. Going on awaits the write and then navigates, so that the next page finds the language
 * already kept.
 */
import { useState } from 'react';
import { Image, Platform, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { goToLMPPregnancyStatusSelectionChanged } from '@/core/navigation/navHelpers';
import { whenOnline } from '@/core/whenOnline';
import { keepLanguage } from '@/lib/language';
import { getString } from '@/texts/earlierOnboarding';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { LanguageGrid, type LanguageItem } from './shared/LanguageGrid';
import { RoundButton } from './shared/RoundButton';
import type { UnroutedProps } from './shared/unrouted';

/**
 * Each display_language is written in its own script, so that she can find hers whatever language
 * the headings are in.
 */
const languages: LanguageItem[] = [
  { alies_name: 'gujarati', display_language: 'ગુજરાતી' },
  { alies_name: 'hindi', display_language: 'हिंदी' },
  { alies_name: 'english', display_language: 'English' },
  { alies_name: 'marathi', display_language: 'मराठी' },
];

/** The language before anything else, kept on the phone. The headings speak the one that is marked. */
export default function NewLanguageScreen({ navigation }: UnroutedProps) {
  const [chosen, setChosen] = useState('');

  const next = async () => {
    // The button can be pressed before a language is marked, so the check stands here and nothing
    // is kept or opened without one.
    if (!chosen) return fireSnackbar('Please choose language first');
    await keepLanguage(chosen);
    goToLMPPregnancyStatusSelectionChanged(navigation);
  };

  // One button for two places, of which exactly one applies. On iOS it is the last item of the
  // scrolled column; elsewhere it stands below the ScrollView and stays in view however long the
  // grid is.
  const way = <RoundButton title="Next" onPress={() => void whenOnline(next)} />;
  const isPinned = Platform.OS !== 'ios';
  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <ScrollView contentContainerStyle={styles.column}>
        <Image source={pictures.ic_logo_new_1} style={[LoginStyle.languageHeadImgNew, styles.logo]} />
        <Text style={LoginStyle.languageHeadText} role="heading">
          {getString(chosen, 'language_1')}
        </Text>
        <Text style={LoginStyle.languageSubText}>{getString(chosen, 'language_2')}</Text>
        <LanguageGrid
          languages={languages}
          chosen={chosen}
          tileStyle={LoginStyle.newLanguageItemView}
          labelStyle={LoginStyle.newLanguageText}
          onPress={setChosen}
        />
        {!isPinned && way}
      </ScrollView>
      {isPinned && way}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  column: { padding: 15 },
  logo: { alignSelf: 'center', marginBottom: 15 },
});
