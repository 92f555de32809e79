/*
 * Lays out a white page that fills its parent, with a centred header.
 */
import { StyleSheet } from 'react-native';

import { AppColors } from '@/theme';

import { centred } from './fragments';

export const AskedByMeStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  Header: centred,
});
