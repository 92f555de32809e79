/*
 * Runs the sliding puzzle's screen: it checks the difficulty from the route, then lets
 * useSlidingGame hold the board, moves, time and status. The status picks the main button's label
 * and action and opens the time-up and win boxes. Only two things are kept here: which of help and
 * hint is open, and whether the win box was dismissed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { minutesAndSeconds } from '@/domain/clock';
import { asDifficulty, type Difficulty } from '@/domain/slidingPuzzle';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { GameGround } from '../GameGround';
import { Board } from './Board';
import { HelpDialog, HintDialog, TimeUpDialog, WinDialog } from './Dialogs';
import { Counter, Header } from './Header';
import { useSlidingGame } from './useSlidingGame';

export default function SlidingPuzzleGame({
  navigation,
  route: { params },
}: ScreenProps<'SlidingPuzzleGame'>) {
  // The param is checked again, since the route may come without params or with an unknown value;
  // the screen then shows a line of text. Game is a component of its own so that its hook runs
  // only with a valid difficulty.
  const difficulty = asDifficulty(params?.difficulty);
  return (
    <SafeAreaView style={styles.page}>
      {difficulty ? (
        <Game difficulty={difficulty} backhome={() => navigation.popTo('ChooseScreen')} />
      ) : (
        <Text style={styles.line}>No difficulty selected</Text>
      )}
    </SafeAreaView>
  );
}

/**
 * One label for each status; pressing the button pauses while playing and calls start in the other
 * four cases.
 */
const startLabels = { ready: 'Play', stopped: 'Play', playing: 'Pause', paused: 'Resume', won: 'Play Again' };

function Game({ difficulty, backhome }: { difficulty: Difficulty; backhome(): void }) {
  const spoken = useSpoken();
  const game = useSlidingGame(difficulty);
  const { status, moves, timeLeft, imageSet, handleStartGame, handlePauseGame, handleStopGame } = game;
  // A single value, so help and hint can't be open together.
  const [open, setOpen] = useState<'help' | 'hint' | null>(null);
  // The status is still "won" after the win box is dismissed, so without this flag the box could
  // not be closed to look at the solved board.
  const [isWinSeen, setIsWinSeen] = useState(false);
  const close = () => setOpen(null);

  // The flag is cleared before each start, or the next win would bring no box.
  const start = () => {
    setIsWinSeen(false);
    handleStartGame();
  };

  // The time-up box has no such flag: it closes only when handleStopGame has moved the status away
  // from "stopped".
  return (
    <>
      <GameGround />
      <ScrollView contentContainerStyle={styles.content}>
        <Header onBack={backhome} onHint={() => setOpen('hint')} onHelp={() => setOpen('help')} />
        <View style={styles.row}>
          <Counter icon="target" label={spoken('Moves')} value={String(moves)} />
          <Counter icon="clock" label={spoken('Time left')} value={minutesAndSeconds(timeLeft)} />
        </View>
        <Text style={styles.line}>
          Selected Difficulty: {difficulty} Time Limit: {minutesAndSeconds(timeLeft)}
        </Text>
        <Board board={game.board} imageSet={imageSet} handleBoxPress={game.handleBoxPress} />
        <View style={styles.row}>
          <GradientButton
            title="Play Again"
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={handleStopGame}
          />
          <GradientButton
            title={startLabels[status]}
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={status === 'playing' ? handlePauseGame : start}
          />
        </View>
      </ScrollView>
      <HelpDialog visible={open === 'help'} onDismiss={close} />
      <HintDialog visible={open === 'hint'} onDismiss={close} set={imageSet} />
      <TimeUpDialog visible={status === 'stopped'} onDismiss={handleStopGame} />
      <WinDialog
        visible={status === 'won' && !isWinSeen}
        onDismiss={() => setIsWinSeen(true)}
        moves={moves}
        timeLeft={timeLeft}
        returnPlay={start}
        backhome={backhome}
      />
    </>
  );
}

/**
 * The page hides its overflow because the discs of GameGround reach past its edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.white_pure },
  content: { flexGrow: 1, alignItems: 'center', gap: 18, paddingBottom: 24 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  line: {
    paddingHorizontal: 16,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.BLACK,
  },
  button: { width: 150, height: 52, justifyContent: 'center', marginVertical: 0, paddingHorizontal: 0 },
  buttonText: { fontSize: 16 },
});
