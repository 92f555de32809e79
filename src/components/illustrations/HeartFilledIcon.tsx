import type { SvgProps } from 'react-native-svg';

import { RingedHeart } from './RingedHeart';

/** The mark of something loved. */
export default function HeartFilledIcon(props: SvgProps) {
  return <RingedHeart heart="#e44672" {...props} />;
}
