import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { analyticsForScreen } from '@/core/analytics';
import { osName } from '@/platform/device';
import { AppColors } from '@/theme';

interface Props {
  /** Under which its visits are counted; without one they aren't. */
  name?: string;
  toolbar: ReactNode;
  children?: ReactNode;
}

/** A page about her account: its bar, and what it shows. */
export function Page({ name, toolbar, children }: Props) {
  useEffect(() => void (name && analyticsForScreen(name, name, osName)), [name]);
  return (
    <SafeAreaView style={styles.page}>
      {toolbar}
      <AboveKeyboard style={styles.content}>{children}</AboveKeyboard>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { flex: 1 },
});
