import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { ReviewPages } from '@/features/reviews/useReviewPages';
import { scale as s, verticalScale as vs } from '@/theme';
import { COLORS, FONTS } from '@/theme/sheets/LearnStyle';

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
    if (!pages.isLoading && data.length === 0) pages.reload();
  });
  useEffect(() => {
    if (isFocused) returned();
  }, [isFocused]);

  if (data.length === 0) {
    return (
      <View style={styles.middle}>
        {pages.isLoading ? (
          <Spinner size="large" color={COLORS.gray900} />
        ) : (
          <>
            <Text style={styles.title}>{empty}</Text>
            <Text style={styles.text}>Please check back later.</Text>
          </>
        )}
      </View>
    );
  }
  return (
    <FlatList
      data={data}
      contentContainerStyle={styles.list}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.6}
      onEndReached={pages.loadMore}
      ListFooterComponent={pages.hasMore ? <Spinner color={COLORS.gray900} /> : null}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { fontFamily: FONTS.bold, fontSize: s(16), lineHeight: s(24), color: COLORS.gray900 },
  text: { marginTop: 4, fontFamily: FONTS.regular, fontSize: s(13), color: COLORS.gray600 },
  list: { paddingHorizontal: s(16), paddingTop: vs(16), paddingBottom: vs(32) },
});
