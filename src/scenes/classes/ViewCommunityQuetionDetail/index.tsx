import dayjs from 'dayjs';
import { useState } from 'react';
import { FlatList, Image, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { addCommentForYogaQuestion } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Outline } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, TextInput } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import type { YogaQuestionComment } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, height_layout, lifted, scale } from '@/theme';

import { useThread } from './useThread';

const paperPlane = 'M4 12L20 4L14.5 20L11 13.5L4 12M11 13.5L20 4';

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

  const send = async () => {
    if (!draft.trim()) return fireSnackbar('Please enter your comment');
    const answer = await run(({ token }) => addCommentForYogaQuestion(question_key, draft, token));
    if (!answer) return;
    // What she has begun to write meanwhile stays.
    setDraft((now) => (now === draft ? '' : now));
    await thread.retry();
  };

  const { comments = [], picture, isOwn = false } = thread.value ?? {};
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <ToolBarNew titleName="Community" onLeftImagePress={navigation.goBack} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <Unready of={thread} />
        {thread.state === 'ready' && (
          <FlatList
            contentContainerStyle={styles.list}
            data={comments}
            keyExtractor={(_, index) => String(index)}
            ListHeaderComponent={
              picture && comments.length > 0 ? (
                <Image source={{ uri: picture }} style={styles.picture} resizeMode="contain" />
              ) : null
            }
            ListEmptyComponent={<Text style={styles.none}>No comments found</Text>}
            renderItem={({ item }) => <Comment comment={item} isOwn={isOwn} />}
          />
        )}
        {isOwn && (
          <View style={styles.composer}>
            <TextInput
              style={styles.input}
              placeholder="Enter your comment"
              aria-label="Enter your comment"
              placeholderTextColor={AppColors.LIGHT_GRAY}
              value={draft}
              onChangeText={setDraft}
            />
            <Pressable
              role="button"
              aria-label={spoken('Send')}
              style={styles.send}
              onPress={() => void send()}
            >
              <Outline d={paperPlane} size={22} color={AppColors.white_pure} />
            </Pressable>
          </View>
        )}
      </KeyboardAvoidingView>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

/** Only teachers and who has asked write under a question: `isOwn` says that it was she. */
function Comment({ comment, isOwn }: { comment: YogaQuestionComment; isOwn: boolean }) {
  const { teacher_name, full_name, createdAt, comments } = comment;
  const writer = teacher_name ? [teacher_name, '(Teacher)'] : [full_name, isOwn && '(You)'];
  const written = dayjs(createdAt || null);
  return (
    <View style={[styles.comment, !!teacher_name && styles.answer]}>
      <Text style={styles.name}>{writer.filter(Boolean).join(' ')}</Text>
      {written.isValid() && <Text style={styles.date}>{written.format('DD MMM-YYYY hh:mm A')}</Text>}
      <Text style={styles.text}>{comments}</Text>
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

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
  comment: { padding: scale(14), borderRadius: 16, backgroundColor: AppColors.white_pure, ...lifted(2) },
  answer: { backgroundColor: AppColors.LIGHT_PINK },
  name: { fontFamily: medium, fontSize: scale(14), color: AppColors.LinerSecound },
  date: { marginTop: 2, fontFamily: regular, fontSize: scale(11), color: AppColors.LIGHT_GRAY },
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
  input: {
    flex: 1,
    minHeight: 46,
    paddingHorizontal: 16,
    borderRadius: 23,
    fontFamily: regular,
    fontSize: 15,
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.NEW_WHITE,
  },
  send: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: AppColors.THEME_PINK,
  },
});
