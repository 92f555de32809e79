import { StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { AppColors } from '@/theme';

/** Shows whether a batch is ticked; the row around it takes the press. */
export const TickBox = ({ isTicked, color }: { isTicked: boolean; color: string }) => (
  <View style={[styles.box, { borderColor: color }, isTicked && { backgroundColor: color }]}>
    {isTicked && <LineIcon name="check" size={16} strokeWidth={3} color={AppColors.white_pure} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
  },
});
