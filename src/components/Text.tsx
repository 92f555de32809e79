import type { Ref } from 'react';
import {
  Text as PhoneText,
  TextInput as PhoneTextInput,
  type TextInputProps,
  type TextProps as PhoneTextProps,
} from 'react-native';

export type TextProps = PhoneTextProps;

/** Text whose size comes from the app's own scaling alone, whatever the phone's font-size setting. */
export function Text(props: TextProps) {
  return <PhoneText allowFontScaling={false} {...props} />;
}

export type TextInputRef = PhoneTextInput;

export function TextInput(props: TextInputProps & { ref?: Ref<PhoneTextInput> }) {
  return <PhoneTextInput allowFontScaling={false} {...props} />;
}
