/*
 * Draws a horizontal row of numbered chips from `current` up to `last`, with the current one
 * filled in `color`. The numbers are made afresh on each render, and each serves as its own key.
 */
import { FlatList, Pressable, StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, scaleSize } from '@/theme';
import { PregnancyDayStyle as sheet } from '@/theme/sheets/PregnancyDayStyle';

interface Props {
  /** The day or week that she is in: the only one that is open. */
  current: number;
  last: number;
  word: 'day' | 'week';
  color: string;
  /**
   * Called for closed chips as well, so the caller decides what a tap on one of them does.
   */
  onPress: (chip: number) => void;
}

/**
 * The room that one chip takes along the row. `getItemLayout` multiplies it by the index, so it
 * must match the chip's real width with its margins, or scrolling lands in the wrong place.
 */
const width = scaleSize(70 + 2 * 6);

/** The days or weeks that lie before her, from the current one on. */
export function ChipStrip({ current, last, word, color, onPress }: Props) {
  // `current` 5 and `last` 8 give 5, 6, 7, 8; a `current` beyond `last` gives an empty row.
  return (
    <FlatList
      horizontal
      style={styles.strip}
      contentContainerStyle={styles.content}
      showsHorizontalScrollIndicator={false}
      data={Array.from({ length: Math.max(last - current + 1, 0) }, (_, i) => current + i)}
      keyExtractor={String}
      initialNumToRender={8}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      renderItem={({ item }) => {
        const isOpen = item === current;
        return (
          <Pressable
            role="button"
            style={({ pressed }) => [
              sheet.selectDay,
              isOpen && { backgroundColor: color, borderColor: color },
              pressed && styles.pressed,
            ]}
            onPress={() => onPress(item)}
          >
            <Text style={[sheet.selectedDayText, !isOpen && { color: AppColors.BLACK }]}>{item}</Text>
            <Text style={[sheet.dayText, isOpen && { color: AppColors.white_pure }]}>{word}</Text>
          </Pressable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, alignSelf: 'stretch' },
  content: { paddingHorizontal: scaleSize(10) },
  pressed: { opacity: 0.9 },
});
