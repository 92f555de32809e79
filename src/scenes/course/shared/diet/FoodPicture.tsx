import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { pictures } from '@/assets/pictures';

/** A dish; a bowl of salad where there is no picture of it or it can't be loaded. */
export function FoodPicture({ address, style }: { address?: string; style: StyleProp<ImageStyle> }) {
  const [failed, setFailed] = useState('');
  const hasPicture = !!address && address !== failed;
  return (
    <Image
      source={hasPicture ? { uri: address } : pictures.icm_dietpreg}
      onError={() => setFailed(address ?? '')}
      style={style}
      resizeMode="cover"
    />
  );
}
