/*
 * Draws a back button over the top left corner of its parent, and answers a press with a vibration
 * before it calls onPress.
 */
import { Pressable, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ImageComponent } from '@/components/pictures/ImageComponent';
import { vibrate } from '@/platform/vibration';
import { useSpoken } from '@/texts/spoken';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

/** The way back of the two registration screens, on a soft surface. */
export function BackButton({ onPress }: { onPress(): void }) {
  const spoken = useSpoken();
  const back = () => {
    vibrate();
    onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={spoken('Back')}
      style={[LoginStyle.backButton, styles.place]}
      onPress={back}
    >
      <ImageComponent source={pictures.ic_back} style={LoginStyle.backIconImg} />
    </Pressable>
  );
}

/**
 * Absolute placing takes the button out of the column, so it needs no room there and stays put
 * while a neighbouring list scrolls.
 */
const styles = StyleSheet.create({ place: { position: 'absolute', top: 0, left: 10 } });
