/*
 * Holds two dialogs and opens the one that `notice` names. As a single value decides, they cannot
 * both be visible, and null hides both. Nothing is remembered here, so onClose has to make the
 * caller change `notice`, or the dialog stays open.
 */
import { StyleSheet } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Dialog } from '@/components/overlays/Dialog';

interface Props {
  notice: 'tooFast' | 'goal' | null;
  onClose: () => void;
}

/** What she hears while she walks. */
export const Notices = ({ notice, onClose }: Props) => (
  <>
    <Dialog
      visible={notice === 'tooFast'}
      title="Don't walk too fast!"
      onBack={onClose}
      closesOutside
      actions={[{ label: 'OK', onPress: onClose }]}
    />
    <Dialog
      visible={notice === 'goal'}
      title="Congratulations"
      text="You Achieve Goal"
      icon={<NamedAnimation name="celebration" autoPlay style={styles.animation} />}
      onBack={onClose}
      closesOutside
      actions={[{ label: 'Close', onPress: onClose }]}
    />
  </>
);

const styles = StyleSheet.create({ animation: { width: 250, height: 250 } });
