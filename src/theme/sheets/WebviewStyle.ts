import { StyleSheet } from 'react-native';

import { AppColors } from '@/theme';

import { cardShadow, centred } from './fragments';

/** Screens that show a web page under a header bar. */
export const WebviewStyle = StyleSheet.create({
  containerArticle: { flex: 1, ...centred },
  bgContainer: { flex: 1, alignSelf: 'stretch', marginTop: 5 },
  dayIncatorContainer: { padding: 10, borderRadius: 10, backgroundColor: AppColors.WHITE, ...cardShadow(3) },
});
