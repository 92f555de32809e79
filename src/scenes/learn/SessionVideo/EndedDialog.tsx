import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  visible: boolean;
  onHide(): void;
  onLeave(): void;
}

export const EndedDialog = ({ visible, onHide, onLeave }: Props) => (
  <ModalLayer visible={visible} onBack={onHide}>
    <View style={styles.backdrop}>
      <View role="dialog" aria-label="Session Ended" style={styles.card}>
        <Text role="heading" style={styles.title}>
          Session Ended
        </Text>
        <Text style={styles.text}>
          The video has finished. Chat has been cleared and the session is now closed.
        </Text>
        <GradientButton title="Back to dashboard" onPress={onLeave} />
      </View>
    </View>
  </ModalLayer>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: '90%',
    maxWidth: 420,
    padding: 24,
    borderRadius: 16,
    gap: 10,
    alignItems: 'center',
    backgroundColor: AppColors.white_pure,
  },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 20, color: AppColors.BLACK },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: '#555',
  },
});
