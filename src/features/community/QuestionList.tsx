/*
 * Lists questions to the yoga teachers, either her own or those of all members, and leads to the
 * answers or to the form for a new one. `useQuestions` loads them and marks which are hers;
 * `QuestionList` passes that mark to each `QuestionCard`, which shows the reply badge by it.
 * `Unready` stands for the states before the list can be shown. Both ways of navigating go through
 * `whenOnline`.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';

import { getYogaQuestionList } from '@/api';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { showMoment } from '@/domain/day';
import type { YogaQuestion } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, lifted, scale } from '@/theme';
import { AskedByOtherStyle as sheet } from '@/theme/sheets/AskedByOtherStyle';

import EmptyData from './EmptyData';

interface Props {
  /** Her own questions, or those of all members. */
  owned: boolean;
  /** She can ask a question from here. */
  canAsk?: boolean;
  /** Whether a question is private is said beside the name, not beside the time. */
  hasLabelByName?: boolean;
}

/**
 * Adds `isOwn` to each question, also in the list of all members, where her questions are mixed
 * with others.
 */
function useQuestions(owned: boolean) {
  // Her own list asks for up to '100' questions, the common one for up to '1000'. `as const` keeps
  // the literal types, so `kind` is 'owned' or 'all' and not just any string.
  const [limit, kind] = owned ? (['100', 'owned'] as const) : (['1000', 'all'] as const);
  // The first function puts her `user_key` beside the answer, so that the second can compare with
  // the user for whom the list was loaded. Both keys are made strings because they may differ in
  // type: 42 and "42" count as the same person. An answer without `data` gives undefined, not an
  // empty list.
  return useAnswer(
    async (token, user) => ({ ...(await getYogaQuestionList('0', limit, kind, token)), her: user?.user_key }),
    ({ data, her }) =>
      data?.map((question) => ({ ...question, isOwn: String(question.user_key) === String(her) })),
    { opening: 300, onFocus: 300, say: whenOffline },
  );
}

/** Questions to the yoga teachers; a tap opens the answers. */
export function QuestionList({ owned, canAsk = true, hasLabelByName = false }: Props) {
  const spoken = useSpoken();
  const navigation = useNavigation();
  const questions = useQuestions(owned);

  // Shared by the row at the top of the list and the round button.
  const ask = () => void whenOnline(() => navigation.navigate('AskYogaCommunityQuestion'));
  // Takes only the question's key along; the detail screen gets nothing else from this list.
  const open = ({ key }: YogaQuestion) =>
    void whenOnline(() => navigation.navigate('ViewCommunityQuetionDetail', { question_key: key }));

  // The round button stands outside the list, so she can ask even while the questions are loading
  // or there are none. The "Write your question" row is the list's header and appears only with
  // it. A question without a key is keyed by its index.
  return (
    <View style={styles.page}>
      <Unready of={questions} empty={<EmptyData />} />
      {questions.state === 'ready' && (
        <FlatList
          contentContainerStyle={styles.list}
          data={questions.value}
          keyExtractor={({ key }, index) => String(key ?? index)}
          ListHeaderComponent={
            canAsk ? (
              <Pressable role="button" style={styles.write} onPress={ask}>
                <LineIcon name="pencil" size={20} color={AppColors.THEME_PINK} />
                <Text style={styles.writeText}>Write your question</Text>
              </Pressable>
            ) : null
          }
          renderItem={({ item }) => (
            <QuestionCard
              question={item}
              isOwn={item.isOwn}
              hasLabelByName={hasLabelByName}
              onPress={() => open(item)}
            />
          )}
        />
      )}
      {canAsk && (
        <Pressable
          role="button"
          aria-label={spoken('Ask a question')}
          style={[sheet.fabIconChat, styles.add]}
          onPress={ask}
        >
          <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.disc}>
            <LineIcon name="plus" strokeWidth={2.4} color={AppColors.white_pure} />
          </LinearGradient>
        </Pressable>
      )}
    </View>
  );
}

interface CardProps {
  question: YogaQuestion;
  /**
   * Decides only whether the REPLY badge is drawn; the card can be tapped either way.
   */
  isOwn: boolean;
  hasLabelByName: boolean;
  onPress(): void;
}

/**
 * The whole card is one button. REPLY is a plain view without a handler of its own, so a tap on it
 * opens the question like a tap anywhere else.
 */
function QuestionCard({ question, isOwn, hasLabelByName, onPress }: CardProps) {
  const { is_public, createdAt, media_file } = question;
  const asked = showMoment(createdAt, 'DD MMM-YYYY hh:mm A');
  // A missing `is_public` counts as 1 and so as public; 0 and "0" both give "(privately)".
  const label = Number(is_public ?? 1) === 0 ? '(privately)' : '(Publicly)';
  // The label appears once, beside the name or before the time. With `hasLabelByName` off the
  // second text reads like "(Publicly) | 05 Mar-2025 07:00 AM"; with it on, `filter(Boolean)`
  // removes the false and no separator is left over.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={styles.head}>
        <Text style={styles.name}>
          {question.full_name}
          {hasLabelByName && <Text style={styles.date}> {label}</Text>}
        </Text>
        <Text style={styles.date}>{[!hasLabelByName && label, asked].filter(Boolean).join(' | ')}</Text>
      </View>
      <Text style={styles.text}>Q : {question.yoga_question}</Text>
      {!!media_file && <Image source={{ uri: media_file }} style={styles.picture} resizeMode="contain" />}
      <View style={styles.foot}>
        <LineIcon name="chat" size={18} color={AppColors.LIGHT_GRAY} />
        <Text style={styles.count}>{question.total_replay ?? 0}</Text>
        {isOwn && (
          <View style={[sheet.replyButtonView, styles.reply]}>
            <LineIcon name="chat" size={18} color={AppColors.THEME_PINK} />
            <Text style={[sheet.replyText, styles.replyText]}>REPLY</Text>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

/**
 * The list ends with 90 of free space, so the last card can be scrolled clear of the round button.
 * `picture` needs its fixed height because React Native doesn't size an image from a remote
 * address by itself; `contain` then fits any shape into it. `disc` fills the button whose size
 * comes from the shared sheet.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  list: { gap: 12, paddingHorizontal: scale(16), paddingTop: 4, paddingBottom: 90 },
  write: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
  },
  writeText: { fontFamily: regular, fontSize: 15, color: AppColors.LIGHT_GRAY },
  card: { padding: scale(14), borderRadius: 16, backgroundColor: AppColors.white_pure, ...lifted(2) },
  pressed: { opacity: 0.75 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  name: { fontFamily: medium, fontSize: scale(15), color: AppColors.LinerSecound },
  date: { fontFamily: regular, fontSize: scale(11), color: AppColors.LIGHT_GRAY },
  text: {
    marginTop: 8,
    fontFamily: regular,
    fontSize: scale(14),
    lineHeight: scale(21),
    color: AppColors.Search,
  },
  picture: { alignSelf: 'stretch', height: scale(180), marginTop: 10, borderRadius: 12 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10 },
  count: { flex: 1, fontFamily: regular, fontSize: scale(13), color: AppColors.LIGHT_GRAY },
  reply: { marginTop: 0, marginRight: 0, paddingVertical: 8 },
  replyText: { fontSize: 12 },
  add: { bottom: 10 },
  disc: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
