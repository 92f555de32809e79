import { useEffect, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { analyticsForScreen } from '@/core/analytics';
import { osName } from '@/platform/device';
import { AppColors } from '@/theme';

interface Props {
  /** Under which its visits are counted. */
  name: string;
  toolbar: ReactNode;
  busy?: boolean;
  children?: ReactNode;
}

/** A page about her account: its bar, what it shows, and the spinner while it works. */
export function Page({ name, toolbar, busy, children }: Props) {
  useEffect(() => void analyticsForScreen(name, name, osName), [name]);
  return (
    <SafeAreaView style={styles.page}>
      {toolbar}
      <KeyboardAvoidingView behavior="padding" style={styles.content}>
        {children}
      </KeyboardAvoidingView>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { flex: 1 },
});
