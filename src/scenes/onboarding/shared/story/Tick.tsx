import { Image, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { AppColors } from '@/theme';

/** A white tick on a disc that its place colours. */
export function Tick({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <View style={style} aria-hidden>
      <Image
        source={pictures.ic_check_small}
        style={{ width: '60%', height: '60%' }}
        tintColor={AppColors.white_pure}
        resizeMode="contain"
      />
    </View>
  );
}
