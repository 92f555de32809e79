import {
  setAudioModeAsync,
  useAudioPlayer,
  useAudioPlayerStatus,
  type AudioPlayer,
  type AudioSource,
} from 'expo-audio';
import { useEffect, useEffectEvent } from 'react';

export interface Sound {
  isLoading: boolean;
  isPlaying: boolean;
  /** In seconds. */
  position: number;
  /** 0 until it is known. */
  duration: number;
  play: () => void;
  pause: () => void;
  /** The next play starts at the beginning. */
  stop: () => void;
  toggle: () => void;
}

function setLoop(player: AudioPlayer, loop: boolean) {
  player.loop = loop;
}

/**
 * The one sound of a screen: a file of the app or an address, null for none. It plays on in the background and ends
 * with the screen. A play after a failed load tries again.
 */
export function useSound(source: AudioSource, { loop = false, title = '' } = {}): Sound {
  const player = useAudioPlayer(source, { updateInterval: 250 });
  const status = useAudioPlayerStatus(player);
  const { playing, playbackState, didJustFinish } = status;
  // The phone names the error once and is idle from then on.
  const hasFailed = Boolean(status.error) || playbackState === 'idle';

  useEffect(() => {
    const mode = {
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
    } as const;
    setAudioModeAsync(mode).catch(() => undefined);
  }, []);

  useEffect(() => setLoop(player, loop), [player, loop]);

  const stop = () => {
    player.pause();
    void player.seekTo(0);
  };
  const rewind = useEffectEvent(stop);
  useEffect(() => {
    if (didJustFinish && !loop) rewind();
  }, [didJustFinish, loop]);

  const play = () => {
    if (hasFailed) player.replace(source);
    // The phone ends a sound in the background after some minutes unless its controls show it.
    player.setActiveForLockScreen(true, { title });
    player.play();
  };

  return {
    isLoading: playbackState === 'buffering' && !playing,
    isPlaying: playing && !didJustFinish,
    position: didJustFinish ? 0 : status.currentTime,
    duration: status.duration,
    play,
    pause: () => player.pause(),
    stop,
    toggle: () => (playing ? player.pause() : play()),
  };
}
