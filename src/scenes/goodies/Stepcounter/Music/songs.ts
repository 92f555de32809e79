import { music } from '@/assets/music';
import { pictures } from '@/assets/pictures';
import { LiveValue, useLive } from '@/lib/liveValue';

const track = (id: number, title: string, artist = 'Month 1') => ({
  id: String(id),
  title,
  artist,
  poster: pictures.musicposter,
  url: music[id - 1],
});
export type Track = ReturnType<typeof track>;

/** Music to walk to. It is prepared, but nothing plays it yet. */
export const songs: Track[] = [
  track(1, 'Shudhdh Kalyan1'),
  track(2, 'Shudhdh Kalyan2', 'Month 2 '),
  track(4, 'Yaman4'),
  track(5, 'Yaman5'),
  track(6, 'Yaman6'),
];

const player = new LiveValue<{ currentTrack: Track | null }>({ currentTrack: null });

export const useCurrentTrack = () => useLive(player).currentTrack;

/** Beyond either end of the list there is no track, and the current one stays. */
export function setCurrentTrack(currentTrack: Track | undefined) {
  if (currentTrack) player.set({ currentTrack });
}
