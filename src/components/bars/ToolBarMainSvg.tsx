import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { LikeHeart } from '../LikeHeart';
import { BarImage, TitleBar, type Action, type LeftProps } from './TitleBar';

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
  return (
    <TitleBar {...props} subtitle={habitTitle} isSubtitleBelow>
      {onRightSecondImagePress && <LikeHeart isLiked={isLiked} onPress={onRightSecondImagePress} />}

      <BarImage
        source={props.rightFirstImage}
        label={props.rightFirstLabel}
        onPress={props.onRightFirstImagePress}
        style={styles.imageStyleMainTuto}
      />
    </TitleBar>
  );
}
