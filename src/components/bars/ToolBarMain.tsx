/*
 * Puts up to two pictures on the right of a `TitleBar`, the first on the left of the second, and
 * passes the title and the left picture through with the other props.
 */
import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { BarImage, TitleBar, type Action, type LeftProps } from './TitleBar';

type Props = LeftProps & Action<'First'> & Action<'Second'>;

/** A title bar whose pictures keep their own colours. */
export function ToolBarMain(props: Props) {
  // A missing picture leaves no gap, as `BarImage` returns null for it.
  return (
    <TitleBar {...props}>
      <BarImage
        source={props.rightFirstImage}
        label={props.rightFirstLabel}
        onPress={props.onRightFirstImagePress}
        style={styles.imageStyleMain}
      />
      <BarImage
        source={props.rightSecondImage}
        label={props.rightSecondLabel}
        onPress={props.onRightSecondImagePress}
        style={styles.imageStyleMain}
      />
    </TitleBar>
  );
}
