import { useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { ErrorLine } from '@/components/fields/ErrorLine';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { showDay, type Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { calculateDateDifference, getMonthFromWeek, weekOfDay } from '@/domain/pregnancy';
import { getString } from '@/texts/lmpSheet';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { CalendarSheet } from './CalendarSheet';

export const LMP_MISSING = 'Please select your LMP first';
export const LMP_TOO_OLD = 'Date cannot be more than 280 days old.';
export const SELECTED_LMP = 'Selected LMP : {{date}}';

/** A first day of the last period and the day of pregnancy that it gives. */
export interface PickedLmp {
  lmp: Day;
  day: number;
}

/** What a screen says in its own words. */
interface OwnTexts {
  title?: string;
  /** With the place of the {{date}}. */
  picked?: string;
  /** On the button once a day is picked. */
  submit?: string;
  old?: string;
  recent?: string;
}

interface Props {
  ref?: Ref<BottomSheetRef>;
  language: Language;
  /** Which day counts as today: `localDay` or `utcDay`. */
  today(now: Date): Day;
  /** The last day offered, where that is another one. */
  last?(now: Date): Day;
  /** The ages in days that are taken. */
  min?: number;
  max?: number;
  /** Of the month shown first; without it that of the last day. */
  opensOn?: Day;
  /** Of the week whose month is shown (see `weekOfDay`); without it the sheet shows no day and month. */
  shift?: -1 | 0 | 1;
  texts?: OwnTexts;
  /** What she has picked, where the owner keeps it; else the sheet does. */
  picked?: PickedLmp | null;
  /** A day was taken, or refused: then nothing is picked any more. */
  onPick?(picked: PickedLmp | null, refusal?: 'recent' | 'old'): void;
  busy?: boolean;
  /** The sheet stays until its owner closes it. */
  onSubmit(lmp: Day): void;
}

/** Which days a screen takes. */
export type LmpLimits = Pick<Props, 'today' | 'last' | 'min' | 'max' | 'shift'>;

/** The calendar on which she picks the first day of her last period. */
export function LmpSheet({
  ref,
  language,
  today,
  last = today,
  min,
  max,
  opensOn,
  shift,
  texts = {},
  picked: given,
  onPick,
  busy,
  onSubmit,
}: Props) {
  const [own, setOwn] = useState<PickedLmp | null>(null);
  const [refused, setRefused] = useState<Day | null>(null);
  const [missing, setMissing] = useState(false);
  const picked = given === undefined ? own : given;
  const pickedText = texts.picked ?? 'LMP : {{date}}';

  const startAnew = () => {
    setRefused(null);
    setMissing(false);
  };

  const setLMPDate = (lmp: Day) => {
    const day = calculateDateDifference(lmp, today(new Date()), min, max);
    setMissing(false);
    if (typeof day === 'number') {
      setOwn({ lmp, day });
      return onPick?.({ lmp, day });
    }
    setOwn(null);
    setRefused(lmp);
    onPick?.(null, day);
    fireSnackbar(texts[day] ?? (day === 'old' ? LMP_TOO_OLD : getString(language, day)), AppColors.red_color);
  };

  return (
    <CalendarSheet
      ref={ref}
      title={texts.title ?? getString(language, 'select_lmp_btn')}
      titleFace={facesOf(language).w500}
      days={(now) => ({ last: last(now), opensOn })}
      marked={picked?.lmp ?? refused}
      pickedLine={picked && pickedText.replace('{{date}}', showDay(picked.lmp, 'DD-MM-YYYY'))}
      button={picked ? texts.submit : undefined}
      busy={busy}
      onOpen={startAnew}
      onPick={setLMPDate}
      onSubmit={() => (picked ? onSubmit(picked.lmp) : setMissing(true))}
    >
      {missing && <ErrorLine text={LMP_MISSING} fontFamily={AppFonts.FONT_FAMILY_EN_400} />}
      {picked && shift !== undefined && (
        <Text style={styles.course}>
          {`(Current Day : ${picked.day},  Current Month : ${getMonthFromWeek(weekOfDay(picked.day, shift)) || ''} )`}
        </Text>
      )}
    </CalendarSheet>
  );
}

const styles = StyleSheet.create({
  course: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 13, color: AppColors.LIGHT_GRAY },
});
