/*
 * Lays out a few options as a radio group and reports the one pressed. It keeps no choice itself:
 * the mark moves only when the parent hands back a new `selected`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, scaleSize } from '@/theme';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

/**
 * One type for the options, the choice and the callback. The values are also the keys of the
 * cards, so no two may be equal.
 */
interface Props<Value> {
  label: string;
  options: { value: Value; text: string | number }[];
  /** Stands under each option. */
  unit?: string;
  selected: Value;
  onSelect: (value: Value) => void;
}

/** One of a few cards to choose. */
export function TimeSelection<Value extends string | number>({
  label,
  options,
  unit,
  selected,
  onSelect,
}: Props<Value>) {
  return (
    <View style={sheet.timeSelectionContainer} role="radiogroup" aria-label={label}>
      {options.map(({ value, text }) => {
        // Compared strictly: the text "3" would not mark the number 3.
        const color = value === selected ? AppColors.THEME_PINK : AppColors.LIGHT_GRAY;
        // A unit adds a second line, so the card then takes a scaled height instead of 48.
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === selected}
            style={[
              sheet.selectTimeContainer,
              { height: unit ? scaleSize(60) : 48 },
              value === selected && styles.chosen,
            ]}
            onPress={() => onSelect(value)}
          >
            <Text style={[sheet.selectedTimeText, { color }]}>{text}</Text>
            {unit && <Text style={[sheet.minuteText, { color }]}>{unit}</Text>}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ chosen: { borderWidth: 1.5, borderColor: AppColors.THEME_PINK } });
