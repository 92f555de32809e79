/*
 * Shows the first of the day's video entries in a player and swaps in a random one when the player
 * reports an error. VideoScreen passes a failed load to Unready. Otherwise Film stays mounted and
 * counts refusals, while FilmPage draws whatever entries the nearest ActivityProvider holds. Until
 * a replacement has arrived that is the provider around the tab. After that, Film wraps FilmPage
 * in a provider of its own with the same launch, so likes and opinions go to the video on screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { randomVideoYoutube } from '@/api';
import { LikeHeart } from '@/components/LikeHeart';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import type { Loaded } from '@/core/useAnswer';
import { asLanguage } from '@/domain/language';
import { isOn } from '@/domain/records/values';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { AppColors, facesOf } from '@/theme';

import { ActivityProvider, useActivity } from '../shared/activity/ActivityProvider';
import { OpinionPoll } from '../shared/activity/OpinionPoll';
import { useScreenView } from '../shared/activity/useScreenView';

/** So many others in a row are tried in place of a video that can't be played. */
const mostOthers = 3;

/** The tab of the day's video, which the activity around it loads. */
export function VideoScreen({ content }: { content: Pick<Loaded<unknown>, 'state' | 'retry'> }) {
  useScreenView('videotab');
  return content.state === 'failed' ? <Unready of={content} /> : <Film />;
}

/** The day's video, or another one where its service refuses to play it. */
function Film() {
  const { launch } = useActivity();
  // Not wanted at the start: the replacement is asked for through `retry`, either from a refused
  // video or from the button of the failure page.
  const other = useDayContent(launch, randomVideoYoutube, { isWanted: false, alsoOffline: false });
  const [hasGivenUp, setGivenUp] = useState(false);
  // A ref, because counting a refusal changes nothing on screen and needs no render.
  const refusals = useRef(0);

  const player = {
    // A video that plays ends the row, so only refusals without a playing video between them add
    // up.
    onPlaying: () => void (refusals.current = 0),
    // The count rises before it is compared: refusals 1, 2 and 3 each ask for another video, and
    // the 4th (4 > 3) gives up. That makes the day's video and three others.
    onRefused: () => (++refusals.current > mostOthers ? setGivenUp(true) : void other.retry()),
  };
  const retry = async () => {
    // Without this the count would still stand above the limit, and the next refusal would give up
    // at once.
    refusals.current = 0;
    await other.retry();
    // Cleared after the new answer, so that the refused video isn't mounted again while the
    // request runs.
    setGivenUp(false);
  };

  // Being offline doesn't lead to the failure page: the video that was there stays in place.
  if (hasGivenUp || (other.failure && other.failure.why !== 'offline')) {
    return (
      <Unready of={{ state: other.isAsking ? 'loading' : 'failed', retry }} isSection={other.isAsking} />
    );
  }
  if (!other.value) return <FilmPage {...player} />;
  // The key changes with the replacement's first entry, so the provider and the player below it
  // are mounted afresh and no change made to the previous video is carried over.
  return (
    <ActivityProvider key={String(other.items[0]?.key)} launch={launch} content={other}>
      <FilmPage {...player} />
    </ActivityProvider>
  );
}

function FilmPage({ onPlaying, onRefused }: { onPlaying(): void; onRefused(): void }) {
  const { launch, entries, like } = useActivity();
  // Leaving the tab unmounts the player, so a video doesn't play on behind another tab; coming
  // back mounts a new one.
  const isFocused = useIsFocused();
  const { w400, w700 } = facesOf(asLanguage(launch.user_lang));
  const [film] = entries;
  // Entries are empty while the content loads, and the page then stays blank.
  if (!film) return null;

  return (
    <View>
      {isFocused && (
        <LinkPlayer
          link={film.file_url}
          share={0.28}
          onState={(state) => state === 'playing' && onPlaying()}
          onError={onRefused}
        />
      )}
      <View style={styles.text}>
        <View style={styles.row}>
          <LikeHeart isLiked={isOn(film.is_love_it)} style={styles.heart} onPress={() => void like(film)} />
          {!!film.duration && <Text style={[styles.duration, { fontFamily: w400 }]}>{film.duration}</Text>}
        </View>
        <Text style={[styles.title, { fontFamily: w700 }]} role="heading">
          {film.title}
        </Text>
        {!!film.description && <CustomWebView html={film.description} />}
        <OpinionPoll entry={film} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heart: { marginLeft: -7 },
  duration: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: AppColors.accent11,
    fontSize: 13,
    lineHeight: 20,
    color: AppColors.textColorS,
  },
  title: { marginTop: 4, fontSize: 18, lineHeight: 28, color: AppColors.DARL_GRAY },
});
