import { useEffect, useState } from 'react';

import { useGlobal } from '@/app/globalState';
import { readUser } from '@/app/user';
import { AppKeys } from '@/domain/appKeys';
import type { UserInfo, UserRecord } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { isCourseOver, isGuest } from '@/domain/userInfo';
import { LocalStore } from '@/platform/stores';

import { planTag } from './appTag';

/** What the phone knows of her before the server has answered. */
function useStored() {
  const [isGuestUser, setGuest] = useState(true);
  const [record, setRecord] = useState<UserRecord | null>(null);
  useEffect(() => {
    void LocalStore.get(AppKeys.ISLOG).then(
      (islog) => setGuest(isGuest(islog)),
      () => undefined,
    );
    void readUser().then(setRecord);
  }, []);
  return { isGuestUser, record };
}

/** Her plan is told a moment after an answer; past the end of her course no answer brings it. */
function usePlanTagSet(info: UserInfo | null) {
  const tells = !!info && !isCourseOver(info);
  const [isPlanTagSet, setPlanTag] = useState(tells);
  useEffect(() => {
    if (!tells) return;
    const timer = setTimeout(() => setPlanTag(true), 600);
    return () => clearTimeout(timer);
  }, [tells]);
  return isPlanTagSet;
}

/** What the header shows of her. */
export function useHeaderUser() {
  const info = useGlobal('userInfo');
  const { isGuestUser, record } = useStored();
  const isPlanTagSet = usePlanTagSet(info);

  const known = info ?? record;
  const tag = isGuestUser
    ? { kind: 'guest' as const, text: '#Guest' }
    : info && isPlanTagSet
      ? { kind: 'plan' as const, text: planTag(info) }
      : { kind: 'verified' as const, text: '#Verified' };
  return {
    pregLabel: known && (known.user_type === 'planner' ? 'Planner' : 'Pregnant'),
    tag,
    unread: wholeNumber(info?.unread_notification_count),
    /** What the pages that the header opens are told. */
    context: { user_key: known?.user_key, current_day: info?.current_day },
  };
}
