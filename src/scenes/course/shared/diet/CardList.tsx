import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { AppColors, scale, width_layout } from '@/theme';

interface Props<Item> {
  items: Item[];
  card(item: Item): ReactElement;
  /** In the box with the cards. */
  head?: ReactNode;
  foot?: ReactNode;
  /** On the page around the box. */
  above?: ReactNode;
  below?: ReactNode;
  isBoxed?: boolean;
  /** Leaves room at the end for the bar that lies over it. */
  hasDoneBar: boolean;
}

/** A page of cards in one white box. Only the cards in view are drawn. */
export function CardList<Item extends { key?: string | number }>({
  items,
  card,
  head,
  foot,
  above,
  below,
  isBoxed = true,
  hasDoneBar,
}: Props<Item>) {
  const box = isBoxed && styles.box;
  return (
    <FlatList
      data={items}
      keyExtractor={(item, place) => String(item.key ?? place)}
      renderItem={({ item }) => <View style={[styles.inset, box]}>{card(item)}</View>}
      ListHeaderComponent={
        <>
          {above}
          <View style={[styles.inset, box, isBoxed && styles.top]}>{head}</View>
        </>
      }
      ListFooterComponent={
        <>
          <View style={[styles.inset, box, isBoxed && styles.end]}>{foot}</View>
          {below}
        </>
      }
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: scale(14), paddingBottom: hasDoneBar ? 100 : 20 }}
    />
  );
}

const radius = scale(16);

const styles = StyleSheet.create({
  inset: { marginHorizontal: width_layout(5) },
  box: { paddingHorizontal: scale(12), backgroundColor: AppColors.white_pure },
  top: { paddingTop: radius, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  end: { minHeight: radius, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
});
