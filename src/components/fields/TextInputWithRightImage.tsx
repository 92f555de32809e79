/*
 * Puts a password input and a pressable picture in one shadowed box. It holds no state: a press
 * calls `onPressShowPass`, and the caller answers with new props. The picture follows `isShow`
 * while the spoken label follows `secureTextEntry`, so the caller has to change the two together.
 */
import { Image, Pressable, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { useSpoken } from '@/platform/spoken';
import { cardShadow } from '@/theme/sheets/fragments';

import { Input, type FieldProps } from './Field';

interface Props extends FieldProps {
  /** Which mark is shown; the characters follow `secureTextEntry`. */
  isShow?: boolean;
  onPressShowPass?: () => void;
  styleImageView?: StyleProp<ViewStyle>;
  passImageStyle?: StyleProp<ImageStyle>;
}

/**
 * Applied after `styleImageView`, so the pressable area stays at least 44 by 44 even around a
 * small picture.
 */
const target = { minWidth: 44, minHeight: 44 };

/** A password, and the mark that shows or hides it. */
export function TextInputWithRightImage({
  styleMain,
  isShow,
  onPressShowPass,
  styleImageView,
  passImageStyle,
  ...input
}: Props) {
  const spoken = useSpoken();
  return (
    <View style={[styleMain, cardShadow(3)]}>
      <Input {...input} />
      <Pressable
        style={[styleImageView, target]}
        role="button"
        aria-label={input.secureTextEntry ? spoken('Show password') : spoken('Hide password')}
        onPress={onPressShowPass}
      >
        <Image
          source={isShow ? pictures.ic_show_pass : pictures.ic_hide_pass}
          style={passImageStyle}
          resizeMode="contain"
        />
      </Pressable>
    </View>
  );
}
