/*
 * Shows a month calendar in a bottom sheet and hands the picked day to the parent. The parent
 * holds the ref and opens the sheet through it, while closing is done here, on request or after a
 * pick.
 */
import { lazy, Suspense, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { localDay, type Day } from '@/domain/day';
import { useNow } from '@/lib/useNow';
import { useSpoken } from '@/texts/spoken';

/**
 * Loaded at the first render that needs it, so it must stay inside a Suspense; until then the
 * Loader fills its place.
 */
const MonthCalendar = lazy(() => import('@/components/fields/MonthCalendar'));

interface Props {
  ref: RefObject<BottomSheetRef | null>;
  picked: Day;
  onPick(day: Day): void;
}

/** The calendar on which she picks a day from today on. */
export function DateSheet({ ref, picked, onPick }: Props) {
  const spoken = useSpoken();
  // Renewed by the minute, so the first day moves on if the screen stays open past midnight.
  const today = localDay(useNow(60_000));
  const close = () => ref.current?.close();
  return (
    <BottomSheetNew label={spoken('Date')} ref={ref} height={430} radius={24} onRequestClose={close}>
      <View style={styles.calendar}>
        <Suspense fallback={<Loader isLoading />}>
          <MonthCalendar
            first={today}
            marked={picked}
            onPick={(day) => {
              // The sheet is closed first, then the parent hears of the day and may start loading.
              close();
              onPick(day);
            }}
          />
        </Suspense>
      </View>
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({ calendar: { minHeight: 365, paddingTop: 16, paddingHorizontal: 16 } });
