import { StyleSheet } from 'react-native';

import { AppColors, scale as s, verticalScale as vs } from '@/theme';

import { centred, square } from './fragments';

/** The community's two tabs, and the button that floats over them. */
export const CommunityStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  AddButton: { ...centred, width: s(44), height: vs(40), minHeight: 44, borderRadius: s(24) },
  AddButtonIcon: square(s(24)),
});
