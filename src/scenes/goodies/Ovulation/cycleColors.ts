import { AppColors } from '@/theme';

/** The palette of the ovulation calculator. */
export const CycleToolColors = {
  primary: '#E75B82',
  background: AppColors.white_pure,
  textPrimary: AppColors.BLACK,
  textSecondary: AppColors.LIGHT_GRAY,
  textTertiary: AppColors.white_pure,
  border: '#D9D9D9',
};
