/*
 * Draws one community post: its author, category, picture and text, a row with like, comment
 * counter and time, and the comments below when open. The card keeps no state of its own: likes
 * and comment counts go up through onChange as partial posts and show only once the parent passes
 * in a changed post. Whether onDelete is given decides if the post counts as the reader's own,
 * which alters the layout, the time format and what Comments receives.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { CommunityPost } from '@/domain/records/content';
import type { Token } from '@/domain/records/token';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scale } from '@/theme';
import { PostStyle as sheet } from '@/theme/sheets/PostStyle';

import { Comments, type Props as CommentsProps } from './Comments';
import { Counter } from './Counter';
import { LikeButton } from './LikeButton';
import { postTime } from './times';

interface Props extends Pick<CommentsProps, 'username' | 'draft' | 'onWrite'> {
  post: CommunityPost;
  token: Token;
  isOpen: boolean;
  /** Opens its comments, or closes them. */
  onToggle(): void;
  /**
   * Takes just the fields that changed, for the parent to merge. A like sends is_reacted and
   * total_reactions together, so that heart and number stay in step.
   */
  onChange(part: Partial<CommunityPost>): void;
  onLost(): Promise<unknown>;
  /** Only on her own posts. */
  onDelete?(): void;
}

/**
 * The rest, writing, holds username, draft and onWrite, which pass through to Comments. The draft
 * has to live with the parent, because Comments is unmounted whenever isOpen is false.
 */
export function PostCard({ post, token, isOpen, onToggle, onChange, onLost, onDelete, ...writing }: Props) {
  const spoken = useSpoken();
  // total_comments goes through Number before one is added, so a count held as the text '4'
  // becomes 5 and not '41'; a missing count starts at 0 and becomes 1.
  const { post_key = '', image_path, post_content, total_comments = 0 } = post;
  // Tests for presence alone: for other members' posts the parent must pass undefined, since even
  // an empty function would bring up the bin.
  const isOwn = onDelete !== undefined;
  return (
    <View role="article" aria-label={post.user_name} style={isOwn && styles.own}>
      <View style={sheet.PostConatiner}>
        <View style={sheet.PostHeaderConatiner}>
          <Text style={sheet.PostUserName} numberOfLines={1}>
            {post.user_name}
          </Text>
          {!!post.category_name && (
            <Text style={sheet.PostCategory} numberOfLines={1}>
              {post.category_name}
            </Text>
          )}
        </View>
        {!!image_path && <Image source={{ uri: image_path }} style={sheet.PostBannerImage} />}
        {!!post_content?.trim() && <Text style={sheet.PostComment}>{post_content}</Text>}
        <View style={sheet.PostBottom}>
          <LikeButton
            liked={!!post.is_reacted}
            count={post.total_reactions}
            target={{ reactable_key: post_key, reactable_type: 'post' }}
            token={token}
            onChange={(is_reacted, total_reactions) => onChange({ is_reacted, total_reactions })}
            onLost={onLost}
          />
          <Counter
            label={spoken('Comments')}
            count={total_comments}
            aria-expanded={isOpen}
            onPress={onToggle}
          >
            <LineIcon name="chat" size={sheet.Icons.width} color={AppColors.headerColorP} />
          </Counter>
          <Text style={sheet.PostTime}>{postTime(post.created_at, isOwn)}</Text>
        </View>
        {isOpen && (
          <Comments
            {...writing}
            post_key={post_key}
            token={token}
            hasFaces={isOwn}
            onSent={() => onChange({ total_comments: Number(total_comments) + 1 })}
          />
        )}
      </View>
      {isOwn && (
        <Pressable role="button" aria-label={spoken('Delete')} style={styles.bin} onPress={onDelete}>
          <View style={sheet.deleteConatiner}>
            <LineIcon name="bin" size={sheet.deleteIcon.width} color={AppColors.white_pure} />
          </View>
        </Pressable>
      )}
    </View>
  );
}

/**
 * An own card gains 20 of padding and gives back 6 through the negative margin, so it takes 14
 * more in height than another's. The bin is positioned absolutely and takes no room itself.
 */
const styles = StyleSheet.create({
  // Room for the bin's button, which reaches over the card's corner.
  own: { paddingTop: 20, marginTop: -6 },
  bin: {
    position: 'absolute',
    top: 0,
    right: scale(20) - 15,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
