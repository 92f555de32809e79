/*
 * Holds the live step count of the walk and whether steps are being counted, for components
 * through `usePedometer` and for plain code through `getPedometerData`. Starting and pausing touch
 * the flag alone, so the count survives a pause.
 */
import { WalkKeys } from '@/domain/toolKeys';
import { kilometres, type Walked } from '@/domain/walk';
import { keep } from '@/lib/kept';
import { LiveValue, useLive } from '@/lib/liveValue';

interface Pedometer extends Walked {
  /** Steps are counted. */
  isTimerRunning: boolean;
}

const pedometer = new LiveValue<Pedometer>({ steps: 0, distance: kilometres(0), isTimerRunning: false });

export const usePedometer = () => useLive(pedometer);
export const getPedometerData = (): Walked => pedometer.get();

export const startPedometer = () => pedometer.set({ isTimerRunning: true });
export const resumePedometer = startPedometer;
export const pausePedometer = () => pedometer.set({ isTimerRunning: false });
export const stopPedometer = () =>
  pedometer.set({ steps: 0, distance: kilometres(0), isTimerRunning: false });

/**
 * Clears the copy on the phone as well, which `stopPedometer` leaves alone; otherwise the old
 * steps could be restored on the next visit. It doesn't change `isTimerRunning`.
 */
export function resetPedometer() {
  pedometer.set({ steps: 0, distance: '0' });
  void keep(WalkKeys.steps, '0');
  void keep(WalkKeys.distance, '0');
}

/** The count is kept on the phone, so that a walk goes on after a restart. */
export function updateSteps(steps: number) {
  pedometer.set({ steps, distance: kilometres(steps) });
  void keep(WalkKeys.steps, String(steps));
}
