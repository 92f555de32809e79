import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { CommunityPost } from '@/domain/records/content';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

import { cardStyles } from './cardStyles';
import { Comments } from './Comments';
import { LikeButton } from './LikeButton';
import { postTime } from './times';

interface Props {
  post: CommunityPost;
  token: string;
  isOpen: boolean;
  /** Opens its comments, or closes them. */
  onToggle(): void;
  onChange(part: Partial<CommunityPost>): void;
  /** Only on her own posts. */
  onDelete?(): void;
}

export function PostCard({ post, token, isOpen, onToggle, onChange, onDelete }: Props) {
  const spoken = useSpoken();
  const { post_key = '', image_path, post_content, total_comments = 0 } = post;
  return (
    <View style={styles.card} role="article" aria-label={post.user_name}>
      <View style={styles.head}>
        <Text style={cardStyles.name} numberOfLines={1}>
          {post.user_name}
        </Text>
        <Text style={styles.category} numberOfLines={1}>
          {post.category_name}
        </Text>
        {onDelete && (
          <Pressable role="button" aria-label={spoken('Delete')} style={styles.bin} onPress={onDelete}>
            <LineIcon name="bin" size={20} color={AppColors.LinerSecound} />
          </Pressable>
        )}
      </View>
      {!!image_path && <Image source={{ uri: image_path }} style={styles.picture} resizeMode="contain" />}
      {!!post_content?.trim() && <Text style={cardStyles.text}>{post_content}</Text>}
      <View style={cardStyles.foot}>
        <LikeButton
          liked={!!Number(post.is_reacted)}
          count={post.total_reactions}
          target={{ reactable_key: post_key, reactable_type: 'post' }}
          token={token}
          onChange={(is_reacted, total_reactions) => onChange({ is_reacted, total_reactions })}
        />
        <Pressable
          role="button"
          aria-label={`${spoken('Comments')} ${total_comments}`}
          aria-expanded={isOpen}
          style={cardStyles.button}
          onPress={onToggle}
        >
          <LineIcon name="chat" size={20} color={AppColors.LIGHT_GRAY} />
          <Text style={cardStyles.count}>{total_comments}</Text>
        </Pressable>
        <Text style={cardStyles.time}>{postTime(post.created_at)}</Text>
      </View>
      {isOpen && (
        <Comments
          post_key={post_key}
          total={Number(total_comments)}
          token={token}
          onSent={() => onChange({ total_comments: Number(total_comments) + 1 })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingTop: 10,
    paddingHorizontal: 14,
    paddingBottom: 4,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  category: {
    flexShrink: 1,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    overflow: 'hidden',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 11,
    lineHeight: 16,
    color: AppColors.headerColorP,
    backgroundColor: AppColors.accent28,
  },
  bin: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -10 },
  picture: {
    alignSelf: 'center',
    width: scale(250),
    height: scale(250),
    marginTop: 8,
    borderRadius: 12,
    backgroundColor: AppColors.WHITE,
  },
});
