/*
 * Takes a day from a month calendar, shows the pregnancy week and month it gives, and keeps it for
 * the steps that follow. Each tap is measured against today and remembered with its week, or
 * without one if it was refused. That week decides whether the caption shows and whether
 * confirming goes on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import MonthCalendar from '@/components/fields/MonthCalendar';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { localDay, utcDay, type Day } from '@/domain/day';
import { calculateDateDifference, getMonthFromWeek, weekOfDay } from '@/domain/pregnancy';
import { LMP_MISSING, LMP_TOO_OLD } from '@/features/programme/LmpSheet';
import { keep } from '@/lib/kept';
import { AppColors, AppFonts, lifted } from '@/theme';

import type { UnroutedProps } from './shared/unrouted';
import { QuestionPage } from '../shared/questions/QuestionPage';

/** The third of four steps: her LMP on a calendar that stands on the page. It speaks English only. */
export default function NewLMPSelectionScreen({ navigation, open }: UnroutedProps) {
  // Worked out once when the page mounts, so the last day handed to the calendar stays the same
  // across renders.
  const [lastDay] = useState(() => utcDay(new Date()));
  /** Without a week the day was refused. */
  const [tapped, setTapped] = useState<{ lmp: Day; week?: number }>();

  const pick = (lmp: Day) => {
    const day = calculateDateDifference(lmp, localDay(new Date()));
    // A number means that the day was accepted. Any other result still marks the tapped day but
    // drops the week of an earlier tap, so the caption disappears and confirming is refused.
    if (typeof day === 'number') return setTapped({ lmp, week: weekOfDay(day, -1) });
    setTapped({ lmp });
    fireSnackbar(LMP_TOO_OLD);
  };

  const confirm = async () => {
    // Catches both no tap and a refused day. The test is for undefined and not for a falsy value,
    // so that a week 0 would pass.
    if (tapped?.week === undefined) return fireSnackbar(LMP_MISSING);
    // Awaited, so that the date is already kept when the slides open; if the write rejects, they
    // don't open.
    await keep(AppKeys.lmpDate, tapped.lmp);
    open('IntroSlider');
  };

  return (
    <QuestionPage
      language="english"
      title="Select LMP Date"
      description="Choose your Last Menstrual Period to personalize updates"
      steps={{ step: 3, steps: 4, growing: [1, 3] }}
      button="Confirm Date"
      footer="You can change this anytime in Settings"
      onBack={navigation.goBack}
      onContinue={() => void whenOnline(confirm)}
    >
      <View style={styles.card}>
        <MonthCalendar last={lastDay} marked={tapped?.lmp} onPick={pick} />
      </View>
      {tapped?.week !== undefined && (
        <Text style={styles.week} accessibilityLiveRegion="polite">
          Current Week: {tapped.week} | Month: {getMonthFromWeek(tapped.week) || ''}
        </Text>
      )}
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 10, borderRadius: 10, backgroundColor: AppColors.white_pure, ...lifted(3) },
  week: {
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    color: AppColors.THEME_PINK,
  },
});
