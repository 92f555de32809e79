/*
 * Asks for the user's info, hands it to `share` to spread the type and language to the rest of the
 * app, and picks from it the solutions under one heading.
 */
import { EventBus } from '@/core/events';
import { askUserInfo } from '@/core/session/session';
import { unlessAnswered, useAnswer } from '@/core/useAnswer';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import type { UserInfo } from '@/domain/records/user';
import { keep } from '@/lib/kept';
import { keepLanguage } from '@/lib/language';
import { timeZone } from '@/platform/device';

/**
 * The writes are not awaited, so listeners should take the language from the event and not from
 * storage.
 */
function share({ user_type = '', user_lang = '' }: UserInfo) {
  void keep(SharedKeys.info_for_pnbook, `${user_type},${user_lang}`);
  void keepLanguage(user_lang);
  EventBus.emit(AppKeys.SELECTEDLANGUAGE, { name: user_lang });
}

/** Every solution that stands under a problem's heading, as the server has them now. */
export function useSolutions(heading: unknown) {
  const loaded = useAnswer(
    () => askUserInfo({ memory: 'no', endsOn: [], zone: timeZone() }),
    ({ data }) => data,
    { opening: 200, say: unlessAnswered, onValue: share },
  );
  // Takes the first group that is strictly equal to the heading; without a match the list is
  // empty.
  const group = loaded.value?.dailyProblem?.find(({ daily_problem }) => daily_problem === heading);
  return { solutions: group?.daily_problem_data ?? [], loaded };
}
