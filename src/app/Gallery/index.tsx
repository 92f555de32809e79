/*
 * Assembles the gallery: a row of language buttons that stays in place, and below it a scroll view
 * with all the sections. The chosen language is state here and flows down as a prop. The snackbar
 * host is mounted once, after the content, and serves the messages that the sections fire.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { SnackbarHost } from '@/components/overlays/snackbar';
import { LANGUAGES, type Language } from '@/domain/language';
import { AppColors } from '@/theme';

import { Bars } from './Bars';
import { Drawings } from './Drawings';
import { Inputs } from './Inputs';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { Button } from './pieces';
import { InHerLanguage } from '../shell/InHerLanguage';

/** Every shared widget in each of its states, to look at and to try out. */
export default function Gallery() {
  // Choosing a language re-renders the four sections that take it; Drawings has no words to
  // translate. The choice isn't stored, so a new mount starts in English again.
  const [language, setLanguage] = useState<Language>('english');
  return (
    <SafeAreaProvider>
      <InHerLanguage>
        <SafeAreaView style={styles.screen}>
          <View style={styles.languages}>
            {LANGUAGES.map((name) => (
              <Button key={name} label={name} chosen={name === language} onPress={() => setLanguage(name)} />
            ))}
          </View>
          <ScrollView contentContainerStyle={styles.page}>
            <Overlays language={language} />
            <Inputs language={language} />
            <Bars language={language} />
            <Pages language={language} />
            <Drawings />
          </ScrollView>
        </SafeAreaView>
      </InHerLanguage>
      <SnackbarHost />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white_pure },
  languages: { flexDirection: 'row', justifyContent: 'center', gap: 6, padding: 8 },
  page: { paddingBottom: 60 },
});
