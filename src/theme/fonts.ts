/*
 * Resolves the bundled font faces once, as the module loads, and sorts them by language. AppFonts
 * holds what face returned for each font; the tables below only point to those values, so no font
 * name is typed twice. A style either takes a face from AppFonts directly, which fixes its script,
 * or asks facesOf for the set of a language.
 */
import type { Language } from '@/domain/language';

import { face } from './face';

/**
 * English and Hindi name the same font for running text and for weight 400, but Gujarati running
 * text is Noto Serif while its weights are Noto Sans. Swapping one for the other therefore changes
 * the letterforms in Gujarati only.
 */
export const AppFonts = {
  FONT_FAMILY_REGULAR: face('Roboto-Regular'),
  FONT_FAMILY_BOLD: face('Roboto-Bold'),
  FONT_FAMILY_EN_300: face('Roboto-Light'),
  FONT_FAMILY_EN_400: face('Roboto-Regular'),
  FONT_FAMILY_EN_500: face('Roboto-Medium'),
  FONT_FAMILY_EN_700: face('Roboto-Bold'),
  FONT_FAMILY_EN_600_OPEN_SANS: face('OpenSans-SemiBold'),
  FONT_FAMILY_EN_RALE_BLACK: face('Raleway-Black'),
  FONT_FAMILY_ARIAL: face('arial'),

  FONT_FAMILY_HI_300: face('NotoSansDevanagari-Light'),
  FONT_FAMILY_HI_400: face('NotoSansDevanagari-Regular'),
  FONT_FAMILY_HI_500: face('NotoSansDevanagari-Medium'),
  FONT_FAMILY_HI_600: face('NotoSansDevanagari-SemiBold'),
  FONT_FAMILY_HI_700: face('NotoSansDevanagari-Bold'),
  FONT_FAMILY_HINDI: face('NotoSansDevanagari-Regular'),
  FONT_FAMILY_HINDI_BOLD: face('NotoSansDevanagari-ExtraBold'),

  FONT_FAMILY_GU_300: face('NotoSansGujarati-Light'),
  FONT_FAMILY_GU_400: face('NotoSansGujarati-Regular'),
  FONT_FAMILY_GU_500: face('NotoSansGujarati-Medium'),
  FONT_FAMILY_GU_600: face('NotoSansGujarati-SemiBold'),
  FONT_FAMILY_GU_700: face('NotoSansGujarati-Bold'),
  FONT_FAMILY_GUJARATI: face('NotoSerifGujarati-Regular'),
  FONT_FAMILY_GUJARATI_BOLD: face('NotoSerifGujarati-ExtraBold'),
};

/** A language's faces: a regular and bold pair for running text, and a set by weight. */
export type Faces = Record<'regular' | 'bold' | 'w300' | 'w400' | 'w500' | 'w700', string>;

/**
 * Hindi and Marathi share this one object, so an edit here reaches both. Its bold is ExtraBold,
 * heavier than the Bold of w700.
 */
const devanagari: Faces = {
  regular: AppFonts.FONT_FAMILY_HINDI,
  bold: AppFonts.FONT_FAMILY_HINDI_BOLD,
  w300: AppFonts.FONT_FAMILY_HI_300,
  w400: AppFonts.FONT_FAMILY_HI_400,
  w500: AppFonts.FONT_FAMILY_HI_500,
  w700: AppFonts.FONT_FAMILY_HI_700,
};

/**
 * The Record type makes the compiler ask for an entry here, with all six faces, as soon as
 * Language gains a member.
 */
const faces: Record<Language, Faces> = {
  english: {
    regular: AppFonts.FONT_FAMILY_REGULAR,
    bold: AppFonts.FONT_FAMILY_BOLD,
    w300: AppFonts.FONT_FAMILY_EN_300,
    w400: AppFonts.FONT_FAMILY_EN_400,
    w500: AppFonts.FONT_FAMILY_EN_500,
    w700: AppFonts.FONT_FAMILY_EN_700,
  },
  hindi: devanagari,
  marathi: devanagari,
  gujarati: {
    regular: AppFonts.FONT_FAMILY_GUJARATI,
    bold: AppFonts.FONT_FAMILY_GUJARATI_BOLD,
    w300: AppFonts.FONT_FAMILY_GU_300,
    w400: AppFonts.FONT_FAMILY_GU_400,
    w500: AppFonts.FONT_FAMILY_GU_500,
    w700: AppFonts.FONT_FAMILY_GU_700,
  },
};

/**
 * Returns the shared table entry and not a copy, so callers must not change it. For 'marathi',
 * w500 leads through devanagari to NotoSansDevanagari-Medium.
 */
export const facesOf = (language: Language): Faces => faces[language];
