/*
 * Styles a quiz shown one step at a time: a header, a question with options or input fields, back
 * and next buttons, and an empty message. The option styles work in layers: the selected pair
 * carries only what changes and has to come after the base pair in a style array, where later
 * entries win. Sizes are computed once, when the module loads.
 */
import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  moderateScale as ms,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { centred, rowApart, text } from './fragments';

/**
 * The 300 face sets questions and typed input; the 400 face sets titles, options, labels and
 * buttons.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400 } = AppFonts;

/**
 * Fields wrap inside inputContainer: two halfWidth wrappers make 50 + 50 = 100% and fill a row,
 * and a third starts the next one. The wrapper's horizontal padding does not break this, because
 * React Native counts padding inside the width. In navigationButtons the plain `marginTop: 20`
 * beats the scaled `margin` on that edge only. The vertical padding of inputView exists on iOS
 * alone; elsewhere Platform.select returns undefined and the key has no effect.
 */
export const QuizPlannerScreenStyle = StyleSheet.create({
  // header and page
  container: { flex: 1, backgroundColor: AppColors.WHITE },
  HeaderConatiner: { ...rowApart, backgroundColor: AppColors.white_pure, paddingHorizontal: s(20) },
  ScreenText: { ...text(FONT_FAMILY_EN_400, s(20), AppColors.accent19), paddingVertical: vs(10) },
  CancelText: text(FONT_FAMILY_EN_400, s(16), AppColors.LinerSecound),
  extraMargin: { marginVertical: vs(12) },
  QuizScreen: { flex: 1, ...centred },
  QuizScreenView: {
    width: width_layout(100),
    flexDirection: 'column',
    justifyContent: 'center',
    paddingTop: vs(30),
    paddingBottom: vs(15),
    paddingHorizontal: s(10),
    backgroundColor: AppColors.WHITE,
  },

  // question and options
  QuizConatiner: {
    justifyContent: 'center',
    backgroundColor: AppColors.white_pure,
    marginHorizontal: s(20),
    borderRadius: s(24),
    padding: ms(12),
  },
  questionText: { ...text(FONT_FAMILY_EN_300, s(18), AppColors.black_new), textAlign: 'center' },
  SubquestionText: text(FONT_FAMILY_EN_300, s(12), AppColors.black_new),
  optionButton: {
    alignItems: 'center',
    backgroundColor: AppColors.boxBackgroundS,
    borderRadius: s(12),
    paddingVertical: vs(12),
    marginTop: vs(16),
    marginHorizontal: s(12),
  },
  optionText: text(FONT_FAMILY_EN_400, s(14), AppColors.black_new),
  selectedOptionButton: { backgroundColor: '#E77494', borderWidth: 2, borderColor: '#E6275D' },
  selectedOptionText: { color: '#fff', fontWeight: 'bold' },

  // back and next
  navigationButtons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: ms(20),
    marginTop: 20,
  },
  FooterButton: { ...rowApart, marginHorizontal: s(20), marginBottom: vs(16) },
  backButton: { borderRadius: s(24) },
  nextButton: { borderRadius: s(16), paddingHorizontal: s(24), paddingVertical: vs(12) },
  BackIcon: { height: vs(40), width: s(40), resizeMode: 'contain' },
  buttonText: text(FONT_FAMILY_EN_400, s(14), AppColors.WHITE),

  // inputs
  SecInput: {
    padding: ms(12),
    borderRadius: s(12),
    marginTop: vs(16),
    width: '45%',
    fontFamily: FONT_FAMILY_EN_300,
  },
  inputContainer: { flexDirection: 'row', flexWrap: 'wrap', marginTop: vs(12) },
  inputWrapper: { paddingTop: vs(14), paddingHorizontal: s(12), paddingBottom: vs(-8) },
  fullWidth: { width: '100%' },
  halfWidth: { width: '50%' },
  input: {
    padding: ms(12),
    borderRadius: s(12),
    fontFamily: FONT_FAMILY_EN_300,
    color: AppColors.black_new,
  },
  inputScreen: { marginHorizontal: s(-12) },
  inputText: { ...text(FONT_FAMILY_EN_400, s(14), AppColors.black_new), alignSelf: 'stretch' },
  inputView: {
    backgroundColor: AppColors.WHITE,
    borderRadius: 15,
    shadowOpacity: 0,
    shadowRadius: 5,
    marginTop: vs(20),
    paddingHorizontal: s(10),
    paddingVertical: Platform.select({ ios: vs(10) }),
    color: AppColors.black_new,
  },

  // empty message
  headerNoHome: { ...centred, width: width_layout(100), marginVertical: height_layout(5) },
  textNodata: { ...text(FONT_FAMILY_EN_400, s(14), AppColors.black_new), marginTop: vs(2) },
});
