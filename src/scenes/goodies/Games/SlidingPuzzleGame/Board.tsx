/*
 * Draws the sliding board, four cells to a row, and reports which cell was pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { SlidingBoard } from '@/domain/slidingPuzzle';
import { useSpoken } from '@/texts/spoken';
import { AppColors, width_layout } from '@/theme';

import type { ImageSet } from './imageSets';
import { TileFace } from './TileFace';

interface Props {
  board: SlidingBoard;
  imageSet: ImageSet;
  /**
   * Receives the position on the board, counted from 0, not the tile's number.
   */
  handleBoxPress(cell: number): void;
}

/**
 * It counts on both sides of a cell: were a quarter of the width 80, a side would be 68.
 */
const margin = 6;
/** Four make a row on every phone. */
const side = Math.min(75, width_layout(25) - 2 * margin);

/**
 * A falsy tile is the gap, drawn without a press handler.
 */
export const Board = ({ board, imageSet, handleBoxPress }: Props) => {
  const spoken = useSpoken();
  return (
    <View style={styles.board}>
      {board.map((tile, cell) =>
        tile ? (
          <Pressable
            key={cell}
            role="button"
            aria-label={spoken('Tile {{number}}', { number: tile })}
            style={styles.cell}
            onPress={() => handleBoxPress(cell)}
          >
            <TileFace tile={tile} set={imageSet} size={side} />
          </Pressable>
        ) : (
          <View key={cell} style={styles.cell} />
        ),
      )}
    </View>
  );
};

/**
 * The width fits exactly four cells with their margins, so the fifth wraps.
 */
const styles = StyleSheet.create({
  board: { flexDirection: 'row', flexWrap: 'wrap', width: 4 * (side + 2 * margin) },
  cell: { width: side, height: side, margin, borderRadius: 5, backgroundColor: AppColors.white_pure },
});
