/*
 * Lets the player pick one of four sudoku levels, laid out as two rows of two coloured cards. A
 * press opens SudokuPuzzle with the card's level as gameLevel; nothing is stored here.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { GamesStyle as sheet } from '@/theme/sheets/GamesStyle';

/**
 * These exact strings travel to the game as gameLevel, so a change here has to fit what the
 * SudokuPuzzle route accepts.
 */
type Level = 'easy' | 'medium' | 'hard' | 'very_hard';

/**
 * The name is only shown, while the level is passed on and also serves as the key within its row.
 */
interface Card {
  name: string;
  level: Level;
  ground: string;
}

/**
 * Each inner array becomes one row on the screen.
 */
const rows: Card[][] = [
  [
    { name: 'Easy', level: 'easy', ground: '#E6F7EE' },
    { name: 'Medium', level: 'medium', ground: '#E8F5FD' },
  ],
  [
    { name: 'Hard', level: 'hard', ground: '#FFF3D6' },
    { name: 'Very hard', level: 'very_hard', ground: '#FFE6ED' },
  ],
];

/** The sudoku's levels. */
export default function GameHome({ navigation }: ScreenProps<'GameHome'>) {
  const _redirectToGame = (gameLevel: Level) => navigation.navigate('SudokuPuzzle', { gameLevel });
  // The ground stands last in the card's style list, so it wins over a background set by the
  // sheet.
  return (
    <SafeAreaView style={sheet.rootContainer}>
      <ToolBarNew titleName="Sudoku" onLeftImagePress={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={[sheet.levelSelectionHead, styles.head]} role="heading">
          Choose Your Level
        </Text>
        {rows.map((cards, index) => (
          <View key={index} style={styles.row}>
            {cards.map(({ name, level, ground }) => (
              <Pressable
                key={level}
                role="button"
                style={[sheet.levelViewBtn, styles.card, { backgroundColor: ground }]}
                onPress={() => _redirectToGame(level)}
              >
                <Text style={sheet.levelText}>{name}</Text>
              </Pressable>
            ))}
          </View>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * With flex 1 the cards of a row share its width equally, whatever the length of their names.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 20, padding: 20 },
  head: { marginBottom: 8 },
  row: { flexDirection: 'row', gap: 20 },
  card: { flex: 1, borderRadius: 20 },
});
