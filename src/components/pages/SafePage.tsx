import { StyleSheet, View } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

/** A `SafeAreaView` that keeps absolute children clear of the system bars too: they would ignore its padding. */
export const SafePage = ({ children, ...area }: SafeAreaViewProps) => (
  <SafeAreaView {...area}>
    <View style={styles.inside}>{children}</View>
  </SafeAreaView>
);

const styles = StyleSheet.create({ inside: { flex: 1 } });
