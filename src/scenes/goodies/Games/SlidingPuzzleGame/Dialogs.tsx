/*
 * Holds the four boxes that can appear over the sliding puzzle: help, hint, time up and win. Each
 * wraps its content in GameDialog and passes visible and onDismiss through, so the game's screen
 * decides when a box is open. Giving answers replaces the close mark with buttons.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import { minutesAndSeconds } from '@/domain/clock';
import { AppColors, AppFonts } from '@/theme';

import { GameDialog } from './GameDialog';
import { imageSets, type ImageSet } from './imageSets';
import { TileFace } from './TileFace';

interface Shown {
  visible: boolean;
  onDismiss(): void;
}

const rules = [
  '1. Objective: Arrange tiles in order from 1 to 15.',
  '2. Move Tiles: Tap tiles next to the empty space to move them.',
  '3. Hint: Use the Hint Image for reference.',
  '4. Win: Arrange all tiles correctly to win!',
  '5. Modes: Switch between number and image modes after each game.',
];

export const HelpDialog = (props: Shown) => (
  <GameDialog {...props} title="How to play">
    <View style={styles.rules}>
      {rules.map((rule) => (
        <Text key={rule} style={styles.text}>
          {rule}
        </Text>
      ))}
    </View>
    <Text style={[styles.text, styles.wish]}>&quot;Enjoy and challenge yourself!&quot;</Text>
  </GameDialog>
);

const hintSize = 250;
/**
 * The tiles 1 to 15 in solved order; the sixteenth place stays free.
 */
const tiles = Array.from({ length: 15 }, (_, index) => index + 1);

/**
 * A set with a picture shows it whole; the default set has null and shows the numbered tiles
 * instead. Each tile is 250 / 4 - 4 = 58.5 wide, so four with three gaps of 4 take 246 of 250 and
 * the fifth wraps.
 */
export function HintDialog({ set, ...props }: Shown & { set: ImageSet }) {
  const picture = imageSets[set];
  return (
    <GameDialog {...props} title="Hint Image">
      {picture ? (
        <Image source={pictures[picture]} style={styles.hint} />
      ) : (
        <View style={[styles.hint, styles.numbers]}>
          {tiles.map((tile) => (
            <TileFace key={tile} tile={tile} set={set} size={hintSize / 4 - 4} />
          ))}
        </View>
      )}
    </GameDialog>
  );
}

/**
 * OK and the back button both end in onDismiss; a tap beside the box does nothing, as isFirm is
 * set.
 */
export const TimeUpDialog = (props: Shown) => (
  <GameDialog {...props} isFirm title="Time Up!" answers={[{ label: 'OK', onPress: props.onDismiss }]}>
    <Text style={styles.text}>You ran out of time!</Text>
  </GameDialog>
);

/**
 * Play Again and Return menu have their own callbacks and do not call onDismiss, so returnPlay and
 * backhome must see to the box's closing themselves.
 */
interface WinProps extends Shown {
  moves: number;
  timeLeft: number;
  returnPlay(): void;
  backhome(): void;
}

export const WinDialog = ({ moves, timeLeft, returnPlay, backhome, ...props }: WinProps) => (
  <GameDialog
    {...props}
    title="Congratulations! 🥳🥳"
    answers={[
      { label: 'Play Again', onPress: returnPlay },
      { label: 'Return menu', onPress: backhome },
    ]}
    crown={
      <View style={styles.celebration} aria-hidden>
        <NamedAnimation name="celebration" autoPlay style={styles.animation} />
      </View>
    }
  >
    <Text style={styles.text}>
      You have completed the puzzle in {moves} moves and {minutesAndSeconds(timeLeft)} seconds!
    </Text>
  </GameDialog>
);

/**
 * The animation lies over the box, and without pointerEvents "none" it could catch taps meant for
 * what is beneath it.
 */
const styles = StyleSheet.create({
  rules: { gap: 8 },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    lineHeight: 23,
    color: AppColors.DARL_GRAY,
  },
  wish: { fontFamily: AppFonts.FONT_FAMILY_EN_500, textAlign: 'center' },
  hint: { width: hintSize, height: hintSize, borderRadius: 12 },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  celebration: { position: 'absolute', alignSelf: 'center', bottom: '70%', pointerEvents: 'none' },
  animation: { width: 350, height: 400 },
});
