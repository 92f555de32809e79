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
const answered = new Map<string, number>();
let requests = 0;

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
  const answer = await appModuleAPI(info.user_key, day, user.token, '');
  if (answer.status === undefined) setTimeout(() => fireSnackbar(answer.message), 200);
  if (answer.status !== 200 || !answer.data) return null;
  if (request > (answered.get(key) ?? 0)) {
    answered.set(key, request);
    put(key, answer);
  }
  return answer;
}

/** Ticks an activity off at once, and has the day's activities loaded anew. */
function markDone(day: Num, moduleKey: Num | undefined) {
  const key = keyOf(getGlobal('userInfo'), day);
  const answer = getGlobal('dayLists')[key];
  if (answer) {
    const data = answer.data?.map((item) =>
      String(item.module_key) === String(moduleKey) ? { ...item, is_done: 1 } : item,
    );
    put(key, { ...answer, data });
  }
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
