import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';

interface Props {
  visible: boolean;
  title: string;
  text: string;
  action: string;
  onPress(): void;
  onBack(): void;
}

/** A panel from below that asks for her data. */
export function Notice({ visible, title, text, action, onPress, onBack }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer visible={visible} onBack={onBack} animation="slide">
      <View style={styles.veil}>
        <View style={[styles.panel, { paddingBottom: 24 + bottom }]}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <Text style={styles.text}>{text}</Text>
          <Pressable role="button" style={styles.button} onPress={onPress}>
            <Text style={styles.action}>{action}</Text>
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#25252599' },
  panel: {
    gap: 12,
    padding: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: CycleToolColors.background,
  },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 18, textAlign: 'center' },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: CycleToolColors.textSecondary,
  },
  button: {
    minHeight: 48,
    marginTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: CycleToolColors.primary,
  },
  action: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: CycleToolColors.textTertiary },
});
