/*
 * Draws a row of chips, "all" first and then the categories, and keeps the chosen one in view.
 * Each chip reports its position on layout, and scrollTo uses those positions to bring a chip to
 * the left edge. The choice itself belongs to the parent, which passes it as shown.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { CommunityCategory } from '@/domain/records/content';
import { AppColors, scale, verticalScale } from '@/theme';

import { ALL, type Shown } from './shown';
import { Chip } from '../shared/Chip';

interface Props {
  categories: CommunityCategory[];
  shown: Shown;
  onChoose(category: Shown): void;
}

/** The categories in one row, which scrolls to the chosen one. */
export function CategoryChips({ categories, shown, onChoose }: Props) {
  const row = useRef<ScrollView>(null);
  // Left edge of each chip by its key as a string; a ref, since a new position needs no redraw.
  const places = useRef<Record<string, number>>({});
  // Stops one margin short of the chip, so the first, lying at x = margin behind the row's
  // padding, gives offset 0.
  const scrollTo = ({ category_key }: Shown, animated: boolean) =>
    row.current?.scrollTo({ x: (places.current[String(category_key)] ?? 0) - margin, animated });

  return (
    <ScrollView
      ref={row}
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {[ALL, ...categories].map((category, place) => {
        // Compared as strings, so a key of 3 and a key of '3' are the same category.
        const isChosen = String(category.category_key) === String(shown.category_key);
        return (
          <Chip
            key={category.category_key ?? place}
            label={category.category_name}
            isChosen={isChosen}
            style={[styles.plain, 'id' in category && Number(category.id) === 1 && styles.wide]}
            onPress={() => {
              onChoose(category);
              scrollTo(category, true);
            }}
            onLayout={({ nativeEvent: { layout } }) => {
              places.current[String(category.category_key)] = layout.x;
              // Positions are unknown until layout, so a category chosen beforehand can be
              // scrolled to here at the earliest, and without animation.
              if (isChosen) scrollTo(category, false);
            }}
          />
        );
      })}
    </ScrollView>
  );
}

/**
 * Read by scrollTo above, which runs after the module has loaded, when this is already set.
 */
const margin = scale(20);

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, marginBottom: verticalScale(14) },
  chips: { paddingHorizontal: margin },
  plain: { backgroundColor: AppColors.WHITE },
  wide: { paddingHorizontal: scale(24) },
});
