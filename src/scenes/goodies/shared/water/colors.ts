import { AppColors } from '@/theme';

/** The water counter's own colours. */
export const WaterColors = {
  primary: '#E75B82',
  secondary: '#F3ADC0',
  tertiary: AppColors.SwitchBackground,
  border: '#D9D9D9',
} as const;
