import { StyleSheet } from 'react-native';

import { AppColors } from '@/theme';

import { batchEntries } from './batchEntries';

/** The choice of a yoga or weekly class batch. */
export const ChnageBatchStyle = StyleSheet.create({
  ...batchEntries,
  selectedBatchTag: {},
  selectedText: { color: AppColors.textColorS },
});
