/*
 * Draws the strip of days around her own, with a heading above and the days left below. Her own
 * day decides which cells exist and which are locked, while the shown day merely decides which one
 * is highlighted. A press on an open day writes it to the global state instead of calling a
 * parent, and a press on a locked one leads to a message.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { setLoadActivityModule } from '@/core/globalState';
import { isLocked } from '@/domain/activities';
import { courseLength } from '@/domain/pregnancy';
import { isCourseOver } from '@/domain/userInfo';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { cellsAround } from './cells';
import { PadlockIcon } from './PadlockIcon';
import { tellLocked } from '../../shared/homeUser';
import type { DaySectionProps } from '../../shared/sections';

/**
 * Indexed by the distance of a cell. Seven places around the middle one give distances from 0 to
 * 3, so the list needs exactly these four entries.
 */
const byDistance = [
  HomeStyle.numberTextSmall,
  HomeStyle.numberTextSmallLevelTwo,
  HomeStyle.numberTextSmallLevelThree,
  HomeStyle.numberTextSmallLevelFour,
];

/** Her day between its neighbours: an earlier one lists its activities, a later one is locked. */
export function DayNumbers({ user, shownDay }: DaySectionProps) {
  const { day: ownDay, status } = user;
  const spoken = useSpoken();
  // The return for a finished course has to stay below useSpoken, because React needs the same
  // hooks in each render.
  if (isCourseOver(user.info)) return null;

  return (
    <>
      <View style={HomeStyle.dayUpperHeadingViewContainer}>
        <Text role="heading" style={HomeStyle.dayUpperHeadingText}>
          {status === 'pregnant' ? 'pregnancy day' : 'package day'}
        </Text>
      </View>
      <View style={styles.strip}>
        {cellsAround(ownDay, status).map(({ day, distance }) => {
          // A locked cell is not disabled: it stays pressable so that the press can tell her why,
          // and its label says 'locked' because the padlock is hidden from screen readers.
          const locked = isLocked(day, ownDay);
          // The highlighted cell takes the big style whatever its distance. The days left further
          // down still count from her own day, so looking at another day doesn't change them.
          const isShown = day === shownDay;
          return (
            <Pressable
              key={day}
              role="button"
              aria-label={`${spoken('Day')} ${day}${locked ? `, ${spoken('locked')}` : ''}`}
              aria-current={isShown ? 'date' : undefined}
              style={[HomeStyle.numberContainer, isShown && styles.shown]}
              onPress={() => (locked ? tellLocked(user) : setLoadActivityModule(day))}
            >
              {locked && <PadlockIcon width={15} height={15} />}
              <Text style={isShown ? HomeStyle.numberTextBig : [byDistance[distance], styles.plain]}>
                {day}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <View style={HomeStyle.dayBottomHeadingViewContainer}>
        <Text style={HomeStyle.dayBottomHeadingText}>{courseLength(status) - ownDay}</Text>
        <Text style={HomeStyle.dayBottomHeadingText2}>days left</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', marginTop: 4, overflow: 'hidden' },
  shown: { borderLeftWidth: 0.5, borderRightWidth: 0.5, borderColor: AppColors.light_gray },
  plain: { color: AppColors.LIGHT_GRAY },
});
