/*
 * Turns errors, events, screens, the user and registrations into calls of one report function,
 * each under its own label. Errors reach it through note, either handed over by a caller or heard
 * on the window once catchErrors has run.
 */
import { report } from './browser/reports';
import type { EventParams, Registration } from './reporting';

export type { EventParams, Registration } from './reporting';

const note = (error: unknown) => report('error', error instanceof Error ? error.message : String(error));

export function reportError(error: unknown) {
  if (__DEV__) console.error(error);
  note(error);
}

/** A browser prints an error and goes on by itself. */
export function catchErrors() {
  // The event's error can be null, as for a script of another origin; then its message text is
  // noted instead.
  window.addEventListener('error', ({ error, message }) => note(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => note(reason));
}

export const startReporting = async (): Promise<void> => report('crash log', 'App mounted');

export const logEvent = async (name: string, params: EventParams = {}): Promise<void> =>
  report('event', name, params);

export const logScreenView = async (names: { screen_class: string; screen_name: string }): Promise<void> =>
  report('screen', names.screen_name, names);

export const setUserId = async (id: string | null): Promise<void> => report('user', id ?? '');

export const logRegistration = async (registration: Registration): Promise<void> =>
  report('app event', 'completed registration', registration);
