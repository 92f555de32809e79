import { Pressable, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, scaleSize } from '@/theme';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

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
        const color = value === selected ? AppColors.THEME_PINK : AppColors.LIGHT_GRAY;
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === selected}
            aria-label={unit ? `${text} ${unit}` : String(text)}
            hitSlop={5}
            style={[sheet.selectTimeContainer, { height: scaleSize(unit ? 60 : 40) }]}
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
