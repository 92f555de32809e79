import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { reportError } from '@/platform/reporting';
import { AppColors } from '@/theme';

interface State {
  error?: Error;
}

/** Shows what went wrong in place of a screen that could not be drawn; "Try Again" starts the app anew. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: Error): State => ({ error });

  override componentDidCatch(error: Error) {
    reportError(error);
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <View style={styles.screen}>
        <Text style={styles.title}>Oops! Something went wrong.</Text>
        <Text style={styles.message}>{error.message}</Text>
        <Pressable role="button" style={styles.button} onPress={() => this.setState({ error: undefined })}>
          <Text style={styles.label}>Try Again</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { fontSize: 18, fontWeight: 'bold', marginBottom: 10 },
  message: { fontSize: 14, color: 'gray', textAlign: 'center', marginBottom: 20 },
  button: { backgroundColor: '#007AFF', padding: 12, borderRadius: 8 },
  label: { color: AppColors.white_pure, fontWeight: 'bold' },
});
