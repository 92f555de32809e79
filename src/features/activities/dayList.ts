import { appModuleAPI } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { getGlobal, setGlobal, useGlobal, type DayModules, type GlobalState } from '@/core/globalState';
import { readUser } from '@/core/session/user';
import { orderDay } from '@/domain/activities';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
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
  if (answer.status !== 200) return null;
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
    const data = listOf(answer.data).map((item) =>
      String(item.module_key) === String(moduleKey) ? { ...item, is_done: 1 } : item,
    );
    put(key, { ...answer, data });
  }
  setGlobal({ loadActivityModuleFromDetail: { loadActivityModuleFromDetail: true } });
}

/** The activities of a course day, shared by all screens: `answer` as the server sent it, `items` in the order shown. */
export function useDayList(day: Num) {
  const info = useGlobal('userInfo');
  const answer = useGlobal('dayLists')[keyOf(info, day)] ?? null;
  return {
    answer,
    items: orderDay(answer?.data),
    reload: () => loadDay(day),
    markDone: (moduleKey: Num | undefined) => markDone(day, moduleKey),
  };
}

const dayOf = (pick: GlobalState['loadActivityModuleDay'], user: GlobalState['allRequiredResponseMain']) =>
  pick?.loadActivityModuleDay ?? wholeNumber(user?.allRequiredResponse.data?.current_day);

/** The day whose activities the dashboard shows: her own until she picks another, and again with the next answer. */
export const shownDay = () => dayOf(getGlobal('loadActivityModuleDay'), getGlobal('allRequiredResponseMain'));
export const useShownDay = () =>
  dayOf(useGlobal('loadActivityModuleDay'), useGlobal('allRequiredResponseMain'));
