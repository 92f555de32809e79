import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { LoadState } from '@/core/useAnswer';
import { Unready } from '@/features/content/Unready';
import { AppColors, AppFonts } from '@/theme';

interface Props<Item> {
  of: { state: LoadState; retry(): unknown };
  /** Those of the chosen period. */
  items: Item[];
  card(item: Item): ReactElement;
  heading: string;
  /** The line for a period without entries. */
  empty: string;
  /** The period chooser and the total. */
  children: ReactNode;
}

/** Whether a history knows all of its period, so that its total is true. */
export const isKnown = ({ state }: { state: LoadState }) => state === 'ready' || state === 'empty';

/** Her drinks or walks of a period, under what chooses and sums them up. */
export function HistoryList<Item>({ of, items, card, heading, empty, children }: Props<Item>) {
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={isKnown(of) ? items : []}
      renderItem={({ item }) => card(item)}
      ListHeaderComponent={
        <View style={styles.head}>
          {children}
          <Text style={styles.heading} role="heading">
            {heading}
          </Text>
        </View>
      }
      ListEmptyComponent={
        <View style={styles.none}>
          <Unready of={isKnown(of) ? { ...of, state: 'empty' } : of} empty={empty} isSection={!isKnown(of)} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 32 },
  head: { gap: 16 },
  heading: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 16, color: AppColors.DARL_GRAY },
  // The empty page's ground runs to the edges of the window.
  none: { flexGrow: 1, minHeight: 380, marginHorizontal: -16, marginBottom: -32 },
});
