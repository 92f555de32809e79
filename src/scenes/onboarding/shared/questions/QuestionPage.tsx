/*
 * Lays out a question screen with a fixed header, answers that scroll, and a fixed foot with
 * button and note. Passing steps both shows the step indicator and gives the button its gradient;
 * without it the button is plain pink. The page knows nothing of the answers and passes each press
 * to onContinue, so the caller must check that one was given.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf } from '@/theme';

import { ContinueButton } from './ContinueButton';
import { StepIndicator, type Steps } from './StepIndicator';

interface Props {
  language: Language;
  title: string;
  description?: string;
  /** Before the sign-in the questions are counted; after it the page stands alone, in plainer colours. */
  steps?: Steps;
  /**
   * Without it there is no back button, but the bar keeps its minimum height, so the title stays
   * where it is.
   */
  onBack?: () => void;
  /**
   * Shown as it is given; 'Continue' stands in when it is left out, whatever the language.
   */
  button?: string;
  onContinue(): void;
  /** A line beneath the button, and a sign before it. */
  footer: string;
  footerIcon?: ReactNode;
  /**
   * Placed in the scrolling part, spaced by the gap of answersContent.
   */
  children: ReactNode;
}

/** One question of the onboarding: what is asked, the answers, and the way on. */
export function QuestionPage({
  language,
  title,
  description,
  steps,
  onBack,
  button = 'Continue',
  onContinue,
  footer,
  footerIcon,
  children,
}: Props) {
  const { w400, w700 } = facesOf(language);
  // The back button has only an icon, so a screen reader needs this label to name it.
  const spoken = useSpoken();
  // The answers take the height that header and foot leave over, so the button stays in view
  // however long the list is.
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <View style={styles.bar}>
          {onBack && (
            <Pressable role="button" aria-label={spoken('Back')} onPress={onBack} style={styles.back}>
              <LineIcon name="left" color={AppColors.black_new} />
            </Pressable>
          )}
          {steps && <StepIndicator {...steps} />}
        </View>
        <Text style={[styles.title, { fontFamily: w700 }]} role="heading">
          {title}
        </Text>
        {description && <Text style={[styles.description, { fontFamily: w400 }]}>{description}</Text>}
      </View>
      <ScrollView
        style={styles.answers}
        contentContainerStyle={styles.answersContent}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <ContinueButton title={button} plain={!steps} onPress={onContinue} />
        <View style={styles.note}>
          {footerIcon}
          <Text style={[styles.noteText, { fontFamily: w400 }]}>{footer}</Text>
        </View>
      </View>
    </SafeAreaView>
  );
}

/**
 * Shared by the description and the note, so that both stay the same shade.
 */
const grey = '#757575';

/**
 * The back button's box is 44 wide for easy tapping. Its margin of -12 against the header's
 * padding of 20 puts the box 8 from the edge, which brings the centred icon nearer to the left
 * edge of the title. Padding and gap of the answers sit in answersContent, because a ScrollView
 * lays out its children in the content container.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  header: { paddingHorizontal: 20, paddingBottom: 16 },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  back: { width: 44, height: 44, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 22, lineHeight: 32, color: AppColors.black_new },
  description: { marginTop: 2, fontSize: 14, lineHeight: 22, color: grey },
  answers: { flex: 1, backgroundColor: '#FAFAFA' },
  answersContent: { padding: 16, gap: 12 },
  foot: {
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 10,
    borderTopWidth: 1,
    borderTopColor: '#EEEEEE',
  },
  note: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: 10 },
  noteText: { flexShrink: 1, textAlign: 'center', fontSize: 12, lineHeight: 18, color: grey },
});
