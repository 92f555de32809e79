import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type ColorValue,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { AppColors } from '@/theme';

import { Loader } from './Loader';
import { ModalLayer } from './ModalLayer';

interface Props {
  visible: boolean;
  /** What a screen reader calls it: its title. */
  label: string;
  /** The back button was pressed; without it the card stays. */
  onBack?(): void;
  /** She tapped beside the card; without it the card stays. */
  onOutside?(): void;
  animation?: ModalProps['animationType'];
  veilColor?: ColorValue;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  busy?: boolean;
  children: ReactNode;
}

/** A white card in the middle of the dimmed screen, never higher than the room that the bars and the keyboard leave. */
export function DialogCard({
  onOutside,
  veilColor = AppColors.veil,
  style,
  busy,
  children,
  ...layer
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalLayer {...layer}>
      <AboveKeyboard style={[styles.veil, { backgroundColor: veilColor }]}>
        {onOutside && (
          <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onOutside} />
        )}
        <View style={[styles.card, { marginTop: top + margin, marginBottom: bottom + margin }, style]}>
          {children}
        </View>
        <Loader isLoading={busy} />
      </AboveKeyboard>
    </ModalLayer>
  );
}

const margin = 24;

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: margin },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 360,
    padding: 24,
    borderRadius: 24,
    backgroundColor: AppColors.white_pure,
  },
});
