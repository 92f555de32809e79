/*
 * Draws one activity of a day as a wide pressable card: quotient chip and position, then name and
 * done mark, then the description and time if there are any. The picture is placed absolutely over
 * the card's upper edge, so its size and the outer padding belong together. The card keeps no
 * state; a press goes straight to the caller's onPress.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { DayModuleItem } from '@/domain/records/activities';
import { QuotientChip } from '@/features/activities/ActivityCard';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';

interface Props {
  item: DayModuleItem;
  /** Its place in the list, from 0. */
  index: number;
  language: Language;
  /** A guest has nothing to tick off. */
  isGuest: boolean;
  onPress(): void;
}

/** An activity as wide as the page, for a list from top to bottom. The day's page shows the grid instead. */
export function ActivityListCard({ item, index, language, isGuest, onPress }: Props) {
  // Only the name and the description follow her language; the position and the time take the
  // English face set in the styles.
  const { w400, w700 } = facesOf(language);
  // A missing or empty tag removes the whole row, clock included.
  const time = item.module_activity_time_tag;
  // The position counts from 1 with at least two digits: index 0 gives 01, index 9 gives 10, index
  // 99 gives 100. The done test is strict, so just the number 1 ticks the circle; a missing value
  // leaves it empty.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={styles.card}>
        <View style={styles.row}>
          <QuotientChip item={item} />
          <Text style={styles.position}>{String(index + 1).padStart(2, '0')}</Text>
        </View>
        <View style={[styles.row, styles.title]}>
          <Text style={[styles.name, { fontFamily: w700 }]}>{item.module_name}</Text>
          {!isGuest && <DoneCircle isDone={item.is_done === 1} />}
        </View>
        {!!item.description && (
          <Text style={[styles.description, { fontFamily: w400 }]}>{item.description}</Text>
        )}
        {!!time && (
          <View style={styles.row}>
            <LineIcon name="clock" size={scale(14)} color={AppColors.LIGHT_GRAY} />
            <Text style={styles.time}>{time}</Text>
          </View>
        )}
      </View>
      <Image source={{ uri: item.module_image }} style={styles.picture} resizeMode="contain" />
    </Pressable>
  );
}

function DoneCircle({ isDone }: { isDone: boolean }) {
  // Called before the early return, because React needs the same hooks in the same order at each
  // render and isDone can change while the card stands.
  const spoken = useSpoken();
  // The empty ring has no role or label, so it gives a screen reader nothing to read out.
  if (!isDone) return <View style={styles.ring} />;
  return (
    <View role="img" aria-label={spoken('Completed')} style={[styles.ring, styles.done]}>
      <Image source={pictures.ic_completed_activity} tintColor={AppColors.GREEN} style={styles.tick} />
    </View>
  );
}

/**
 * Sets the sides of the picture and, halved, the padding above the card: 85 and 42.5 where scale
 * leaves sizes unchanged. Changing it here keeps the overlap at half.
 */
const pictureSize = scale(85);

/**
 * The picture comes after the card in the tree, so it is painted over it. The ring's radius is
 * half its side, 12 of 24, which makes it round.
 */
const styles = StyleSheet.create({
  // Half of the picture stands above the card.
  place: { marginHorizontal: scale(16), marginTop: scale(10), paddingTop: pictureSize / 2 },
  pressed: { opacity: 0.85 },
  picture: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: pictureSize,
    height: pictureSize,
    borderRadius: scale(26),
  },
  card: {
    gap: scale(6),
    padding: scale(14),
    borderRadius: scale(18),
    backgroundColor: AppColors.LIGHT_PINK,
    ...lifted(2),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  position: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(12), color: AppColors.textColorS },
  title: { marginTop: scale(10) },
  name: {
    flex: 1,
    fontSize: scale(16),
    lineHeight: scale(24),
    textTransform: 'uppercase',
    color: AppColors.LinerSecound,
  },
  description: { fontSize: scale(13), lineHeight: scale(20), color: AppColors.textColorS },
  time: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: scale(12), color: AppColors.LIGHT_GRAY },
  ring: {
    width: scale(24),
    height: scale(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: AppColors.light_gray,
    borderRadius: scale(12),
    backgroundColor: AppColors.white_pure,
  },
  done: { borderColor: AppColors.GREEN },
  tick: { width: scale(13), height: scale(13) },
});
