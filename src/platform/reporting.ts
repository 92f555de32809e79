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
import { getPerformance } from '@react-native-firebase/perf';

import { quietly } from './quietly';

export type EventParams = Record<string, string | number>;

export interface Registration {
  method: string;
  contentType: string;
  currency: string;
  eventId: string;
}

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));

export function reportError(error: unknown) {
  if (__DEV__) console.error(error);
  void quietly(() => recordError(getCrashlytics(), asError(error)));
}

/** An error that nobody caught is reported, and the app goes on. */
export function catchErrors() {
  // The crash service hands each error on to the handler that it finds here; the phone's own shows it in development, and
  // would end the app that she has.
  if (!__DEV__) ErrorUtils.setGlobalHandler(() => undefined);
  void quietly(() => getCrashlytics());
}

/**
 * Runs with the app-events service of the social network. Its library ends an app that has no account with it, so it
 * is loaded only into a build that names one.
 */
async function withAppEvents(
  work: (service: typeof import('react-native-fbsdk-next')) => void,
): Promise<void> {
  if (!process.env.EXPO_PUBLIC_APP_EVENTS_ID || !process.env.EXPO_PUBLIC_APP_EVENTS_TOKEN) return;
  await quietly(async () => work(await import('react-native-fbsdk-next')));
}

/** Switches the services on, each by itself: one that fails takes no other with it. */
export async function startReporting(): Promise<void> {
  await quietly(() => log(getCrashlytics(), 'App mounted'));
  await quietly(() => setCrashlyticsCollectionEnabled(getCrashlytics(), true));
  await quietly(() => void (getPerformance().dataCollectionEnabled = true));
  await withAppEvents(({ Settings }) => {
    Settings.initializeSDK();
    Settings.setAutoLogAppEventsEnabled(true);
  });
}

/** Fails where the analytics service doesn't take it, like the two below. */
export const logEvent = async (name: string, params: EventParams = {}): Promise<void> =>
  logAnalyticsEvent(getAnalytics(), name, params);

export const logScreenView = (names: { screen_class: string; screen_name: string }): Promise<void> =>
  logEvent('screen_view', names);

/** With null the events are nobody's. */
export const setUserId = async (id: string | null): Promise<void> => setAnalyticsUser(getAnalytics(), id);

export const logRegistration = ({ method, contentType, currency, eventId }: Registration): Promise<void> =>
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
