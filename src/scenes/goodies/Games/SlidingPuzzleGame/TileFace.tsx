/*
 * Draws the face of one tile, for the board as well as for the hint.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

import { imageSets, type ImageSet } from './imageSets';

/**
 * One colour for each of the four rows in solved order.
 */
const grounds = [AppColors.THEME_PINK, '#9D6ED9', '#23939A', '#DC6A3A'];

/** Its piece of the whole picture, or its number. */
export function TileFace({ tile, set, size }: { tile: number; set: ImageSet; size: number }) {
  // Where the tile belongs when solved, not where it lies now. Tile 7 gives row 1 and column 2, so
  // at size 75 the picture, 300 wide, is shifted by -150 and -75.
  const [row, column] = [Math.floor((tile - 1) / 4), (tile - 1) % 4];
  const picture = imageSets[set];
  return (
    <View style={[styles.face, { width: size, height: size, backgroundColor: grounds[row] }]}>
      {picture ? (
        <Image
          source={pictures[picture]}
          style={[
            styles.picture,
            { width: size * 4, height: size * 4, left: -column * size, top: -row * size },
          ]}
        />
      ) : (
        <Text style={[styles.number, { fontSize: size * 0.42 }]}>{tile}</Text>
      )}
    </View>
  );
}

/**
 * The hidden overflow cuts the picture down to this tile's piece.
 */
const styles = StyleSheet.create({
  face: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 5 },
  picture: { position: 'absolute' },
  number: { fontFamily: AppFonts.FONT_FAMILY_BOLD, color: AppColors.white_pure },
});
