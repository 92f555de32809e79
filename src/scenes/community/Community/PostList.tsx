import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { delPost } from '@/api';
import { GradientButton } from '@/components/GradientButton';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import type { CommunityPost } from '@/domain/records/content';
import type { Answer, Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { AppColors, AppFonts } from '@/theme';

import { PostCard } from './PostCard';
import { usePages } from './usePages';

interface Props {
  token: string;
  /** Her own posts, which she can delete. */
  isOwn?: boolean;
  ask(page: number): Promise<Answer<{ data?: CommunityPost[] }>>;
}

export function PostList({ token, isOwn = false, ask }: Props) {
  const [openKey, setOpenKey] = useState<Num | null>(null);
  const { busy, press } = usePress();
  const posts = usePages<CommunityPost>(
    ({ post_key }) => post_key,
    async (page) => {
      const answer = await ask(page);
      return answer.status === 200 ? listOf(answer.data?.data) : null;
    },
  );
  useReloadOnFocus(() => void posts.refresh());

  const remove = (post: CommunityPost) =>
    void press(async () => {
      const answer = await delPost(post.post_key ?? '', token);
      if (answer.status === 200) posts.remove(post);
      else fireSnackbar(messageOf(answer));
    });

  return (
    <View style={styles.page}>
      <FlatList
        data={posts.items}
        keyExtractor={({ post_key }, index) => String(post_key ?? index)}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.5}
        onEndReached={() => void posts.more()}
        renderItem={({ item }) => (
          <PostCard
            post={item}
            token={token}
            isOpen={item.post_key === openKey}
            onToggle={() => setOpenKey(item.post_key === openKey ? null : (item.post_key ?? null))}
            onChange={(part) => posts.change(item, part)}
            onDelete={isOwn ? () => remove(item) : undefined}
          />
        )}
        ListEmptyComponent={
          posts.items && <Text style={styles.none}>There is no post available right now</Text>
        }
        ListFooterComponent={posts.isLoading && posts.items?.length ? <Spinner /> : null}
      />
      {posts.hasFailed && !posts.isLoading && (
        <View style={styles.failed}>
          <GradientButton title="Try again" onPress={() => void posts.refresh()} />
        </View>
      )}
      <Loader isLoading={busy || (posts.isLoading && !posts.items)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { gap: 12, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 96 },
  none: {
    marginTop: 60,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    color: AppColors.LIGHT_GRAY,
  },
  failed: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
