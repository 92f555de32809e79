/*
 * Styles a full-page quiz, its result cards and a feedback step on a habit. A question page holds
 * growing answer boxes or a row of measure fields that share the width equally, and the result
 * cards are made of two stacked halves. The feedback bar is absolute at the bottom edge, so it
 * covers whatever lies under it and the content needs room below. Text sizes mix normalized and
 * plain numbers; plain ones such as the answers' 16 skip the normalizing.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, height_layout, lifted, normalize, width_layout } from '@/theme';

import { centred, disc, emptyList, rowApart, square, text } from './fragments';

/**
 * Regular sets counts, answers and input, bold sets headings and button labels. The question alone
 * uses the Gujarati face.
 */
const { FONT_FAMILY_REGULAR, FONT_FAMILY_BOLD } = AppFonts;
/**
 * THEME_LIGHT fills a result's heading and borders its description, which has no top border, so
 * the two halves read as one card. Change both uses together, and likewise their matching radius
 * of 12.
 */
const { white_pure, THEME_PINK, THEME_LIGHT, DARL_GRAY, GOODIES_WATER_BLUE } = AppColors;

/**
 * The minimum wins over the height that each user adds: if height_layout(6) gave 40, the button
 * would still be 46 high; at 50 it would be 50. Answer boxes use a minimum too: one line needs 24
 * + 2 × 12 padding + 2 × 1 border = 50 and is raised to 52, two lines grow to 74.
 */
const submit = { ...centred, minHeight: 46, borderRadius: 16, backgroundColor: THEME_PINK };

/** The planner's quiz, its result, and the questions about her habit. */
export const QuizPlannerStyle = StyleSheet.create({
  // frame
  container: { flex: 1, backgroundColor: white_pure },
  topHeaderView: { ...rowApart, paddingHorizontal: 16, paddingVertical: 7 },
  closeImg: { ...square(30), tintColor: THEME_LIGHT },
  questionCount: text(FONT_FAMILY_REGULAR, normalize(17), DARL_GRAY),
  bgContainerSlider: { flex: 1 },

  // questions
  firstChild: { width: width_layout(100), height: height_layout(100), paddingHorizontal: 20, paddingTop: 10 },
  questionText: {
    ...text(AppFonts.FONT_FAMILY_GUJARATI, normalize(22), THEME_PINK),
    lineHeight: normalize(34),
    marginBottom: 24,
  },
  answerViewMain: {
    ...centred,
    minHeight: 52,
    marginBottom: 14,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: 14,
    backgroundColor: white_pure,
  },
  answerText: { ...text(FONT_FAMILY_REGULAR, 16, DARL_GRAY), lineHeight: 24, textAlign: 'center' },

  // measures
  weightComponentView: { flexDirection: 'row', gap: 14, marginTop: 14 },
  inputView: {
    flex: 1,
    height: 54,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  inputText: { ...text(FONT_FAMILY_REGULAR, 17, DARL_GRAY), height: '100%' },

  // back and on
  buttonBackRadius: { ...disc(50), backgroundColor: THEME_PINK },
  boxOneNext: { ...submit, width: width_layout(35), height: height_layout(6) },
  welcomeText: text(FONT_FAMILY_BOLD, normalize(14), white_pure),
  prevButtonView: { ...centred, borderRadius: 25, backgroundColor: AppColors.BLACK },

  // empty quiz
  headerNoHome: emptyList(height_layout(25)),
  textNodata: { ...text(FONT_FAMILY_REGULAR, normalize(14), DARL_GRAY), textAlign: 'center' },

  // results
  resultItemViewMain: { alignSelf: 'stretch', marginBottom: 18 },
  resultItemViewSub: { flexDirection: 'column', marginTop: 10 },
  resultTextHeadView: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: THEME_LIGHT,
  },
  resultTextHead: { ...text(FONT_FAMILY_BOLD, normalize(16), THEME_PINK), lineHeight: normalize(25) },
  resultDescriptionView: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: THEME_LIGHT,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: white_pure,
  },

  // feedback on a habit
  feedbackTextHead: text(FONT_FAMILY_BOLD, normalize(15), DARL_GRAY),
  feedbackBottomMainView: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    padding: 14,
    backgroundColor: white_pure,
    ...lifted(10),
  },
  startCourseView: { ...rowApart, alignSelf: 'stretch' },
  startCourseHeadText: { ...text(FONT_FAMILY_BOLD, normalize(15), DARL_GRAY), flexShrink: 1 },
  submitFeedbackButton: { ...submit, width: width_layout(60), height: height_layout(6) },
  submitFeedbackText: text(FONT_FAMILY_BOLD, normalize(14), white_pure),
  skipForNowText: {
    ...text(FONT_FAMILY_REGULAR, normalize(13), GOODIES_WATER_BLUE),
    textDecorationLine: 'underline',
  },
});
