import { Image, type ImageSourcePropType } from 'react-native';

import { AppColors } from '@/theme';

/** Of her badge and of the word beside it. */
export const statusColour = (isOnline: boolean) => (isOnline ? '#22C55E' : '#9CA3AF');

export const Portrait = ({ source, size }: { source: ImageSourcePropType; size: number }) => (
  <Image
    source={source}
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: AppColors.OFFWHITE }}
  />
);
