import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { Vacant } from '@/components/pages/Vacant';
import { Unready } from '@/features/content/Unready';
import type { ReviewPages } from '@/features/reviews/useReviewPages';
import { scale as s, verticalScale as vs } from '@/theme';

interface Props<Item> extends Omit<FlatListProps<Item>, 'data'> {
  data: Item[];
  pages: ReviewPages;
  /** Stands where there is nothing to show. */
  empty: string;
}

/** Cards side by side that go on as she scrolls. A page that came empty is asked for again when she returns. */
export function ReviewList<Item>({ data, pages, empty, ...list }: Props<Item>) {
  const isFocused = useIsFocused();
  const returned = useEffectEvent(() => {
    if (pages.state !== 'loading' && data.length === 0) void pages.retry();
  });
  useEffect(() => {
    if (isFocused) returned();
  }, [isFocused]);

  if (data.length === 0) {
    // Reviews of which none can be shown are as good as none.
    const state = pages.state === 'ready' ? 'empty' : pages.state;
    return (
      <Unready of={{ ...pages, state }} empty={<Vacant title={empty} text="Please check back later." />} />
    );
  }
  return (
    <FlatList
      data={data}
      contentContainerStyle={styles.list}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.6}
      onEndReached={pages.atEnd}
      ListFooterComponent={<Unready isSection of={pages.end} />}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: s(16), paddingTop: vs(16), paddingBottom: vs(32) },
});
