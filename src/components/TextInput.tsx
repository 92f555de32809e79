import type { Ref } from 'react';
import { TextInput as PhoneTextInput, type TextInputProps } from 'react-native';

export type TextInputRef = PhoneTextInput;
export type FieldProps = TextInputProps & { ref?: Ref<TextInputRef> };

/** A field whose text has the app's own size, whatever the phone's font-size setting. */
export const TextInput = (props: FieldProps) => <PhoneTextInput allowFontScaling={false} {...props} />;
