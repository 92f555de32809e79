/*
 * Lets her give the length of her pregnancy in weeks and days instead of a date. One pill stands
 * there first; pressing it swaps it for a Week and a Day button, which share a single bottom
 * sheet. The state unit says which of the two the sheet lists and how pick reads the number
 * tapped. The answer itself belongs to the caller: pick builds a new one with pickWeek or pickDay
 * and hands it to onPick.
 */
import { useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import type { Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/onboardingQuestions';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { daysToPick, pickDay, pickWeek, weeksToPick, type LmpAnswer } from './lmpAnswer';

interface Props {
  language: Language;
  answer: LmpAnswer;
  /**
   * A function rather than a value, so the LMP is reckoned from the day on which a number is
   * picked, even if the page has stayed open past midnight.
   */
  today(): Day;
  onOpen(): void;
  onPick(answer: LmpAnswer): void;
}

/**
 * Serves as state, as the key into picked and as the English word on screen, so renaming a unit
 * changes what she reads.
 */
type Unit = 'Week' | 'Day';

/** Counts as "12 Weeks": its label once a number is picked. */
function countOf(unit: Unit, n: number | null) {
  // Null and 0 differ: null means nothing picked and gives "Day", while day 0 falls through to the
  // last line and gives "0 Days". Week 0 is shown as a bare "0".
  if (n === null) return unit;
  if (unit === 'Week' && n === 0) return '0';
  return n === 1 ? `1 ${unit}` : `${n} ${unit}s`;
}

/** How far along she is, for who doesn't know the date. */
export function WeekDayPickers({ language, answer, today, onOpen, onPick }: Props) {
  const [open, setOpen] = useState(false);
  const [unit, setUnit] = useState<Unit>('Week');
  const sheet = useRef<BottomSheetRef>(null);
  const { w500 } = facesOf(language);

  const openSheet = (next: Unit) =>
    whenOnline(() => {
      // The list, its title and the meaning of a tapped number all follow from unit, so it is set
      // for the button pressed before the sheet is shown.
      setUnit(next);
      onOpen();
      sheet.current?.show();
    });

  const pick = (n: number) => {
    sheet.current?.close();
    // A day picked before any week counts from week 0: day 3 alone is the third day. A picked week
    // replaces the day too, as pickWeek sets its own.
    onPick(unit === 'Week' ? pickWeek(n, today()) : pickDay(answer, n, today()));
  };

  if (!open) {
    return (
      <Pressable role="button" style={styles.pill} onPress={() => setOpen(true)}>
        <Text style={[styles.pillText, { fontFamily: w500 }]}>
          {getString(language, 'lmp_selection_new_8')}
        </Text>
      </Pressable>
    );
  }

  // Keyed by unit, so the buttons and the list read the same numbers.
  const picked = { Week: answer.weeks, Day: answer.days };
  const chosen = picked[unit];
  const title = `Select Pregnancy ${unit}`;
  return (
    <View style={styles.pair}>
      {(['Week', 'Day'] as const).map((each) => {
        // Week 40 goes with day 0 only, which makes day 280 the last that can be picked here.
        const off = each === 'Day' && answer.weeks === 40;
        const count = countOf(each, picked[each]);
        return (
          <Pressable
            key={each}
            role="button"
            aria-label={`${each}: ${count}`}
            disabled={off}
            style={[styles.pill, styles.half, off && styles.off]}
            onPress={() => openSheet(each)}
          >
            <Text style={[styles.pillText, { fontFamily: w500 }]}>{count}</Text>
            <LineIcon name="down" size={18} color={AppColors.LIGHT_GRAY} />
          </Pressable>
        );
      })}
      <BottomSheetNew
        label={title}
        ref={sheet}
        height={500}
        radius={24}
        scrollable={false}
        onRequestClose={() => sheet.current?.close()}
      >
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        <FlatList
          data={unit === 'Week' ? weeksToPick : daysToPick(answer)}
          initialNumToRender={12}
          initialScrollIndex={unit === 'Week' ? Math.max((chosen ?? 0) - 3, 0) : 0}
          getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
          keyExtractor={String}
          renderItem={({ item }) => (
            <Pressable
              role="radio"
              aria-checked={item === chosen}
              style={[styles.entry, item === chosen && styles.chosen]}
              onPress={() => pick(item)}
            >
              <Text style={[styles.entryText, item === chosen && styles.chosenText]}>
                {unit} {item}
              </Text>
            </Pressable>
          )}
        />
      </BottomSheetNew>
    </View>
  );
}

/**
 * The height of an entry in the list. getItemLayout reckons offsets from it and styles.entry uses
 * it too; if they differed, the list would open at the wrong place. With week 12 chosen it starts
 * at index 9, an offset of 432, which leaves three earlier weeks above the chosen one.
 */
const ROW = 48;

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  off: { opacity: 0.5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E0E0E0',
    borderRadius: 24,
    backgroundColor: AppColors.white_pure,
  },
  pillText: { flexShrink: 1, textAlign: 'center', fontSize: 15, lineHeight: 23, color: AppColors.black_new },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    textAlign: 'center',
    marginVertical: 16,
    fontSize: 17,
    lineHeight: 26,
    color: AppColors.black_new,
  },
  entry: {
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 20,
    borderRadius: 12,
  },
  chosen: { backgroundColor: '#FFF0F5' },
  chosenText: { fontFamily: AppFonts.FONT_FAMILY_EN_500 },
  entryText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.black_new,
  },
});
