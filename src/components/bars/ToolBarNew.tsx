/*
 * Draws a back button and a heading in one row, with a left arrow as the picture unless the caller
 * gives another.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, View, type ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import { useSpoken } from '@/platform/spoken';
import { ModuleDetailStyle as styles } from '@/theme/sheets/ModuleDetailStyle';

import { Text } from '../Text';

interface Props {
  leftImage?: ImageSourcePropType;
  /**
   * Any node that can stand inside a `Text`, so a title may carry its own styled parts.
   */
  titleName?: ReactNode;
  onLeftImagePress?: () => void;
}

/** The header of most pushed screens: the way back, and the screen's title beside it. */
export function ToolBarNew({ leftImage = pictures.arrow_left, titleName, onLeftImagePress }: Props) {
  const spoken = useSpoken();
  // The press area is at least 44 each way, and its margin of -2 gives back 2 on each side, so at
  // that size it takes up 40 in the row. A long title shrinks and wraps beside it.
  return (
    <View style={styles.HeaderFooterConatiner}>
      <View style={[styles.BackButtonContiner, { flexShrink: 1 }]}>
        <Pressable role="button" aria-label={spoken('Back')} style={target} onPress={onLeftImagePress}>
          <Image source={leftImage} style={styles.BackButtonIcon} resizeMode="contain" />
        </Pressable>
        <Text style={[styles.BackButtonText, { flexShrink: 1 }]} role="heading">
          {titleName}
        </Text>
      </View>
    </View>
  );
}

/** Larger than its picture, which it doesn't move. */
const target = {
  minWidth: 44,
  minHeight: 44,
  margin: -2,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
