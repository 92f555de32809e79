/*
 * Holds the contents of the two community tabs. Both begin with the same entry line, which calls
 * onWrite, and then choose between a list of questions, for the yoga category, and a list of
 * posts. PostList does the loading: it is given an ask function that turns a page number into the
 * fitting request. The chosen category belongs to the parent, so a pressed chip is reported
 * through onChoose and comes back as shown.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { getAllPost, getPostCatagories, getYourPost } from '@/api';
import { Text } from '@/components/Text';
import type { CommunityUser } from '@/domain/records/content';
import { noToken } from '@/domain/records/token';
import { QuestionList } from '@/features/community/QuestionList';
import { Unready } from '@/features/content/Unready';
import { AppColors, AppFonts } from '@/theme';
import { PostStyle as sheet } from '@/theme/sheets/PostStyle';

import { CategoryChips } from './CategoryChips';
import { PostList } from './PostList';
import { ALL, isAll, isForYoga, type Shown } from './shown';
import type { useCommunity } from '../shared/useCommunity';

interface Props {
  member: CommunityUser;
  shown: Shown;
  /** She wants to write a post, or a question to the yoga teachers. */
  onWrite(): void;
}

/**
 * Derived from the hook's return type, so that the screen can spread the hook's result straight
 * in. A field added to the hook is then expected here too.
 */
interface AllProps extends Props, Omit<ReturnType<typeof useCommunity>, 'member'> {
  onChoose(category: Shown): void;
}

/** What all members write, in one category or in all. */
export function CommunityAllPost({ member, shown, categories, joined, onChoose, onWrite }: AllProps) {
  // A member without a token still gets a list: noToken takes its place in the requests.
  const { token = noToken, username } = member;
  // category_key is also PostList's React key: choosing another category mounts a new list with
  // fresh state, so posts, open comments and draft of the former one do not carry over.
  // safety_note is copied into the choice when All is pressed, because ALL has none of its own and
  // the note would otherwise vanish.
  const { category_key = '', safety_note } = shown;
  return (
    <View style={sheet.MainConatiner}>
      <Entry onPress={onWrite} />
      {!!safety_note && (
        <View style={sheet.safetyNoteView}>
          <Text style={sheet.safetyNoteText}>
            <Text style={styles.strong}>Note : </Text>
            {safety_note}
          </Text>
        </View>
      )}
      <CategoryChips
        categories={categories}
        shown={shown}
        onChoose={(category) => onChoose(isAll(category) ? { ...ALL, safety_note } : category)}
      />
      {joined.state === 'failed' && <Unready isSection of={joined} />}
      {isForYoga(shown) ? (
        <QuestionList owned={false} canAsk={false} hasLabelByName />
      ) : (
        <PostList
          key={category_key}
          token={token}
          username={username}
          isCategory={!isAll(shown)}
          ask={(page) =>
            isAll(shown) ? getAllPost(token, page) : getPostCatagories(category_key, token, page)
          }
        />
      )}
    </View>
  );
}

/** What she has written herself, in whatever category. */
export const CommunityYourPost = ({ member, shown, onWrite }: Props) => (
  <View style={sheet.MainConatiner}>
    <Entry onPress={onWrite} />
    {isForYoga(shown) ? (
      <QuestionList owned canAsk={false} />
    ) : (
      <PostList
        isOwn
        token={member.token ?? noToken}
        username={member.username}
        ask={(page) => getYourPost(member.user_key ?? '', page)}
      />
    )}
  </View>
);

/**
 * Looks like an input but is a button: nothing is typed here, a press leads to the form.
 */
const Entry = ({ onPress }: { onPress(): void }) => (
  <Pressable role="button" style={sheet.HeaderInputConatiner} onPress={onPress}>
    <Text style={sheet.HeaderInputText}>Write/post something</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.BLACK },
});
