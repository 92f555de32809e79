import { userInfoAPIOnboard } from '@/api';
import { useAnswer } from '@/core/useAnswer';
import type { UserInfo } from '@/domain/records/user';

/** Her user information, as far as the onboarding needs it. */
export const useOnboardInfo = () =>
  useAnswer(
    (token) => userInfoAPIOnboard(token, '', '', 'no', ''),
    ({ data }) => data ?? undefined,
  );

/** Whether she has a seat in a workshop: then the start chooser has nothing to offer her. */
export const isWorkshopBooked = (info: UserInfo | null): boolean =>
  !!info?.eventDetail?.some((event) => event.is_notify === 1);
