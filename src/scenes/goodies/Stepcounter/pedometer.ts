import { kilometres, type Walked } from '@/domain/walk';
import { LiveValue, useLive } from '@/lib/liveValue';
import { LocalStore } from '@/platform/stores';

interface Pedometer extends Walked {
  /** Steps are counted. */
  isTimerRunning: boolean;
}

const pedometer = new LiveValue<Pedometer>({ steps: 0, distance: kilometres(0), isTimerRunning: false });

export const usePedometer = () => useLive(pedometer);
export const getPedometerData = (): Walked => pedometer.get();

const keep = (key: string, value: string) => void LocalStore.set(key, value).catch(() => undefined);

export const startPedometer = () => pedometer.set({ isTimerRunning: true });
export const resumePedometer = startPedometer;
export const pausePedometer = () => pedometer.set({ isTimerRunning: false });
export const stopPedometer = () =>
  pedometer.set({ steps: 0, distance: kilometres(0), isTimerRunning: false });

export function resetPedometer() {
  pedometer.set({ steps: 0, distance: '0' });
  keep('steps', '0');
  keep('distance', '0');
}

/** The count is kept on the phone, so that a walk goes on after a restart. */
export function updateSteps(steps: number) {
  pedometer.set({ steps, distance: kilometres(steps) });
  keep('steps', String(steps));
}
