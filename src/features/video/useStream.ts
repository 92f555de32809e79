import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { AppState, Platform } from 'react-native';

import { positionKeys, positionRecord, startAt, storedPosition, type Policy } from '@/domain/playback';
import { keep, kept } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { isOnline, onConnectivity } from '@/platform/connectivity';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';
import type { VideoHandle, VideoViewProps } from '@/platform/VideoView';

import { playbackError } from './streamStart';

const OFFLINE = 'You are offline. Reconnecting…';
const retryAfter = [1500, 3000, 5000, 8000];
const seekAgainAfter = 1200;
const seeks = 4;
const writeEvery = 2000;
const nearEnd = 10;

export interface StreamOptions {
  uri: string;
  policy: Policy;
  /** Where the stream stands by its start time, in seconds. */
  clock: () => number | null;
  /** Where the player that handed it over would be now. */
  handed?: () => number;
  autoPlay?: boolean;
  /** Remembers where she was; a mini player only reads that. */
  keepsPosition?: boolean;
  /** Begins as if she had never seen it. */
  forgetsPosition?: boolean;
  /** Loads anew by itself after an error. */
  retries?: boolean;
  onPosition?: (position: number, duration: number) => void;
  onLoad?: () => void;
}

interface Loading {
  hasFrame: boolean;
  isBuffering: boolean;
  /** The position is where the stream was to begin. */
  isThere: boolean;
  /** All of these held once: from then on it plays. */
  hasBegun: boolean;
}

const fresh: Loading = { hasFrame: false, isBuffering: true, isThere: false, hasBegun: false };

const next = (state: Loading, change: Partial<Loading>): Loading => {
  const now = { ...state, ...change };
  return { ...now, hasBegun: now.hasBegun || (now.hasFrame && !now.isBuffering && now.isThere) };
};

/** A position beyond the target counts: the stream has gone on. */
const isAt = (position: number, target: number) => (target > 3 ? position >= target - 3 : position <= 3);

async function readPosition(uri: string): Promise<number | null> {
  for (const key of positionKeys(uri)) {
    const json = await kept(key);
    if (json.startsWith('{')) return storedPosition(json, Date.now());
  }
  return null;
}

/** On iOS what the player and the network say counts a moment later; a connection that is back by then was never lost. */
function useSettled() {
  const later = useLater();
  return (work: () => unknown) => (Platform.OS === 'ios' ? later(400, work) : void work());
}

/** Whether the phone is online, as far as it has said; the first word of it disturbs nobody. */
function useOnline(changed: (isNow: boolean) => void): boolean {
  const [online, setOnline] = useState(true);
  const known = useRef<boolean>(undefined);
  const settled = useSettled();
  const heard = useEffectEvent((isNow: boolean) => {
    const before = known.current;
    known.current = isNow;
    setOnline(isNow);
    if (before === undefined || before === isNow) return;
    if (isNow) changed(true);
    else settled(() => known.current || changed(false));
  });
  useEffect(() => onConnectivity((state) => heard(isOnline(state))), []);
  return online;
}

/** Plays a stream from where it is due: black and silent until the picture stands there. */
export function useStream({ uri, policy, keepsPosition = true, retries = true, ...options }: StreamOptions) {
  const video = useRef<VideoHandle>(null);
  const at = useRef({ position: 0, duration: 0, resume: null as number | null, writtenAt: 0, tries: 0 });
  const [load, setLoad] = useState(0);
  const [start, setStart] = useState<{ load: number; target: number }>();
  const [state, change] = useReducer(next, fresh);
  const [error, setError] = useState<{ text: string } | null>(null);
  const [isPaused, setPaused] = useState(options.autoPlay === false);
  const settled = useSettled();

  const [key] = positionKeys(uri);
  const forget = () => void (keepsPosition && quietly(() => LocalStore.remove(key)));
  const write = () => {
    const { position, duration } = at.current;
    if (!keepsPosition || position <= 0) return;
    at.current.writtenAt = Date.now();
    void keep(key, positionRecord(position, duration, Date.now()));
  };

  const reload = () => {
    at.current.resume = at.current.position || at.current.resume;
    at.current.position = 0;
    change(fresh);
    setLoad((last) => last + 1);
  };
  const retry = () => {
    at.current.tries = 0;
    setError(null);
    setPaused(false);
    reload();
  };

  const hold = (text: string) => {
    setError({ text });
    setPaused(true);
  };

  const loaded = async (duration: number) => {
    at.current.duration = duration;
    at.current.tries = 0;
    setError(null);
    if (options.autoPlay !== false) setPaused(false);
    options.onLoad?.();
    if (options.forgetsPosition && !load) await quietly(() => LocalStore.remove(key));
    const stored = at.current.resume ?? (policy === 'ignore-resume' ? null : await readPosition(uri));
    const target = startAt({ policy, clock: options.clock(), stored, handed: options.handed?.(), duration });
    if (!target) forget();
    setStart({ load, target });
  };

  const target = start?.load === load ? start.target : null;
  useEffect(() => {
    if (target === null || state.isThere) return;
    let left = seeks;
    const seek = () => {
      if (isAt(at.current.position, target) || left === 0) return change({ isThere: true });
      left -= 1;
      video.current?.seek(target);
    };
    seek();
    const timer = setInterval(seek, seekAgainAfter);
    return () => clearInterval(timer);
  }, [target, state.isThere]);

  const moved = (position: number) => {
    if (!Number.isFinite(position)) return;
    at.current.position = position;
    if (!state.isThere && target !== null && isAt(position, target)) change({ isThere: true });
    if (!state.hasBegun) return;
    options.onPosition?.(position, at.current.duration);
    if (Date.now() - at.current.writtenAt > writeEvery) write();
  };

  const online = useOnline((isNow) => {
    if (!retries) return;
    if (!isNow) return hold(OFFLINE);
    if (!error) return;
    setError(null);
    reload();
  });
  const retryAlone = useEffectEvent(() => {
    at.current.tries += 1;
    reload();
  });
  useEffect(() => {
    const wait = retryAfter[at.current.tries];
    if (!error || !online || !retries || wait === undefined) return;
    const timer = setTimeout(() => retryAlone(), wait);
    return () => clearTimeout(timer);
  }, [error, online, retries]);

  const leave = useEffectEvent(() => {
    const { position, duration } = at.current;
    if (duration > 0 && duration - position <= nearEnd) forget();
    else write();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (now) => now !== 'active' && leave());
    return () => {
      subscription.remove();
      leave();
    };
  }, []);

  const isShown = state.hasBegun && !state.isBuffering && !error;
  const paused = isPaused || !state.hasBegun;
  const view = {
    ref: video,
    uri,
    loadsAhead: true,
    paused,
    onLoad: (duration) => void loaded(duration),
    onFirstFrame: () => change({ hasFrame: true }),
    onBuffering: (isBuffering) => settled(() => change({ isBuffering })),
    onPosition: moved,
    onSeek: moved,
    onEnd: () => {
      forget();
      // The last report may have come a moment before the end.
      const { duration } = at.current;
      if (duration) options.onPosition?.(duration, duration);
    },
    onError: (text, code) => hold(playbackError(text, code)),
  } satisfies VideoViewProps;

  return {
    /** Another number is another load: it is the video's `key`. */
    load,
    view,
    isShown,
    isWaiting: state.isBuffering || !state.hasBegun,
    error: error?.text,
    isPaused: paused,
    setPaused,
    /** A stream that has not begun has nothing to play: it is loaded anew. */
    togglePaused: () => (state.hasBegun ? setPaused(!isPaused) : retry()),
    retry,
    position: () => at.current.position,
  };
}
