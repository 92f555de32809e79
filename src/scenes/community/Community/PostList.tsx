import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { delPost } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { whenOffline } from '@/core/useAnswer';
import { usePages } from '@/core/usePages';
import { usePress } from '@/core/usePress';
import type { CommunityPost } from '@/domain/records/content';
import type { Answer, Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { Unready } from '@/features/content/Unready';
import { inTurn } from '@/lib/inTurn';
import { PostStyle } from '@/theme/sheets/PostStyle';

import { PostCard } from './PostCard';

const FULL_PAGE = 10;

interface Props {
  token: Token;
  username?: string;
  /** Her own posts, which she can delete. */
  isOwn?: boolean;
  /** A category's first page that is not full is its only one. */
  isCategory?: boolean;
  ask(page: number): Promise<Answer<{ data?: CommunityPost[] }>>;
}

export function PostList({ token, username, isOwn = false, isCategory = false, ask }: Props) {
  /** The post whose comments are open, and hers, which stays when the list is loaded anew. */
  const [open, setOpen] = useState({ key: null as Num | null, draft: '' });
  const { busy, press } = usePress();
  const posts = usePages({
    keyOf: ({ post_key }: CommunityPost) => post_key,
    ask,
    read: ({ data }, page) => {
      // A category without posts may come without their list.
      const items = data?.data ?? (isCategory ? [] : undefined);
      return items && { items, isLast: isCategory && page === 1 && items.length < FULL_PAGE };
    },
    opening: 300,
    onFocus: 300,
    say: whenOffline,
  });

  const DeletePost = (post: CommunityPost) =>
    void press(async () => {
      const answer = await delPost(post.post_key ?? '', token);
      if (answer.status !== 200) return fireSnackbar(messageOf(answer));
      posts.remove(post);
      // Each later page begins one post earlier now. Of two reloads at once the second would start the list anew.
      void inTurn('own posts', posts.reloadEnds);
    });

  return (
    <View style={PostStyle.ScreenView}>
      <Unready of={posts} empty="There is no post available right now" />
      {posts.state === 'ready' && (
        <FlatList
          data={posts.items}
          keyExtractor={({ post_key }, index) => String(post_key ?? index)}
          contentContainerStyle={styles.list}
          keyboardShouldPersistTaps="handled"
          onEndReachedThreshold={0.2}
          onEndReached={posts.atEnd}
          renderItem={({ item }) => (
            <PostCard
              post={item}
              token={token}
              username={username}
              isOpen={item.post_key === open.key}
              onToggle={() =>
                setOpen({ key: item.post_key === open.key ? null : (item.post_key ?? null), draft: '' })
              }
              draft={open.draft}
              onWrite={(change) => setOpen((now) => ({ ...now, draft: change(now.draft) }))}
              onChange={(part) => posts.patch(item, part)}
              onLost={posts.retry}
              onDelete={isOwn ? () => DeletePost(item) : undefined}
            />
          )}
          ListFooterComponent={<Unready isSection of={posts.end} />}
        />
      )}
      <Loader isLoading={busy} />
    </View>
  );
}

// The last post can be scrolled clear of the floating button.
const styles = StyleSheet.create({ list: { paddingBottom: 72 } });
