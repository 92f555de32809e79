import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { BarImage, TitleBar, type Action, type LeftProps } from './TitleBar';

/** A title bar with one picture at its right edge. */
export function ToolBarMainBook(props: LeftProps & Action<'Second'>) {
  return (
    <TitleBar {...props}>
      <BarImage
        source={props.rightSecondImage}
        label={props.rightSecondLabel}
        onPress={props.onRightSecondImagePress}
        style={styles.imageStyleMainSubBook}
      />
    </TitleBar>
  );
}
