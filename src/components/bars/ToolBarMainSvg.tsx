import { Pressable, View } from 'react-native';

import { hitSlop } from '@/theme';
import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { BarImage, TitleBar, type Action, type LeftProps } from './TitleBar';
import HeartFilledIcon from '../illustrations/HeartFilledIcon';
import HeartOutlineIcon from '../illustrations/HeartOutlineIcon';

type Props = LeftProps &
  Action<'First'> & {
    /** Stands in brackets under the title. */
    habitTitle?: string;
    isLiked?: boolean;
    /** Without it there is no heart. */
    onRightSecondImagePress?: () => void;
  };

/** A title bar with the heart of something that can be liked. */
export function ToolBarMainSvg({ habitTitle, isLiked = false, onRightSecondImagePress, ...props }: Props) {
  const Heart = isLiked ? HeartFilledIcon : HeartOutlineIcon;
  return (
    <TitleBar {...props} subtitle={habitTitle} isSubtitleBelow>
      <View style={half}>
        {onRightSecondImagePress && (
          <Pressable
            role="switch"
            aria-label="Like"
            aria-checked={isLiked}
            hitSlop={hitSlop()}
            onPress={onRightSecondImagePress}
          >
            <Heart width={30} height={30} />
          </Pressable>
        )}
      </View>
      <View style={half}>
        <BarImage
          source={props.rightFirstImage}
          label={props.rightFirstLabel}
          onPress={props.onRightFirstImagePress}
          style={styles.imageStyleMainTuto}
        />
      </View>
    </TitleBar>
  );
}

const half = { flex: 1, alignItems: 'center' } as const;
