import { asLanguage, type Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import type { UserContextParams, UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { showDay } from '@/domain/day';

/** The signed-in user as one answer of the server tells her; every section of the home screen is given it. */
export interface HomeUser {
  info: UserInfo;
  language: Language;
  status: Status;
  /** Her day of the course. */
  day: number;
  isGuest: boolean;
}

export const homeUser = (info: UserInfo, isGuest: boolean): HomeUser => ({
  info,
  language: asLanguage(info.user_lang),
  status: info.user_type === 'planner' ? 'planner' : 'pregnant',
  day: wholeNumber(info.current_day),
  isGuest,
});

/** What the screens that home opens are told about her. */
export function userContext({ info, language, isGuest }: HomeUser): UserContextParams {
  return {
    user_key: info.user_key,
    user_lang: language,
    user_type: info.user_type,
    actual_user_type: info.user_type,
    current_day: info.current_day,
    current_week: info.current_week,
    lmp_date: info.lmp_date,
    lmp_label: showDay(info.lmp_date, 'DD-MM-YYYY'),
    isGuestUser: isGuest,
    is_app_stop: info.is_app_stop,
    current_app_duration: info.current_app_duration,
    full_name: info.full_name,
    mobile_number: info.mobile_number,
    call_number: info.call_number,
    chat_number: info.chat_number,
    support_email: info.support_email,
  };
}

/** A text that speaks to her by her name, where she has given one. */
export const withName = (name: string | undefined, text: string) => (name ? `${name}, ${text}` : text);
