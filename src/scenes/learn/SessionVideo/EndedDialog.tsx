/*
 * Tells her that the session is over and offers the way out. It holds no state: the page decides
 * through visible when it is shown, and both ways of closing it are reported back to the page.
 */
import { StyleSheet } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { Outline } from '@/components/illustrations/LineIcon';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/Text';
import { expandOutline } from '@/features/video/outlines';
import { AppColors, AppFonts, width_layout } from '@/theme';

interface Props {
  visible: boolean;
  onHide(): void;
  onLeave(): void;
}

/**
 * Going back in the dialog calls onHide, which is kept apart from onLeave so that the page can
 * close the dialog without leaving. The button calls onLeave alone, so that handler has to hide
 * the dialog as well.
 */
export const EndedDialog = ({ visible, onHide, onLeave }: Props) => (
  <DialogCard
    visible={visible}
    label="Session Ended"
    onBack={onHide}
    veilColor="#00000099"
    style={styles.card}
  >
    <Outline d={expandOutline} size={40} color={AppColors.LinerSecound} />
    <Text role="heading" style={styles.title}>
      Session Ended
    </Text>
    <Text style={styles.text}>
      The video has finished. Chat has been cleared and the session is now closed.
    </Text>
    <GradientButton title="Back to dashboard" onPress={onLeave} />
  </DialogCard>
);

const styles = StyleSheet.create({
  card: { width: width_layout(90), maxWidth: 420, borderRadius: 16, gap: 10, alignItems: 'center' },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 20, color: AppColors.BLACK },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: '#555',
  },
});
