/*
 * Shows a card that opens the screen of tips for the day shown on the page.
 */
import { Pressable, StyleSheet } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { card } from './pieces';
import type { DaySectionProps } from '../shared/sections';

export function TipsBanner({ user: { info }, navigation, shownDay }: DaySectionProps) {
  const { user_key, user_lang } = info;
  // Takes shownDay and not the user's own day, so the tip matches the rest of the page. It is
  // handed to whenOnline uncalled, so the navigation waits for that check.
  const _todayTipsMain = () =>
    navigation.navigate('TodayTipsScreen', { user_key, current_day: shownDay, user_lang });
  return (
    <Pressable role="button" style={[card, styles.row]} onPress={() => void whenOnline(_todayTipsMain)}>
      <Text style={HomeStyle.uspHeadText}>{"Your Today's Tip"}</Text>
      <LineIcon name="right" size={20} color={AppColors.LIGHT_GRAY} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
