/*
 * Gives the shared ringed heart a pink fill and passes the caller's props on.
 */
import type { SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

import { RingedHeart } from './RingedHeart';

/** The mark of something loved. */
export default function HeartFilledIcon(props: SvgProps) {
  return <RingedHeart heart={AppColors.THEME_PINK} {...props} />;
}
