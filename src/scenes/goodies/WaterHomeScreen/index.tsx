/*
 * Frames the water counter with a toolbar, a button to the reminder settings and the day itself.
 * The token comes from the route through useToken and is handed on to WaterDay and to the
 * analytics screen. Two route names lead to this same component.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppColors, AppFonts } from '@/theme';

import { WaterDay } from './WaterDay';
import { useToken } from '../shared/useToken';
import { WaterColors } from '../shared/water/colors';

/** The water counter, which the server keeps. */
export default function WaterHomeScreen({
  navigation,
  route,
}: ScreenProps<'WaterHomeScreen' | 'WaterHomeScreenV2'>) {
  // Without a token WaterDay isn't mounted, so none of its hooks run and no request starts without
  // one.
  const token = useToken(route.params?.token);

  return (
    <SafeAreaView style={styles.page}>
      <View>
        <ToolBarNew titleName="Water" onLeftImagePress={() => navigation.goBack()} />
        <Pressable
          role="button"
          style={styles.reminder}
          onPress={() => navigation.navigate('SetRemiderScreen')}
        >
          <Text style={styles.reminderText}>Reminder</Text>
          <LineIcon name="bell" size={18} color={WaterColors.primary} />
        </Pressable>
      </View>
      {!!token && (
        <WaterDay token={token} onViewAll={() => navigation.navigate('AnalyticScreen', { token })} />
      )}
    </SafeAreaView>
  );
}

/**
 * The reminder button lies over the toolbar, inside the View that wraps both. Top and bottom at 0
 * with automatic margins centre its 44 points in the toolbar's height, whatever that is.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  reminder: {
    position: 'absolute',
    right: 16,
    top: 0,
    bottom: 0,
    height: 44,
    marginVertical: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  reminderText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: AppColors.DARL_GRAY },
});
