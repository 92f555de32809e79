/*
 * Wraps the same shop page in the frame of a tab, with the common header above it and the list of
 * live strips below. The bottom edge is left out of the safe area, so no inset is added under the
 * strips.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/routes';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import { AppColors } from '@/theme';

import { ShopPage } from './ShopPage';

/** The shop as a tab of the landing pages. */
export default function ShopScreen({ navigation }: ScreenProps<'ShopScreen'>) {
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <TopNavigationNew navigation={navigation} />
      <ShopPage />
      <LiveNowStripList parentScreen="HomeScreen" />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white_pure } });
