import type { AppKeys, SharedKeys } from '@/domain/appKeys';
import type { Status } from '@/domain/pregnancy';
import { reportError } from '@/platform/reporting';

import type { TabRoute } from './navigation/routes';

/** Every event with what it tells. */
export interface AppEvents {
  // Something about her has changed
  [AppKeys.REFRESHDASH]: {
    name: 'change_language' | 'changelanguage' | 'refresh_Dash_baby' | 'refresh_menu';
    user_lang?: string;
  };
  /** Nobody listens: the menus ask for the user information each time they are shown. */
  [AppKeys.RELOAD_LEFTMENU]: { name: 'change_language' | 'refresh_menu' | 'userinfo' };
  [AppKeys.update_top_nav]: { name: 'updatetopnav' };
  [AppKeys.userlang_schema]: { user_lang: string };
  [AppKeys.usertype_schema]: { user_type: Status };
  /** The language of the newest user information. Nobody listens: the global `userInfo` tells it too. */
  [AppKeys.SELECTEDLANGUAGE]: { name: string };
  /** Her new full name. */
  [AppKeys.NAME_UPDATE]: { name: string };
  [AppKeys.NOTI_COUNT]: { name: 'noti_count' };
  [AppKeys.GENERATED_ACTIVITY]: { name: 'refresh_module' };

  // What the side menu asks of the header in front; nobody sends "change_pregnancy"
  [AppKeys.change_language]: { event: 'called' };
  [AppKeys.change_status]: { status_name_event: 'upgrade_pregnant' | 'change_pregnancy' };

  // The bottom tabs
  [AppKeys.bottom_tab_state]: { tabName: TabRoute };
  [AppKeys.live_indicator]: { event: 'live' | 'expired' };

  // Classes, videos and the home screen
  /** Nobody sends the names of the two screens: `joinClass` opens them itself. */
  [AppKeys.live_class_events]: { name: 'pause_dialog' | 'yoga_class_screen' | 'weekly_class_screen' };
  [AppKeys.STOP_VIDEO]: { isStop: 'yes' };
  /** How long she watched a recorded workshop. */
  [AppKeys.TRACK_EVENT]: { watched_time: string };
  /** The tab of this name has come to the front. */
  [SharedKeys.Shloka]: { isStop: 'yes' };
  [SharedKeys.Duzir]: { isStop: 'yes' };
  /** A link leads to this card of the extra care hub: it opens, and the page scrolls there. */
  [SharedKeys.open_care_card]: { route: 'ProblemLanding' | 'SmartTools' };
}

const listeners = new Map<keyof AppEvents, Set<(payload: never) => void>>();

/** Tells screens of changes that others made. */
export const EventBus = {
  /** Listens until the function that it returns is called. */
  on<Name extends keyof AppEvents>(name: Name, listener: (payload: AppEvents[Name]) => void): () => void {
    const own = listeners.get(name) ?? new Set();
    listeners.set(name, own.add(listener));
    return () => own.delete(listener);
  },

  emit<Name extends keyof AppEvents>(name: Name, payload: AppEvents[Name]) {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        (listener as (payload: AppEvents[Name]) => void)(payload);
      } catch (error) {
        reportError(error);
      }
    }
  },
};
