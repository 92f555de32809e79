import type { SvgProps } from 'react-native-svg';

import { RingedHeart } from './RingedHeart';

/** The mark of something not loved. */
export default function HeartOutlineIcon(props: SvgProps) {
  return <RingedHeart heart="none" {...props} />;
}
