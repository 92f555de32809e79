/*
 * Lays out a plus sign, an input for the dial code and an input for the number in one flat box.
 * Props ending in `Code` are renamed and handed to the first input; what remains of the field's
 * props goes to the second. Both values stay with the caller.
 */
import {
  View,
  type ColorValue,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { useSpoken } from '@/platform/spoken';
import { lifted } from '@/theme';

import { Input, type FieldProps } from './Field';
import { Text } from '../Text';

/**
 * The inherited props describe the number's input, except `styleMain`, which is taken out for the
 * box around both.
 */
interface Props extends FieldProps {
  plusTextStyle?: StyleProp<TextStyle>;
  valueCode?: string;
  onChangeTextCode?: (code: string) => void;
  placeHolderCode?: string;
  placeholderTextColorCode?: ColorValue;
  keyboardTypeCode?: KeyboardTypeOptions;
  editableCode?: boolean;
  maxLengthCode?: number;
  multilineCode?: boolean;
  numberOfLinesCode?: number;
  styleTextInputCode?: StyleProp<TextStyle>;
}

/**
 * Comes last in the code input's style list, so a narrower caller's style can't shrink it below
 * 44.
 */
const target = { minWidth: 44, alignSelf: 'stretch' } as const;

/** A phone number: "+", the country's dial code and the number, each in its own input. */
export function TextInputWithCountryCode({
  styleMain,
  plusTextStyle,
  valueCode,
  onChangeTextCode,
  placeHolderCode,
  placeholderTextColorCode,
  keyboardTypeCode,
  editableCode,
  maxLengthCode,
  multilineCode,
  numberOfLinesCode,
  styleTextInputCode,
  ...number
}: Props) {
  const spoken = useSpoken();
  return (
    <View style={[styleMain, lifted(0)]}>
      <Text style={plusTextStyle}>+</Text>
      <Input
        label={spoken('Country code')}
        value={valueCode}
        onChangeText={onChangeTextCode}
        placeHolder={placeHolderCode}
        placeholderTextColor={placeholderTextColorCode}
        keyboardType={keyboardTypeCode}
        editable={editableCode}
        maxLength={maxLengthCode}
        multiline={multilineCode}
        numberOfLines={numberOfLinesCode}
        styleTextInput={[styleTextInputCode, target]}
      />
      <Input {...number} />
    </View>
  );
}
