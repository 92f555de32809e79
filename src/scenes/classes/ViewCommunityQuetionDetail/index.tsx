/*
 * Shows a question's thread and lets the member who asked it add a comment. `useThread` brings the
 * comments, the picture and whether the question is hers; that last value opens the line to write
 * on and marks her own comments. A sent comment is not put into the list by hand but comes back
 * from the server when the thread is asked for again.
 */
import { useState } from 'react';
import { FlatList, Image, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { addCommentForYogaQuestion } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { TextInputRound } from '@/components/fields/TextInputRound';
import { IconButton } from '@/components/IconButton';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { showMoment } from '@/domain/day';
import type { YogaQuestionComment } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useLater } from '@/lib/useLater';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, height_layout, lifted, scale } from '@/theme';

import { useThread } from './useThread';

/** A question to a yoga teacher: the answers, and for who asked it a line to write on. */
export default function ViewCommunityQuetionDetail({
  navigation,
  route,
}: ScreenProps<'ViewCommunityQuetionDetail'>) {
  const spoken = useSpoken();
  const { question_key } = route.params;
  const thread = useThread(question_key);
  const [draft, setDraft] = useState('');
  const { busy, run } = useAccountCall();
  const later = useLater();

  // Sends the draft as it was when she pressed. The order matters: check, send, clear the field,
  // then ask for the thread again. If she sent "Thanks" and the field still says so, it is
  // emptied; if it says "Thanks a lot" by then, the whole text stays.
  const send = async () => {
    // Trimming serves only this check, which stops a draft of mere spaces; the text itself is sent
    // as she typed it, outer spaces included.
    if (!draft.trim()) return fireSnackbar('Please enter your comment');
    // `run` supplies the token, and its `busy` drives the loader that is drawn over the page.
    const answer = await run(({ token }) => addCommentForYogaQuestion(question_key, draft, token));
    // Without an answer the draft stays in the field, so she can send it again without retyping,
    // and the thread is not asked for anew.
    if (!answer) return;
    // What she has begun to write meanwhile stays.
    setDraft((now) => (now === draft ? '' : now));
    // The new comment shows only once this second request has been answered. It starts half a
    // second after the sending, not together with it.
    later(500, thread.retry);
  };

  // Until the thread has a value these defaults hold: no comments, no picture, and no line to
  // write on, since `isOwn` is false. The picture heads the list only when there are comments;
  // otherwise the list shows its empty text alone.
  const { comments = [], picture, isOwn = false } = thread.value ?? {};
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <ToolBarMainSvgNew
        titleName="Community"
        leftImage={pictures.arrow_left}
        onLeftImagePress={navigation.goBack}
      />
      <AboveKeyboard style={styles.page}>
        <Unready of={thread} />
        {thread.state === 'ready' && (
          <FlatList
            tabIndex={0}
            contentContainerStyle={styles.list}
            data={comments}
            keyExtractor={(_, index) => String(index)}
            ListHeaderComponent={
              picture && comments.length > 0 ? (
                <Image
                  source={{ uri: picture }}
                  style={styles.picture}
                  resizeMode={Platform.select({ ios: 'stretch', default: 'contain' })}
                />
              ) : null
            }
            ListEmptyComponent={<Text style={styles.none}>No comments found</Text>}
            renderItem={({ item }) => <Comment comment={item} isOwn={isOwn} />}
          />
        )}
        {isOwn && (
          <View style={styles.composer}>
            <TextInputRound
              styleMain={styles.field}
              styleTextInput={styles.input}
              placeHolder="Enter your comment"
              placeholderTextColor={AppColors.DARL_GRAY}
              value={draft}
              onChangeText={setDraft}
            />
            <IconButton
              icon="send"
              label={spoken('Send')}
              color={AppColors.THEME_PINK}
              size={30}
              onPress={() => void send()}
            />
          </View>
        )}
      </AboveKeyboard>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

/** Only teachers and who has asked write under a question: `isOwn` says that it was she. */
function Comment({ comment, isOwn }: { comment: YogaQuestionComment; isOwn: boolean }) {
  // A teacher's name decides everything here: where there is one, the comment gets the teacher's
  // colour and label, and `full_name` is not used.
  const { teacher_name, full_name, createdAt, comments } = comment;
  // The parts that are missing or false are filtered out before joining, so no stray space or word
  // remains. A teacher called Anna becomes "Anna (Teacher)"; a member called Anna becomes "Anna
  // (You)" under her own question and plain "Anna" under another's; her own comment without a name
  // reads "(You)".
  const writer = teacher_name ? [teacher_name, '(Teacher)'] : [full_name, isOwn && '(You)'];
  return (
    <View style={[styles.comment, !!teacher_name && styles.answer]}>
      <View style={styles.head}>
        <Text style={styles.name}>{writer.filter(Boolean).join(' ')}</Text>
        <Text style={styles.date}>{showMoment(createdAt, 'DD MMM-YYYY hh:mm A')}</Text>
      </View>
      <Text style={styles.text}>{comments}</Text>
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

/**
 * `page` serves both the safe area and the part above the keyboard: each must fill its parent, so
 * that the list takes the free height and the composer sits at the bottom. `answer` follows
 * `comment` in the array and so replaces its white ground. The input's radius of 23 is half its
 * least height of 46, which gives it fully round ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  list: { gap: 12, padding: scale(16) },
  picture: { alignSelf: 'stretch', height: height_layout(28), borderRadius: 16 },
  none: {
    paddingVertical: 60,
    textAlign: 'center',
    fontFamily: regular,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
  comment: { padding: scale(14), borderRadius: 10, backgroundColor: AppColors.white_pure, ...lifted(2) },
  answer: { backgroundColor: AppColors.LIGHT_PINK },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  name: { flex: 1, fontFamily: medium, fontSize: scale(13), color: AppColors.headerColorP },
  date: { fontFamily: regular, fontSize: scale(11), color: AppColors.LIGHT_GRAY },
  text: {
    marginTop: 8,
    fontFamily: regular,
    fontSize: scale(14),
    lineHeight: scale(21),
    color: AppColors.Search,
  },
  composer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    backgroundColor: AppColors.white_pure,
    ...lifted(8),
  },
  field: { flex: 1 },
  input: {
    minHeight: 46,
    paddingHorizontal: 16,
    borderRadius: 23,
    fontFamily: regular,
    fontSize: 15,
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.NEW_WHITE,
  },
});
