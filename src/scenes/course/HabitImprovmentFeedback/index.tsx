/*
 * Shows the feedback on each answered question of a habit assessment, with a button that leads
 * into the habit's course. Everything it shows comes in through the route params: the list is
 * split off for the cards, and the rest travels on as the launch of the course. While useOpening
 * reports true, the title and cards are held back under the loader, but the panel with the button
 * is already drawn.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { Loader } from '@/components/overlays/Loader';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { usePress } from '@/core/usePress';
import { asLanguage } from '@/domain/language';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { openHabitCourse } from '@/features/activities/openActivity';
import { useOpening } from '@/lib/useOpening';
import { getLangString, getString } from '@/texts/activity';
import { AppColors, facesOf } from '@/theme';
import { PaymentPackageStyle } from '@/theme/sheets/PaymentPackageStyle';

/** How Gujarati names these habits within a sentence. */
const gujaratiForms: Partial<Record<string, string>> = {
  'વધુ પડતું વિચારવું': 'વધુ પડતા વિચારો',
  ગુસ્સો: 'ગુસ્સા',
};

/**
 * The lookup needs user_lang to be exactly 'gujarati' and ignores spaces around the title, so
 * 'ગુસ્સો ' becomes 'ગુસ્સા'. A title without an entry, or in another language, comes back as it
 * was, spaces included, and a missing one becomes ''.
 */
const habitInSentence = ({ user_lang, habitImrovmentTitle: title = '' }: ModuleLaunchParams) =>
  (user_lang === 'gujarati' && gujaratiForms[title.trim()]) || title;

/** What her answers tell about her habit, and the way into its course. */
export default function HabitImprovmentFeedback({
  navigation,
  route,
}: ScreenProps<'HabitImprovmentFeedback'>) {
  // Taking feedbackList out here keeps the list from being handed on to the course. Without a list
  // the title and cards are left out, and only the panel remains.
  const { feedbackList: items = [], ...launch } = route.params;
  const { user_lang, habitImrovmentTitle, habit_day } = launch;
  const isOpening = useOpening();
  const { press } = usePress();
  const { w500, w700 } = facesOf(asLanguage(user_lang));

  const start = () =>
    press(async () => {
      // Popping must come first: in the other order it would also take away a screen that
      // openHabitCourse had just put on this stack.
      navigation.popToTop();
      // A missing day or 0 starts the course at day 1, while a 3 stays 3.
      await openHabitCourse(launch, habit_day || 1);
    });

  // The cards are keyed by their place, which is enough because the list arrives whole in the
  // params and is not reordered here.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarMain titleName="Assessment feedback" />
      <ScrollView contentContainerStyle={styles.content}>
        {!isOpening && items.length > 0 && (
          <Text style={[styles.habit, { fontFamily: w700 }]}>{habitImrovmentTitle}</Text>
        )}
        {!isOpening &&
          items.map(({ question, feedback }, place) => (
            <View key={place} style={styles.item}>
              <Text style={[styles.question, { fontFamily: w700 }]}>{question}</Text>
              <CustomWebView html={feedback ?? ''} />
            </View>
          ))}
      </ScrollView>
      <View style={styles.panel}>
        <Text style={[styles.ready, { fontFamily: w500 }]}>
          {getLangString(user_lang, 'habit_course_ready', { habit: habitInSentence(launch) })}
        </Text>
        <Pressable role="button" style={styles.start} onPress={start}>
          <Text style={[PaymentPackageStyle.payNowText, { fontFamily: w700 }]}>
            {getString(user_lang, 'habit_course_start')}
          </Text>
          <Image source={pictures.ic_next_payment} style={PaymentPackageStyle.nextPaymentArrorImg} />
        </Pressable>
      </View>
      <Loader isLoading={isOpening} />
    </SafeAreaView>
  );
}

/**
 * The panel stands outside the ScrollView, so it keeps its place at the bottom while the cards
 * scroll above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { gap: 14, padding: 16, paddingBottom: 24 },
  habit: {
    padding: 16,
    borderRadius: 16,
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  item: { padding: 16, borderWidth: 1, borderColor: AppColors.OFF_WHITE, borderRadius: 16 },
  question: { fontSize: 16, lineHeight: 25, color: AppColors.DARL_GRAY },
  panel: {
    gap: 12,
    padding: 20,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  ready: { fontSize: 16, lineHeight: 25, textAlign: 'center', color: AppColors.DARL_GRAY },
  start: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    // the arrow's room
    paddingHorizontal: 45,
    borderRadius: 25,
    backgroundColor: AppColors.THEME_PINK,
  },
});
