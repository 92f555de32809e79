/*
 * Shows a tab's pictures as pages that can be enlarged, with a button that opens the day's video
 * above them. The button and the player take turns: isPlaying decides which of them is drawn, and
 * opening the player also scrolls the page to it. The two tabs are tied together through EventBus:
 * a tab sends its own name when it gains focus and listens for the other's name to stop its own
 * video. A tab that stays mounted in the background thus drops its player.
 */
import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { PlayCircleIcon } from '@/components/illustrations/PlayCircleIcon';
import { useScrollPageTo } from '@/components/pages/PageContent';
import { Pager } from '@/components/pages/Pager';
import { Zoomable } from '@/components/pictures/Zoomable';
import { Text } from '@/components/Text';
import { EventBus } from '@/core/events';
import { videoLink } from '@/domain/videoLink';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { AppColors, AppFonts, height_layout, screenWidth, width_layout } from '@/theme';

interface Props {
  /**
   * These names are also the event names on the bus and the start of each picture's label, so
   * sender and listener have to keep the same spelling.
   */
  tab: 'Shloka' | 'Duzir';
  pictures: string[];
  /** The day's video. */
  link?: string | null;
}

/** Pages to read side by side, to be enlarged, with a video that explains them. */
export function PicturePages({ tab, pictures, link }: Props) {
  const other = tab === 'Shloka' ? 'Duzir' : 'Shloka';
  const [shown, setShown] = useState(0);
  // Reported by the Zoomable around a page and handed to the Pager as isStill, so the Pager knows
  // when a page is enlarged.
  const [isLarge, setLarge] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  const player = useRef<View>(null);
  const scrollPageTo = useScrollPageTo();

  // The tab that comes to the front ends the other's video.
  useEffect(() => EventBus.on(other, () => setPlaying(false)), [other]);
  // useFocusEffect runs again whenever its callback changes while the screen is focused.
  // useCallback keeps the same function for a given tab, so the event is not sent on every render.
  useFocusEffect(useCallback(() => EventBus.emit(tab, { isStop: 'yes' }), [tab]));

  // As an effect event it uses the latest scrollPageTo without being a dependency, so a new
  // function from that hook does not scroll the page again in the middle of a video.
  const showPlayer = useEffectEvent(() => scrollPageTo(player.current, 0));
  // The scroll has to wait for an effect: when the button is pressed the player's view is not
  // mounted yet, and player.current would still be null.
  useEffect(() => {
    if (isPlaying) showPlayer();
  }, [isPlaying]);

  // Stands below the hooks because their number must stay the same when pictures arrive later.
  // Without pictures the video is not offered either.
  if (pictures.length === 0) return <Text style={styles.none}>Data Not Available</Text>;
  return (
    <View>
      {isPlaying && (
        <View ref={player} style={styles.player}>
          <LinkPlayer link={link} share={0.26} />
        </View>
      )}
      {!isPlaying && videoLink(link) && <PlayNow onPress={() => setPlaying(true)} />}
      <Pager key={pictures.length} page={shown} onPage={setShown} isStill={isLarge}>
        {pictures.map((uri, place) => (
          <Zoomable key={place} onZoom={setLarge}>
            <Image
              source={{ uri }}
              aria-label={`${tab} ${place + 1}`}
              style={styles.picture}
              resizeMode="stretch"
            />
          </Zoomable>
        ))}
      </Pager>
    </View>
  );
}

/**
 * Drawn only while no video is open and videoLink finds something to play in the link.
 */
function PlayNow({ onPress }: { onPress(): void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.play}>
      <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.pill}>
        <PlayCircleIcon width={19} height={19} />
        <Text style={styles.label}>Play now</Text>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * Each page gets the same box, as wide as the screen; "stretch" fills it whatever the picture's
 * own proportions are.
 */
const styles = StyleSheet.create({
  none: {
    paddingVertical: 60,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 15,
    color: AppColors.LIGHT_GRAY,
  },
  player: { marginBottom: 12 },
  picture: { width: screenWidth, height: height_layout(70) },
  play: { alignSelf: 'center', marginBottom: 10 },
  pill: {
    minWidth: width_layout(33),
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  label: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: AppColors.white_pure },
});
