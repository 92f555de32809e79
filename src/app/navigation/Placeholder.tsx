/*
 * Draws a full-screen notice with the given `name` as its heading and one fixed sentence below. It
 * holds no state and offers no button, so the way back is left to the navigator around it.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/** Stands where a screen is still to be built. */
export function Placeholder({ name }: { name: string }) {
  return (
    <View style={styles.screen}>
      <Text style={styles.name} role="heading">
        {name}
      </Text>
      <Text style={styles.text}>This page is on its way.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: AppColors.white_pure,
  },
  name: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 18, color: AppColors.DARL_GRAY },
  text: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: AppColors.LIGHT_GRAY },
});
