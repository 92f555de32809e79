/*
 * Collects a teacher, a privacy choice, a question and an optional picture, and posts them
 * together. The teachers are fetched when the page opens and handed to ExpertChoice, while all
 * that she enters is kept in this component's state. The post button goes through `whenOnline` to
 * `post`, which checks the entries, sends them, and on an answer shows its message and then leaves
 * the page.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getYogaExpertList, postYogaQuestionAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { TextInputRound } from '@/components/fields/TextInputRound';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import type { YogaExpertItem } from '@/domain/records/content';
import { useLater } from '@/lib/useLater';
import type { PickedFile } from '@/platform/formFile';
import { pickImage } from '@/platform/pickImage';
import { AppColors, AppFonts, scale, width_layout } from '@/theme';

import { ExpertChoice } from './ExpertChoice';
import { RadioButton } from './RadioButton';

/**
 * `as const` keeps the values as the literals '0' and '1', which is what lets them be passed to
 * `setPublic` without a cast.
 */
const privacies = [
  { label: 'Privately', value: '0' },
  { label: 'Publicly', value: '1' },
] as const;

/**
 * Both the field's limit and the counter read this, so they can't drift apart: twelve characters
 * typed show as "12 / 200".
 */
const longest = 200;

/** She asks one of the yoga teachers a question, with a picture if she likes. */
export default function AskYogaCommunityQuestion({
  navigation,
  route,
}: ScreenProps<'AskYogaCommunityQuestion'>) {
  // One record serves two places: ExpertChoice lists its value, and its 'loading' state keeps the
  // loader up.
  const experts = useAnswer(getYogaExpertList, ({ data }) => data, { opening: 300, say: whenOffline });
  const [expert, setExpert] = useState<YogaExpertItem | null>(null);
  // Private from the start, so one of the two is always set and `post` needs no check for it.
  const [isPublic, setPublic] = useState<'0' | '1'>('0');
  const [question, setQuestion] = useState('');
  const [picture, setPicture] = useState<PickedFile | null>(null);
  const { busy, run } = useAccountCall();
  // The page stays a moment longer; a second press then must not ask again.
  const [isAsked, setAsked] = useState(false);
  const later = useLater();

  // A failed pick is turned into null and handled like one that gave no picture: the picture
  // chosen before stays. Only the "Remove" button takes it away.
  const choosePicture = async () => {
    const picked = await pickImage().catch(() => null);
    if (picked) setPicture(picked);
  };

  // The checks run from the top of the form downwards and stop at the first gap, so she gets one
  // message at a time. Nothing she entered is cleared here, so after a failure she can simply
  // press again.
  const post = async () => {
    if (isAsked) return;
    // The key is what is sent, so a teacher without one counts as not chosen.
    const teacher_key = expert?.teacher_key;
    if (!teacher_key) return fireSnackbar('Please select instructor first');
    if (!question) return fireSnackbar('Please enter your question');
    // A missing picture is passed on as null in `media_file`.
    const asked = { teacher_key, yoga_question: question, is_public: isPublic, media_file: picture };
    // `run` supplies the account, from which only the token is needed. Without an answer the
    // method ends here, and the page stays open for another try.
    const answer = await run(({ token }) => postYogaQuestionAPI(asked, token));
    if (!answer) return;
    // Set only once there is an answer; setting it before the call would block a retry after a
    // failure.
    setAsked(true);
    // Both delays count from the same moment: the message comes at 200 ms and the page is left at
    // 400 ms, so the message is up first. A plain timeout isn't tied to the page, so the message
    // still comes if she has gone back in the meantime.
    setTimeout(() => fireSnackbar(answer.message), 200);
    later(400, () => leave(navigation, route));
  };

  // The "Post" button stands outside the scrolling part and so stays in view however long the form
  // gets. `keyboardShouldPersistTaps` lets a press reach a button in the form while the keyboard
  // is open, instead of merely closing the keyboard.
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <ToolBarMainSvgNew
        titleName="Ask your question"
        leftImage={pictures.arrow_left}
        onLeftImagePress={navigation.goBack}
      />
      <AboveKeyboard style={styles.page}>
        <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
          <ExpertChoice experts={experts} chosen={expert} onChoose={setExpert} />
          <Text style={styles.label}>Select question privacy status</Text>
          <View style={styles.row} role="radiogroup">
            {privacies.map(({ label, value }) => (
              <RadioButton
                key={value}
                label={label}
                isChosen={isPublic === value}
                onPress={() => setPublic(value)}
              />
            ))}
          </View>
          <TextInputRound
            styleTextInput={styles.question}
            multiline
            maxLength={longest}
            placeHolder="Add Question..."
            placeholderTextColor={AppColors.LIGHT_GRAY}
            value={question}
            onChangeText={setQuestion}
          />
          <Text style={styles.count}>
            {question.length} / {longest}
          </Text>
          <Text style={styles.label}>(Optional)</Text>
          <Pressable role="button" style={styles.choose} onPress={() => void choosePicture()}>
            <Text style={styles.chooseText}>Choose Image</Text>
            <Text style={styles.file} numberOfLines={1}>
              {picture?.name ?? 'No image selected'}
            </Text>
          </Pressable>
          {picture && (
            <Pressable role="button" style={styles.remove} onPress={() => setPicture(null)}>
              <Text style={styles.removeText}>Remove</Text>
            </Pressable>
          )}
        </ScrollView>
        <PinkButton title="Post" style={styles.post} onPress={() => void whenOnline(post)} />
      </AboveKeyboard>
      <Loader isLoading={busy || experts.state === 'loading'} />
    </SafeAreaView>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

/**
 * `textAlignVertical` makes the question begin at the top of its tall field; Android would centre
 * it. `flex: 1` on `file` gives the picture's name the width that is left, so a long one is cut to
 * one line rather than pushing past the edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  form: { padding: scale(16) },
  label: { marginTop: 20, fontFamily: medium, fontSize: scale(14), color: AppColors.headerColorP },
  row: { flexDirection: 'row', gap: 24 },
  question: {
    minHeight: 130,
    marginTop: 12,
    padding: 14,
    borderRadius: 16,
    textAlignVertical: 'top',
    fontFamily: regular,
    fontSize: 15,
    lineHeight: 22,
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.white_pure,
  },
  count: { marginTop: 4, textAlign: 'right', fontFamily: regular, fontSize: 12, color: AppColors.LIGHT_GRAY },
  choose: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginTop: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
  },
  chooseText: {
    paddingRight: 12,
    borderRightWidth: 1,
    borderRightColor: AppColors.LIGHT_GRAY,
    fontFamily: medium,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
  file: { flex: 1, fontFamily: regular, fontSize: 13, color: AppColors.LIGHT_GRAY },
  remove: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  removeText: {
    fontFamily: regular,
    fontSize: 14,
    textDecorationLine: 'underline',
    color: AppColors.ERROR_COLOR,
  },
  post: { alignSelf: 'center', width: width_layout(32), marginTop: 8, marginBottom: 12 },
});
