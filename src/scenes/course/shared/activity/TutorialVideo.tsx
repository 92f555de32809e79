/*
 * Shows a tutorial video in a sliding modal panel with its title and a close button. The link is
 * checked before anything plays: a known problem takes the place of the player, while an error
 * from the player itself adds a message below it and leaves it mounted. The cross and the modal's
 * own way back both end in the caller's callback, since the panel is marked visible as long as it
 * is rendered and can't hide itself.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, hitSlop } from '@/theme';

import { tutorialProblem } from './tutorial';

interface Props {
  title: string;
  fontFamily: string;
  link: string;
  onClose(): void;
}

/** The video that shows how an activity is done. */
export function TutorialVideo({ title, fontFamily, link, onClose }: Props) {
  const spoken = useSpoken();
  const { width, height } = useWindowDimensions();
  // Set by the player's error and not set back here, so the message stays until the panel is
  // unmounted.
  const [failed, setFailed] = useState(false);
  // Worked out on each render, so it follows the link without state of its own. A Vimeo address
  // gives the "Only YouTube and Gumlet" text and no player is mounted; null lets the player
  // through.
  const problem = tutorialProblem(link);
  // A 16:9 picture in the width that the paddings leave: 12 of the veil and 8 of the panel on both
  // sides make the 40. On a window 390 wide that is 350 * 9 / 16 = 196.875. The problem box takes
  // the same height, so the panel keeps its size either way. Change the paddings and this number
  // together.
  const screen = { height: ((width - 40) * 9) / 16 };

  return (
    <ModalLayer label={title} visible onBack={onClose} animation="slide">
      <View style={styles.veil}>
        <View style={[styles.panel, { maxHeight: height * 0.9 }]}>
          <View style={styles.head}>
            <Text style={[styles.title, { fontFamily }]} numberOfLines={1} role="heading">
              {title}
            </Text>
            <Pressable
              role="button"
              aria-label={spoken('Close')}
              hitSlop={hitSlop()}
              style={styles.close}
              onPress={onClose}
            >
              <Text style={styles.cross}>✕</Text>
            </Pressable>
          </View>
          {problem ? (
            <View style={[styles.problem, screen]}>
              <Text style={styles.message} role="alert">
                {problem}
              </Text>
            </View>
          ) : (
            <LinkPlayer link={link} autoPlay height={screen.height} onError={() => setFailed(true)} />
          )}
          {failed && (
            <Text style={styles.message} role="alert">
              There was a problem playing the video. Please try again.
            </Text>
          )}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'center', padding: 12, backgroundColor: '#0000008c' },
  panel: { gap: 8, padding: 8, paddingTop: 4, borderRadius: 16, backgroundColor: AppColors.white_pure },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 26, color: AppColors.DARL_GRAY },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 18, color: AppColors.LIGHT_GRAY },
  problem: { justifyContent: 'center', borderRadius: 10, backgroundColor: '#FDECEC' },
  message: {
    padding: 10,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.ERROR_COLOR,
  },
});
