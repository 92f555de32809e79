import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { addComment, getPostComment } from '@/api';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { Text, TextInput } from '@/components/Text';
import { messageOf } from '@/core/session/session';
import { usePages } from '@/core/usePages';
import { usePress } from '@/core/usePress';
import type { CommunityComment } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { Unready } from '@/features/content/Unready';
import { useInView } from '@/lib/useInView';
import { useNow } from '@/lib/useNow';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { cardStyles } from './cardStyles';
import { LikeButton } from './LikeButton';
import { commentAge } from './times';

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
  const [draft, write] = useState('');
  const { busy, press } = usePress();
  const now = useNow(60_000);
  const comments = usePages({
    keyOf: ({ comment_key }: CommunityComment) => comment_key,
    ask: (page) => getPostComment(post_key, token, page),
    read: ({ data }) => data && { items: data },
  });
  const hasMore = comments.state === 'ready' && !comments.hasEnded && comments.items.length < total;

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
      {comments.items.map((comment, index) => (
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
                  comments.patch(comment, { is_reacted, totalReactions })
                }
              />
              <Text style={cardStyles.time}>{commentAge(comment.created_at, now)}</Text>
            </View>
          </View>
        </View>
      ))}
      <Unready isSection of={comments.state === 'ready' ? comments.end : comments} />
      {hasMore && comments.end.state === 'ready' && <End onReach={comments.atEnd} />}
    </View>
  );
}

/** The comments scroll with the posts around them, so their end has to tell by itself that she has reached it. */
function End({ onReach }: { onReach(): void }) {
  const place = useRef<View>(null);
  const isReached = useInView(place);
  const reached = useEffectEvent(onReach);
  useEffect(() => {
    if (isReached) reached();
  }, [isReached]);
  return <View ref={place} collapsable={false} style={styles.end} />;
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
  end: { height: 60 },
});
