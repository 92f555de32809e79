import { useState } from 'react';

import type { UserInfo } from '@/domain/records/user';
import { isCourseOver, isNothing } from '@/domain/userInfo';
import { PartnerRequest } from '@/features/account/PartnerRequest';
import { UpdateNotice } from '@/features/account/UpdateNotice';
import { CourseCompletion } from '@/features/programme/CourseCompletion';
import { PauseNotice } from '@/features/programme/PauseNotice';

import type { SectionProps } from './sections';

interface Props extends SectionProps {
  /** Asks the server for the user information again, under the busy overlay. */
  reload(): void;
}

/** A planner is asked only when the server says 1, a pregnant user as soon as it says anything. */
const isCompletionDue = (info: UserInfo) =>
  isCourseOver(info) &&
  (info.user_type === 'planner'
    ? Number(info.app_complete_popup) === 1
    : !isNothing(info.app_complete_popup));

/** What an answer of the server makes the home screen tell or ask her. */
export function HomeDialogs({ user: { info, language }, reload }: Props) {
  const [completed, setCompleted] = useState<UserInfo | null>(null);
  return (
    <>
      <PauseNotice language={language} />
      <PartnerRequest info={info} onAnswered={reload} />
      <CourseCompletion
        info={info}
        visible={completed !== info && isCompletionDue(info)}
        onCompleted={() => setCompleted(info)}
        reload={reload}
      />
      <UpdateNotice info={info} />
    </>
  );
}
