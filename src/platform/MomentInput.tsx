import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

export interface MomentInputProps {
  mode: 'date' | 'time';
  label: string;
  /** null: not chosen yet. */
  value: Date | null;
  /** The earliest and the latest day to pick. */
  minimumDate?: Date;
  maximumDate?: Date;
  /** The clock offers only every tenth minute. */
  minuteInterval?: 10;
  /** Asked before it opens: without leave nothing does. */
  mayOpen?: () => boolean;
  onPick: (moment: Date) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Opens the system's own date or clock dialog; closed without a choice, it changes nothing. */
export function MomentInput({
  mode,
  label,
  value,
  minimumDate,
  maximumDate,
  minuteInterval,
  mayOpen,
  onPick,
  style,
  children,
}: MomentInputProps) {
  const open = () => {
    if (mayOpen && !mayOpen()) return;
    DateTimePickerAndroid.open({
      mode,
      value: value ?? new Date(),
      minimumDate,
      maximumDate,
      minuteInterval,
      is24Hour: true,
      onValueChange: (_event, moment) => onPick(moment),
    });
  };
  return (
    <Pressable role="button" aria-label={label} style={style} onPress={open}>
      {children}
    </Pressable>
  );
}
