/*
 * Shows a question with a link beside it that opens the login by way of `whenOnline`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { openLogin } from '@/core/session/guest';
import { whenOnline } from '@/core/whenOnline';
import { LanguageStyle as sheet } from '@/theme/sheets/LanguageStyle';

/** Stands for a guest where others log out. */
export const SignInLine = () => (
  <View style={styles.line}>
    <Text style={sheet.alreadyAccountText}>Already have an account?</Text>
    <Pressable role="link" style={styles.link} onPress={() => void whenOnline(openLogin)}>
      <Text style={[sheet.alreadyAccountLoginText, styles.label]}>Log in</Text>
    </Pressable>
  </View>
);

/**
 * The link's height of 44 gives a short word a larger area to press, and `label` cancels any top
 * margin from the shared sheet so that both texts stay level.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  label: { marginTop: 0 },
});
