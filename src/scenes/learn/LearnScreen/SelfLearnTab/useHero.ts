import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import type { AboutMediaItem } from '@/domain/records/content';
import { videoLink } from '@/domain/videoLink';

/** Its page doesn't tell when it plays. */
const vimeoCountsAfter = 800;

interface Playing {
  place: number;
  /** She started it; the first one starts by itself. */
  byHer: boolean;
}

export const videoOf = (item: AboutMediaItem | undefined) => videoLink(item?.video_url, true);

/** The film in the large box. The first starts as soon as the list is there; none plays on when she leaves the tab. */
export function useHero(videos: AboutMediaItem[], onWatched: (place: number) => void) {
  const [current, setCurrent] = useState(0);
  const [started, setStarted] = useState<number[]>([0]);
  const [chosen, setChosen] = useState<Playing | null>();
  const playing = chosen === undefined ? videoOf(videos[0]) && { place: 0, byHer: false } : chosen;

  const startHeroPlayback = (place: number) => {
    if (!videos[place]) return;
    setCurrent(place);
    if (!videoOf(videos[place])) return fireSnackbar('Unsupported video type');
    setStarted([...started, place]);
    setChosen({ place, byHer: true });
  };
  const stop = () => setChosen(null);

  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? () => setChosen(null) : undefined), [isFocused]);

  const watched = useEffectEvent(onWatched);
  const vimeo = playing?.byHer && videoOf(videos[playing.place])?.kind === 'vimeo' ? playing.place : null;
  useEffect(() => {
    if (vimeo === null) return;
    const timer = setTimeout(() => watched(vimeo), vimeoCountsAfter);
    return () => clearTimeout(timer);
  }, [vimeo]);

  return { current, started, playing: playing?.place ?? null, startHeroPlayback, stop };
}
