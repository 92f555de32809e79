/*
 * Sets a picture between two captions that are turned to read upwards. Both captions come from one
 * helper and differ only in their text, while texts and typeface are taken from `usePhotoTexts`.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import BabySizeToolIcon from '@/features/tools/icons/BabySizeToolIcon';
import { scaleSize } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { usePhotoTexts } from './usePhotoTexts';

/** A frame for the growing bump, with a line that runs up on either side. */
export function BabyBump() {
  const { say, faces } = usePhotoTexts();
  const side = (text: string) => (
    <View style={styles.side}>
      <Text style={[sheet.sideText, styles.caption, { fontFamily: faces.w500 }]}>{text}</Text>
    </View>
  );
  return (
    <View style={sheet.babySizeDetailsContainer}>
      {side(say('ifollowPn'))}
      <View style={[sheet.babyBumpImage, styles.bump]}>
        <BabySizeToolIcon width="100%" height="100%" />
      </View>
      {side(say('happyPn'))}
    </View>
  );
}

/**
 * The turn changes only how the caption is drawn, not how it is laid out: its `width` is therefore
 * the length of the line that runs up, and decides where the text breaks.
 */
const styles = StyleSheet.create({
  side: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  caption: { width: scaleSize(230), fontSize: 16, textAlign: 'center', transform: [{ rotate: '270deg' }] },
  bump: { width: scaleSize(140) },
});
