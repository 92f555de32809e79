/** Pieces that several style sheets are put together from. */
import { Platform } from 'react-native';

import {
  AppColors,
  AppFonts,
  lifted,
  moderateScale as ms,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

export const text = (fontFamily: string, fontSize: number, color: string) => ({
  fontFamily,
  fontSize,
  color,
});

export const square = (size: number) => ({ width: size, height: size });

export const centred = { alignItems: 'center', justifyContent: 'center' } as const;
export const row = { flexDirection: 'row', alignItems: 'center' } as const;
export const rowCentred = { flexDirection: 'row', ...centred } as const;
export const rowApart = { ...row, justifyContent: 'space-between' } as const;

export const disc = (size: number) => ({ ...square(size), borderRadius: size / 2, ...centred });

/** The box of an empty list's message, this far from what stands above and below it. */
export const emptyList = (distance: number) => ({
  ...centred,
  width: width_layout(100),
  marginVertical: distance,
});

export const softShadow = { shadowOffset: { width: 1, height: 1 }, shadowOpacity: 0.3, shadowRadius: 2 };
export const cardShadow = (elevation: number) => lifted(elevation, undefined, softShadow);

/** Where the elevation draws the shadow, these values stay neutral. */
const platformShadow = Platform.select({
  ios: { shadowColor: '#000', shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.2 },
  default: { shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0 },
});
export const barShadow = lifted(5, undefined, platformShadow);
export const buttonShadow = lifted(3, undefined, { shadowRadius: 2.22, ...platformShadow });

/** The back arrow of a header bar and the title beside it. */
export const backIcon = { height: vs(20), width: s(20), margin: ms(10) };
export const backTitle = (size: number) => ({
  ...text(AppFonts.FONT_FAMILY_EN_400, size, AppColors.black_new),
  marginLeft: s(12),
});

/** The button in a page's footer; the label's margins give it its size. */
export const doneButton = { borderRadius: s(16), marginVertical: vs(12) };
export const doneText = {
  ...text(AppFonts.FONT_FAMILY_EN_400, s(14), AppColors.buttonTextP),
  marginHorizontal: s(14),
  marginVertical: vs(12),
};
