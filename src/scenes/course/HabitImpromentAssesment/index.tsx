/*
 * Leads through the questions one at a time, remembers the option picked for each, and at the end
 * sends the habit with all answers. goOn is the one way forward and demands an answer, so by the
 * time send runs every question has one. When the call succeeds, the days are reloaded and, if she
 * is still on this screen, the feedback screen opens with the questions from the reply. Nothing is
 * stored before that call, so closing the screen drops her answers.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { selectUserImprovmentHabitAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { leave } from '@/core/navigation/navHelpers';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { asLanguage } from '@/domain/language';
import { reloadDays } from '@/features/activities/dayList';
import { useOpening } from '@/lib/useOpening';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, hitSlop } from '@/theme';

import { Question, type OptionName } from './Question';

/** Questions about the habit that a planner has chosen; the last one sends her choice and all answers. */
export default function HabitImpromentAssesment({
  navigation,
  route,
}: ScreenProps<'HabitImpromentAssesment'>) {
  const spoken = useSpoken();
  // The habit's key and the questions are taken out here; the rest stays together as launch and
  // goes on to the feedback screen, which thus doesn't receive these two.
  const { habitImrovmentKey, assessmentList: questions = [], ...launch } = route.params;
  const { user_key, current_day, module_key, user_lang } = launch;
  const isOpening = useOpening();
  const { busy, run } = useAccountCall();
  // page and side share one state so that a new Question mounts with the right direction. The
  // first stands still with side 0; going on from page 0 gives { page: 1, side: 1 } and slides in
  // from the right, going back gives { page: 0, side: -1 } and comes from the left.
  const [{ page, side }, setPlace] = useState({ page: 0, side: 0 });
  const [answers, setAnswers] = useState<Partial<Record<number, OptionName>>>({});
  // With an empty list this is undefined and isLast compares 0 with -1, so neither question nor
  // buttons are drawn, and the close button is what remains.
  const question = questions[page];
  const isLast = page === questions.length - 1;

  // Checks no bounds itself: the left arrow exists only from the second page on, and goOn turns
  // forward only before the last one.
  const turn = (by: 1 | -1) => setPlace({ page: page + by, side: by });
  const send = async () => {
    // Pairs each question with the answer at the same index, so the order of the questions must
    // not change while she answers. Option_2 picked on the first page becomes option_name
    // 'option_2' in the first entry.
    const assessment_detail = questions.map(({ assessment_key }, place) => ({
      assessment_key,
      option_name: answers[place] ?? '',
    }));
    const answer = await run(({ token }) =>
      selectUserImprovmentHabitAPI(
        user_key,
        current_day,
        module_key,
        habitImrovmentKey,
        token,
        assessment_detail,
      ),
    );
    // After a falsy answer she stays on the last question with her choices kept, and Submit can be
    // pressed again.
    if (!answer) return;
    reloadDays();
    // She may have left during the call; then the days are still reloaded, but no feedback screen
    // is opened over what she is doing now.
    if (!navigation.isFocused()) return leave(navigation, route);
    // Comes before the feedback screen is opened, so that the finished questions don't stay
    // beneath it.
    navigation.popToTop();
    // The reply's data may be something other than a list; it then counts as no questions, and the
    // next screen still gets an array.
    const feedbackList = Array.isArray(answer.data) ? answer.data : [];
    const params = { ...launch, habit_day: answer.habit_day, feedbackList };
    openOverDashboard('HabitImprovmentFeedback', params);
  };
  // The answer is checked before isLast, so the last question can't be sent without one either.
  const goOn = () => {
    if (!answers[page]) fireSnackbar('Please select your answer');
    else if (isLast) void send();
    else turn(1);
  };

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label={spoken('Close')}
          hitSlop={hitSlop()}
          style={styles.close}
          onPress={() => navigation.goBack()}
        >
          <Image source={pictures.ic_cancel} style={styles.cross} tintColor={AppColors.DARL_GRAY} />
        </Pressable>
        <Text style={styles.number}>
          {page + 1}
          <Text style={styles.total}>/{questions.length}</Text>
        </Text>
      </View>
      {!isOpening && question && (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <Question
              key={page}
              question={question}
              side={side}
              chosen={answers[page]}
              faces={facesOf(asLanguage(user_lang))}
              onChoose={(name) => setAnswers({ ...answers, [page]: name })}
            />
          </ScrollView>
          <View style={styles.buttons}>
            {page > 0 ? <Arrow to="left" onPress={() => turn(-1)} /> : <View />}
            {isLast ? (
              <Pressable role="button" style={styles.submit} onPress={goOn}>
                <Text style={styles.submitLabel}>Submit</Text>
              </Pressable>
            ) : (
              <Arrow to="right" onPress={goOn} />
            )}
          </View>
        </>
      )}
      <Loader isLoading={isOpening || busy} />
    </SafeAreaView>
  );
}

/**
 * to picks both the icon and the spoken label, while the parent decides what a press does: left
 * turns back at once, even from an unanswered question, and right goes through goOn.
 */
function Arrow({ to, onPress }: { to: 'left' | 'right'; onPress(): void }) {
  const spoken = useSpoken();
  return (
    <Pressable
      role="button"
      aria-label={to === 'left' ? spoken('Previous') : spoken('Next')}
      style={styles.arrow}
      onPress={onPress}
    >
      <LineIcon name={to} color={AppColors.white_pure} />
    </Pressable>
  );
}

/**
 * buttons pushes its children to opposite ends, which is why the first page puts an empty View in
 * place of the left arrow: as a single child, the right-hand button would move to the left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    paddingRight: 20,
  },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 24, height: 24 },
  number: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 16, color: AppColors.LIGHT_GRAY },
  total: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 20, color: AppColors.DARL_GRAY },
  content: { padding: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: 20 },
  arrow: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: AppColors.THEME_PINK,
  },
  submit: {
    minWidth: '32%',
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: AppColors.THEME_PINK,
  },
  submitLabel: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.white_pure },
});
