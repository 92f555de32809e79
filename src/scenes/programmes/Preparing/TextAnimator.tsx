/*
 * A chain of animations in which the end of each starts the next: the heading arrives, the lines
 * take turns, the success animation shows, and onFinish is called. The index current and the flag
 * isEnding hold the position in that chain. Line runs one step and reports back through onEnd;
 * changing its key is what starts the following one.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { move, useMotion, useValue } from '@/components/motion/motion';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text, type TextProps } from '@/components/Text';
import { AppColors, AppFonts, height_layout, normalize, width_layout } from '@/theme';
import { HomeStyle as sheet } from '@/theme/sheets/HomeStyle';

interface Props {
  /** Cut into lines at every full stop. */
  content: string;
  headingText: string;
  textStyle: TextProps['style'];
  /** In milliseconds: until a line has come in, until the heading has, and how long a line stands. */
  duration: number;
  headingDuration: number;
  pause: number;
  /** The lines wait for as long as it is true. */
  isHeld?: boolean;
  /**
   * Called once the success animation has had its 500 ms, not right after the last line.
   */
  onFinish(): void;
}

/** A greeting, then one line after another in the same place. */
export function TextAnimator({
  content,
  headingText,
  textStyle,
  duration,
  headingDuration,
  pause,
  isHeld = false,
  onFinish,
}: Props) {
  // Only the outer spaces are trimmed. 'One. Two.' gives 'One', ' Two' and an empty piece after
  // the closing stop, which takes a turn of full length like the others.
  const lines = content.trim().split('.');
  /** -1 until the heading has arrived. */
  const [current, setCurrent] = useState(-1);
  // Also the key of the step animation, so the switch to 'success' mounts a new one that plays
  // from its start.
  const [isEnding, setEnding] = useState(false);
  const arrival = useValue(0);
  useMotion(
    true,
    () => move(arrival, 1, headingDuration),
    () => setCurrent(0),
  );
  useMotion(isEnding, () => Animated.delay(500), onFinish);

  // With three lines current goes 0, 1, 2; then 2 + 1 is not below 3 and the ending begins.
  // current stays at 2, so the last line remains in place during it.
  const next = () => (current + 1 < lines.length ? setCurrent(current + 1) : setEnding(true));
  // The heading rises by 350 while it fades in, both driven by arrival.
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [350, 0] });

  return (
    <View style={styles.place}>
      <View style={sheet.generatingActivityLottie}>
        <NamedAnimation name="preparing" autoPlay style={styles.top} />
      </View>
      <Animated.View style={{ opacity: arrival, transform: [{ translateY }] }}>
        <Text role="heading" style={styles.heading}>
          {`Hey Mom,\n${headingText}`}
        </Text>
      </Animated.View>
      <View style={styles.column}>
        <View style={[sheet.progressCircleInter, styles.progress]}>
          {current >= 0 && (
            <NamedAnimation
              key={String(isEnding)}
              name={isEnding ? 'success' : 'preparing_steps'}
              autoPlay
              style={styles.fill}
            />
          )}
        </View>
        <View style={styles.line}>
          {current >= 0 && !isHeld && (
            <Line
              key={current}
              text={lines[current] ?? ''}
              style={textStyle}
              duration={duration}
              pause={pause}
              onEnd={next}
            />
          )}
        </View>
      </View>
    </View>
  );
}

interface LineProps {
  text: string;
  style: TextProps['style'];
  duration: number;
  pause: number;
  onEnd(): void;
}

/**
 * Mounted anew for each index, so value starts at 0 every time. If isHeld turns true midway the
 * line is removed, and on release the same line begins again.
 */
function Line({ text, style, duration, pause, onEnd }: LineProps) {
  const value = useValue(0);
  // The pause is part of the sequence, so onEnd comes after the line has been readable for that
  // long.
  useMotion(true, () => Animated.sequence([move(value, 1, duration), Animated.delay(pause)]), onEnd);
  return (
    <Animated.View style={{ opacity: value, transform: [{ translateY: Animated.multiply(value, -5) }] }}>
      <Text role="status" style={[style, { margin: 2 }]}>
        {text}
      </Text>
    </Animated.View>
  );
}

/**
 * The minimum height of a line keeps its place reserved while none is shown.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', alignItems: 'center' },
  top: { height: height_layout(25), width: width_layout(50) },
  heading: {
    marginTop: 10,
    marginHorizontal: 16,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: normalize(19),
    lineHeight: 35,
    textAlign: 'center',
    color: AppColors.BLACK,
  },
  column: { alignItems: 'center', marginTop: 20 },
  progress: { height: height_layout(22), width: width_layout(55) },
  fill: { width: '80%', height: '80%' },
  line: { minHeight: 70, marginTop: 10, paddingHorizontal: 16 },
});
