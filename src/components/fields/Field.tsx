import type { Ref } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import { TextInput, type TextInputRef } from '../Text';

interface InputProps extends Omit<TextInputProps, 'placeholder' | 'style'> {
  ref?: Ref<TextInputRef>;
  placeHolder?: string;
  styleTextInput?: StyleProp<TextStyle>;
  /** Its name for screen readers, where the placeholder doesn't say it. */
  label?: string;
}

/** What every form field takes: the settings of its input, and the style of the box around it. */
export interface FieldProps extends InputProps {
  styleMain?: StyleProp<ViewStyle>;
}

/** Keeps the first line off the box's edge. */
const lines = { paddingVertical: 10 };

export function Input({ placeHolder, styleTextInput, label = placeHolder, ...settings }: InputProps) {
  return (
    <TextInput
      {...settings}
      placeholder={placeHolder}
      aria-label={label}
      autoComplete="off"
      style={[settings.multiline && lines, styleTextInput]}
    />
  );
}
