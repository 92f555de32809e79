import { Image, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { BabySizeStyle as sheet } from '@/theme/sheets/BabySizeStyle';

interface Props {
  /** With their units. */
  length: string;
  weight: string;
  /** An address; "" shows the app's own picture. */
  babyImage: string;
}

/** How long, how heavy, and what the baby looks like this week. */
export function BabySizeDetails({ length, weight, babyImage }: Props) {
  return (
    <View style={sheet.babySizeDetailsContainer}>
      <View style={sheet.addition}>
        <View>
          <Text style={sheet.dataLabelText}>Length</Text>
          <Text style={sheet.weekCountDescription}>{length}</Text>
        </View>
        <View>
          <Text style={sheet.dataLabelText}>Weight</Text>
          <Text style={sheet.weekCountDescription}>{weight}</Text>
        </View>
      </View>
      <View style={sheet.babySizeImage}>
        <Image source={babyImage ? { uri: babyImage } : pictures.baby_one} style={sheet.babyMoveImage} />
      </View>
      <Text style={sheet.babySizeDetailsText}>Baby Size</Text>
    </View>
  );
}
