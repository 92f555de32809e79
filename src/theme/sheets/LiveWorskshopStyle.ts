/*
 * Lays out a session card with a detail bar, a join button, an explore button and page dots. The
 * bar is positioned absolutely, 10 above the bottom and 15 in from both sides, so it lies over the
 * card and takes no space in it. activeDot holds nothing but a colour, so it has to come after dot
 * in a style array to replace the grey.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale as s, verticalScale as vs } from '@/theme';

import { rowApart, rowCentred, text } from './fragments';

/**
 * The lighter face sets otherText and the join label, the heavier one the title and the explore
 * label.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_500 } = AppFonts;

/** A carousel of session cards with page dots. */
export const LiveWorskshopStyle = StyleSheet.create({
  SessionContiner: { height: vs(200), marginHorizontal: s(15), marginTop: vs(14) },
  SessionDeatilConatiner: {
    ...rowApart,
    position: 'absolute',
    bottom: 10,
    left: 15,
    right: 15,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(20),
  },
  SessionTitle: text(FONT_FAMILY_EN_500, s(18), AppColors.BLACK),
  otherText: text(FONT_FAMILY_EN_300, s(12), AppColors.BLACK),
  JoinButtonConatiner: {
    backgroundColor: AppColors.WHITE,
    borderRadius: s(18),
    marginRight: s(6),
    marginVertical: vs(10),
  },
  JoinButtonText: {
    ...text(FONT_FAMILY_EN_300, s(16), AppColors.white_pure),
    textAlign: 'center',
    paddingVertical: vs(17),
    paddingHorizontal: s(26),
  },
  Expolerbutton: {
    ...rowCentred,
    alignSelf: 'flex-end',
    borderRadius: s(12),
    paddingVertical: vs(10),
    paddingHorizontal: s(16),
    marginTop: vs(10),
    marginRight: s(15),
  },
  Expolertext: text(FONT_FAMILY_EN_500, s(10), AppColors.white_pure),
  ExpolerIcon: {
    width: s(16),
    height: vs(16),
    resizeMode: 'contain',
    tintColor: AppColors.WHITE,
    marginLeft: s(4),
  },

  // page dots
  dotsContainer: { ...rowCentred, marginTop: vs(10) },
  dot: {
    width: s(9),
    height: vs(8),
    borderRadius: 4,
    backgroundColor: '#ccc',
    marginHorizontal: s(4),
  },
  activeDot: { backgroundColor: AppColors.LinerSecound },
});
