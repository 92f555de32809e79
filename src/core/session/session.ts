import { FRESH, forgetUserInfo, isNewestUserInfo, userInfoAPI2, type MemoFlag } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AppKeys } from '@/domain/appKeys';
import type { Answer } from '@/domain/records/envelope';
import { noToken, type Token } from '@/domain/records/token';
import type { UserInfo, UserRecord } from '@/domain/records/user';
import { isGuest } from '@/domain/userInfo';
import { kept } from '@/lib/kept';
import { wait } from '@/lib/wait';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { timeZone } from '@/platform/device';
import { LocalStore } from '@/platform/stores';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

import { EventBus, type AppEvents } from '../events';
import { getGlobal, setGlobal } from '../globalState';
import { forgetSession, onSessionEnd } from './forget';
import { askSignIn } from './guest';
import { readUser } from './user';
import { goToLoginscreen } from '../navigation/navHelpers';
import { navigationRef } from '../navigation/navigationRef';
import { usePress } from '../usePress';

export const messageOf = (answer: { message?: string }) => answer.message || SOMETHING_WENT_WRONG;

interface CallOptions {
  ifOffline?(): void;
  /** For a failure that brings no words of its own. */
  fallback?: string;
}

/** One call after a press. Gives the answer of a success, else tells her what went wrong and gives null. */
export function useAccountCall({ ifOffline, fallback }: CallOptions = {}) {
  const { busy, press } = usePress(ifOffline);

  const run = async <Result extends Answer>(call: (user: UserRecord) => Promise<Result>) => {
    const success = await press(async () => {
      const user = await readUser();
      if (!user) {
        if (isGuest(await LocalStore.get(AppKeys.ISLOG))) askSignIn();
        else void endSession('expired');
        return null;
      }
      const answer = await call(user).catch(() => null);
      if (answer?.status === 200) return answer as Extract<Result, { status: number }>;
      setTimeout(() => fireSnackbar(messageOf({ message: answer?.message || fallback })), 200);
      return null;
    });
    return success ?? null;
  };

  return { busy, run };
}

/** When the server was last asked for the user information; what the memory answers asks nobody. */
let askedAt = 0;
/** Counts the sessions that have ended: an answer that comes later belongs to nobody. */
let endings = 0;

/** The events that tell of a change. */
const { REFRESHDASH, RELOAD_LEFTMENU, usertype_schema, NAME_UPDATE, NOTI_COUNT } = AppKeys;
for (const change of [REFRESHDASH, RELOAD_LEFTMENU, usertype_schema, NAME_UPDATE, NOTI_COUNT] as const)
  EventBus.on(change, forgetUserInfo);
onSessionEnd(forgetUserInfo);

/** Shares what an answer tells of her; without their language, it knows nothing of her workshops. */
function share(answered: UserInfo, hasWorkshops: boolean) {
  const known = getGlobal('userInfo');
  const { eventDetail, recodedEvent } = (!hasWorkshops && known) || answered;
  const userInfo = { ...answered, eventDetail, recodedEvent };
  // Most answers say what the last one said: then nothing is drawn anew.
  if (JSON.stringify(userInfo) !== JSON.stringify(known)) setGlobal({ userInfo });
}

/** The user information, or how asking for it ended: offline, or with the end of the session. */
export async function loadUserInfo(options: {
  memory: MemoFlag;
  /** Statuses that say the sign-in is no longer valid. */
  endsOn: number[];
  zone?: string;
  suffix?: string;
}): Promise<'offline' | 'ended' | Answer<UserInfo>> {
  const before = endings;
  if (options.memory === 'no' || Math.abs(Date.now() - askedAt) >= FRESH) askedAt = Date.now();
  if (!isOnline(await currentConnectivity())) return 'offline';
  const user = await readUser();
  // A guest has no sign-in that could have expired.
  if (!user && isGuest(await kept(AppKeys.ISLOG))) return { status: 401 };
  const answer: Answer<UserInfo> = user
    ? await userInfoAPI2(user.token, '', options.zone ?? '', options.memory, options.suffix)
    : { status: 401 };
  if (before !== endings) return 'ended';
  if (answer.status === 200 && answer.data) {
    // What came before it, or before her last change, would take that back.
    if (!isNewestUserInfo(answer)) {
      const repeated = await loadUserInfo(options);
      const isLost = typeof repeated === 'object' && repeated.status === undefined;
      // What has overtaken it is good too, but knows nothing of her workshops.
      return isLost ? loadUserInfo({ ...options, memory: 'yes', suffix: undefined }) : repeated;
    }
    share(answer.data, !!options.suffix);
  }
  if (answer.status === undefined || !options.endsOn.includes(answer.status)) return answer;
  void expire(user?.token ?? noToken);
  return 'ended';
}

/** `loadUserInfo` as the `ask` of `useAnswer`. */
export async function askUserInfo(options: Parameters<typeof loadUserInfo>[0]): Promise<Answer<UserInfo>> {
  const answer = await loadUserInfo(options);
  return typeof answer === 'string' ? { message: '' } : answer;
}

/** For who only shows the user information: asks for it unless someone else has done so since then. */
export async function refreshUserInfo(since: number) {
  // The clock may have been put back.
  if (askedAt < since || askedAt > Date.now())
    await loadUserInfo({ memory: 'no', endsOn: [], zone: timeZone() });
}

/** Every way out of a sign-in. */
export async function endSession(why: 'expired' | 'logout' | 'deleted', message?: string) {
  endings += 1;
  // The login screen reads what is stored when it opens.
  await Promise.all([forgetSession(why !== 'expired'), wait(why === 'logout' ? 1000 : 0)]);
  goToLoginscreen(navigationRef);
  if (message) setTimeout(() => fireSnackbar(message), 300);
}

/** For a token that the server has refused: by now she may have signed in with another. */
export async function expire(token: Token) {
  const before = endings;
  const user = await readUser();
  if (before === endings && (user?.token ?? noToken) === token) await endSession('expired');
}

const toHome = (name: AppEvents[typeof AppKeys.REFRESHDASH]['name']) =>
  EventBus.emit(AppKeys.REFRESHDASH, { name });
const toMenu = (name: AppEvents[typeof AppKeys.RELOAD_LEFTMENU]['name']) =>
  EventBus.emit(AppKeys.RELOAD_LEFTMENU, { name });

/** Tells the other screens what has changed about her. */
export const announce = {
  language(user_lang: string) {
    EventBus.emit(AppKeys.REFRESHDASH, { name: 'changelanguage', user_lang });
    EventBus.emit(AppKeys.userlang_schema, { user_lang });
  },
  /** She has gone over to the other programme. */
  programme() {
    announce.course();
    EventBus.emit(AppKeys.update_top_nav, { name: 'updatetopnav' });
  },
  course() {
    toHome('change_language');
    toMenu('change_language');
  },
  pregnancy: () => EventBus.emit(AppKeys.usertype_schema, { user_type: 'pregnant' }),
  pause: () => toHome('change_language'),
  partner: () => toHome('refresh_Dash_baby'),
  partnerAnswer: () => toMenu('userinfo'),
  /** `isListed`: chosen from the list of batches, behind which home loads under its busy overlay. */
  batch: (isListed = false) => toHome(isListed ? 'change_language' : 'refresh_Dash_baby'),
  yogaBatch: () => toMenu('refresh_menu'),
  qualities: () => toHome('refresh_Dash_baby'),
  seat: () => toHome('refresh_Dash_baby'),
  /** She has put off the workshop that she was offered at the start. */
  noSeat: () => toHome('change_language'),
  completion: () => toMenu('refresh_menu'),
  /** The menu's own dialog has ended her course. */
  completionInMenu: () => toHome('refresh_menu'),
  name: (fullName: string) => EventBus.emit(AppKeys.NAME_UPDATE, { name: fullName }),
};
