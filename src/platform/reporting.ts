import {
  getAnalytics,
  logEvent as logAnalyticsEvent,
  setUserId as setAnalyticsUser,
} from '@react-native-firebase/analytics';
import {
  getCrashlytics,
  log,
  recordError,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';

import { quietly } from './quietly';

export type EventParams = Record<string, string | number>;

export interface Registration {
  method: string;
  contentType: string;
  currency: string;
  eventId: string;
}

/** Adds a line to what a later crash report tells. */
export const logForCrash = (line: string) => void quietly(() => log(getCrashlytics(), line), undefined);

export const reportError = (error: unknown) =>
  void quietly(
    () => recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error))),
    undefined,
  );

export async function switchOnCrashReports(): Promise<void> {
  await quietly(() => setCrashlyticsCollectionEnabled(getCrashlytics(), true), null);
}

/** An error that nobody caught is reported, and the app goes on. */
export function reportUncaughtErrors() {
  // The crash service hands each error on to the handler that it finds here; the phone's own ends the app.
  ErrorUtils.setGlobalHandler(() => undefined);
  void quietly(() => getCrashlytics(), undefined);
}

/** Tells whether the analytics service took the event. */
export const logEvent = (name: string, params: EventParams = {}): Promise<boolean> =>
  quietly(async () => {
    await logAnalyticsEvent(getAnalytics(), name, params);
    return true;
  }, false);

export const logScreenView = (screenClass: string, screenName: string): Promise<boolean> =>
  logEvent('screen_view', { screen_class: screenClass, screen_name: screenName });

export const setUserId = (id: string): Promise<boolean> =>
  quietly(async () => {
    await setAnalyticsUser(getAnalytics(), id);
    return true;
  }, false);

/**
 * Runs with the app-events service of the social network. Its library ends an app that has no account with it, so it
 * is loaded only into a build that names one.
 */
async function withAppEvents(
  work: (service: typeof import('react-native-fbsdk-next')) => void,
): Promise<void> {
  if (!process.env.EXPO_PUBLIC_APP_EVENTS) return;
  await quietly(async () => work(await import('react-native-fbsdk-next')), undefined);
}

export const startAppEvents = () =>
  withAppEvents(({ Settings }) => {
    Settings.initializeSDK();
    Settings.setAutoLogAppEventsEnabled(true);
  });

export const reportRegistration = ({ method, contentType, currency, eventId }: Registration) =>
  withAppEvents(({ AppEventsLogger }) => {
    const { AppEvents, AppEventParams } = AppEventsLogger;
    AppEventsLogger.logEvent(AppEvents.CompletedRegistration, 0, {
      [AppEventParams.RegistrationMethod]: method,
      [AppEventParams.ContentType]: contentType,
      [AppEventParams.Currency]: currency,
      event_id: eventId,
    });
    AppEventsLogger.flush();
  });
