import { useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import type { Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { getLangString, getString } from '@/texts/onboardingQuestions';
import { AppColors, facesOf } from '@/theme';

import { daysToPick, pickDay, pickWeek, weeksToPick, type LmpAnswer } from './lmpAnswer';

interface Props {
  language: Language;
  answer: LmpAnswer;
  today(): Day;
  onOpen(): void;
  onPick(answer: LmpAnswer): void;
}

type Unit = 'week' | 'day';

/** Counts as "12 Weeks": its label once a number is picked. */
function countOf(language: Language, unit: Unit, n: number | null) {
  if (n === null) return getString(language, unit);
  if (unit === 'week' && n === 0) return '0';
  return getLangString(language, n === 1 ? `one_${unit}` : `${unit}s`, { n });
}

/** How far along she is, for who doesn't know the date. */
export function WeekDayPickers({ language, answer, today, onOpen, onPick }: Props) {
  const [open, setOpen] = useState(false);
  const [unit, setUnit] = useState<Unit>('week');
  const sheet = useRef<BottomSheetRef>(null);
  const { w400, w500 } = facesOf(language);

  const openSheet = (next: Unit) =>
    whenOnline(() => {
      setUnit(next);
      onOpen();
      sheet.current?.show();
    });

  const pick = (n: number) => {
    sheet.current?.close();
    onPick(unit === 'week' ? pickWeek(n, today()) : pickDay(answer, n, today()));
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

  const picked = { week: answer.weeks, day: answer.days };
  const chosen = picked[unit];
  return (
    <View style={styles.pair}>
      {(['week', 'day'] as const).map((each) => {
        const off = each === 'day' && answer.weeks === 40;
        const count = countOf(language, each, picked[each]);
        return (
          <Pressable
            key={each}
            role="button"
            aria-label={`${getString(language, each)}: ${count}`}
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
        label={getString(language, `select_${unit}`)}
        ref={sheet}
        height={500}
        radius={24}
        scrollable={false}
        onRequestClose={() => sheet.current?.close()}
      >
        <Text style={[styles.title, { fontFamily: w500 }]} role="heading">
          {getString(language, `select_${unit}`)}
        </Text>
        <FlatList
          data={unit === 'week' ? weeksToPick : daysToPick(answer)}
          initialNumToRender={12}
          initialScrollIndex={unit === 'week' ? Math.max((chosen ?? 0) - 3, 0) : 0}
          getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
          keyExtractor={String}
          renderItem={({ item }) => (
            <Pressable
              role="radio"
              aria-checked={item === chosen}
              style={[styles.entry, item === chosen && styles.chosen]}
              onPress={() => pick(item)}
            >
              <Text style={[styles.entryText, { fontFamily: item === chosen ? w500 : w400 }]}>
                {getLangString(language, `${unit}_n`, { n: item })}
              </Text>
            </Pressable>
          )}
        />
      </BottomSheetNew>
    </View>
  );
}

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
  entryText: { fontSize: 16, lineHeight: 24, color: AppColors.black_new },
});
