import { appModuleAPI } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import {
  getGlobal,
  setGlobal,
  useGlobal,
  setLoadActivityModuleFromDetail,
  type DayModules,
} from '@/core/globalState';
import { readUser } from '@/core/session/user';
import { orderDay } from '@/domain/activities';
import type { DayModuleItem } from '@/domain/records/activities';
import type { Num } from '@/domain/records/envelope';
import type { UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

/** A list belongs to her, her programme and her language: a late answer never lands in another's. */
const keyOf = (info: UserInfo | null, day: Num) =>
  [info?.user_key, info?.user_type, info?.user_lang, wholeNumber(day)].join('_');

const put = (key: string, answer: DayModules) =>
  setGlobal({ dayLists: { ...getGlobal('dayLists'), [key]: answer } });

/** The newest request of each list that has been answered: what arrives after it is older. */
const newest = new Map<string, number>();
let requests = 0;

/** What she has ticked off, and how many lists had been asked for by then: the answers to those may not know it. */
const ticks: { key: string; moduleKey: string; requests: number }[] = [];

/** An answer with what she has ticked off since its request. */
function withTicks(key: string, answer: DayModules, request: number): DayModules {
  const since = ticks.filter((tick) => tick.key === key && tick.requests >= request);
  const isTicked = ({ module_key }: DayModuleItem) =>
    since.some((tick) => tick.moduleKey === String(module_key));
  return { ...answer, data: answer.data?.map((item) => (isTicked(item) ? { ...item, is_done: 1 } : item)) };
}

/** Asks for the activities of a day. A refusal keeps the list that is there. */
export async function loadDay(day: Num): Promise<DayModules | null> {
  const info = getGlobal('userInfo');
  const user = await readUser();
  if (!info || !user) return null;
  if (!isOnline(await currentConnectivity())) {
    fireSnackbar(NO_INTERNET, AppColors.red_color);
    return null;
  }
  const key = keyOf(info, day);
  const request = ++requests;
  const answered = await appModuleAPI(info.user_key, day, user.token, '');
  if (answered.status === undefined) setTimeout(() => fireSnackbar(answered.message), 200);
  if (answered.status !== 200 || !answered.data) return null;
  // She may have signed out meanwhile.
  if ((await readUser())?.token !== user.token) return null;
  const answer = withTicks(key, answered, request);
  if (request > (newest.get(key) ?? 0)) {
    newest.set(key, request);
    put(key, answer);
  }
  return answer;
}

/** Ticks an activity off at once, and has the day's activities loaded anew. */
function markDone(day: Num, moduleKey: Num | undefined) {
  const key = keyOf(getGlobal('userInfo'), day);
  ticks.push({ key, moduleKey: String(moduleKey), requests });
  const answer = getGlobal('dayLists')[key];
  if (answer) put(key, withTicks(key, answer, requests));
  setLoadActivityModuleFromDetail({ loadActivityModuleFromDetail: true });
}

/** The activities of a course day, shared by all screens: `answer` as the server sent it, `items` in the order shown. */
export function useDayList(day: Num) {
  const info = useGlobal('userInfo');
  const key = keyOf(info, day);
  const answer = useGlobal('dayLists')[key] ?? null;
  return {
    key,
    answer,
    items: orderDay(answer?.data),
    reload: () => loadDay(day),
    markDone: (moduleKey: Num | undefined) => markDone(day, moduleKey),
  };
}

const ownDay = (info: UserInfo | null) => wholeNumber(info?.current_day);

/** The day whose activities the dashboard shows: her own until she picks another, and again with the next answer. */
export const shownDay = () => getGlobal('loadActivityModuleDay')?.day ?? ownDay(getGlobal('userInfo'));

export function useShownDay() {
  const info = useGlobal('userInfo');
  return useGlobal('loadActivityModuleDay')?.day ?? ownDay(info);
}

/** For what stands around a day's cards: while a picked day loads, her own day's list keeps it still. */
export function useStandingList(day: Num) {
  const own = useDayList(ownDay(useGlobal('userInfo')));
  const list = useDayList(day);
  return list.answer ? list : own;
}

/** Her habit of the week has changed: the course that opens next must not offer the choice again. */
export function reloadDays() {
  for (const day of new Set([shownDay(), ownDay(getGlobal('userInfo'))])) void loadDay(day);
  setLoadActivityModuleFromDetail({ loadActivityModuleFromDetail: true });
}
