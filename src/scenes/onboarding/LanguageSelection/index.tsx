/*
 * Asks for the app's language on four cards, each written in its own language. The marked card is
 * local state that sets the page's language at once; it is stored only when she leaves, by
 * continuing or by going to the login. Continuing and marking a card both pass through whenOnline,
 * while the login link doesn't.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { goToLoginscreen } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import type { Language } from '@/domain/language';
import { keep } from '@/lib/kept';
import { keepLanguage } from '@/lib/language';
import { getString } from '@/texts/onboardingQuestions';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { OptionCard } from '../shared/questions/OptionCard';
import { QuestionPage } from '../shared/questions/QuestionPage';

/**
 * What a card shows, in the card's own language, so that she can recognise it whatever language
 * the page speaks. The letter is mere decoration and is hidden from screen readers.
 */
interface Card {
  code: Language;
  name: string;
  description: string;
  letter: string;
}

/**
 * The cards appear in this order. Their texts stand here and don't go through getString, since
 * they must not change with the marked language.
 */
const cards: Card[] = [
  { code: 'hindi', name: 'हिंदी', description: 'क्या आप यह पढ़ सकते हैं? इस भाषा को चुनें।', letter: 'अ' },
  {
    code: 'gujarati',
    name: 'ગુજરાતી',
    description: 'શું તમે આ વાક્ય વાંચી શકો છો ? આ ભાષા પસંદ કરો.',
    letter: 'અ',
  },
  {
    code: 'english',
    name: 'English',
    description: 'If you can read this, Choose this language.',
    letter: 'A',
  },
  { code: 'marathi', name: 'मराठी', description: 'तुम्ही हे वाचू शकता का? ही भाषा निवडा.', letter: 'ह' },
];

/** The first question: the app's language. The page itself speaks the one that is marked. */
export default function LanguageSelection({ navigation }: ScreenProps<'NewLanguageScreen'>) {
  // One language is marked from the start, so both ways out have something to store even if she
  // touches no card.
  const [selected, setSelected] = useState<Language>('hindi');

  const goOn = () =>
    whenOnline(() => {
      // Not awaited. The next screen reads the language from the store and draws nothing until it
      // has one.
      void keepLanguage(selected);
      navigation.navigate('NewLMPPregnancySelectionScreen', { selectedLanguage: selected });
    });

  // Who has an account skips the other questions, so the language marked now is stored here too,
  // together with the mark for the pregnancy question.
  const goToLogin = () => {
    void keepLanguage(selected);
    void keep(AppKeys.selected_pregnancy_status_intermidiate, 'yes');
    goToLoginscreen(navigation);
  };

  // Four steps are announced here, the count for who is pregnant. Who plans a baby skips the date
  // question and sees three steps from the login on.
  return (
    <QuestionPage
      language={selected}
      title={getString(selected, 'language_new_one')}
      description={getString(selected, 'language_new_two')}
      steps={{ step: 1, steps: 4 }}
      onContinue={goOn}
      footer={getString(selected, 'language_new_three')}
    >
      <View role="radiogroup" style={styles.cards}>
        {cards.map((card) => (
          <OptionCard
            key={card.code}
            selected={card.code === selected}
            onPress={() => whenOnline(() => setSelected(card.code))}
          >
            <LanguageCard {...card} selected={card.code === selected} />
          </OptionCard>
        ))}
      </View>
      <View style={styles.account}>
        <Text style={styles.accountText}>Already have an account?</Text>
        <Pressable role="link" style={styles.login} onPress={goToLogin}>
          <Text style={styles.loginText}>Login</Text>
        </Pressable>
      </View>
    </QuestionPage>
  );
}

function LanguageCard({ code, name, description, letter, selected }: Card & { selected: boolean }) {
  // The faces follow the card's own code, not the marked language: the Gujarati card asks for the
  // Gujarati faces even while Hindi is marked.
  const { w300, w500 } = facesOf(code);
  return (
    <View style={styles.card}>
      <Text style={[styles.letter, { fontFamily: w500 }, selected && styles.letterSelected]} aria-hidden>
        {letter}
      </Text>
      <Text style={[styles.name, { fontFamily: w500 }]}>{name}</Text>
      <Text style={[styles.description, { fontFamily: w300 }]}>{description}</Text>
    </View>
  );
}

/**
 * The big letter lies outside the layout, at the right edge of the card. The description's right
 * margin of 56 leaves room for it, so change the two together.
 */
const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: { minHeight: 68, justifyContent: 'center' },
  name: { fontSize: 18, lineHeight: 28, color: AppColors.black_new },
  description: { marginRight: 56, fontSize: 13, lineHeight: 20, color: '#757575' },
  letter: {
    position: 'absolute',
    right: 0,
    bottom: -14,
    fontSize: 44,
    lineHeight: 62,
    color: AppColors.VERY_LIGHT_GRAY,
    opacity: 0.5,
  },
  letterSelected: { color: AppColors.THEME_PINK, opacity: 1 },
  account: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap' },
  accountText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.LIGHT_GRAY,
  },
  login: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  loginText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.THEME_PINK,
    textDecorationLine: 'underline',
  },
});
