/*
 * Shows a congratulation beside a picture on a pink card. The number `achieved` picks both texts:
 * above 1 they are the ones for a repeated success, and any other value, even 0, gives the
 * first-time texts. Whether there is anything to congratulate is therefore for the caller to
 * decide, as Analytics does with `achieved > 0`.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';

import { sheet } from './sheet';

/** `achieved`: 1 when she has reached her goal, 2 when she did so again. */
export const Achievement = ({ achieved }: { achieved: number }) => (
  <View>
    <Text style={sheet.value}>Achievement</Text>
    <View style={[sheet.card, styles.card]}>
      <Image source={pictures.step_achievement} style={styles.picture} resizeMode="contain" />
      <View style={styles.texts}>
        <Text style={sheet.label}>{achieved > 1 ? 'Again, Congratulations!' : 'Congratulations!'}</Text>
        <Text style={sheet.value}>
          {achieved > 1
            ? 'You Achieve Your daily Goal\nwalking set Again'
            : 'You Achieve Your daily\nwalking set'}
        </Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 6,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  picture: { width: 64, height: 91 },
  texts: { flex: 1, gap: 4 },
});
