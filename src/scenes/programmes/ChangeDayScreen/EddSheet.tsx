/*
 * Holds the picked day in local state and passes it on only when the sheet is submitted. A submit
 * with nothing picked raises the error line instead, and opening the sheet again lowers it. The
 * picked day is not cleared on opening, so it stays marked for as long as this component is
 * mounted.
 */
import { useState, type Ref } from 'react';

import { ErrorLine } from '@/components/fields/ErrorLine';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { localDay, readDay, showDay, type Day } from '@/domain/day';
import { calculateDueDate } from '@/domain/pregnancy';
import { CalendarSheet } from '@/features/programme/CalendarSheet';
import { AppFonts } from '@/theme';

interface Props {
  ref: Ref<BottomSheetRef>;
  /** "DD-MM-YYYY" */
  lmp_label?: string;
  onSubmit(due: Day): void;
}

/** The calendar on which she notes when her baby is expected. */
export function EddSheet({ ref, lmp_label, onSubmit }: Props) {
  const [selected_edd, setSelectedEdd] = useState<Day | null>(null);
  const [missing, setMissing] = useState(false);
  const days = (now: Date) => {
    const today = localDay(now);
    // Today is both the earliest day and the one shown first, so no past day is offered.
    return { first: today, opensOn: today, last: calculateDueDate(readDay(lmp_label), today) };
  };

  return (
    <CalendarSheet
      ref={ref}
      title="Select EDD"
      days={days}
      marked={selected_edd}
      pickedLine={selected_edd && `EDD : ${showDay(selected_edd, 'DD-MM-YYYY')}`}
      onOpen={() => setMissing(false)}
      onPick={setSelectedEdd}
      onSubmit={() => (selected_edd ? onSubmit(selected_edd) : setMissing(true))}
    >
      {missing && !selected_edd && (
        <ErrorLine text="Please select your EDD first" fontFamily={AppFonts.FONT_FAMILY_EN_400} />
      )}
    </CalendarSheet>
  );
}
