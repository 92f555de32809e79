/*
 * Shows the activities of the user's current day as a row of cards that scrolls sideways, under a
 * heading with their number. The day from her user information goes both to the loading of the
 * list and to the opening of a card, so the two must stay the same.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { ActivityCard } from '@/features/activities/ActivityCard';
import { useOpenActivity } from '@/features/activities/openActivity';
import { useDayLoads } from '@/features/activities/useDayLoads';
import { Unready } from '@/features/content/Unready';
import { AppColors, AppFonts, scale, screenWidth } from '@/theme';

/**
 * Used both in the card's width and as the space between cards in `list`; the two must agree for
 * the half card to come out. On a screen 390 wide, if scaling changed nothing, (390 - 32) / 2.5 -
 * 6 gives cards of 137.2, and two and a half of them with their gaps fill the 358 between the
 * edges.
 */
const gap = scale(6);
const edge = scale(16);
/** Half a card shows that there are more. */
const cardWidth = (screenWidth - 2 * edge) / 2.5 - gap;

/** Today's activities in the order of the server, whatever day the home screen shows. */
export function DayActivities({ info }: { info: UserInfo }) {
  const day = wholeNumber(info.current_day);
  const { answer, failed, load } = useDayLoads(info, day, { after: 0 });
  const open = useOpenActivity({ day });

  // No answer yet counts as an empty list, so the section stays hidden while it loads as well as
  // when the day has no activities.
  const items = answer?.data ?? [];
  // This has to come before the check for an empty list: a failed load without items would
  // otherwise vanish, and with it the way to try again.
  if (failed) return <Unready of={{ state: 'failed', retry: load }} isSection />;
  if (items.length === 0) return null;
  return (
    <>
      <View style={styles.head}>
        <View style={styles.rule} />
        <Text role="heading" style={styles.title}>
          Activities({items.length})
        </Text>
        <View style={styles.rule} />
      </View>
      <FlatList
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        initialNumToRender={4}
        data={items}
        keyExtractor={(item, index) => String(item.module_key ?? index)}
        renderItem={({ item, index }) => (
          <ActivityCard
            item={item}
            index={index}
            language={asLanguage(info.user_lang)}
            width={cardWidth}
            onPress={() => open(item)}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: edge, marginTop: scale(22) },
  rule: { flex: 1, height: 1, backgroundColor: '#E0E0E0' },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(13), color: AppColors.THEME_PINK },
  list: { gap, paddingHorizontal: edge, paddingVertical: scale(10) },
});
