/*
 * Offers three difficulties and opens the sliding puzzle with the one pressed. The choice is also
 * kept under selectedDifficulty, but only for the line at the bottom of this screen; the game
 * receives it through the route's params.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { asDifficulty, type Difficulty } from '@/domain/slidingPuzzle';
import { keep, kept } from '@/lib/kept';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { GameGround } from '../GameGround';
import { PictureFan } from './PictureFan';

/**
 * The label is what the button shows; the difficulty is what is kept, passed on and used as the
 * key.
 */
const choices: [label: string, difficulty: Difficulty][] = [
  ['Easy', 'easy'],
  ['Medium', 'medium'],
  ['Hard', 'hard'],
];

/** How hard the sliding puzzle is to be. */
export default function ChooseScreen({ navigation }: ScreenProps<'ChooseScreen'>) {
  const spoken = useSpoken();
  // Empty means that nothing is chosen yet; the line below then shows no text.
  const [selected, setSelected] = useState('');

  // Stored text passes through asDifficulty first, so a missing or unknown value ends as empty and
  // never reaches the screen.
  useEffect(
    () => void kept('selectedDifficulty').then((stored) => setSelected(asDifficulty(stored) ?? '')),
    [],
  );

  // The write is not awaited, so the game opens at once. The state is set as well because this
  // screen stays mounted beneath the game, and the effect would not read the store again on
  // return.
  const handlePress = (difficulty: Difficulty) => {
    void keep('selectedDifficulty', difficulty);
    setSelected(difficulty);
    navigation.navigate('SlidingPuzzleGame', { difficulty });
  };

  return (
    <SafeAreaView style={styles.page}>
      <GameGround />
      <Pressable
        role="button"
        aria-label={spoken('Back')}
        style={styles.back}
        onPress={() => navigation.goBack()}
      >
        <Image source={pictures.arrow_left} style={styles.arrow} />
      </Pressable>
      <ScrollView contentContainerStyle={styles.content}>
        <PictureFan />
        <View style={styles.choices}>
          {choices.map(([label, difficulty]) => (
            <GradientButton
              key={difficulty}
              title={label}
              style={styles.choice}
              textStyle={styles.choiceText}
              onPress={() => handlePress(difficulty)}
            />
          ))}
        </View>
      </ScrollView>
      <Text style={styles.selected}>{selected && `Selected Difficulty: ${selected}`}</Text>
    </SafeAreaView>
  );
}

/**
 * The hidden overflow cuts off the discs of GameGround that reach past the edges, and minHeight
 * keeps the bottom line's place while it is empty.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  back: { width: 48, height: 48, margin: 8, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 24, height: 24 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 44, paddingVertical: 24 },
  choices: { gap: 20 },
  choice: {
    width: 140,
    height: 60,
    justifyContent: 'center',
    marginVertical: 0,
    paddingHorizontal: 0,
    borderRadius: 30,
  },
  choiceText: { fontSize: 18 },
  selected: {
    minHeight: 22,
    marginBottom: 20,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 15,
    color: AppColors.DARL_GRAY,
  },
});
