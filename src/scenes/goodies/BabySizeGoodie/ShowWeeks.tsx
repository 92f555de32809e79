/*
 * Draws weeks as a radio group that scrolls sideways. The list and the choice belong to the
 * parent, and a press only reports its week.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { BabySizeStyle as sheet } from '@/theme/sheets/BabySizeStyle';

import { ordinal } from '../shared/ordinal';

/**
 * Each week is the key of its card, so none may stand twice in `weekList`.
 */
interface Props {
  /**
   * Fills the chosen card, whose letters are `AppColors.WHITE`, so it has to stand out against
   * that.
   */
  color: string;
  weekList: number[];
  selectedWeek: number;
  setSelectedWeek(week: number): void;
}

/** A row of weeks of which she can choose any. No screen places it. */
export const ShowWeeks = ({ color, weekList, selectedWeek, setSelectedWeek }: Props) => (
  <View style={sheet.weekSelectionContainer} role="radiogroup">
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={sheet.selectWeekContainer}
    >
      {weekList.map((week) => {
        // Letters, card and `aria-checked` all follow this. A `selectedWeek` outside the list
        // marks no card.
        const isSelected = week === selectedWeek;
        const letters = { color: isSelected ? AppColors.WHITE : AppColors.LIGHT_GRAY };
        return (
          <Pressable
            key={week}
            role="radio"
            aria-checked={isSelected}
            style={[
              sheet.selectWeek,
              isSelected ? [styles.selected, { backgroundColor: color }] : styles.other,
            ]}
            onPress={() => setSelectedWeek(week)}
          >
            <Text style={[sheet.selectedWeekText, letters]}>{ordinal(week)}</Text>
            <Text style={[sheet.minuteText, letters]}>week</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  </View>
);

/**
 * The fill of the chosen card comes from a prop, so it is added where the card is drawn.
 */
const styles = StyleSheet.create({
  selected: { borderColor: AppColors.WHITE },
  other: { backgroundColor: AppColors.WHITE },
});
