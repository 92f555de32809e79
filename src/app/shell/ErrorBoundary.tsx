/*
 * Wraps its children in Boundary and gives it a render function that turns a caught error into a
 * full page. The error's own message and the retry callback pass straight through that function to
 * the page, so this code keeps no state: what a retry resets is decided in Boundary.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Boundary } from '@/components/pages/Boundary';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';

/** Shows what went wrong in place of a screen that could not be drawn; "Try Again" starts the app anew. */
export const ErrorBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary instead={(error, retry) => <ErrorPage error={error} retry={retry} />}>{children}</Boundary>
);

/**
 * The message is shown as the error carries it, so an error made without one leaves that line
 * blank while the heading and the button remain.
 */
function ErrorPage({ error, retry }: { error: Error; retry(): void }) {
  return (
    <View style={styles.screen}>
      <Text style={styles.title}>Oops! Something went wrong.</Text>
      <Text style={styles.message}>{error.message}</Text>
      <Pressable role="button" style={styles.button} onPress={retry}>
        <Text style={styles.label}>Try Again</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { fontSize: 18, fontWeight: 'bold', marginBottom: 10 },
  message: { fontSize: 14, color: 'gray', textAlign: 'center', marginBottom: 20 },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    backgroundColor: '#007AFF',
    padding: 12,
    borderRadius: 8,
  },
  label: { color: AppColors.white_pure, fontWeight: 'bold' },
});
