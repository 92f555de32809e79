/*
 * Styles the chanting tool: the time choice, the disc with its rings, and the dialog that explains
 * how to chant. Here s is scaleSize, measured against a width of 375, so s(80) is 76.8 on a 360
 * window; texts use scaleFont and follow the font-size setting instead. The two background circles
 * share a centre, since -95 + 250 / 2 and -55 + 170 / 2 are both 30, and the card's hidden
 * overflow crops them. Touch heights of 44 stay unscaled, so narrow phones don't shrink them.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, scaleFont, scaleSize as s } from '@/theme';

import { centred, disc, rowCentred, text } from './fragments';
import { cardGrey, toolCard, toolPage } from './toolPieces';

/**
 * The offset centres a ring 80 high in ringContainer, which is 60 high: it sticks out by 10 above
 * and below. Both rings take the same place and differ only in colour. The border lies inside the
 * 80, which leaves an opening of 60, the size of aumMusicButton.
 */
const ring = { ...disc(s(80)), position: 'absolute', top: s(-10), borderWidth: s(10) } as const;
/**
 * The zero elevation and padding come after toolCard so that they replace whatever it sets.
 * aumMusicContainer then lists lifted(3) last to get its shadow back.
 */
const place = { ...toolCard(300, 'transparent'), ...centred, ...lifted(0), padding: 0 } as const;

/** The disc to chant with, its rings, and how long and how fast. */
export const AumChantingStyle = StyleSheet.create({
  rootContainer: toolPage,
  container: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(32),
    paddingBottom: s(60),
  },
  timeSelectionContainer: { flexDirection: 'row', gap: s(12), width: s(300) },
  selectTimeContainer: {
    ...centred,
    flex: 1,
    borderRadius: s(14),
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  selectedTimeText: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(15), AppColors.LIGHT_GRAY),
  minuteText: text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(12), AppColors.LIGHT_GRAY),

  aumMusicContainer: { ...place, backgroundColor: cardGrey, overflow: 'hidden', ...lifted(3) },
  aumMusicContainer2: place,
  aumMusicText: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(14), AppColors.white_pure),
  aumMusicButton: { ...disc(s(60)), borderWidth: 0.7, borderColor: AppColors.LIGHT_GRAY },
  aumTitleText: {
    ...text(AppFonts.FONT_FAMILY_BOLD, scaleFont(25), AppColors.DARL_GRAY),
    position: 'absolute',
  },
  dummyCircle: {
    ...disc(s(250)),
    position: 'absolute',
    top: s(-95),
    left: s(-95),
    backgroundColor: '#de97fc',
    ...lifted(3),
  },
  overlayCircle: {
    ...disc(s(170)),
    position: 'absolute',
    top: s(-55),
    left: s(-55),
    backgroundColor: '#e1e1e1',
  },

  howToChantTitleContainer: {
    ...rowCentred,
    alignSelf: 'flex-end',
    gap: s(6),
    minHeight: 44,
    marginRight: s(20),
  },
  howToChantTitle: text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(14), AppColors.LIGHT_GRAY),
  howToChantContainer: { gap: s(10), marginTop: s(12) },
  modalContainer: { flex: 1, ...centred, backgroundColor: '#00000080' },
  modalContent: { width: s(330), padding: s(20), borderRadius: 10, backgroundColor: AppColors.white_pure },
  modalTitle: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(17), AppColors.DARL_GRAY),
  modalText: { ...text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(15), AppColors.DARL_GRAY), lineHeight: 23 },
  modalButtonContainer: { alignItems: 'flex-end', marginTop: s(16) },
  modalButton: {
    ...centred,
    minWidth: 88,
    minHeight: 44,
    borderRadius: 10,
    backgroundColor: AppColors.THEME_PINK,
  },
  modalButtonText: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(15), AppColors.white_pure),

  ringContainer: { ...centred, position: 'absolute', width: s(80), height: s(60) },
  ring: { ...ring, borderColor: '#ff9408' },
  ring2: { ...ring, borderColor: '#b45eff' },
});
