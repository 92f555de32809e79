import { triggerLocalNotification } from '@/core/localNotifications';
import { onSessionEnd } from '@/core/session/forget';
import { hoursMinutesSeconds } from '@/domain/clock';
import type { Token } from '@/domain/records/token';
import { WalkKeys } from '@/domain/toolKeys';
import { keep, kept } from '@/lib/kept';
import { currentLanguage } from '@/lib/language';
import { LiveValue } from '@/lib/liveValue';
import { useLiveInFront } from '@/lib/useLiveInFront';
import { wait } from '@/lib/wait';
import { endOngoing, showOngoing } from '@/platform/ongoing';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';
import { getString } from '@/texts/tools';

import {
  getPedometerData,
  pausePedometer,
  resetPedometer,
  resumePedometer,
  startPedometer,
  stopPedometer,
  updateSteps,
} from './pedometer';
import { saveWalk } from './saveWalk';

interface WalkTimer {
  state: 'idle' | 'running' | 'paused';
  seconds: number;
  /** She has ended it, and its steps are on their way to the server. */
  isSaving: boolean;
}

const timer = new LiveValue<WalkTimer>({ state: 'idle', seconds: 0, isSaving: false });
export const useWalkTimer = () => useLiveInFront(timer);

let next: ReturnType<typeof setTimeout> | undefined;

/**
 * Goes on when the screen has been left and behind other apps: its notification keeps the app running. With the screen
 * off the phone may sleep all the same and let no tick come, so the clock tells how long she has walked.
 */
function count(seconds: number, since = Date.now() - seconds * 1000) {
  timer.set({ seconds });
  void keep(WalkKeys.seconds, String(seconds));
  void showOngoing({
    id: 'walk-timer',
    channel: { id: 'walk-timer', name: 'Step Counter' },
    title: 'Tavomi - Step Counter',
    body: seconds === 0 ? 'StepCounter timer is running' : `Timer: ${hoursMinutesSeconds(seconds)}`,
  });
  next = setTimeout(() => count(Math.round((Date.now() - since) / 1000), since), 1000);
}

function halt() {
  clearTimeout(next);
  void endOngoing();
}

/** Rings at each turn of the walk; a newer one takes the place of the last. */
const showNotification = (turn: 'started' | 'paused' | 'resumed' | 'ended') =>
  void quietly(() =>
    triggerLocalNotification({
      id: 'walk-alert',
      channelId: 'music-player',
      title: 'Tavomi - Step Counter',
      message: getString(currentLanguage(), `walk_${turn}`),
      userInfo: { screen: 'Timer' },
    }),
  );

/** A walk that was left, or that a restart cut short, waits for her to go on. */
export async function openWalk() {
  if (timer.get().state === 'running') return pauseWalk();
  const seconds = Number(await kept(WalkKeys.seconds)) || 0;
  if (seconds <= 0 || timer.get().state !== 'idle') return;
  timer.set({ seconds });
  pauseWalk();
}

export function startWalk() {
  void keep(WalkKeys.start, new Date().toISOString());
  timer.set({ state: 'running' });
  startPedometer();
  count(0);
  showNotification('started');
}

function holdWalk() {
  halt();
  timer.set({ state: 'paused' });
  pausePedometer();
}

export function pauseWalk() {
  holdWalk();
  showNotification('paused');
}

export function resumeWalk() {
  if (timer.get().isSaving) return;
  timer.set({ state: 'running' });
  resumePedometer();
  count(timer.get().seconds);
  showNotification('resumed');
}

function forgetWalk() {
  halt();
  timer.set({ state: 'idle', seconds: 0 });
  stopPedometer();
  resetPedometer();
  void quietly(() => LocalStore.remove(WalkKeys.seconds));
}
onSessionEnd(forgetWalk);

let handingOver: Promise<boolean> | undefined;

async function send(token: Token, since?: Date): Promise<boolean> {
  const start = since ?? new Date(await kept(WalkKeys.start));
  const taken = await saveWalk(getPedometerData(), Number.isNaN(start.getTime()) ? new Date() : start, token);
  // She may have walked on meanwhile.
  if (taken) updateSteps(Math.max(getPedometerData().steps - taken, 0));
  handingOver = undefined;
  return taken !== null;
}

/** Hands the count to the server; where it is on its way already, waits for that. Whether it may be forgotten now. */
const handOver = (token: Token, since?: Date) => (handingOver ??= send(token, since));

/**
 * A goal is reached: the walk goes on after a rest, unless she has ended or paused it by then. It counts from 0, or from
 * where it was while the server hasn't taken its steps.
 */
export function countAnew(token: Token, since: Date, rest: number): Promise<boolean> {
  pausePedometer();
  void wait(rest).then(() => timer.get().state === 'running' && startPedometer());
  return handOver(token, since);
}

/** Ends the walk once the server has taken it; until then it stands paused, and she can stop it again. */
export async function stopWalk(token: Token): Promise<boolean> {
  holdWalk();
  timer.set({ isSaving: true });
  let isTaken = await handOver(token);
  // Those were an earlier part of the walk, as at a goal, and she has walked on since.
  if (isTaken && getPedometerData().steps > 0) isTaken = await handOver(token);
  timer.set({ isSaving: false });
  // Pressed twice, it ends once.
  if (!isTaken || timer.get().state === 'idle') return false;
  forgetWalk();
  showNotification('ended');
  return true;
}
