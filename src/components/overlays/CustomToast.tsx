/*
 * Draws its message near the bottom edge of a ModalLayer and hands the same text to the layer as
 * its label for screen readers. It keeps no state and no timer, so what is seen follows the two
 * props alone.
 */
import { StyleSheet, View } from 'react-native';

import { AppColors, AppFonts, scale } from '@/theme';

import { ModalLayer } from './ModalLayer';
import { Text } from '../Text';

/** A short message over the screen; its owner takes it away again. */
export default function CustomToast({ visible, message }: { visible: boolean; message: string }) {
  // No `onBack` is handed on, so the back button doesn't take the toast away.
  return (
    <ModalLayer label={message} visible={visible}>
      <View style={styles.place}>
        <View style={styles.box} role="alert" accessibilityLiveRegion="polite">
          <Text style={styles.text}>{message}</Text>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 40 },
  box: {
    maxWidth: '90%',
    marginHorizontal: 20,
    padding: 16,
    borderRadius: 10,
    backgroundColor: AppColors.DARL_GRAY,
    elevation: 5,
    shadowColor: AppColors.BLACK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 4,
  },
  text: { color: AppColors.white_pure, fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(13) },
});
