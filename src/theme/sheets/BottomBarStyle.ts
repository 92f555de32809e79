/*
 * Styles the bottom navigation as a white pill. The outer container's padding holds the pill away
 * from the screen's edges, and the buttons inside are spread across its width.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, scale as s, verticalScale as vs } from '@/theme';

import { centred, square, text } from './fragments';

/**
 * The round button takes both sides from the width scale, so it stays a circle on any screen: 52
 * on a 360 window, 57.8 on a 400 one, with a radius above half of that. In the shadow colour the
 * last two digits are the opacity, 66 hex or 40%.
 */
export const BottomBarStyle = StyleSheet.create({
  container: { paddingHorizontal: s(20), paddingVertical: vs(12) },
  BottomButtonConatiner: {
    backgroundColor: AppColors.white_pure,
    borderRadius: s(60),
    paddingHorizontal: s(10),
    paddingVertical: vs(10),
    ...lifted(3, '#48313E66'),
  },
  leftButtons: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  courseButton: { ...square(s(52)), ...centred },
  roundPinkBottomBtn: { ...square(s(52)), borderRadius: s(100), backgroundColor: '#E77494', ...centred },
  icon: square(s(24)),
  buttontext: { ...text(AppFonts.FONT_FAMILY_EN_400, s(9), AppColors.accent12), marginTop: vs(3) },

  // the Learn tab
  learnWrapper: { flexDirection: 'column', ...centred },
  learnSelectedWrapper: { position: 'relative', ...centred },
  iconWrapper: { position: 'relative', ...centred },

  // other buttons
  ButtonIconsConatiner: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  colors: { color: 'red' },
  shopButton: { alignItems: 'center', paddingHorizontal: s(14), paddingVertical: vs(6) },
  homeButton: centred,
  homeIcon: { height: vs(60), width: s(60) },
  commtnityButton: { alignItems: 'center', paddingVertical: vs(6) },
  moreButton: { alignItems: 'center', paddingHorizontal: s(12), paddingVertical: vs(6) },
  rightButton: { flexDirection: 'row' },
});
