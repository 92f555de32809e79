import { hoursMinutesSeconds } from '@/domain/clock';
import { LiveValue, useLive } from '@/lib/liveValue';
import { endOngoing, showOngoing } from '@/platform/ongoing';
import { LocalStore } from '@/platform/stores';

import {
  getPedometerData,
  pausePedometer,
  resetPedometer,
  resumePedometer,
  startPedometer,
  stopPedometer,
  updateSteps,
} from './pedometer';

interface WalkTimer {
  state: 'idle' | 'running' | 'paused';
  seconds: number;
}

const timer = new LiveValue<WalkTimer>({ state: 'idle', seconds: 0 });
export const useWalkTimer = () => useLive(timer);

const keys = { seconds: 'timer', start: 'startTime' };
const keep = (key: string, value: string) => void LocalStore.set(key, value).catch(() => undefined);
const read = (key: string) => LocalStore.get(key).catch(() => '');

let next: ReturnType<typeof setTimeout> | undefined;

/** Goes on when the screen has been left and behind other apps: its notification keeps the app running. */
function count(seconds: number) {
  timer.set({ seconds });
  keep(keys.seconds, String(seconds));
  void showOngoing({
    id: 'walk-timer',
    channel: { id: 'walk-timer', name: 'Step Counter' },
    title: 'Tavomi - Step Counter',
    body: `Timer: ${hoursMinutesSeconds(seconds)}`,
  });
  next = setTimeout(() => count(seconds + 1), 1000);
}

function halt() {
  clearTimeout(next);
  void endOngoing();
}

/** A walk that was left, or that a restart cut short, waits for her to go on. */
export async function openWalk() {
  if (timer.get().state === 'running') return pauseWalk();
  const seconds = Number(await read(keys.seconds)) || 0;
  if (seconds > 0 && timer.get().state === 'idle') timer.set({ state: 'paused', seconds });
}

export function startWalk() {
  keep(keys.start, new Date().toISOString());
  timer.set({ state: 'running' });
  startPedometer();
  count(0);
}

export function pauseWalk() {
  halt();
  timer.set({ state: 'paused' });
  pausePedometer();
}

export function resumeWalk() {
  timer.set({ state: 'running' });
  resumePedometer();
  count(timer.get().seconds);
}

/** A goal is reached: the walk goes on from 0 after a pause, unless she has ended or paused it by then. */
export function countAnew(pause: number) {
  stopPedometer();
  updateSteps(0);
  setTimeout(() => timer.get().state === 'running' && startPedometer(), pause);
}

/** Ends the walk and gives what it was. */
export async function stopWalk() {
  const walked = getPedometerData();
  halt();
  timer.set({ state: 'idle', seconds: 0 });
  stopPedometer();
  resetPedometer();
  await LocalStore.remove(keys.seconds).catch(() => undefined);
  const start = new Date(await read(keys.start));
  return { walked, start: Number.isNaN(start.getTime()) ? new Date() : start };
}
