import { useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput as BrowserTextInput } from 'react-native';

import type { FieldProps, TextInputRef } from './TextInput';

export type { TextInputRef } from './TextInput';

/** Takes the focus once it stands: earlier, its caret could jump back before a digit that she has already typed. */
export function TextInput({ ref, autoFocus, ...props }: FieldProps) {
  const input = useRef<TextInputRef>(null);
  useImperativeHandle(ref, () => input.current!, []);
  useEffect(() => {
    if (autoFocus) input.current?.focus();
  }, [autoFocus]);
  return <BrowserTextInput ref={input} {...props} />;
}
