import { report } from './browser/reports';
import type { EventParams, Registration } from './reporting';

export type { EventParams, Registration } from './reporting';

export const logForCrash = (line: string) => report('crash log', line);

export const reportError = (error: unknown) =>
  report('error', error instanceof Error ? error.message : String(error));

export const switchOnCrashReports = async (): Promise<void> => undefined;

/** A browser goes on after an error by itself. */
export function reportUncaughtErrors() {
  window.addEventListener('error', ({ error, message }) => reportError(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => reportError(reason));
}

export async function logEvent(name: string, params?: EventParams): Promise<boolean> {
  report('event', name, params);
  return true;
}

export async function logScreenView(screenClass: string, screenName: string): Promise<boolean> {
  report('screen', screenName, { screen_class: screenClass });
  return true;
}

export async function setUserId(id: string): Promise<boolean> {
  report('user', id);
  return true;
}

export const startAppEvents = async (): Promise<void> => undefined;

export const reportRegistration = async (registration: Registration): Promise<void> =>
  report('app event', 'completed registration', registration);
