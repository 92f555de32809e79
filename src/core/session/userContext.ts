import { showDay } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import type { UserContextParams, UserInfo } from '@/domain/records/user';

/** What a screen about a programme is told of her by the one that opens it. */
export const userContext = (info: UserInfo, isGuestUser: boolean): UserContextParams => ({
  user_key: info.user_key,
  user_lang: asLanguage(info.user_lang),
  user_type: info.user_type,
  actual_user_type: info.user_type,
  current_day: info.current_day,
  current_week: info.current_week,
  lmp_date: info.lmp_date,
  lmp_label: showDay(info.lmp_date, 'DD-MM-YYYY'),
  isGuestUser,
  is_app_stop: info.is_app_stop,
  current_app_duration: info.current_app_duration,
  full_name: info.full_name,
  mobile_number: info.mobile_number,
  call_number: info.call_number,
  chat_number: info.chat_number,
  support_email: info.support_email,
});
