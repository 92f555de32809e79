/*
 * Draws a round, centred button with a title and passes the press straight to onPress, adding
 * neither a vibration nor a connection check of its own.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

/** The pink disc that leads on. */
export function RoundButton({ title, onPress }: { title: string; onPress(): void }) {
  return (
    <Pressable role="button" style={[LoginStyle.pinkCircleShape, styles.place]} onPress={onPress}>
      <Text style={LoginStyle.sendOtpText}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'center', marginTop: 15, marginBottom: 15 } });
