/*
 * Styles a scrolling offer page: headings, a skip link, one card with tags, bullets and a button,
 * then an animation and a footer. The side padding is the larger of width_layout(4) and 16, so it
 * never falls below 16. The outer tag is taken out of the flow and carries elevation 13, which on
 * Android also sets draw order and keeps it above siblings with a lower one.
 */
import { PixelRatio, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  boxShadow,
  height_layout,
  moderateScale,
  scaleSize as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { centred, disc, row, text } from './fragments';

const { black_new, white_pure, BLACK, THEME_PINK } = AppColors;
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/**
 * Shared by the inner tag and the button, so both change together; greenDot has a green of its
 * own.
 */
const GREEN = '#91C284';
/**
 * Scales, snaps to the pixel grid, then rounds to a whole number. The snap can tip the result: a
 * scaled 14.4 at density 2 becomes 14.5 and then 15, where plain rounding would give 14.
 */
const whole = (size: number) => Math.round(PixelRatio.roundToNearestPixel(s(size)));
/**
 * Spread first into both tags, so each adds its own place and colour on top.
 */
const pill = { paddingHorizontal: 10, paddingVertical: 3, borderRadius: s(12) };

/** The card that offers the free masterclass. */
export default StyleSheet.create({
  safe: { flex: 1, backgroundColor: '#F7F8FA' },
  scrollContent: {
    alignItems: 'center',
    paddingHorizontal: Math.max(width_layout(4), 16),
    paddingVertical: vs(15),
  },
  heading: { ...text(FONT_FAMILY_EN_400, whole(14), BLACK), width: '100%' },
  headingMain: { ...text(FONT_FAMILY_EN_700, whole(20), '#1F2937'), width: '100%' },
  skipText: {
    ...text(FONT_FAMILY_EN_500, s(14), THEME_PINK),
    position: 'absolute',
    top: vs(15),
    right: 15,
    textDecorationLine: 'underline',
  },

  offer: { width: '100%', marginTop: vs(5), paddingTop: vs(20) },
  card: {
    marginBottom: vs(16),
    padding: moderateScale(15),
    borderRadius: s(14),
    ...boxShadow(BLACK, { width: 0, height: 6 }, 12, 0.08),
  },
  tag: {
    ...pill,
    position: 'absolute',
    top: 10,
    right: 12,
    borderWidth: 0.5,
    borderColor: black_new,
    backgroundColor: white_pure,
    elevation: 13,
  },
  tagText: text(FONT_FAMILY_EN_700, s(10), black_new),
  socialRow: row,
  greenDot: { ...disc(8), backgroundColor: '#10B981' },
  socialProof: { ...text(FONT_FAMILY_EN_400, whole(10), black_new), marginLeft: 6 },
  tagInside: { ...pill, marginLeft: 10, backgroundColor: GREEN },
  tagTextInside: text(FONT_FAMILY_EN_300, s(10), white_pure),
  cardTitle: { ...text(FONT_FAMILY_EN_500, s(16), black_new), marginTop: vs(8) },
  bulletsWrap: { marginTop: vs(8), gap: vs(5) },
  bulletRow: row,
  bulletText: text(FONT_FAMILY_EN_400, s(12), black_new),
  button: { ...centred, minHeight: 44, marginTop: vs(10), borderRadius: s(10), backgroundColor: GREEN },
  buttonText: text(FONT_FAMILY_EN_500, s(14), white_pure),

  pledgeLottiImageView: {
    alignSelf: 'center',
    height: height_layout(25),
    width: width_layout(40),
    marginBottom: vs(30),
  },
  footerText: {
    ...text(FONT_FAMILY_EN_400, whole(14), '#4B5563'),
    marginBottom: vs(20),
    textAlign: 'center',
    fontStyle: 'italic',
  },
});
