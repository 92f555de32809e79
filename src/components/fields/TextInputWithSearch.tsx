/*
 * Sets a search picture beside a text input in a shadowed box. The picture sits in a plain view
 * and takes no press; the remaining props go to the input.
 */
import { Image, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { cardShadow } from '@/theme/sheets/fragments';

import { Input, type FieldProps } from './Field';

/**
 * `maxLength` is left out, so callers can't pass a limit here.
 */
interface Props extends Omit<FieldProps, 'maxLength'> {
  styleImageView?: StyleProp<ViewStyle>;
  passImageStyle?: StyleProp<ImageStyle>;
}

export function TextInputWithSearch({ styleMain, styleImageView, passImageStyle, ...input }: Props) {
  return (
    <View style={[styleMain, cardShadow(3)]}>
      <Input {...input} />
      <View style={styleImageView}>
        <Image source={pictures.ic_search_session} style={passImageStyle} resizeMode="contain" />
      </View>
    </View>
  );
}
