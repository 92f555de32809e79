/*
 * Draws three overlapping pictures as decoration, hidden from screen readers. Places 0, 1 and 2
 * are turned by -12, 0 and 12 degrees, and the middle one is raised by 10.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { AppColors } from '@/theme';

/** The pictures that can come, as a hand of cards. */
export const PictureFan = () => (
  <View style={styles.fan} aria-hidden>
    {(['puzzle_bird', 'puzzle_mother', 'puzzle_baby'] as const).map((name, place) => (
      <Image
        key={name}
        source={pictures[name]}
        style={[
          styles.card,
          { transform: [{ translateY: place === 1 ? -10 : 0 }, { rotate: `${(place - 1) * 12}deg` }] },
        ]}
      />
    ))}
  </View>
);

/**
 * The negative margins let neighbours overlap by 20.
 */
const styles = StyleSheet.create({
  fan: { flexDirection: 'row', justifyContent: 'center' },
  card: {
    width: 112,
    height: 112,
    marginHorizontal: -10,
    borderWidth: 4,
    borderRadius: 18,
    borderColor: AppColors.white_pure,
  },
});
