/*
 * Defines the palette, faces, radii and shadows of the Learn tab, then builds its shared style
 * sheet from them. The constants come first because each later one reads those above it as the
 * module loads: ghost needs fullButton, which needs RADIUS and centred. Sizes are scaled once at
 * that moment, with h for horizontal spacing, v for vertical spacing and m for fonts and radii.
 */
import { StyleSheet } from 'react-native';

import { AppFonts, lifted, moderateScale as m, scale as h, verticalScale as v } from '@/theme';

import { row, rowApart, text } from './fragments';

/** The colours of the Learn tab; both pinks are the app's own. */
export const COLORS = {
  background: '#FAF7F9',
  white: '#FFFFFF',
  pink600: '#E44672',
  pink700: '#E44672',
  pink200: '#FBCFE8',
  pink50: '#FDF2F8',
  rose400: '#FB7185',
  rose500: '#F43F5E',
  gray100: '#F3F4F6',
  gray200: '#E5E7EB',
  gray400: '#9CA3AF',
  gray500: '#6B7280',
  gray600: '#4B5563',
  gray700: '#374151',
  gray800: '#1F2937',
  gray900: '#111827',
  blue50: '#EFF6FF',
  blue600: '#2563EB',
  emerald50: '#ECFDF5',
  emerald600: '#059669',
  black50: 'rgba(0,0,0,0.5)',
};

/** The phone's usual face by weight, so that a browser shows every script in the app's faces too. */
export const FONTS = {
  light: AppFonts.FONT_FAMILY_EN_300,
  regular: AppFonts.FONT_FAMILY_EN_400,
  medium: AppFonts.FONT_FAMILY_EN_500,
  semibold: AppFonts.FONT_FAMILY_EN_700,
  bold: AppFonts.FONT_FAMILY_EN_700,
};

/**
 * A radius larger than half the box is cut down when drawn, so full gives round ends at whatever
 * height a chip has. Cards and the overlay sheet take xxl, m(10), and the buttons xl, m(20).
 */
export const RADIUS = { sm: m(8), md: m(12), lg: m(16), xl: m(20), xxl: m(10), full: m(999) };

/**
 * Scales the offset and the blur but passes elevation and opacity on as they are. shadow(4, 2,
 * 0.12, 8) hands lifted an elevation of 4, an offset of v(2), an opacity of 0.12 and a radius of
 * m(8). The width of 0 makes the shadow fall straight down.
 */
const shadow = (elevation: number, offset: number, shadowOpacity: number, radius: number) =>
  lifted(elevation, '#000', {
    shadowOffset: { width: 0, height: v(offset) },
    shadowOpacity,
    shadowRadius: m(radius),
  });
/**
 * Built once and meant to be spread into an entry, as card does with light.
 */
export const SHADOW = { light: shadow(1, 1, 0.08, 4), medium: shadow(4, 2, 0.12, 8) };

/**
 * Kept as literals so that it can be used whole, as centerAll, and spread into fullButton.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The 44 is not scaled, so a button keeps that height even where the scaled padding and text would
 * need less, and can still grow with its content. Flex is left to the entries that want it.
 */
const fullButton = {
  ...centred,
  minHeight: 44,
  borderRadius: RADIUS.xl,
  paddingVertical: v(12),
} as const;
/**
 * ghostButton adds flex: 1 to share a row with its neighbours; ghostButtonFull is this object
 * unchanged, so it takes its size from its content and parent.
 */
const ghost = {
  ...fullButton,
  paddingHorizontal: h(8),
  backgroundColor: COLORS.white,
  borderWidth: 1,
  borderColor: COLORS.pink200,
};
/**
 * Serves both ghost labels, so they cannot drift apart.
 */
const ghostText = { ...text(FONTS.regular, m(12), COLORS.pink700), textAlign: 'center' } as const;

/**
 * Chips are made of two layers: chip and chipText set shape and type, and a tone pair adds just
 * the colours, so an element needs both. In a section title the left part and its text may shrink,
 * which lets a long title give way to the action beside it. The backdrop pushes its sheet to the
 * bottom, and the sheet's hidden overflow clips children to the rounded top corners.
 */
export const sharedStyles = StyleSheet.create({
  // layout
  screenBg: { flex: 1, backgroundColor: COLORS.background },
  scrollContent: { paddingBottom: v(100) },
  row,
  rowBetween: rowApart,
  centerAll: centred,

  // card
  card: { backgroundColor: COLORS.white, borderRadius: RADIUS.xxl, padding: m(16), ...SHADOW.light },

  // buttons
  primaryButton: { flex: 1, ...fullButton, backgroundColor: COLORS.rose400 },
  primaryButtonText: { ...text(FONTS.regular, m(12), COLORS.white), textAlign: 'center' },
  ghostButton: { flex: 1, ...ghost },
  ghostButtonText: ghostText,
  ghostButtonFull: ghost,
  ghostButtonFullText: ghostText,

  // chips, by tone
  chip: { paddingHorizontal: h(10), paddingVertical: v(4), borderRadius: RADIUS.full },
  chipText: { fontFamily: FONTS.semibold, fontSize: m(11) },
  chipGray: { backgroundColor: COLORS.gray100 },
  chipGrayText: { color: COLORS.gray600 },
  chipPink: { backgroundColor: COLORS.pink50 },
  chipPinkText: { color: COLORS.pink700 },
  chipBlue: { backgroundColor: COLORS.blue50 },
  chipBlueText: { color: COLORS.blue600 },
  chipEmerald: { backgroundColor: COLORS.emerald50 },
  chipEmeraldText: { color: COLORS.emerald600 },

  // the title over a section
  sectionTitleWrapper: { ...rowApart, paddingHorizontal: h(16), marginTop: v(16), marginBottom: v(5) },
  sectionTitleLeft: { ...row, flexShrink: 1, gap: h(6) },
  sectionTitleText: { flexShrink: 1, ...text(FONTS.semibold, m(15), COLORS.gray900), lineHeight: m(23) },
  sectionTitleAction: { ...row, gap: h(2) },
  sectionTitleActionText: text(FONTS.semibold, m(12), COLORS.pink700),

  // divider
  dividerRow: { ...row, paddingHorizontal: h(16), marginTop: v(15), gap: h(12) },
  dividerLine: { flex: 1, height: 1, backgroundColor: COLORS.gray200 },
  dividerText: text(FONTS.regular, m(11), COLORS.gray500),

  // header
  headerWrapper: { ...rowApart, paddingHorizontal: h(16), paddingTop: v(16) },
  headerLeft: { ...row, gap: h(8) },
  headerTitle: text(FONTS.semibold, m(20), COLORS.gray900),
  headerSubtitle: text(FONTS.regular, m(11), COLORS.gray500),

  // sheet over the screen
  overlayBackdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: COLORS.black50 },
  overlaySheet: {
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS.xxl,
    borderTopRightRadius: RADIUS.xxl,
    backgroundColor: COLORS.white,
  },
  overlayHeader: {
    ...rowApart,
    paddingHorizontal: h(16),
    paddingVertical: v(12),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray200,
  },
  overlayTitle: text(FONTS.semibold, m(14), COLORS.gray900),
  overlayClose: { padding: m(4), borderRadius: RADIUS.sm },
  overlayContent: { padding: m(16) },

  // text
  text11Gray: { ...text(FONTS.regular, m(11), COLORS.pink600), textDecorationLine: 'underline' },
  text12Gray: text(FONTS.regular, m(12), COLORS.gray600),
  text12Gray700: text(FONTS.regular, m(12), COLORS.gray700),
  text13Gray: text(FONTS.regular, m(12), COLORS.gray600),
  text13Bold: text(FONTS.medium, m(13), COLORS.pink700),
  text15Bold: text(FONTS.semibold, m(15), COLORS.gray900),
  textPink: text(FONTS.semibold, m(12), COLORS.pink700),
});
