import { useEffect, useEffectEvent } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { addComment, getPostComment } from '@/api';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { Text, TextInput } from '@/components/Text';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import type { CommunityComment } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { useDraft } from '@/lib/useDraft';
import { useNow } from '@/lib/useNow';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { cardStyles } from './cardStyles';
import { LikeButton } from './LikeButton';
import { commentAge } from './times';
import { usePages } from './usePages';

interface Props {
  post_key: Num;
  /** How many the post has. */
  total: number;
  token: string;
  onSent(): void;
}

/** The comments beneath a post, and her own. */
export function Comments({ post_key, total, token, onSent }: Props) {
  const spoken = useSpoken();
  const [draft, write] = useDraft(`community_comment_${post_key}`);
  const { busy, press } = usePress();
  const now = useNow(60_000);
  const comments = usePages<CommunityComment>(
    ({ comment_key }) => comment_key,
    async (page) => {
      const answer = await getPostComment(post_key, token, page);
      return answer.status === 200 ? listOf(answer.data) : null;
    },
  );
  const list = comments.items ?? [];

  const open = useEffectEvent(() => void comments.refresh());
  useEffect(() => open(), []);

  const send = () => {
    if (!draft.trim()) return fireSnackbar('Please write a comment');
    void press(async () => {
      const answer = await addComment(token, { content: draft, post_key });
      if (answer.status !== 200 && answer.status !== 201) return fireSnackbar(messageOf(answer));
      write('');
      onSent();
      await comments.reloadEnd();
    });
  };

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <TextInput
          style={styles.input}
          multiline
          numberOfLines={1}
          placeholder="Write a comment"
          aria-label={spoken('Write a comment')}
          placeholderTextColor={AppColors.accent24}
          value={draft}
          onChangeText={write}
        />
        <Pressable
          role="button"
          aria-label={spoken('Send')}
          disabled={busy}
          style={styles.send}
          onPress={send}
        >
          {busy ? <Spinner size="small" /> : <LineIcon name="send" size={20} color={AppColors.THEME_PINK} />}
        </Pressable>
      </View>
      {list.map((comment, index) => (
        <View key={String(comment.comment_key ?? index)} style={styles.comment}>
          <Face name={comment.username} picture={comment.profile_image} />
          <View style={styles.said}>
            <Text style={cardStyles.name}>{comment.username}</Text>
            <Text style={[cardStyles.text, styles.text]}>{comment.content}</Text>
            <View style={cardStyles.foot}>
              <LikeButton
                liked={!!Number(comment.is_reacted)}
                count={comment.totalReactions}
                target={{ reactable_key: comment.comment_key ?? '', reactable_type: 'comment' }}
                token={token}
                onChange={(is_reacted, totalReactions) =>
                  comments.change(comment, { is_reacted, totalReactions })
                }
              />
              <Text style={cardStyles.time}>{commentAge(comment.created_at, now)}</Text>
            </View>
          </View>
        </View>
      ))}
      {comments.isLoading && <Spinner style={styles.more} />}
      {!comments.isLoading && !comments.hasEnded && list.length < total && (
        <Pressable
          role="button"
          style={styles.more}
          onPress={() => void (comments.hasFailed ? comments.refresh() : comments.more())}
        >
          <Text style={styles.moreText}>More comments</Text>
        </Pressable>
      )}
    </View>
  );
}

/** A member without a picture is shown by the first letter of her name. */
const Face = ({ name = '', picture }: { name?: string; picture?: string | null }) =>
  picture ? (
    <Image source={{ uri: picture }} style={styles.face} />
  ) : (
    <View style={styles.face} aria-hidden>
      <Text style={styles.initial}>{[...name][0]}</Text>
    </View>
  );

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

const styles = StyleSheet.create({
  panel: { paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-end', borderRadius: 22, backgroundColor: AppColors.WHITE },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 110,
    paddingHorizontal: 16,
    paddingVertical: 12,
    fontFamily: regular,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.DARL_GRAY,
  },
  send: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  comment: { flexDirection: 'row', gap: 10, marginTop: 12 },
  face: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  initial: { fontFamily: medium, fontSize: 14, color: AppColors.LinerSecound },
  said: { flex: 1 },
  text: { marginTop: 2 },
  more: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  moreText: { fontFamily: medium, fontSize: 13, color: AppColors.THEME_PINK },
});
