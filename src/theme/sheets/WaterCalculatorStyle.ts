/*
 * Styles the water screen with the same page, card and badge pieces as StepCountStyle, adding a
 * reminder row above the card and a target footer below it. In both rows the two halves have flex
 * 1 and so share the width evenly. The target number is positioned absolutely, so it lies over the
 * glass picture instead of beside it; its insets of s(8) on both sides leave about 44 of a 60 wide
 * glass at scale 1. The modal backdrop ends in D9, which is 217 of 255, or about 85% opaque black.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scaleFont, scaleSize as s } from '@/theme';

import { centred, disc, rowApart, rowCentred, square, text } from './fragments';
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

/**
 * Shared by the reminder heading and the target heading, so both halves of the screen keep
 * matching captions. The const assertion keeps 'center' a literal; as a plain string it would not
 * fit the text style type.
 */
const label = {
  ...text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(14), AppColors.DARL_GRAY),
  textAlign: 'center',
} as const;

/** The glasses of a day against their target. */
export const WaterCalculatorStyle = StyleSheet.create({
  rootContainer: toolPage,
  container: toolContent,

  actions: { ...rowCentred, alignSelf: 'stretch', marginBottom: s(24) },
  selectInterval: { flex: 1, alignItems: 'center', gap: 10 },
  notificationToggle: { flex: 1, alignItems: 'center', gap: 10 },
  remindText: label,
  notificationStatus: text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(12), AppColors.LIGHT_GRAY),
  timeSelectionContainer: { ...rowCentred, gap: 12 },
  selectionContainer: { alignItems: 'center', gap: 4 },
  timeContainer: { ...square(45), ...centred, borderRadius: 8, backgroundColor: cardGrey },
  timeValue: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(17), AppColors.DARL_GRAY),
  timeSelectionTitle: text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(12), AppColors.LIGHT_GRAY),

  waterRemainingContainer: toolCard(270, cardGrey),
  addition: cardHead,
  glassDescription: cardCaption,
  glassCountDescription: cardFigure,
  waterDrop: square(s(100)),
  waterRemainingText: cardTitle,

  targetCompleteContainer: badgePlace,
  targetComplete: badge(AppColors.GOODIES_WATER_BLUE),

  waterFooter: { ...rowApart, alignSelf: 'stretch' },
  setTargetContainer: { flex: 1, alignItems: 'center', gap: 12 },
  setTargetText: label,
  updateTarget: { ...rowCentred, gap: s(8) },
  glassNumber: square(s(60)),
  glassText: { ...centred, ...square(s(60)) },
  glassTarget: {
    ...text(AppFonts.FONT_FAMILY_BOLD, scaleFont(24), AppColors.DARL_GRAY),
    position: 'absolute',
    top: s(24),
    left: s(8),
    right: s(8),
    textAlign: 'center',
  },
  circleObject: { ...disc(37), backgroundColor: AppColors.GOODIES_WATER_BLUE },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: AppColors.VERY_LIGHT_GRAY },

  modalStyle: { flex: 1, ...centred, backgroundColor: '#000000D9' },
  modalTextWrapper: { position: 'absolute', left: s(20), right: s(20), bottom: s(100) },
  modalText: { ...text(AppFonts.FONT_FAMILY_BOLD, 20, AppColors.white_pure), textAlign: 'center' },
});
