import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { BarImage, TitleBar, type Action, type LeftProps } from './TitleBar';

type Props = LeftProps & Action<'First'> & Action<'Second'> & { habitTitle?: string };

/** A title bar with up to two marks in the theme's colour, the second on the left of the first. */
export function ToolBarMainSvgNew({ habitTitle, ...props }: Props) {
  return (
    <TitleBar {...props} subtitle={habitTitle}>
      <BarImage
        source={props.rightSecondImage}
        label={props.rightSecondLabel}
        onPress={props.onRightSecondImagePress}
        style={styles.imageStyleMainTuto}
      />

      <BarImage
        source={props.rightFirstImage}
        label={props.rightFirstLabel}
        onPress={props.onRightFirstImagePress}
        style={styles.imageStyleMainTuto}
      />
    </TitleBar>
  );
}
