/*
 * Asks for the pregnancy status and the LMP on one page and lets her go on only when the answers
 * are complete. The caller owns choice, and StatusCards reads and changes it. A press on Next goes
 * through whenOnline, then completeAnswers either yields the answers for onNext or nothing, in
 * which case the box shakes.
 */
import { useRef, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { GradientButton } from '@/components/GradientButton';
import { RoundBackIcon } from '@/components/illustrations/RoundBackIcon';
import { ShakeableView, type ShakeableRef } from '@/components/motion/ShakeableView';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import { SELECTED_LMP } from '@/features/programme/LmpSheet';
import { useSpoken } from '@/texts/spoken';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import { anyPregnancyDay } from './lmpLimits';
import { StatusCards } from './StatusCards';
import { completeAnswers, type Answers, type StatusChoice } from './useStatusChoice';

interface Props {
  language: Language;
  choice: StatusChoice;
  onBack(): void;
  /**
   * Called only with complete answers, so the receiver needn't test for a missing status or LMP.
   */
  onNext(answers: Answers): unknown;
  /** Stands at the foot. */
  children?: ReactNode;
}

/** Her status and her LMP on one page; it shakes until both are given. */
export function StatusPage({ language, choice, onBack, onNext, children }: Props) {
  const spoken = useSpoken();
  // Reaches the white box that holds the title, the cards and the button, so they all shake
  // together.
  const box = useRef<ShakeableRef>(null);
  const next = () => {
    // Worked out at the press from the choice of the last render; the page keeps no answers of its
    // own.
    const answers = completeAnswers(language, choice.status, choice.lmp);
    // Returning the result of onNext hands a promise, if there is one, on to whenOnline.
    return answers ? onNext(answers) : box.current?.startShake();
  };

  // The children stand outside the ScrollView, so they keep their place at the foot while the page
  // scrolls.
  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Pressable style={styles.back} role="button" aria-label={spoken('Back')} onPress={onBack}>
          <RoundBackIcon width={50} height={50} />
        </Pressable>
        <View style={LanguageStyle.firstContainerView}>
          <ShakeableView ref={box} style={[LanguageStyle.mainBackWhiteView, styles.box]}>
            <Text style={[LanguageStyle.languageSelectionText, styles.title]} role="heading">
              SELECT PREGNANCY STATUS
            </Text>
            <StatusCards
              language={language}
              choice={choice}
              limits={anyPregnancyDay}
              pickedText={SELECTED_LMP}
            />
            <GradientButton title="Next" onPress={() => void whenOnline(next)} />
          </ShakeableView>
        </View>
      </ScrollView>
      {children}
    </SafeAreaView>
  );
}

/**
 * flexGrow lets short content fill the height and still allows longer content to scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: 15 },
  back: { alignSelf: 'flex-start', marginLeft: 15 },
  box: { alignSelf: 'stretch' },
  title: { textAlign: 'center', marginVertical: 30 },
});
