/*
 * Centres a menu icon on a coloured disc.
 */
import { StyleSheet, View } from 'react-native';

import { MenuIcon, type MenuIconName } from '@/components/illustrations/MenuIcon';
import { AppColors } from '@/theme';

/** An entry's sign on its round ground. */
export const EntryIcon = ({ name }: { name: MenuIconName }) => (
  <View style={styles.ground}>
    <MenuIcon name={name} size={21} color={AppColors.black_new} />
  </View>
);

/**
 * A radius of half the side makes the square a circle; the icon of 21 leaves 9.5 free on each
 * side.
 */
const styles = StyleSheet.create({
  ground: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppColors.accent28,
  },
});
