import { lazy, Suspense, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorLine } from '@/components/fields/ErrorLine';
import { GradientButton } from '@/components/GradientButton';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { showDay, type Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { calculateDateDifference, getMonthFromWeek, weekOfDay } from '@/domain/pregnancy';
import { getLangString, getString } from '@/texts/lmpSheet';
import { AppColors, facesOf, height_layout } from '@/theme';

/** With the longest month and every line beneath it. */
const tallest = 580;

const loadCalendar = () => import('@/components/fields/MonthCalendar');
const MonthCalendar = lazy(loadCalendar);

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
export function LmpSheet({ ref, picked, onPick, ...content }: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  const [own, setOwn] = useState<PickedLmp | null>(null);
  const [openings, setOpenings] = useState(0);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    show() {
      setOpenings((before) => before + 1);
      sheet.current?.show();
    },
    close,
  }));
  useEffect(() => {
    // Ahead of her press, but after all that the screen itself has to load.
    const timer = setTimeout(() => void loadCalendar().catch(() => undefined), 10_000);
    return () => clearTimeout(timer);
  }, []);

  return (
    <BottomSheetNew
      label={getString(content.language, 'select_lmp_btn')}
      ref={sheet}
      height={Math.min(height_layout(85), tallest)}
      radius={24}
      hasDraggableIcon
      dragIconColor={AppColors.VERY_LIGHT_GRAY}
      onRequestClose={close}
      scrollContentContainerStyle={styles.sheet}
    >
      <Content
        key={openings}
        {...content}
        picked={picked === undefined ? own : picked}
        onPick={onPick ?? ((day) => setOwn(day))}
      />
    </BottomSheetNew>
  );
}

type ContentProps = Omit<Props, 'ref' | 'picked' | 'onPick'> & {
  picked: PickedLmp | null;
  onPick: NonNullable<Props['onPick']>;
};

/** Starts anew each time the sheet opens. */
function Content({
  language,
  today,
  last = today,
  min,
  max,
  opensOn,
  shift,
  texts = {},
  picked,
  onPick,
  busy,
  onSubmit,
}: ContentProps) {
  const [lastDay] = useState(() => last(new Date()));
  const [refused, setRefused] = useState<Day | null>(null);
  const [missing, setMissing] = useState(false);

  const { w400, w500 } = facesOf(language);
  const pickedText = texts.picked ?? getString(language, 'picked');

  const setLMPDate = (lmp: Day) => {
    const day = calculateDateDifference(lmp, today(new Date()), min, max);
    setMissing(false);
    if (typeof day === 'number') return onPick({ lmp, day });
    setRefused(lmp);
    onPick(null, day);
    fireSnackbar(texts[day] ?? getString(language, day), AppColors.red_color);
  };

  const submit = () => {
    if (busy) return;
    if (picked) onSubmit(picked.lmp);
    else setMissing(true);
  };

  return (
    <View style={styles.content}>
      <View style={styles.head}>
        <CalendarIcon width={20} height={20} />
        <Text style={[styles.title, { fontFamily: w500 }]} role="heading">
          {texts.title ?? getString(language, 'select_lmp_btn')}
        </Text>
      </View>
      <View style={styles.calendar}>
        <Suspense fallback={<Loader isLoading />}>
          <MonthCalendar
            last={lastDay}
            opensOn={opensOn}
            marked={picked?.lmp ?? refused}
            onPick={setLMPDate}
          />
        </Suspense>
      </View>
      <View style={styles.result} accessibilityLiveRegion="polite">
        {missing && <ErrorLine text={getString(language, 'missing')} fontFamily={w400} />}
        {picked && (
          <Text style={[styles.picked, { fontFamily: w500 }]}>
            {pickedText.replace('{{date}}', showDay(picked.lmp, 'DD-MM-YYYY'))}
          </Text>
        )}
        {picked && shift !== undefined && (
          <Text style={[styles.course, { fontFamily: w400 }]}>
            {getLangString(language, 'course', {
              day: picked.day,
              month: getMonthFromWeek(weekOfDay(picked.day, shift)) || '',
            })}
          </Text>
        )}
      </View>
      <GradientButton
        title={(picked && texts.submit) || getString(language, 'submit')}
        style={styles.button}
        textStyle={{ fontFamily: w500 }}
        onPress={submit}
      />
      <Loader isLoading={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 18,
    marginBottom: 6,
  },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: AppColors.black_new },
  calendar: { height: 365 },
  result: { flexGrow: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', gap: 4 },
  picked: { fontSize: 16, color: AppColors.THEME_PINK },
  course: { fontSize: 13, color: AppColors.LIGHT_GRAY },
  button: { marginVertical: 12 },
});
