import { useState } from 'react';

import { useGlobal } from '@/core/globalState';
import type { UserInfo } from '@/domain/records/user';
import { isCourseOver, isNothing } from '@/domain/userInfo';
import { PartnerRequest } from '@/features/account/PartnerRequest';
import { UpdateNotice } from '@/features/account/UpdateNotice';
import { CourseCompletion, type LmpRule } from '@/features/programme/CourseCompletion';
import { PauseNotice } from '@/features/programme/PauseNotice';
import { useIsInFront } from '@/lib/useIsInFront';

import type { HomeUser } from './homeUser';

interface Props {
  user: HomeUser;
  /** At the end of a pregnancy any value of the server's flag asks her how it was, not only 1. */
  asksUnlessSilent?: boolean;
  /** Asks the server for the user information again, under the busy overlay. */
  reload(): void;
  lmpRule?: LmpRule;
}

const isCompletionDue = (info: UserInfo, asksUnlessSilent: boolean) =>
  isCourseOver(info) &&
  (asksUnlessSilent && info.user_type === 'pregnant'
    ? !isNothing(info.app_complete_popup)
    : Number(info.app_complete_popup) === 1);

/** What an answer of the server makes a home screen tell or ask her. */
export function HomeDialogs({ user: { info }, asksUnlessSilent = false, reload, lmpRule }: Props) {
  const isInFront = useIsInFront();
  /** The server may ask again with its next answer, were it the same. */
  const answer = useGlobal('homeAnswers');
  const [completed, setCompleted] = useState<number | null>(null);
  return (
    <>
      <PauseNotice />
      <PartnerRequest info={info} onAnswered={reload} />
      <CourseCompletion
        info={info}
        visible={isInFront && completed !== answer && isCompletionDue(info, asksUnlessSilent)}
        onCompleted={() => setCompleted(answer)}
        reload={reload}
        lmpRule={lmpRule}
      />
      <UpdateNotice info={info} />
    </>
  );
}
