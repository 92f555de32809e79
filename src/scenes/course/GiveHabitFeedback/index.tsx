/*
 * Collects written answers to the questions that the route brings, and sends either them or a
 * skip. Both ways go through send, which runs the call with the account's token and, on success,
 * shows the returned message, reloads the days and leaves the screen. Texts are kept by the place
 * of their question and meet the feedback keys only on submit. Until the opening is over, the
 * questions are held back and both buttons are disabled.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { userHabitFeedbackAPI, userHabitFeedbackAPIForSkip } from '@/api';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { TextInputRound } from '@/components/fields/TextInputRound';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text } from '@/components/Text';
import { getGlobal } from '@/core/globalState';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { asLanguage } from '@/domain/language';
import { reloadDays } from '@/features/activities/dayList';
import { useOpening } from '@/lib/useOpening';
import { AppColors, AppFonts, facesOf } from '@/theme';

/** What a planner says about the habit course that she has finished; she may also skip it. */
export default function GiveHabitFeedback({ navigation, route }: ScreenProps<'GiveHabitFeedback'>) {
  // Without a feedbackList there are no questions: submit then finds no answer and only shows its
  // message, so skip is the button that still sends something.
  const { feedbackList: questions = [], habitFeebackMainKey } = route.params;
  // Holds the text as typed, under the index of its question; an untouched question has no entry.
  // Trimming waits until submit, as it would otherwise swallow a space while she is still typing.
  const [texts, setTexts] = useState<Partial<Record<number, string>>>({});
  const isOpening = useOpening();
  const { busy, run } = useAccountCall();
  const { w400, w500 } = facesOf(asLanguage(getGlobal('userInfo')?.user_lang));

  // A falsy answer stops here, before anything is reloaded or closed, so her texts stay on the
  // screen and she can press again.
  const send = async (call: Parameters<typeof run>[0]) => {
    const answer = await run(call);
    if (!answer) return;
    // The timer isn't tied to the screen, so the message still appears 200 ms later, when the
    // navigation below has already begun.
    setTimeout(() => fireSnackbar(answer.message), 200);
    reloadDays();
    // Asked only after the call, because she may have moved on while it ran. If the screen is
    // still in front, its stack returns to the first page; otherwise leave gets this screen's own
    // route to deal with.
    if (navigation.isFocused()) navigation.popToTop();
    else leave(navigation, route);
  };
  const submit = () => {
    // The map has to come before the filter, since place must be the index in the full list. With
    // three questions and texts { 0: ' good ', 1: '  ' } the trimmed answers are 'good', '' and
    // '', so only the first feedback_key is sent, with 'good'.
    const answers = questions
      .map(({ feedback_key }, place) => ({ feedback_key, answer_text: texts[place]?.trim() ?? '' }))
      .filter(({ answer_text }) => answer_text);
    // One filled answer is enough; blank ones are simply not sent.
    if (!answers.length) return fireSnackbar('please write your valuable feedback');
    void send(({ token }) => userHabitFeedbackAPI(habitFeebackMainKey, answers, token));
  };
  // Sends the main key alone, so texts already typed are not part of a skip.
  const skip = () => void send(({ token }) => userHabitFeedbackAPIForSkip(habitFeebackMainKey, token));

  return (
    <SafeAreaView style={styles.page}>
      <AboveKeyboard style={styles.page}>
        <ToolBarMain titleName="We value your feedback" />
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {!isOpening &&
            questions.map(({ question }, place) => (
              <View key={place} style={styles.item}>
                <Text style={[styles.question, { fontFamily: w500 }]}>
                  {place + 1}. {question}
                </Text>
                <TextInputRound
                  placeHolder="write your feedback"
                  placeholderTextColor={AppColors.PAYMENT_HEAD_TEXT}
                  label={question}
                  value={texts[place] ?? ''}
                  onChangeText={(text) => setTexts((now) => ({ ...now, [place]: text }))}
                  multiline
                  styleMain={styles.box}
                  styleTextInput={[styles.input, { fontFamily: w400 }]}
                />
              </View>
            ))}
        </ScrollView>
        <View style={styles.panel}>
          <Pressable role="button" disabled={isOpening} style={styles.submit} onPress={submit}>
            <Text style={styles.submitLabel}>Submit</Text>
          </Pressable>
          <Pressable role="link" disabled={isOpening} style={styles.skip} onPress={skip}>
            <Text style={styles.skipLabel}>skip for now</Text>
          </Pressable>
        </View>
      </AboveKeyboard>
      <Loader isLoading={isOpening || busy} />
    </SafeAreaView>
  );
}

/**
 * page serves both the safe area and AboveKeyboard inside it, so a change to it reaches both.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { gap: 20, padding: 20 },
  item: { gap: 10 },
  question: { fontSize: 16, lineHeight: 25, color: AppColors.DARL_GRAY },
  box: { borderRadius: 14, backgroundColor: AppColors.accent25 },
  input: {
    minHeight: 84,
    paddingHorizontal: 14,
    textAlignVertical: 'top',
    fontSize: 15,
    lineHeight: 23,
    color: AppColors.DARL_GRAY,
  },
  panel: { alignItems: 'center', gap: 4, paddingTop: 12, paddingBottom: 8 },
  submit: {
    width: '57%',
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: AppColors.THEME_PINK,
  },
  submitLabel: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.white_pure },
  skip: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  skipLabel: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    textDecorationLine: 'underline',
    color: AppColors.LIGHT_GRAY,
  },
});
