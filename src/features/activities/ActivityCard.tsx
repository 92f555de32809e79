/*
 * Draws one activity as a pressable card, either filling its place or, given a `width`, in a
 * narrower form for rows. Two facts steer the look: whether the activity is done and whether the
 * card stands in a row. Each adds its styles after the base ones, so the later entries win. The
 * sizes exported below let a list lay out its cards and hold their places with `EmptyCard` before
 * there are any items.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { DayModuleItem } from '@/domain/records/activities';
import { AppColors, AppFonts, facesOf, lifted, scale, verticalScale, width_layout } from '@/theme';

interface Props {
  /**
   * Supplies all the content. An empty description, time or category leaves its part out, and an
   * empty `text_color` falls back to the theme's pink.
   */
  item: DayModuleItem;
  /** Its place among the cards shown, from 0. */
  index: number;
  /**
   * Picks the typefaces for the name and the description, the texts that come with the item. The
   * fixed labels, the time and the category use the English faces.
   */
  language: Language;
  /** In a row; without it the card fills its place. */
  width?: number;
  onPress(): void;
}

/** One activity of the day; the whole card opens it. */
export function ActivityCard({ item, index, language, width, onPress }: Props) {
  // Taken per render, as the faces depend on the language; that is why they are set inline and not
  // in the style sheet.
  const { w300, w700 } = facesOf(language);
  // Just the number 1 counts as done. A missing value, 0 or the string '1' leaves the card open to
  // start.
  const isDone = item.is_done === 1;
  // Tested against undefined rather than for truth, so that even a width of 0 would give the row
  // form. In a row the name may take two lines instead of one.
  const isInRow = width !== undefined;
  // Shown with a clock while the activity isn't done. With a time, the footer pushes it and "Tap
  // to start" to opposite sides; without one, the label stands alone in the middle. A done card
  // shows "Completed" in place of both.
  const time = item.module_activity_time_tag;

  return (
    <Pressable
      role="button"
      style={({ pressed }) => [
        styles.card,
        isDone && styles.done,
        isInRow && [styles.inRow, { width }, isDone && styles.doneInRow],
        pressed && styles.pressed,
      ]}
      onPress={onPress}
    >
      <Image source={{ uri: item.module_image }} style={styles.picture} resizeMode="contain" />
      <Text
        numberOfLines={isInRow ? 2 : 1}
        style={[styles.name, { fontFamily: w700, color: item.text_color || AppColors.THEME_PINK }]}
      >
        {item.module_name}
      </Text>
      {!!item.description && (
        <Text numberOfLines={2} style={[styles.description, { fontFamily: w300 }]}>
          {item.description}
        </Text>
      )}
      <View style={[styles.footer, !isDone && !!time && styles.apart, isInRow && styles.stacked]}>
        {isDone ? (
          <View style={styles.group}>
            <View style={styles.check}>
              <LineIcon name="check" size={scale(10)} strokeWidth={3.5} color={AppColors.white_pure} />
            </View>
            <Text style={styles.completed}>Completed</Text>
          </View>
        ) : (
          <>
            {!!time && (
              <View style={styles.group}>
                <LineIcon name="clock" size={scale(12)} color={AppColors.LIGHT_GRAY} />
                <Text style={styles.time} numberOfLines={1}>
                  {time}
                </Text>
              </View>
            )}
            <Text style={[styles.start, isInRow && styles.startInRow]} numberOfLines={1}>
              👆 Tap to start
            </Text>
          </>
        )}
      </View>
      {/* Drawn on top, but read last: the card's name is spoken first. */}
      <View style={styles.head}>
        <QuotientChip item={item} />
        <Text style={[styles.position, isInRow && styles.positionInRow]} numberOfLines={1}>
          {index + 1}
        </Text>
      </View>
    </Pressable>
  );
}

/** The area of growth that an activity belongs to, where it has one. */
export const QuotientChip = ({ item: { app_module_category_names: quotient } }: Pick<Props, 'item'>) =>
  !!quotient && <Text style={styles.quotient}>{quotient.toUpperCase()}</Text>;

/**
 * Shared by the check mark, the "Completed" label and the border of a done card in a row, so that
 * they change together.
 */
const green = '#4CAF50';
/** Beside the rows of cards. */
export const edge = scale(10);
/** Two places stand side by side. */
export const place = width_layout(50) - edge;
/** Keeps a card's place while the day loads. */
export const EmptyCard = () => <View style={[styles.card, styles.empty]} />;

/**
 * Taken out once here, because the style sheet below is built a single time when the module loads
 * and can't depend on a card's language.
 */
const { FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/**
 * The head lies over the card and takes no room in its flow, so `paddingTop` has to keep the space
 * free: it starts at 10 and is 20 high, which makes the 30 of the padding, before scaling. Change
 * one and the others must follow, or the picture slides under the chip. `position` has an
 * automatic left margin that keeps the number at the right edge even when there is no chip. The
 * automatic top margin of `footer` does the same downwards and holds it at the bottom of a tall
 * card.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: verticalScale(168),
    margin: scale(6),
    padding: scale(10),
    paddingTop: scale(30),
    alignItems: 'center',
    borderRadius: scale(18),
    backgroundColor: AppColors.LIGHT_PINK,
    ...lifted(2),
  },
  done: { backgroundColor: '#E0F2E9', borderWidth: 1, borderColor: '#91a891' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  empty: { height: scale(182), opacity: 0.6, ...lifted(0) },
  head: {
    position: 'absolute',
    top: scale(10),
    left: scale(10),
    right: scale(10),
    flexDirection: 'row',
    height: scale(20),
  },
  quotient: {
    paddingHorizontal: scale(8),
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: AppColors.white_pure,
    fontFamily: FONT_FAMILY_EN_700,
    fontSize: scale(10.5),
    lineHeight: scale(20),
    color: AppColors.THEME_PINK,
  },
  position: {
    marginLeft: 'auto',
    fontFamily: FONT_FAMILY_EN_700,
    fontSize: scale(11),
    color: AppColors.LIGHT_GRAY,
  },
  picture: { width: 70, height: 70, borderRadius: 22 },
  name: { marginTop: verticalScale(6), fontSize: scale(14), lineHeight: scale(21), textAlign: 'center' },
  description: {
    fontSize: scale(11),
    lineHeight: scale(16),
    textAlign: 'center',
    color: AppColors.textColorS,
  },
  footer: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 'auto',
    paddingTop: verticalScale(8),
  },
  apart: { justifyContent: 'space-between' },
  group: { flexDirection: 'row', alignItems: 'center', gap: scale(3) },
  check: {
    width: scale(15),
    height: scale(15),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(8),
    backgroundColor: green,
  },
  completed: { fontFamily: FONT_FAMILY_EN_500, fontSize: scale(12), color: green },
  time: { fontFamily: FONT_FAMILY_EN_400, fontSize: scale(10.5), color: AppColors.LIGHT_GRAY },
  start: { fontFamily: FONT_FAMILY_EN_500, fontSize: scale(10.5), color: AppColors.todayText },

  inRow: { flexGrow: 0, margin: 0, borderRadius: 12 },
  doneInRow: { borderWidth: 0.5, borderColor: green },
  positionInRow: { color: AppColors.outOfText },
  stacked: { flexDirection: 'column', gap: 2, borderTopWidth: 0.5, borderTopColor: AppColors.OFFWHITE },
  startInRow: { color: '#6A5ACD' },
});
