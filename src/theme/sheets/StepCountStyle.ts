/*
 * Styles the walk screen from shared pieces: the page, the grey card, its captions and its badge
 * come from toolPieces, which WaterCalculatorStyle uses as well, so a change there shows on both
 * screens. What is set here is the goal row, the buttons and the time digits. The footer aligns
 * its children to the top, which is why the divider stretches itself; with a width of 1 and no
 * height it would otherwise collapse to nothing.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scaleFont, scaleSize as s } from '@/theme';

import { centred, rowApart, rowCentred, square, text } from './fragments';
import {
  badge,
  badgePlace,
  cardCaption,
  cardFigure,
  cardGrey,
  cardHead,
  cardTitle,
  toolCard,
  toolContent,
  toolPage,
} from './toolPieces';

const { FONT_FAMILY_BOLD: bold, FONT_FAMILY_REGULAR: regular } = AppFonts;
const { DARL_GRAY, GOODIES_STEP_BROWN, LIGHT_GRAY, white_pure } = AppColors;
/**
 * Shared base of the filled and the outlined button, so the two stay the same size side by side.
 * The height scales but minHeight does not, and the minimum wins: where s(40) comes to 38, the
 * button is still 44 high. Each user spreads it first and then adds its own fill or border.
 */
const button = { ...centred, width: s(70), height: s(40), minHeight: 44, borderRadius: s(10) };

/** The steps of a walk against their goal, and its time. */
export const StepCountStyle = StyleSheet.create({
  rootContainer: toolPage,
  container: toolContent,
  center: centred,

  goalView: { alignItems: 'center', gap: 10, marginBottom: s(20) },
  goalText: text(regular, scaleFont(14), DARL_GRAY),
  goalContainer: { ...rowCentred, gap: s(8) },
  goalValue: {
    ...centred,
    height: s(50),
    minWidth: s(70),
    borderWidth: 0.6,
    borderColor: '#b3b3b3',
    backgroundColor: cardGrey,
  },
  goalValueText: text(bold, scaleFont(17), DARL_GRAY),

  stepRemainingContainer: toolCard(270, cardGrey),
  addition: cardHead,
  stepDescription: cardCaption,
  stepCountDescription: cardFigure,
  stepRemainingText: cardTitle,
  stepText: cardCaption,
  centerImage: square(s(100)),
  targetCompleteContainer: badgePlace,
  targetComplete: badge(GOODIES_STEP_BROWN),

  stepFooter: { ...rowApart, alignItems: 'flex-start', alignSelf: 'stretch' },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: AppColors.VERY_LIGHT_GRAY },
  walkingContainer: { flex: 1, alignItems: 'center', gap: 10 },
  walkingText: text(regular, scaleFont(14), DARL_GRAY),
  btnContainer: { ...rowCentred, gap: s(10) },
  fillBtn: { ...button, backgroundColor: GOODIES_STEP_BROWN },
  btn: { ...button, borderWidth: 1, borderColor: LIGHT_GRAY, backgroundColor: white_pure },
  startText: text(bold, scaleFont(14), white_pure),
  stopText: text(bold, scaleFont(14), LIGHT_GRAY),

  timeText: text(regular, scaleFont(14), DARL_GRAY),
  timing: rowCentred,
  hourText: text(regular, scaleFont(12), LIGHT_GRAY),
  minText: text(regular, scaleFont(12), LIGHT_GRAY),
  timeDigit: { ...square(s(40)), ...centred },
  hourDigit: text(bold, scaleFont(18), GOODIES_STEP_BROWN),
  space: { width: s(8) },
  blinkContainer: centred,
  blink: text(bold, scaleFont(22), GOODIES_STEP_BROWN),
});
