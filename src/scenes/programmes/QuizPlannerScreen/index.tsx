/*
 * Loads the quiz questions and shows them one page at a time after two fixed pages for weight and
 * height. useQuiz holds the position, the typed measures and the chosen answers, while this screen
 * renders them and passes input back. Until there are questions, only the header and Unready are
 * in play. Submit on the last page hands the answers and the BMI to the result screen.
 */
import { useEffect, type ReactNode } from 'react';
import { Animated, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getPlanningQuizeList } from '@/api';
import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { unlessAnswered, useAnswer } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { getLangString, getString } from '@/texts/quiz';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, width_layout } from '@/theme';
import { QuizPlannerStyle as sheet } from '@/theme/sheets/QuizPlannerStyle';

import { MeasurePage } from './MeasurePage';
import { useQuiz } from './useQuiz';

/** A planner tells how she lives, a question a page, and learns what that means for a pregnancy. */
export default function QuizPlannerScreen({ navigation, route }: ScreenProps<'QuizPlannerScreen'>) {
  const spoken = useSpoken();
  const language = asLanguage(route.params?.user_lang);
  const { regular } = facesOf(language);
  // The filter yields undefined without data and an empty list when no question has an answer with
  // text. Both leave questions empty, so the quiz body isn't rendered, not even its two measure
  // pages.
  const asked = useAnswer(
    (token) => getPlanningQuizeList(token),
    // A question without answers would be a page that she can't leave.
    ({ data }) => data?.filter(({ answerDetail }) => answerDetail?.some(({ answer }) => answer)),
    { opening: 500, say: unlessAnswered },
  );
  const questions = asked.value ?? [];
  const quiz = useQuiz(questions);
  // page counts from 0. With a total of 8 the first page reads 1/8 and fills 100 * 1 / 8 = 12.5%
  // of the bar.
  const { page, question, isLast } = quiz;

  // void keeps the call's result from being returned, as React would take a returned value for a
  // cleanup function.
  useEffect(() => void analyticsForScreen('planner_quiz_home', 'planner_quiz_home', osName), []);

  // Navigation sits in the callback given to submit, because the BMI and the list of answers are
  // only available there.
  const _goToResultScreen = () =>
    void whenOnline(() =>
      quiz.submit(({ answeredList, bmi, bmiStatus }) => {
        // The status picks the text by its key and the number is put into it; the result is handed
        // over as an HTML paragraph.
        const bmiDescription = `<p>${getLangString(language, `bmi_${bmiStatus}`, { bmi })}</p>`;
        const params = { answeredList, user_lang: language, bmiDescription, bmiStatus, dataType: 'server' };
        navigation.navigate('QuizResultScreen', params);
      }),
    );

  // The key on ComingIn changes with the page, which mounts it again and replays the slide.
  // Answers are marked by their index in the list, the same number that _answerSelection receives.
  // On the first page an empty View stands in for Previous, since space-between would otherwise
  // move Next to the left.
  return (
    <SafeAreaView style={sheet.container}>
      <View style={sheet.topHeaderView}>
        <Pressable
          role="button"
          aria-label={spoken('Close')}
          style={styles.close}
          onPress={() => navigation.goBack()}
        >
          <Image source={pictures.ic_cancel} style={sheet.closeImg} tintColor={AppColors.LIGHT_GRAY} />
        </Pressable>
        {questions.length > 0 && (
          <Text style={sheet.questionCount}>
            {page + 1}
            <Text style={styles.total}>/{quiz.total}</Text>
          </Text>
        )}
      </View>
      {questions.length > 0 && (
        <AboveKeyboard style={styles.fill}>
          <View style={styles.way}>
            <View style={[styles.done, { width: `${(100 * (page + 1)) / quiz.total}%` }]} />
          </View>
          <ScrollView style={sheet.bgContainerSlider} keyboardShouldPersistTaps="handled">
            <ComingIn key={page}>
              {page === 0 && (
                <MeasurePage
                  question={getString(language, 'static_question_one')}
                  fontFamily={regular}
                  units={[
                    ['weight', 'kgs*'],
                    ['w_stone', 'st'],
                    ['w_lbs', 'lbs'],
                  ]}
                  values={quiz.weight}
                  onChange={quiz._reflectWeight}
                />
              )}
              {page === 1 && (
                <MeasurePage
                  question={getString(language, 'static_question_two')}
                  fontFamily={regular}
                  units={[
                    ['h_cm', 'cm*'],
                    ['h_ft', 'ft'],
                    ['h_in', 'in'],
                  ]}
                  values={quiz.height}
                  onChange={quiz._reflectHeight}
                />
              )}
              {question && (
                <>
                  <Text role="heading" style={[sheet.questionText, { fontFamily: regular }]}>
                    {question.quiz_question}
                  </Text>
                  <View role="radiogroup">
                    {question.answerDetail?.map(({ answer_key, answer: text }, option) => (
                      <Pressable
                        key={answer_key ?? option}
                        role="radio"
                        aria-checked={quiz.chosen === option}
                        style={({ pressed }) => [
                          sheet.answerViewMain,
                          quiz.chosen === option && styles.chosen,
                          pressed && styles.pressed,
                        ]}
                        onPress={() => quiz._answerSelection(option)}
                      >
                        <Text style={[sheet.answerText, { fontFamily: regular }]}>{text}</Text>
                      </Pressable>
                    ))}
                  </View>
                </>
              )}
            </ComingIn>
          </ScrollView>
          <View style={styles.bar}>
            {page > 0 ? (
              <RoundButton label={spoken('Previous')} icon="left" onPress={quiz.scrollPrevious} />
            ) : (
              <View />
            )}
            {isLast ? (
              <Pressable
                role="button"
                style={({ pressed }) => [sheet.boxOneNext, styles.submit, pressed && styles.pressed]}
                onPress={_goToResultScreen}
              >
                <Text style={sheet.welcomeText}>Submit</Text>
              </Pressable>
            ) : (
              <RoundButton label={spoken('Next')} icon="right" onPress={quiz.scrollNext} />
            )}
          </View>
        </AboveKeyboard>
      )}
      <Unready of={asked} empty="Quiz Not Available" />
    </SafeAreaView>
  );
}

/** The next page slides into its place. */
function ComingIn({ children }: { children: ReactNode }) {
  // Starts at 0 on each mount, so a page is first transparent and shifted to the right.
  const way = useValue(0);
  useMotion(true, () => move(way, 1, 250));
  // One value drives both effects: at 0.5 the page is half opaque and 30 from its place.
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [60, 0] });
  return (
    <Animated.View style={[styles.page, { opacity: way, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}

interface RoundButtonProps {
  /**
   * Read out by screen readers, as the button shows nothing but an icon.
   */
  label: string;
  icon: 'left' | 'right';
  onPress(): void;
}

const RoundButton = ({ label, icon, onPress }: RoundButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    style={({ pressed }) => [sheet.buttonBackRadius, pressed && styles.pressed]}
    onPress={onPress}
  >
    <LineIcon name={icon} color={AppColors.white_pure} strokeWidth={2.5} />
  </Pressable>
);

/**
 * The close button's padding of 7 widens the area she can press, and the equal negative margin
 * keeps the layout as if it weren't there. The total's font is looked up once at load, so it keeps
 * the English face in every language.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { padding: 7, margin: -7 },
  total: { fontSize: 24, fontFamily: facesOf('english').bold },
  way: {
    height: 4,
    marginHorizontal: 20,
    marginTop: 6,
    borderRadius: 2,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  done: { height: 4, borderRadius: 2, backgroundColor: AppColors.THEME_PINK },
  page: { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 20 },
  chosen: { backgroundColor: AppColors.THEME_LIGHT, borderColor: AppColors.THEME_PINK },
  pressed: { opacity: 0.7 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  submit: { width: width_layout(32) },
});
