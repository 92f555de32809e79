import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ModalProps } from 'react-native';

import { useHardwareBack } from '@/lib/useHardwareBack';
import { GestureRoot } from '@/platform/GestureRoot';

import { SnackbarHost } from './snackbar';
import { Window } from './Window';

interface Props {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  /** The back button was pressed; without it the layer stays. */
  onBack?: () => void;
  animation?: ModalProps['animationType'];
  children: ReactNode;
}

/** A window over the screen: every dialog, sheet and toast stands in one. Messages show above it. */
export function ModalLayer({ visible, label, onBack, animation = 'fade', children }: Props) {
  useHardwareBack(() => void onBack?.(), visible);
  // A browser stacks windows in the order in which they were made: made anew, the one opened last lies on top.
  const [opening, setOpening] = useState({ count: 0, visible });
  if (opening.visible !== visible) setOpening({ count: opening.count + Number(visible), visible });

  return (
    <Window key={opening.count} visible={visible} label={label} animation={animation} onBack={onBack}>
      {/* A browser gives the focus to the first thing in a new window: this takes it, so that no choice looks made. */}
      <View tabIndex={-1} />
      {/* The app's own gesture root doesn't reach into another window. */}
      <GestureRoot style={styles.fill}>{children}</GestureRoot>
      <SnackbarHost />
    </Window>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
