import { useEffect, useEffectEvent, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { EventBus } from '@/core/events';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { listOf } from '@/domain/records/listOf';
import type { Problem, UserInfo } from '@/domain/records/user';
import { keepLanguage } from '@/lib/language';
import { useLater } from '@/lib/useLater';
import { timeZone } from '@/platform/device';
import { LocalStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';

function share({ user_type = '', user_lang = '' }: UserInfo) {
  const quietly = (work: Promise<unknown>) => void work.catch(() => undefined);
  quietly(LocalStore.set(SharedKeys.info_for_pnbook, `${user_type},${user_lang}`));
  void keepLanguage(user_lang);
  EventBus.emit(AppKeys.SELECTEDLANGUAGE, { name: user_lang });
}

/** Every solution that stands under a problem's heading, as the server has them now. */
export function useSolutions(heading: unknown) {
  const [solutions, setSolutions] = useState<Problem[]>([]);
  const [isLoading, setLoading] = useState(true);
  const later = useLater();

  const load = useEffectEvent(async () => {
    const answer = await loadUserInfo({ memory: 'no', endsOn: [], zone: timeZone() }).catch(() => null);
    setLoading(false);
    if (answer === 'offline') return fireSnackbar(NO_INTERNET);
    if (!answer || answer === 'ended') return;
    if (answer.status === undefined) return later(200, () => fireSnackbar(messageOf(answer)));
    if (answer.status !== 200 || !answer.data) return;
    const group = listOf(answer.data.dailyProblem).find(({ daily_problem }) => daily_problem === heading);
    setSolutions(listOf(group?.daily_problem_data));
    share(answer.data);
  });
  useEffect(() => later(200, load), [later]);

  return { solutions, isLoading };
}
