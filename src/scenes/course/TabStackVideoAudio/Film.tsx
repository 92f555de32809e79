/*
 * Shows the day's video with its like switch, text and poll, and puts another in its place when
 * the player reports an error. Film keeps the replacement and the count of failures, while
 * FilmPage draws the first entry of the nearest ActivityProvider. A replacement is shown by
 * wrapping the same page in a second provider, so the like, the text and the poll all follow the
 * new video. An error leads through replace and askAnother to setOther; a video that starts to
 * play resets the count.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { randomVideoYoutube } from '@/api';
import HeartFilledIcon from '@/components/illustrations/HeartFilledIcon';
import HeartOutlineIcon from '@/components/illustrations/HeartOutlineIcon';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { readUser } from '@/core/session/user';
import { asLanguage } from '@/domain/language';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { ActivityDetailItem } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import { isOn } from '@/domain/records/values';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { osName } from '@/platform/device';
import { AppColors, facesOf } from '@/theme';

import { ActivityProvider, useActivity } from '../shared/activity/ActivityProvider';
import { OpinionPoll } from '../shared/activity/OpinionPoll';

/** So many others in a row are tried in place of a video that can't be played. */
const mostOthers = 3;

/**
 * A rejected request and a status other than 200 both end as an empty list, so the caller needs to
 * check nothing but the length. Without a stored token an empty one is sent.
 */
async function askAnother({ user_key, current_day, module_key }: ModuleLaunchParams) {
  const token = (await readUser())?.token ?? '';
  const answer = await randomVideoYoutube(user_key, current_day, module_key, token).catch(() => null);
  return answer?.status === 200 ? listOf(answer.data) : [];
}

/** The day's video, or another one where its service refuses to play it. */
export function Film() {
  const { launch } = useActivity();
  // Empty as long as the day's own video is the one to show.
  const [other, setOther] = useState<ActivityDetailItem[]>([]);
  // A ref, because counting should not redraw the page and a late error must see the current
  // number.
  const failures = useRef(0);
  useEffect(() => void analyticsForScreen('videotab', 'videotab', osName), []);

  const replace = async () => {
    // Counted before the comparison: with a limit of 3, the first three errors ask for another
    // video and the fourth stops here, leaving the last one in place. A request that brings
    // nothing uses up a try too.
    if (++failures.current > mostOthers) return;
    const next = await askAnother(launch);
    if (next.length > 0) setOther(next);
  };
  // Playing sets the count back to 0, so the limit holds for failures in a row and not for the
  // whole visit.
  const player = { onPlaying: () => void (failures.current = 0), onRefused: () => void replace() };

  if (other.length === 0) return <FilmPage {...player} />;
  // The key changes with the video, which makes React mount a new provider and page, so no state
  // of the refused video is carried over.
  return (
    <ActivityProvider key={String(other[0]?.key)} launch={launch} entries={other}>
      <FilmPage {...player} />
    </ActivityProvider>
  );
}

function FilmPage({ onPlaying, onRefused }: { onPlaying(): void; onRefused(): void }) {
  const { launch, entries, like } = useActivity();
  const isFocused = useIsFocused();
  const { w400, w700 } = facesOf(asLanguage(launch.user_lang));
  // The page works with the first entry alone and draws nothing without one.
  const [film] = entries;
  if (!film) return null;

  // The heart keeps no state here; it changes when the entry's is_love_it does.
  const isLiked = isOn(film.is_love_it);
  const Heart = isLiked ? HeartFilledIcon : HeartOutlineIcon;
  // The player is mounted only while the tab is focused, so leaving the tab removes it; the text
  // below stays.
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
          <Pressable
            role="switch"
            aria-label="Like"
            aria-checked={isLiked}
            onPress={() => void like(film)}
            style={styles.heart}
          >
            <Heart width={30} height={30} />
          </Pressable>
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

/**
 * The 30-wide heart is centred in a 44-wide press area, which leaves 7 on each side. The margin of
 * -7 takes that back, so the heart itself lines up with the title below.
 */
const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heart: { width: 44, height: 44, marginLeft: -7, alignItems: 'center', justifyContent: 'center' },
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
