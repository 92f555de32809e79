/*
 * Shows the input for a new comment, the comments loaded so far page by page, and a marker at the
 * end that fetches more. The draft lives with the parent; this component reads it and hands back
 * changes. Sending is built around answers that get lost: an unanswered text is remembered, and
 * the reloaded list decides whether it arrived before it is sent again. Likes are patched into the
 * loaded comments, so they need no reload.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { addComment, getPostComment } from '@/api';
import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { Text, TextInput } from '@/components/Text';
import { messageOf } from '@/core/session/session';
import { usePages } from '@/core/usePages';
import { usePress } from '@/core/usePress';
import type { CommunityComment } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { Unready } from '@/features/content/Unready';
import { useInView } from '@/lib/useInView';
import { useNow } from '@/lib/useNow';
import { useSpoken } from '@/texts/spoken';
import { AppColors, lifted, scale, verticalScale } from '@/theme';
import { PostStyle as sheet } from '@/theme/sheets/PostStyle';

import { LikeButton } from './LikeButton';
import { commentAge } from './times';

export interface Props {
  post_key: Num;
  token: Token;
  /** Hers in the community. */
  username?: string;
  /** Each writer is shown with her picture. */
  hasFaces: boolean;
  /** What she is writing. */
  draft: string;
  /**
   * Takes a function of the present draft, not a text, so a change made after a wait applies to
   * what is in the input by then.
   */
  onWrite(change: (draft: string) => string): void;
  /**
   * Called once for a comment that has arrived, whether the answer or the list showed it.
   */
  onSent(): void;
}

/** The comments beneath a post, and her own. */
export function Comments({ post_key, token, username, hasFaces, draft, onWrite, onSent }: Props) {
  const spoken = useSpoken();
  const { busy, press } = usePress();
  const now = useNow(60_000);
  const comments = usePages({
    keyOf: ({ comment_key }: CommunityComment) => comment_key,
    ask: (page) => getPostComment(post_key, token, page),
    read: ({ data }) => data && { items: data },
  });
  // The marker also needs end.state to be ready, so it leaves the tree while a page is being
  // fetched. It is mounted afresh afterwards, and its new effect can ask again if it is still in
  // view.
  const hasMore = comments.state === 'ready' && !comments.hasEnded;

  /** What she has sent without an answer, and the comments that were known before. */
  const lost = useRef<{ text: string; before: CommunityComment[] | null }>(null);
  /** Whether the server has taken it all the same: only the list tells. */
  const isListed = async () => {
    // Without a lost text equal to the draft this ends at once, so an ordinary send costs no extra
    // reload.
    if (lost.current?.text !== draft) return false;
    const { before } = lost.current;
    // A match needs her name, the same text apart from outer spaces, and a key not known before.
    // The last keeps an older comment of hers with the same words from passing for the new one. If
    // no list was known, before is null and nothing matches.
    const isIt = ({ comment_key, username: writer, content }: CommunityComment) =>
      writer === username &&
      content?.trim() === draft.trim() &&
      before?.every((old) => old.comment_key !== comment_key);
    return (await comments.reloadEnds()).some(isIt);
  };

  const send = () => {
    // Spaces alone count as empty, yet a draft that passes is sent untrimmed, which is why the
    // comparison above trims both sides.
    if (!draft.trim()) return fireSnackbar('Please write a comment');
    void press(async () => {
      // Asked before sending: if the last try got through although its answer was lost, sending
      // again would post the comment twice.
      let isShown = await isListed();
      if (!isShown) {
        const answer = await addComment(token, { content: draft, post_key });
        // A status means the server has answered, so nothing is in doubt. Without one the text is
        // remembered, but a second failure with the same draft keeps the first list: a newer one
        // might already hold the comment from the first try, which would then look old.
        if (answer.status !== undefined) lost.current = null;
        else if (lost.current?.text !== draft) lost.current = { text: draft, before: comments.value };
        // Reloads only when the answer has just been lost, since otherwise lost is null by now.
        isShown = await isListed();
        // Failure takes both: not in the list and neither 200 nor 201. The early return keeps the
        // draft and the lost text, so another press begins with the check.
        if (!isShown && answer.status !== 200 && answer.status !== 201)
          return fireSnackbar(messageOf(answer));
      }
      lost.current = null;
      // What she has begun to write meanwhile stays.
      onWrite((now) => (now === draft ? '' : now));
      onSent();
      // When the list has shown the comment it was reloaded a moment ago, so a second round is
      // spared.
      if (!isShown) await comments.reloadEnds();
    });
  };

  return (
    <>
      <View style={sheet.SendConatiner}>
        <TextInput
          style={[sheet.SendText, styles.input]}
          multiline
          numberOfLines={1}
          placeholder="Write a comment"
          aria-label={spoken('Write a comment')}
          placeholderTextColor={AppColors.accent24}
          value={draft}
          onChangeText={(text) => onWrite(() => text)}
        />
        <Pressable
          role="button"
          aria-label={spoken('Send')}
          disabled={busy}
          style={styles.send}
          onPress={send}
        >
          {busy ? (
            <Spinner size="small" />
          ) : (
            <LineIcon name="send" size={sheet.sendIcon.width} color={AppColors.THEME_PINK} />
          )}
        </Pressable>
      </View>
      {comments.items.map((comment, index) => (
        <View key={String(comment.comment_key ?? index)} style={[sheet.PostConatiner, styles.comment]}>
          <View style={styles.writer}>
            {hasFaces && (
              <Image
                source={comment.profile_image ? { uri: comment.profile_image } : pictures.profile}
                style={styles.face}
              />
            )}
            <Text style={sheet.PostUserName}>{comment.username}</Text>
          </View>
          <Text style={sheet.PostComment}>{comment.content}</Text>
          <View style={sheet.PostBottom}>
            <LikeButton
              liked={!!comment.is_reacted}
              count={comment.totalReactions}
              target={{ reactable_key: comment.comment_key ?? '', reactable_type: 'comment' }}
              token={token}
              onChange={(is_reacted, totalReactions) =>
                comments.patch(comment, { is_reacted, totalReactions })
              }
              onLost={comments.retry}
            />
            <Text style={sheet.PostTime}>{commentAge(comment.created_at, now)}</Text>
          </View>
        </View>
      ))}
      <Unready isSection of={comments.state === 'ready' ? comments.end : comments} />
      {hasMore && comments.end.state === 'ready' && <End onReach={comments.atEnd} />}
    </>
  );
}

/** The comments scroll with the posts around them, so their end has to tell by itself that she has reached it. */
function End({ onReach }: { onReach(): void }) {
  // Measured by useInView, so it must sit on a view that really exists on the native side.
  const place = useRef<View>(null);
  const isReached = useInView(place);
  // onReach may be a new function at each render; as an effect event it stays current without
  // making the effect run again.
  const reached = useEffectEvent(onReach);
  useEffect(() => {
    if (isReached) reached();
  }, [isReached]);
  // An empty view that draws nothing may be flattened away on Android, and collapsable={false}
  // prevents that.
  return <View ref={place} collapsable={false} style={styles.end} />;
}

/**
 * The end needs a height of its own, as it has no content that would give it an area to come into
 * view.
 */
const styles = StyleSheet.create({
  input: { minHeight: 44, maxHeight: 110, paddingVertical: 13 },
  send: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -8 },
  comment: {
    marginHorizontal: scale(6),
    marginTop: verticalScale(12),
    marginBottom: verticalScale(3),
    ...lifted(3),
  },
  writer: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
  face: { width: scale(32), height: scale(32), borderRadius: scale(16) },
  end: { height: 60 },
});
