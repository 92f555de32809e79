import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale as s, verticalScale as vs } from '@/theme';

import { centred, rowApart, square, text } from './fragments';

/** The community's entrance: a card for each category. */
export const CommunityHomeStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  listConatiner: {
    ...rowApart,
    marginHorizontal: s(15),
    marginBottom: vs(10),
    padding: s(12),
    borderRadius: s(14),
    backgroundColor: AppColors.white_pure,
  },
  listImage: { flex: 0.48, height: vs(96), borderRadius: 5, resizeMode: 'contain' },
  listTextConatiner: { ...centred, flex: 0.63, paddingHorizontal: s(6) },
  listTextHeader: {
    ...text(AppFonts.FONT_FAMILY_EN_400, s(15), AppColors.headerColorP),
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  listTextDescripation: {
    ...text(AppFonts.FONT_FAMILY_EN_300, s(11), AppColors.headerColorP),
    lineHeight: s(17),
    marginVertical: vs(5),
    textAlign: 'center',
  },
  ButtonBackground: { marginTop: vs(5), padding: s(7), borderRadius: s(24), backgroundColor: '#F6CAD6' },
  ButtonImage: square(s(12)),
});
