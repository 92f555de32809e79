/*
 * Styles a run of full-screen story slides, from headings and an emblem to a timeline, goal cards,
 * plan steps and a result. A palette and a few local fragments come first and the sheet is built
 * from them. One narrow-or-wide test, made as the module loads, picks between paired sizes and is
 * not repeated when the window changes. Slides are absolute with inset 0, so they lie on top of
 * one another, and the container clips whatever moves past its edge.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  lifted,
  moderateScale as ms,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { centred, disc, row, rowApart, text } from './fragments';

/**
 * The bold and highlight entries set only this family and a colour, so nested in a longer text
 * they keep its size and line height.
 */
const { FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/** The stories' palette. */
export const StoryColors = {
  text: '#333333',
  muted: '#666666',
  pink: AppColors.THEME_PINK,
  green: '#10B981',
  red: '#EF4444',
  ring: '#FFE4E1',
  chosen: '#FFF5F8',
  done: '#F0FFF4',
  doneEdge: '#C6F6D5',
  edge: '#F3E3E8',
} as const;
/**
 * text is renamed to ink because the imported text fragment already holds that name in this
 * module.
 */
const { text: ink, muted, pink, green, ring, chosen, done, doneEdge, edge } = StoryColors;

/**
 * The test is strict: a width_layout(100) of 375 counts as wide, 360 as narrow.
 */
const isNarrow = width_layout(100) < 375;
/**
 * Takes the wide value first. Where a scale helper is used too, the choice comes before the
 * scaling: vs(fitting(14, 10)) is vs(10) on a narrow screen.
 */
const fitting = (wide: number, narrow: number) => (isNarrow ? narrow : wide);

/**
 * One number sizes both the emblem's box and the circle laid over it, so the two stay the same
 * size at 160 or 140.
 */
const emblem = fitting(160, 140);
/**
 * Base of both buttons. minHeight rather than height lets a label that wraps make the button
 * taller. At the minimum height the ends are fully round, since a radius of 28 is more than half
 * of 52. btnPrimary takes 90% of its parent up to 320: 270 of 300, but 320 of 400.
 */
const button = {
  ...centred,
  backgroundColor: pink,
  borderRadius: ms(28),
  minHeight: ms(52),
  paddingHorizontal: s(20),
  paddingVertical: vs(8),
  ...lifted(6, pink),
};
/**
 * Sets no overflow, since 'hidden' on the same view would cut off its shadow on iOS.
 */
const card = { backgroundColor: AppColors.white_pure, borderRadius: ms(20), ...lifted(5, '#B4436A') };
/**
 * Base of the comparison and goal cards. The border is there from the start, so choosing a goal
 * changes its colour without shifting the layout.
 */
const option = {
  ...row,
  backgroundColor: AppColors.white_pure,
  borderWidth: 1.5,
  borderColor: edge,
  borderRadius: ms(16),
};

/**
 * Entries ending in Active, Selected, Good or Completed hold only what changes, so in a style
 * array they must come after their base. The hidden checkmark has opacity 0 but still takes up its
 * room, so the goal text does not reflow when it appears. The timeline's line, 2 wide at left 7,
 * is centred on 8, the middle of the 16-wide dots; move one and the other must follow.
 * stepLoaderFill has its origin at the left, so a horizontal scale grows it from there. Two
 * feature boxes of 48% share a row and leave 4% between them.
 */
export const OnboardingStoryStyle = StyleSheet.create({
  // frame and headings
  container: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.white_pure },
  slide: { position: 'absolute', inset: 0 },
  h1: { ...text(FONT_FAMILY_EN_700, ms(24), ink), lineHeight: fitting(34, 32), textAlign: 'center' },
  h2: { ...text(FONT_FAMILY_EN_700, ms(22), ink), lineHeight: fitting(32, 30), textAlign: 'center' },
  subtitle: { ...text(FONT_FAMILY_EN_400, ms(15), muted), lineHeight: ms(23), textAlign: 'center' },

  // buttons
  btnPrimary: { ...button, alignSelf: 'center', width: '90%', maxWidth: 320 },
  btnFull: { ...button, width: '100%', marginTop: vs(fitting(14, 10)) },
  btnText: { ...text(FONT_FAMILY_EN_500, ms(16), AppColors.white_pure), textAlign: 'center' },

  // emblem
  heartbeatContainer: { ...centred, width: emblem, height: emblem },
  wombCircle: { ...disc(emblem), position: 'absolute', borderWidth: 2, borderColor: ring },
  babySilhouette: { width: fitting(70, 60), height: fitting(70, 60) },

  // badge
  scienceBadge: {
    backgroundColor: AppColors.white_pure,
    borderRadius: ms(20),
    borderWidth: 1,
    borderColor: ring,
    paddingHorizontal: s(fitting(16, 12)),
    paddingVertical: vs(fitting(9, 8)),
    ...lifted(3, pink),
  },
  scienceText: { ...text(FONT_FAMILY_EN_500, ms(13), muted), lineHeight: ms(20), textAlign: 'center' },
  scienceTextBold: { fontFamily: FONT_FAMILY_EN_700, color: pink },

  // card and week progress
  cardShadow: { ...card, width: '100%', maxWidth: 360, padding: ms(18) },
  progressBarContainer: { marginBottom: vs(16) },
  progressLabel: { ...rowApart, marginBottom: vs(8) },
  progressLabelText: text(FONT_FAMILY_EN_500, ms(12), muted),
  progressTrack: { height: 8, borderRadius: 4, backgroundColor: ring, overflow: 'hidden' },
  progressFill: { height: 8, borderRadius: 4, backgroundColor: pink },

  // timeline
  timelineBox: { gap: vs(14) },
  timelineLine: { position: 'absolute', left: 7, top: 10, bottom: 24, width: 2, backgroundColor: ring },
  timelineItem: { paddingLeft: 30 },
  timelineDot: {
    ...disc(16),
    position: 'absolute',
    left: 0,
    top: 3,
    borderWidth: 3,
    borderColor: '#E5D5DA',
    backgroundColor: AppColors.white_pure,
  },
  timelineDotActive: { borderColor: pink, backgroundColor: '#FFE4EC' },
  tBadge: {
    ...text(FONT_FAMILY_EN_700, ms(11), muted),
    alignSelf: 'flex-start',
    overflow: 'hidden',
    backgroundColor: '#F6EEF1',
    borderRadius: ms(10),
    paddingHorizontal: ms(9),
    paddingVertical: 3,
  },
  tBadgeActive: { color: AppColors.white_pure, backgroundColor: pink },
  tTitle: { ...text(FONT_FAMILY_EN_700, fitting(16, 14), ink), lineHeight: 21, marginTop: 5 },
  tDesc: { ...text(FONT_FAMILY_EN_400, ms(13), muted), lineHeight: ms(19), marginTop: 1 },
  resolutionText: { ...text(FONT_FAMILY_EN_400, ms(14), muted), lineHeight: ms(22), textAlign: 'center' },
  resolutionHighlight: { fontFamily: FONT_FAMILY_EN_700, color: pink },

  // comparison cards
  comparisonCard: { ...option, width: '100%', maxWidth: 360, padding: ms(18) },
  comparisonCardGood: { backgroundColor: done, borderColor: doneEdge },
  compIcon: { width: 44, height: 44, marginRight: s(14) },
  compTextContainer: { flex: 1 },
  compTitle: { ...text(FONT_FAMILY_EN_700, ms(15), ink), lineHeight: ms(23) },

  // goals
  goalGrid: { width: '100%', maxWidth: 360, gap: vs(fitting(12, 10)) },
  goalCard: { ...option, minHeight: 64, paddingHorizontal: ms(14), paddingVertical: vs(fitting(12, 10)) },
  goalCardSelected: { borderColor: pink, backgroundColor: chosen, ...lifted(3, pink) },
  goalIcon: { width: 38, height: 38, marginRight: s(14) },
  goalContent: { flex: 1 },
  goalTitle: { ...text(FONT_FAMILY_EN_700, ms(15), ink), lineHeight: ms(22) },
  goalDesc: { ...text(FONT_FAMILY_EN_400, ms(13), muted), lineHeight: ms(19) },
  goalDescSelected: { color: pink },
  checkmark: { ...disc(24), marginLeft: 8, backgroundColor: pink, opacity: 0 },
  checkmarkSelected: { opacity: 1 },

  // plan summary
  inputSummary: { backgroundColor: '#FBF6F8', borderRadius: ms(14), padding: ms(12), gap: vs(5) },
  inputRow: row,
  inputIcon: { ...disc(16), marginRight: s(10), backgroundColor: green },
  inputText: { ...text(FONT_FAMILY_EN_500, ms(14), ink), lineHeight: ms(21), flex: 1 },

  // plan steps
  processStep: {
    backgroundColor: AppColors.white_pure,
    borderWidth: 1.5,
    borderColor: edge,
    borderRadius: ms(14),
    paddingHorizontal: ms(12),
    paddingVertical: vs(fitting(11, 9)),
  },
  processStepCompleted: { backgroundColor: done, borderColor: doneEdge },
  stepHeader: row,
  processIcon: { width: 26, height: 26, marginRight: s(12) },
  processText: { ...text(FONT_FAMILY_EN_500, ms(14), ink), lineHeight: ms(21), flex: 1 },
  processCheck: { ...disc(20), marginLeft: 8, backgroundColor: green },
  stepLoader: {
    position: 'absolute',
    left: ms(12),
    right: ms(12),
    bottom: 3,
    height: 3,
    borderRadius: 2,
    backgroundColor: ring,
    overflow: 'hidden',
  },
  stepLoaderFill: { height: 3, borderRadius: 2, backgroundColor: pink, transformOrigin: 'left' },

  // result
  resultBox: { width: '100%' },
  resultTitle: { ...text(FONT_FAMILY_EN_700, fitting(18, 16), ink), lineHeight: 25, textAlign: 'center' },
  divider: { height: 1, backgroundColor: edge, marginVertical: vs(12) },
  resultFeaturesGrid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: vs(8),
    marginTop: vs(10),
  },
  featureBox: {
    ...row,
    width: '48%',
    minHeight: 40,
    borderRadius: ms(12),
    backgroundColor: chosen,
    padding: 8,
  },
  featureIcon: { width: 16, height: 16, marginRight: 7 },
  featureText: { ...text(FONT_FAMILY_EN_700, ms(12), ink), lineHeight: ms(17), flex: 1 },
  workshopBanner: {
    ...centred,
    marginTop: vs(10),
    borderRadius: ms(12),
    backgroundColor: '#FFF3D6',
    padding: 9,
  },
  workshopText: {
    ...text(FONT_FAMILY_EN_500, fitting(12, 11), '#7A5B12'),
    lineHeight: 17,
    textAlign: 'center',
  },
});
