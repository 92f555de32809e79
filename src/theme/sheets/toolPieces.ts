/** What the sheets of the tools are put together from. */
import { AppColors, AppFonts, lifted, padding, scaleSize } from '@/theme';

import { centred, disc, rowApart, text } from './fragments';

export const toolPage = { flex: 1, backgroundColor: AppColors.white_pure };
export const toolContent = { alignItems: 'center', paddingVertical: scaleSize(20) } as const;

/** The card in the middle of a tool: a figure on either side, the picture, and what it is called. */
export const toolCard = (width: number, backgroundColor: string) =>
  ({
    width: scaleSize(width),
    height: scaleSize(270),
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: scaleSize(30),
    ...padding(scaleSize(20)),
    backgroundColor,
    ...lifted(3),
  }) as const;
export const cardGrey = '#f3f3f3';
export const cardHead = { ...rowApart, alignSelf: 'stretch' } as const;
export const cardFigure = {
  ...text(AppFonts.FONT_FAMILY_BOLD, 18, AppColors.DARL_GRAY),
  textAlign: 'center',
} as const;
export const cardCaption = {
  ...text(AppFonts.FONT_FAMILY_REGULAR, 13, AppColors.LIGHT_GRAY),
  textAlign: 'center',
} as const;
export const cardTitle = text(AppFonts.FONT_FAMILY_BOLD, 16, AppColors.DARL_GRAY);

/** A day or week to choose. */
export const roundChip = {
  ...disc(scaleSize(70)),
  borderWidth: 0.8,
  borderColor: AppColors.DARL_GRAY,
  marginHorizontal: scaleSize(6),
};
export const chipText = text(AppFonts.FONT_FAMILY_REGULAR, 12, AppColors.LIGHT_GRAY);

/** Says that the day's target is reached. */
export const badge = (color: string) => ({
  ...text(AppFonts.FONT_FAMILY_BOLD, 14, color),
  ...padding(8, 16),
  borderWidth: 1,
  borderRadius: 8,
  borderColor: color,
});
export const badgePlace = { ...centred, minHeight: 60, marginVertical: 8 };
