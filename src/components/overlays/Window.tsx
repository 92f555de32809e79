import type { ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

export interface WindowProps {
  visible: boolean;
  label: string;
  animation: ModalProps['animationType'];
  onBack?: () => void;
  children: ReactNode;
}

/** A window of its own over the app's; several lie on each other. */
export const Window = ({ label, animation, onBack, ...content }: WindowProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    aria-label={label}
    animationType={animation}
    onRequestClose={() => onBack?.()}
    {...content}
  />
);
