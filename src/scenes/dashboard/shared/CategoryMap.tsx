/*
 * Draws a map of four tiles, one for each quotient, beside a box for the whole day, and keeps
 * which of them is selected. The hook holds the selection together with two global values and lets
 * it lapse once either changes; the component holds no state of its own, taking the selection as a
 * prop and handing taps back through a callback. Counts come from the day's items on each render,
 * so tiles, box and ring always show the same list. With one quotient selected, a line with its
 * title and ring follows beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { itemsOfQuotient, progress, type Quotient } from '@/domain/activities';
import type { Language } from '@/domain/language';
import type { DayModuleItem } from '@/domain/records/activities';
import { getString } from '@/texts/today';
import { AppColors, AppFonts, facesOf, scale, verticalScale } from '@/theme';
import { HomeScreenStyle as sheet } from '@/theme/sheets/HomeScreenStyle';

import { CircularProgressIndicator } from './CircularProgressIndicator';

/**
 * A tile hands over its own quotient, the box beside the tiles 'all'; only a quotient brings up
 * the line with the ring.
 */
type Selection = Quotient | 'all';

/**
 * Two rows of two tiles, in the order shown. The first quotient of a row is also its React key, so
 * no two rows may begin with the same one.
 */
const rows: Quotient[][] = [
  ['iq', 'eq'],
  ['pq', 'sq'],
];
/**
 * Gradient of whatever is selected, tile or box. What is not selected gets one colour twice, so
 * the same LinearGradient looks flat. `as const` keeps this a tuple of exactly two colours instead
 * of an array of unknown length.
 */
const chosen = [AppColors.accent23, AppColors.todayText] as const;

/** "all" again whenever she picks a day or has done an activity. */
export function useSelection() {
  // This value and the next are never read for their contents, only compared with those noted at
  // the last tap.
  const pick = useGlobal('loadActivityModuleDay');
  const completion = useGlobal('loadActivityModuleFromDetail');
  // Within this hook the name hides the pair of gradient colours above. The selection is stored
  // with both values as they were when she tapped.
  const [chosen, choose] = useState<{ selection: Selection; pick: unknown; completion: unknown }>();
  // Compared by identity, so a new object with equal contents also ends the selection. Say she
  // taps 'eq' while `pick` is A: once it is B, this is false and the hook gives 'all', with no
  // effect needed to reset anything. The stored choice is not erased, only disregarded.
  const stands = chosen?.pick === pick && chosen.completion === completion;
  return {
    selection: stands ? chosen.selection : 'all',
    select: (selection: Selection) => choose({ selection, pick, completion }),
  };
}

interface Props {
  /** The whole day. */
  items: DayModuleItem[];
  /**
   * Owned by the caller; a tap shows here only after the caller passes the new value back.
   */
  selection: Selection;
  language: Language;
  /**
   * Also called with the quotient already selected: a second tap on a tile does not undo the
   * first, and the way back to the whole day is 'all'.
   */
  onSelect(selection: Selection): void;
}

/** How far each of the four areas of growth has come today; a tap narrows the day to one. */
export function CategoryMap({ items, selection, language, onSelect }: Props) {
  // Counted over the whole day whatever is selected, so the box keeps its figures while one
  // quotient is picked.
  const { done, total } = progress(items);
  // Drops the total, since the tiles and the ring are drawn in three fixed parts.
  const doneOf = (quotient: Quotient) => progress(itemsOfQuotient(items, quotient)).done;
  const isAll = selection === 'all';

  return (
    <>
      <View style={sheet.levelSitemapView}>
        <View style={sheet.levelSitemapTodayView}>
          {rows.map((row) => (
            <View key={row[0]} style={sheet.levelSiteMapRow}>
              {row.map((quotient) => (
                <Tile
                  key={quotient}
                  quotient={quotient}
                  done={doneOf(quotient)}
                  title={getString(language, `activity_category_${quotient}`)}
                  isSelected={selection === quotient}
                  onPress={() => onSelect(quotient)}
                />
              ))}
            </View>
          ))}
        </View>
        <Pressable
          role="button"
          aria-pressed={isAll}
          style={sheet.allActivitySitemapView}
          onPress={() => onSelect('all')}
        >
          <LinearGradient
            colors={isAll ? chosen : ['#DCE4F0', '#DCE4F0']}
            style={sheet.allActivitySitemapBox}
          >
            <View style={styles.squares}>
              {[0, 1, 2, 3].map((square) => (
                <Image
                  key={square}
                  source={pictures.ic_grid_activity}
                  tintColor={isAll ? AppColors.white_pure : AppColors.outOfText}
                  style={styles.square}
                />
              ))}
            </View>
            <Text style={[sheet.allText, isAll && styles.white]}>All</Text>
            <Text style={[sheet.outOfText, isAll && styles.white]}>{`${done}/${total}`}</Text>
          </LinearGradient>
        </Pressable>
      </View>
      {selection !== 'all' && (
        <View style={styles.selected}>
          <Text role="heading" style={[styles.title, { fontFamily: facesOf(language).w700 }]}>
            {getString(language, `activity_category_${selection}`)}
          </Text>
          <CircularProgressIndicator progress={doneOf(selection)} />
        </View>
      )}
    </>
  );
}

interface TileProps {
  quotient: Quotient;
  done: number;
  /** Read out with the short name. */
  title: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * The short name is the quotient in capitals, 'iq' becoming IQ, and the same key picks the
 * picture. A bar is filled when `done` reaches its number: with 2 done, bars 1 and 2 are filled
 * and 3 stays pale; more than 3 fills no further bar.
 */
function Tile({ quotient, done, title, isSelected, onPress }: TileProps) {
  const name = quotient.toUpperCase();
  return (
    <Pressable
      role="button"
      aria-pressed={isSelected}
      aria-label={`${name}, ${title}, ${done}/3`}
      style={({ pressed }) => [sheet.levelView, styles.tile, pressed && styles.pressed]}
      onPress={onPress}
    >
      <LinearGradient
        colors={isSelected ? chosen : [AppColors.white_pure, AppColors.white_pure]}
        style={sheet.roundLevelView}
      >
        <Image
          source={pictures[`ic_${quotient}`]}
          tintColor={isSelected ? AppColors.white_pure : AppColors.todayText}
          style={styles.sign}
        />
      </LinearGradient>
      <View style={sheet.levelLabelView}>
        <Text style={[sheet.levelLabelText, isSelected && styles.selectedLabel]}>{name}</Text>
        <View style={styles.bars}>
          {[1, 2, 3].map((count) => (
            <View key={count} style={[styles.bar, done >= count && styles.filled]} />
          ))}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The family in `title` is overridden where it is used, as the face for her language comes later
 * in the style array.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 52 },
  pressed: { opacity: 0.7 },
  sign: { width: scale(20), height: scale(20) },
  selectedLabel: { fontSize: scale(15) },
  bars: { flexDirection: 'row', gap: 3, marginTop: verticalScale(5) },
  bar: { flex: 1, maxWidth: scale(16), height: 4, borderRadius: 2, backgroundColor: '#CBD6E6' },
  filled: { backgroundColor: AppColors.todayText },
  squares: { flexDirection: 'row', flexWrap: 'wrap', width: scale(26), gap: 2 },
  square: { width: scale(12), height: scale(12) },
  white: { color: AppColors.white_pure },
  selected: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: scale(18),
    marginTop: verticalScale(12),
  },
  title: {
    flex: 1,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: scale(16),
    lineHeight: scale(24),
    color: AppColors.textColorS,
  },
});
