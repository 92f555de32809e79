/*
 * Turns a pressed notification into a plan, a plain value that says what to do; storing and
 * navigating are left to presses.ts. There, values of a 'hand over' or 'open' plan are stored
 * before the start route opens, those of a 'home' plan just before the home tab is opened. A delay
 * counts in milliseconds from the opening of the start route at launch; a press while the app is
 * alive ignores it.
 */
import type { DashboardRoute, RouteParams } from '@/core/navigation/routes';
import type { PressedNotification } from '@/domain/notification';
import type { OsName } from '@/domain/osName';
import type { PushMessageData } from '@/domain/records/pushMessage';

type Stored = Record<string, string>;

/** A screen over the dashboard, with its own parameters. */
type Opened = { [Name in DashboardRoute]: { route: Name; params?: RouteParams[Name] } }[DashboardRoute];

/** What a press leads to, beside the start route of the launch. */
export type PressPlan =
  /** Values that the dashboard finds when it loads. */
  | { do: 'hand over'; store: Stored }
  /** The home tab built anew, so that it finds the values; `params` go to the home screen. */
  | { do: 'home'; store: Stored; params?: RouteParams['HomeScreen']; delay: number }
  | ({ do: 'open'; store?: Stored; delay: number } & Opened)
  | { do: 'event'; eventKey: string }
  | { do: 'address'; address: string }
  | { do: 'start' }
  | { do: 'local' }
  | { do: 'nothing' };

/** Long enough that the start route stands, and stays, beneath the screen that a press opens. */
const later = 7000;
/**
 * Shorter than the usual delay, for the two types that store the notification under
 * text_local_noti.
 */
const reminderDelay = 4000;

const fromSplash = { fromScreen: 'SplashscreenNoti' };

/** Decides by the `type` of a notification's data where a press on it leads. */
export function pressPlan(notification: PressedNotification, os: OsName): PressPlan {
  // A notification without data has no type either, and so falls through to the default, a plain
  // start.
  const data: PushMessageData = notification.data ?? {};
  // Stored values are strings, so the whole notification, title included, is kept as JSON.
  const whole = JSON.stringify(notification);
  // Fields in `more` are spread last and win over the common ones. Absent data stays undefined in
  // the parameters.
  const details = (more?: RouteParams['NotificationDetails'], delay = later, store?: Stored): PressPlan => ({
    do: 'open',
    route: 'NotificationDetails',
    params: {
      description: data.description,
      short_description: data.short_description,
      title: data.title,
      type: data.type,
      fromScreen: 'Splashscreen',
      notification_id: data.notification_id,
      ...more,
    },
    delay,
    store,
  });

  switch (data.type) {
    case 'text':
      return details();
    case 'text_with_image':
      return details({ image_url: data.image_url });
    case 'text_with_video':
      return details({ image_url: data.image_url, video_url: data.video_url });
    case 'text_module':
      // The empty object only fills the first place, so that the delay and the store can follow
      // it.
      return details({}, reminderDelay, { text_local_noti: whole });
    case 'text_local':
      return { do: 'home', store: { text_local_noti: whole }, params: fromSplash, delay: reminderDelay };
    case 'comment_post':
      return { do: 'home', store: { communityPost: whole }, params: fromSplash, delay: later };
    case 'yoga_communities':
      return {
        do: 'open',
        route: 'ViewCommunityQuetionDetail',
        params: { question_key: data.key },
        delay: later,
      };
    case 'recorded_join_free':
      return {
        do: 'open',
        route: 'RecordedEventDetails',
        params: { video_url_event: data.event_link },
        delay: later,
      };
    case 'community':
      return { do: 'open', route: 'Community', delay: later };
    // With no delay, the screen opens as soon as the flow stands.
    case 'sessions':
      return {
        do: 'open',
        route: 'SessionHomeDetails',
        params: {
          sessions_detail_key: data.sessions_detail_key,
          sessions_category_key: data.sessions_category_key,
          title: data.session_category_title,
          redirection_from: 'notification',
        },
        delay: 0,
      };
    case 'home_screen':
      return { do: 'nothing' };
    case 'promotional':
      // Anything but 'yes', a missing value included, leaves the press without effect beyond the
      // launch itself.
      if (data.redirection_type !== 'yes') return { do: 'nothing' };
      // Without an address there is nothing to open, so the app just starts, as it does for
      // 'inapp' even when an address is given.
      return data.redirection_to === 'inapp' || !data.redirection_url
        ? { do: 'start' }
        : { do: 'address', address: data.redirection_url };
    case 'event':
      return { do: 'event', eventKey: data.event_key ?? '' };
    case 'change_request':
      // Nothing is stored, yet the plan is still 'home', so the home tab is opened again without a
      // wait.
      return { do: 'home', store: {}, delay: 0 };
    case 'url':
      return os === 'android' ? { do: 'address', address: data.description ?? '' } : { do: 'start' };
    case 'yoga_join':
      return { do: 'hand over', store: { notificationClassRedirectType: 'yoga' } };
    case 'weekly_join':
      return { do: 'hand over', store: { notificationClassRedirectType: 'weekly' } };
    case 'event_join':
      return data.event_link ? { do: 'address', address: data.event_link } : { do: 'start' };
    case 'local':
      return { do: 'local' };
    default:
      // A type that this version does not know still starts the app.
      return { do: 'start' };
  }
}
