/*
 * Puts a "Change Batch" button into a title bar as its child. Only the press handler of that
 * button is taken out here; the remaining props go to TitleBar unchanged.
 */
import { Pressable, StyleSheet } from 'react-native';

import { TitleBar, type LeftProps } from '@/components/bars/TitleBar';
import { Text } from '@/components/Text';
import { StyleToolbar as sheet } from '@/theme/sheets/StyleToolbar';

interface Props extends LeftProps {
  onRightSecondImagePress(): void;
}

/** A title bar with the way to another yoga batch. */
export const ToolBarMainYoga = ({ onRightSecondImagePress, ...bar }: Props) => (
  <TitleBar {...bar}>
    <Pressable role="button" style={[sheet.changeBatchBtn, styles.pill]} onPress={onRightSecondImagePress}>
      <Text style={[sheet.changeBatchText, styles.label]}>Change Batch</Text>
    </Pressable>
  </TitleBar>
);

/**
 * The pill may shrink when the bar gets tight, but keeps a height of at least 44.
 */
const styles = StyleSheet.create({
  pill: { flexShrink: 1, minHeight: 44, marginRight: 7, paddingVertical: 4 },
  label: { fontSize: 12, textAlign: 'center' },
});
