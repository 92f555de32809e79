/*
 * Draws the sudoku screen: an instruction, any error text, the 9 by 9 grid and two buttons. All
 * puzzle state lives in useSudoku; this screen only passes each cell its text and clash mark, and
 * hands typed text back with the cell's index. Cells are numbered 0 to 80, row by row, and that
 * one number links the grid, the clash list and the shading.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { PinkButton } from '@/components/PinkButton';
import { Text, TextInput } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { isShaded } from '@/domain/sudoku';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, normalize, width_layout } from '@/theme';

import { useSudoku } from './useSudoku';

/**
 * Serves as both row and column numbers; row 4, column 7 becomes cell 4 * 9 + 7 = 43.
 */
const nine = [0, 1, 2, 3, 4, 5, 6, 7, 8];

export default function SudokuPuzzle({ navigation, route: { params } }: ScreenProps<'SudokuPuzzle'>) {
  const { valMatrix, clashes, errorText, onChangeText, newGame, solve } = useSudoku();

  // The clash mark comes from looking the cell up in the list of clashing indexes, so a cell turns
  // red or back only when that list changes.
  const renderBlock = (cell: number) => (
    <Cell
      key={cell}
      place={cell}
      text={valMatrix[cell]!}
      clashes={clashes.includes(cell)}
      onChangeText={onChangeText}
    />
  );

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarMain
        titleName={params?.gameLevel?.replace('_', ' ')}
        leftImage={pictures.ic_back}
        onLeftImagePress={() => navigation.goBack()}
      />
      <AboveKeyboard style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        >
          <Text style={styles.instruction}>
            <Text style={styles.label}>Instruction :</Text> Fill each row, column, and 3x3 box with numbers
            1-9 without repeating any numbers. Start with the given numbers and replace the dots with your
            numbers.
          </Text>
          {errorText && (
            <Text style={styles.error} role="alert">
              {errorText}
            </Text>
          )}
          {nine.map((row) => (
            <View key={row} style={styles.row}>
              {nine.map((column) => renderBlock(row * 9 + column))}
            </View>
          ))}
          <View style={styles.buttons}>
            <PinkButton style={styles.button} title="New Game" onPress={newGame} />
            <PinkButton style={styles.button} title="Check Answer" onPress={solve} />
          </View>
        </ScrollView>
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/**
 * An empty `text` leaves the cell blank, and the input then shows its dot placeholder.
 */
interface CellProps {
  place: number;
  text: string;
  clashes: boolean;
  onChangeText(cell: number, text: string): void;
}

/**
 * A controlled input: what is typed goes up through onChangeText with `place`, and the cell shows
 * it once the new text comes back down.
 */
function Cell({ place, text, clashes, onChangeText }: CellProps) {
  const spoken = useSpoken();
  const ground = isShaded(place) ? styles.shaded : styles.plain;
  // The spoken label counts from 1: place 43 gives floor(43 / 9) + 1 = row 5 and 43 % 9 + 1 =
  // column 8. The clash style stands last so that its red wins over either ground. Selecting the
  // text on focus lets a new digit replace the old one, which maxLength 1 would otherwise block.
  return (
    <View style={[styles.cell, ground, clashes && styles.clash]}>
      <TextInput
        aria-label={spoken('Row {{row}}, column {{column}}', {
          row: Math.floor(place / 9) + 1,
          column: (place % 9) + 1,
        })}
        aria-invalid={clashes}
        value={text}
        placeholder="•"
        placeholderTextColor={AppColors.LIGHT_GRAY}
        maxLength={1}
        inputMode="numeric"
        selectTextOnFocus
        style={styles.digit}
        onChangeText={(typed) => onChangeText(place, typed)}
      />
    </View>
  );
}

/**
 * Nine cells share the full layout width. The input is 40 high in a cell of 35, and overflow
 * 'hidden' clips the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  instruction: {
    margin: 16,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    lineHeight: 21,
    color: AppColors.BLACK,
  },
  label: { fontFamily: AppFonts.FONT_FAMILY_BOLD, color: AppColors.THEME_PINK },
  error: {
    marginHorizontal: 16,
    marginBottom: 12,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: normalize(20),
    color: 'red',
  },
  row: { flexDirection: 'row' },
  cell: {
    width: width_layout(100) / 9,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: '#8A8A8A',
  },
  shaded: { backgroundColor: 'lightgrey' },
  plain: { backgroundColor: 'white' },
  clash: { backgroundColor: 'red' },
  digit: {
    width: '100%',
    height: 40,
    padding: 0,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 23,
    color: AppColors.BLACK,
  },
  buttons: { flexDirection: 'row', gap: 16, margin: 16 },
  button: { flex: 1, minHeight: 48, paddingHorizontal: 8 },
});
