/*
 * Gives the card of a class one set of style slots per kind, yoga or weekly. Both sets hold the
 * same slot names, so a card can pick its set by kind and then read the slots without asking for
 * the kind again. The bases come from the sheet of each kind; where a slot is an array, React
 * Native lets the later entry win, so the local style overrides the sheet's.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale } from '@/theme';
import { WeeklyScheduleStyle as weekly } from '@/theme/sheets/WeeklyScheduleStyle';
import { YogaScheduleStyle as yoga } from '@/theme/sheets/YogaScheduleStyle';

/**
 * `round` draws a circle because its radius is half its side, 39 against 78 before scaling, and
 * `overflow` cuts off the picture's corners. `ground` lies behind the photo of both kinds and
 * shows where the picture leaves it uncovered.
 */
const styles = StyleSheet.create({
  band: { padding: scale(12) },
  title: { marginVertical: 0, marginLeft: 0 },
  countdown: { marginTop: 4 },
  round: { width: scale(78), height: scale(78), borderRadius: scale(39), overflow: 'hidden' },
  details: { flex: 1, marginRight: scale(10), marginVertical: scale(12) },
  note: { marginTop: 6, marginLeft: 0, fontFamily: AppFonts.FONT_FAMILY_EN_500 },
  noteValue: { fontFamily: AppFonts.FONT_FAMILY_EN_300 },
  body: { marginBottom: scale(12) },
  last: { marginBottom: 0 },
  ground: { backgroundColor: AppColors.LIGHT_PINK },
});

/** The pieces of a class's card, in the style of each kind. */
export const cardLooks = {
  yoga: {
    card: yoga.TrimesterList,
    band: [yoga.ListHeader, styles.band],
    title: [yoga.ListHeaderText, styles.title],
    countdown: [yoga.ListDetailHeader, styles.countdown],
    body: yoga.ListDetail,
    photo: [yoga.ListImageConatiner, styles.round, styles.ground],
    details: styles.details,
    teacher: yoga.ListDetailHeader,
    designation: yoga.ListDetailSubHeader,
    line: yoga.ListDataConatiner,
    lineText: yoga.ListDataText,
    note: [yoga.ListDataText, styles.note],
    noteValue: styles.noteValue,
  },
  weekly: {
    card: weekly.CardConatiner,
    band: weekly.CardHeaderConatiner,
    title: weekly.CardHeaderText,
    countdown: weekly.TimerText,
    body: [weekly.ProfileConatiner, styles.body],
    photo: [weekly.ImageConatiner, styles.ground],
    details: weekly.DetailsConatiner,
    teacher: weekly.TeacherName,
    designation: weekly.DesignationName,
    line: weekly.CelenaderConatiner,
    lineText: weekly.CelenderText,
    note: [weekly.CardOtherText, styles.last],
    noteValue: weekly.CardOtherSText,
  },
};
