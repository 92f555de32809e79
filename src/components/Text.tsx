import { Text as PhoneText, type TextProps as PhoneTextProps } from 'react-native';

export { TextInput, type TextInputRef } from './TextInput';

export type TextProps = PhoneTextProps;

/** Text whose size comes from the app's own scaling alone, whatever the phone's font-size setting. */
export function Text(props: TextProps) {
  return <PhoneText allowFontScaling={false} {...props} />;
}
