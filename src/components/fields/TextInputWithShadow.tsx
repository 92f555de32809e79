import { View } from 'react-native';

import { lifted } from '@/theme';

import { Input, type FieldProps } from './Field';

/** A text input in a flat box: a shadow of the box's style is left out. */
export function TextInputWithShadow({ styleMain, ...input }: FieldProps) {
  return (
    <View style={[styleMain, lifted(0)]}>
      <Input {...input} />
    </View>
  );
}
