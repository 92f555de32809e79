import { useEffect, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import { useIsGuest } from '@/core/session/useIsGuest';
import { readUser } from '@/core/session/user';
import type { UserInfo, UserRecord } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { isCourseOver } from '@/domain/userInfo';

import { planTag } from './appTag';

/** What the phone knows of her before the server has answered; nothing until it has been read. */
function useStoredUser() {
  const [record, setRecord] = useState<UserRecord | null>(null);
  useEffect(() => void readUser().then(setRecord), []);
  return record;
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

export type TagKind = 'guest' | 'plan' | 'verified';

/** What the header shows of her. */
export function useHeaderUser() {
  const info = useGlobal('userInfo');
  const record = useStoredUser();
  const isGuest = useIsGuest();
  const isPlanTagSet = usePlanTagSet(info);

  const tag = (): { kind: TagKind; text: string } => {
    if (isGuest) return { kind: 'guest', text: '#Guest' };
    if (info && isPlanTagSet) return { kind: 'plan', text: planTag(info) };
    return { kind: 'verified', text: '#Verified' };
  };

  const known = info ?? record;
  return {
    pregLabel: known && (known.user_type === 'planner' ? 'Planner' : 'Pregnant'),
    tag: isGuest === null ? null : tag(),
    unread: wholeNumber(info?.unread_notification_count),
    /** What the pages that the header opens are told. */
    context: { user_key: known?.user_key, current_day: info?.current_day },
  };
}
