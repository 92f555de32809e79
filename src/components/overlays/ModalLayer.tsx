import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { onHardwareBack } from '@/platform/back';

import { SnackbarHost } from './snackbar';

interface Props {
  visible: boolean;
  /** The back button was pressed; without it the layer stays. */
  onBack?: () => void;
  animation?: ModalProps['animationType'];
  children: ReactNode;
}

/** A window over the screen: every dialog, sheet and toast stands in one. Messages show above it. */
export function ModalLayer({ visible, onBack, animation = 'fade', children }: Props) {
  const back = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (visible ? onHardwareBack(() => back()) : undefined), [visible]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType={animation}
      onRequestClose={() => onBack?.()}
    >
      {children}
      <SnackbarHost />
    </Modal>
  );
}
