/*
 * Shows a card with two faces that turns over on a press and twice by itself. isTurned says which
 * face should be up, and an effect moves one angle between 0 and 180 to match it. Both faces stay
 * mounted and derive their own rotation from that angle.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { move, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import { AppColors, scale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

/** When it turns by itself: to its back, and to its front again. */
const turnsAt = [5000, 10_000];

/** The day's focus and, on its back, the baby of the day. Its words are samples, so the home screen doesn't show it. */
export function FocusCard() {
  const [isTurned, setTurned] = useState(false);
  const angle = useValue(0);

  useEffect(() => {
    // The timers toggle instead of naming a side, and need the updater form: the effect runs once
    // and would otherwise see the first isTurned both times. If she presses at 3 seconds, the card
    // turns to its back, at 5 to its front and at 10 to its back again.
    const timers = turnsAt.map((time) => setTimeout(() => setTurned((turned) => !turned), time));
    return () => timers.forEach(clearTimeout);
  }, []);
  // Half a turn takes 600 ms; a press during it stops that motion before the opposite one starts.
  useEffect(() => {
    const motion = move(angle, isTurned ? 180 : 0, 600);
    motion.start();
    return () => motion.stop();
  }, [angle, isTurned]);

  return (
    <Pressable role="button" style={styles.flipCardContainer} onPress={() => setTurned(!isTurned)}>
      <Face angle={angle} isShown={!isTurned} picture={pictures.ic_inter_archer}>
        <Text style={styles.flipCardTitle}>{"Today's Focus"}</Text>
        <Text style={styles.flipCardSubtitle}>Brain Development • 12 activities</Text>
        <View style={styles.cardBottomRow}>
          <View style={styles.syncIconContainer}>
            <LineIcon name="loop" size={scale(10)} strokeWidth={3} color={AppColors.white_pure} />
          </View>
          <Text style={styles.newContentText}>New content in 13h 15m</Text>
        </View>
      </Face>
      <Face isBack angle={angle} isShown={isTurned} picture={pictures.baby_one}>
        <View style={styles.cardRow}>
          <Text style={styles.flipCardTitle}>Your Baby Today</Text>
          <View style={styles.badgeContainer}>
            <Text style={styles.badgeText}>Day 19</Text>
          </View>
        </View>
        <Text style={styles.flipCardSubtitle}>Size of raspberry • Brain forming</Text>
      </Face>
    </Pressable>
  );
}

interface FaceProps {
  /** Of the card: 0 shows its front, 180 its back. */
  angle: Animated.Value;
  isBack?: boolean;
  /**
   * Keeps the far face from screen readers. It changes with the state, so before the turn has
   * ended.
   */
  isShown: boolean;
  picture: ImageSourcePropType;
  children: ReactNode;
}

function Face({ angle, isBack, isShown, picture, children }: FaceProps) {
  // The back runs half a turn ahead. At an angle of 90 the faces stand at 90 and 270 degrees, both
  // edge-on; at 180 the back has reached 360 and faces her.
  const outputRange = isBack ? ['180deg', '360deg'] : ['0deg', '180deg'];
  const rotateY = angle.interpolate({ inputRange: [0, 180], outputRange });
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        styles.flipCard,
        isBack && styles.flipCardBack,
        { transform: [{ perspective: 1000 }, { rotateY }] },
      ]}
    >
      <View style={styles.cardRow}>
        <View style={styles.cardIconContainer}>
          <Image source={picture} style={own.picture} resizeMode="contain" />
        </View>
        <View style={styles.cardTextContainer}>{children}</View>
        <View style={styles.flipActionContainer}>
          <LineIcon name="loop" size={scale(20)} color={AppColors.THEME_PINK} />
        </View>
      </View>
    </Animated.View>
  );
}

const own = StyleSheet.create({ picture: { width: scale(32), height: scale(32) } });
