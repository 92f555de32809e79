import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useSpoken } from '@/platform/spoken';
import { AppColors } from '@/theme';

/** Turns while something loads, and tells a screen reader so. */
export function Spinner(props: ActivityIndicatorProps) {
  const spoken = useSpoken();
  return <ActivityIndicator color={AppColors.THEME_PINK} aria-label={spoken('Loading')} {...props} />;
}
