/*
 * Draws one day of the strip as a button and reports a press with the day's number. What it shows
 * follows from three facts worked out on each render: whether the day is locked, whether it is her
 * own day or next to it, and whether it is the picked one. They choose the size, the name, the
 * colours and the spoken label. It holds no state of its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { isLocked } from '@/domain/activities';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import { gap, isLargeItem } from './cells';

interface Props {
  day: number;
  ownDay: number;
  /** Its activities are on the page. */
  isShown: boolean;
  /**
   * Called for a locked day too: the cell refuses nothing, and DayStrip decides what such a press
   * does.
   */
  onPress(day: number): void;
}

const names = ['Yesterday', 'Today', 'Tomorrow'];

export function DayCell({ day, ownDay, isShown, onPress }: Props) {
  const spoken = useSpoken();
  const locked = isLocked(day, ownDay);
  const isLarge = isLargeItem(day, ownDay);
  // The difference runs from -1 to 1, and adding 1 makes it an index: with her own day 20, day 19
  // reads names[0] and day 21 reads names[2].
  const name = isLarge && names[day - ownDay + 1];
  // The order decides where several hold: the picked day looks picked even when it is her own, and
  // a locked day comes before the rest.
  const look = isShown ? looks.shown : locked ? looks.locked : day === ownDay ? looks.today : looks.open;
  const label = [`${spoken('Day')} ${day}`, locked && spoken('locked')].filter(Boolean).join(', ');

  return (
    <Pressable
      role="button"
      // A named day is spoken as it is written.
      aria-label={name ? undefined : label}
      aria-current={isShown ? 'date' : undefined}
      hitSlop={{ left: gap / 2, right: gap / 2 }}
      style={({ pressed }) => [styles.itemContainerDay, pressed && own.pressed]}
      onPress={() => onPress(day)}
    >
      <View
        style={[
          isLarge ? styles.todayDayView : styles.remainDayView,
          own.cell,
          { backgroundColor: look.ground },
        ]}
      >
        {isShown && (
          <LinearGradient
            colors={[AppColors.accent23, AppColors.todayText]}
            style={StyleSheet.absoluteFill}
          />
        )}
        {name && <Text style={[styles.dayNameText, { color: look.text }]}>{name}</Text>}
        <View style={isLarge ? own.row : own.column}>
          <Text style={[styles.dayNumberText, !isShown && day !== ownDay && own.small, { color: look.text }]}>
            {day}
          </Text>
          {locked && (
            <Image source={pictures.ic_day_lock} style={own.lock} role="img" aria-label={spoken('locked')} />
          )}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * Read only while rendering, so it may stand below the component.
 */
const looks = {
  shown: { ground: AppColors.todayText, text: AppColors.white_pure },
  today: { ground: AppColors.white_pure, text: AppColors.accent26 },
  open: { ground: AppColors.accent28, text: AppColors.accent26 },
  locked: { ground: AppColors.OFFWHITE, text: AppColors.BLACK },
};

const own = StyleSheet.create({
  cell: { overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(2) },
  column: { alignItems: 'center' },
  small: { fontSize: scale(12) },
  lock: { width: scale(12), height: scale(12) },
});
