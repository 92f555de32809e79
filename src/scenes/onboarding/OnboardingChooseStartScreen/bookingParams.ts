/*
 * Turns the stored user record and the separately read name into the parameters of the workshop
 * booking screen. Unknown fields become empty strings, while the fixed values mark the visit as
 * coming from the onboarding choice.
 */
import { showDay } from '@/domain/day';
import type { UserContextParams, UserInfo } from '@/domain/records/user';

/** What the workshop booking is told about her; what is not known of her stays empty. */
export function bookingParams(info: UserInfo | null, full_name: string) {
  // Defaults replace only undefined, so a null field would pass through unchanged; a null record
  // yields all the defaults, with 'english' as the language.
  const {
    user_key = '',
    user_type = '',
    user_lang = 'english',
    current_day = '',
    current_week = '',
    lmp_date = '',
    is_app_stop = '',
    current_app_duration = '',
    chat_number = '',
    call_number = '',
    mobile_number = '',
  } = info ?? {};
  return {
    user_key,
    current_day,
    current_week,
    lmp_date: '',
    user_lang,
    lmp_label: showDay(lmp_date, 'DD-MM-YYYY'),
    user_type,
    isGuestUser: false,
    screenTitle: 'Book Workshop',
    is_app_stop,
    current_app_duration,
    actual_user_type: user_type,
    chat_number,
    call_number,
    support_email: '',
    full_name,
    mobile_number,
    isFromLandingBox: 'yes',
    isFromWhichScreen: 'landing',
    isFromOnboardingChoose: 'yes',
  } satisfies UserContextParams & { isFromOnboardingChoose: 'yes' };
}
