import { View } from 'react-native';

import { width_layout } from '@/theme';
import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { BarImage, TitleBar, type Action, type LeftProps } from './TitleBar';

/** A title bar with one picture at its right edge. */
export function ToolBarMainBook(props: LeftProps & Action<'Second'>) {
  return (
    <TitleBar {...props}>
      <View style={{ flex: 1, alignItems: 'flex-end', paddingRight: width_layout(3) }}>
        <BarImage
          source={props.rightSecondImage}
          label={props.rightSecondLabel}
          onPress={props.onRightSecondImagePress}
          style={styles.imageStyleMainSubBook}
        />
      </View>
    </TitleBar>
  );
}
