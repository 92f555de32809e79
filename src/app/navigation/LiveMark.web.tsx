import { StyleSheet, View } from 'react-native';

import { Repeating } from '@/components/motion/Repeating';
import { AppColors } from '@/theme';

const duration = 1500;

const disc = (size: number, backgroundColor: string) =>
  ({ width: size, height: size, borderRadius: size, backgroundColor }) as const;

/** Something is live now. It stands for an hour at a time, and the browser's player would draw every frame in the script. */
export const LiveMark = ({ size }: { size: number }) => (
  <View style={[styles.centre, { width: size, height: size }]} testID="live-mark" aria-hidden>
    <Repeating
      duration={duration}
      scale={[0.4, 1]}
      opacity={[0.55, 0]}
      style={[styles.wave, disc(size, AppColors.THEME_PINK)]}
    />
    <Repeating
      duration={duration}
      scale={[1, 0.88, 1]}
      style={[styles.centre, disc(size * 0.44, AppColors.THEME_PINK)]}
    >
      <View style={disc(size * 0.16, AppColors.white_pure)} />
    </Repeating>
  </View>
);

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  wave: { position: 'absolute' },
});
