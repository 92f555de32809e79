/*
 * Styles a tools page: a heading with introduction, a grid of tool tiles, and cards for problems,
 * workshop slots and a recording. White cards stand on the page's WHITE background, and spacing
 * comes from the scale helpers, evaluated once at module load.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { rowCentred, text } from './fragments';

/**
 * Each face has one use here: 700 the heading, 300 the introduction, 500 the tool names, 400 the
 * recording's title.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/**
 * Tiles and slots use `flex: 0.5` so that two in a row share it evenly while a lone last one keeps
 * half; with `flex: 1` it would stretch across. A margin of s(5) around each leaves two such
 * margins between neighbours. The slot and its overlay repeat the radius s(16), so change them
 * together.
 */
export const SmartToolsStyle = StyleSheet.create({
  // page
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  HeaderTextConatiner: { marginHorizontal: s(15), marginTop: vs(15) },
  HeaderText: text(FONT_FAMILY_EN_700, ms(23), AppColors.LinerSecound),
  BodyText: { ...text(FONT_FAMILY_EN_300, ms(12), AppColors.headerColorP), marginTop: vs(4) },
  ExpolerButton: { backgroundColor: AppColors.white_pure, borderRadius: s(14), marginTop: vs(8) },

  // tool grid
  shapeConatiner: { flex: 1, marginTop: s(12) },
  ToolsBoxConatiner: { marginTop: s(10) },
  ToolsBox: {
    flex: 0.5,
    flexDirection: 'row',
    backgroundColor: AppColors.white_pure,
    borderRadius: s(8),
    margin: s(5),
    paddingTop: vs(12),
  },
  ToolsContiner: rowCentred,
  ToolsIcon: { width: s(48), height: vs(48), resizeMode: 'contain' },
  ToolsName: {
    ...text(FONT_FAMILY_EN_500, s(12), AppColors.headerColorP),
    width: s(80),
    textAlign: 'center',
    marginTop: vs(6),
    marginBottom: vs(13),
  },

  // problems, workshop slots and the recorded workshop
  probSolConatiner: { flex: 1, marginTop: s(20), marginHorizontal: s(15) },
  probSolConatinerLanding: {
    flex: 1,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(18),
    paddingVertical: s(14),
    paddingHorizontal: s(12),
    marginTop: s(20),
    marginHorizontal: s(15),
  },
  eventSlotItemOverlay: {
    flex: 0.5,
    flexDirection: 'column',
    backgroundColor: AppColors.dashed_border,
    borderRadius: s(16),
    margin: s(5),
  },
  eventSlotItem: {
    flex: 0.5,
    flexDirection: 'column',
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
    padding: ms(8),
  },
  recordedConatiner: {
    flexDirection: 'column',
    alignItems: 'center',
    backgroundColor: AppColors.white_pure,
    padding: vs(14),
    borderRadius: s(16),
    marginTop: vs(12),
  },
  recordedHeadText: { ...text(FONT_FAMILY_EN_400, s(14), AppColors.BLACK), textAlign: 'center' },
});
