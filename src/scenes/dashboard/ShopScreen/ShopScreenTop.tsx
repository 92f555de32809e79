/*
 * Wraps the shop page in a screen of its own, with a title bar whose left button goes back. No
 * edges are listed for the safe area, so it keeps its distance on all four sides.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppColors } from '@/theme';

import { ShopPage } from './ShopPage';

/** The shop behind the button in the header. */
export default function ShopScreenTop({ navigation }: ScreenProps<'ShopScreenTop'>) {
  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Shop now" onLeftImagePress={() => navigation.goBack()} />
      <ShopPage />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white_pure } });
