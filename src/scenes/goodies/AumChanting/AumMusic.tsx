/*
 * Plays a looping chant for a set number of minutes, with one button to start and stop it. The
 * phase drives everything: a press leads from idle to starting, a timer soon after to chanting,
 * and the end of the time or another press back to idle. Sound, rings, card and button follow that
 * phase, and `endsAt` holds the end by the clock for when the timer comes late.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';

import { chants } from '@/assets/chants';
import { move, useValue } from '@/components/motion/motion';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { useSound } from '@/lib/useSound';
import { AppColors, scaleSize } from '@/theme';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

import { RingBorder } from './RingBorder';
import { isSpeed } from './speeds';

interface Props {
  /** In minutes. */
  selectedTime: number;
  selectedSpeed: string;
}

/**
 * Degrees run clockwise from the right, as y grows downwards: A stands at the top, U at the lower
 * right and M at the lower left.
 */
const letters = [
  { letter: 'A', angle: -90 },
  { letter: 'U', angle: 30 },
  { letter: 'M', angle: 150 },
];

/** The disc with its button: chants until the time is up. Another time or speed is another disc. */
export function AumMusic({ selectedTime, selectedSpeed }: Props) {
  // With an unknown speed there is neither sound nor rings, but the phases and the timer run as
  // usual.
  const speed = isSpeed(selectedSpeed) ? selectedSpeed : null;
  const sound = useSound(speed && chants[speed], { loop: true, title: 'Om' });
  const [phase, setPhase] = useState<'idle' | 'starting' | 'chanting'>('idle');
  const isIdle = phase === 'idle';
  // Only the rings heed this; the phase and its timers go on while another screen is in front.
  const isFocused = useIsFocused();
  // The card comes in softly, also when another time or speed has been chosen.
  const progress = useValue(1);

  // At 0 the card is fully seen and the button has its own size; at 1 the card is gone and the
  // button is 1.2 times as large. The cleanup halts a move under way, so a quick second press does
  // not set two against each other.
  useEffect(() => {
    const moving = move(progress, isIdle ? 0 : 1, 1000, Easing.linear);
    moving.start();
    return () => moving.stop();
  }, [progress, isIdle]);

  const endsAt = useRef(0);
  // Sets the end before the phase, because the check against the clock runs as soon as the phase
  // is chanting and would take the first 0 for a time long past. Three minutes make 180,000 ms.
  const begin = useEffectEvent(() => {
    endsAt.current = Date.now() + selectedTime * 60_000;
    setPhase('chanting');
    if (speed) sound.play();
  });
  // Serves the button, the timer and the check against the clock. A press during the short wait
  // comes here too, and as the phase changes, the waiting timer is cleared before it can begin the
  // chant.
  const end = () => {
    setPhase('idle');
    sound.stop();
  };
  const timeIsUp = useEffectEvent(end);
  // One timer at a time: each change of phase clears the last one, so an old end cannot cut a new
  // chant short.
  useEffect(() => {
    if (phase === 'idle') return;
    const timer =
      phase === 'starting'
        ? setTimeout(() => begin(), 300)
        : setTimeout(() => timeIsUp(), selectedTime * 60_000);
    return () => clearTimeout(timer);
  }, [phase, selectedTime]);
  // Behind other apps the phone stops the timers, but the sound goes on telling how far it has come.
  useEffect(() => {
    // Each new position of the sound runs this again, so a chant whose timer was held up ends at
    // the first position told after its time. The phase is idle from then on, and the late timer
    // is cleared.
    if (phase === 'chanting' && Date.now() >= endsAt.current) timeIsUp();
  }, [phase, sound.position]);

  // The order makes the layers: the card lies lowest, the rings over it and the button on top.
  return (
    <View style={sheet.aumMusicContainer2}>
      <Beneath>
        <Animated.View
          style={[
            sheet.aumMusicContainer,
            styles.card,
            { opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) },
          ]}
        >
          <View style={styles.anchor}>
            <Beneath>
              <View style={sheet.dummyCircle} />
            </Beneath>
            <View style={sheet.overlayCircle} />
            <Dashes isTurning={isIdle} />
            {letters.map(({ letter, angle }) => (
              <Letter key={letter} letter={letter} angle={angle} />
            ))}
          </View>
        </Animated.View>
      </Beneath>
      {isFocused && phase === 'chanting' && speed && <RingBorder speed={speed} />}
      <Animated.View
        style={{
          transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 1.2] }) }],
        }}
      >
        <Pressable
          role="button"
          style={[
            sheet.aumMusicButton,
            { backgroundColor: isIdle ? AppColors.GOODIES_AUM_ORANGE : AppColors.LIGHT_GRAY },
          ]}
          onPress={isIdle ? () => setPhase('starting') : end}
        >
          <Text style={sheet.aumMusicText}>{isIdle ? 'Start' : 'Stop'}</Text>
        </Pressable>
      </Animated.View>
    </View>
  );
}

/** Android draws what is lifted over everything beside it, whatever comes later: here it stays beneath. */
const Beneath = ({ children }: { children: ReactNode }) => (
  <View collapsable={false} style={StyleSheet.absoluteFill}>
    {children}
  </View>
);

/** A dashed ring that turns around the button. */
function Dashes({ isTurning }: { isTurning: boolean }) {
  // Turns only while idle, as the card that holds it is faded out otherwise.
  return <Repeating duration={10_000} rotate={[0, 360]} isOn={isTurning} style={styles.dashes} />;
}

/** On the band between the two discs. */
function Letter({ letter, angle }: { letter: string; angle: number }) {
  // `Math.cos` and `Math.sin` take radians. At 30 degrees the letter moves about 0.87 of the
  // scaled 105 to the right and half of it down.
  const radians = (angle * Math.PI) / 180;
  const transform = [
    { translateX: Math.cos(radians) * scaleSize(105) },
    { translateY: Math.sin(radians) * scaleSize(105) },
  ];
  return <Text style={[sheet.aumTitleText, { transform }]}>{letter}</Text>;
}

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill },
  anchor: { width: scaleSize(60), height: scaleSize(60), alignItems: 'center', justifyContent: 'center' },
  dashes: {
    position: 'absolute',
    width: scaleSize(80),
    height: scaleSize(80),
    borderRadius: scaleSize(40),
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: AppColors.GOODIES_AUM_ORANGE,
  },
});
