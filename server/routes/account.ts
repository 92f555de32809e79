import type { UserInfo } from '@/domain/records/user';

import { member, ok } from '../call';
import { SUPPORT } from '../content/support';
import { COURSE_DAYS, courseDay, trimesterOf, weekOf, type User } from '../user';

function infoOf(user: User): UserInfo {
  const day = courseDay(user);
  const type = user.type || 'pregnant';
  const over = day > COURSE_DAYS[type];
  return {
    user_key: user.key,
    full_name: user.name,
    email: user.email,
    mobile_number: Number(user.mobile),
    country_code: user.countryCode,
    user_type: user.type,
    user_lang: user.language,
    user_role_type: 1,
    desire_baby_activitys: user.qualityAreas,
    desire_baby_activitys_guns: user.qualities,
    current_day: day,
    current_week: weekOf(day),
    current_trimesters: trimesterOf(day),
    current_Trimesters: trimesterOf(day),
    lmp_date: user.lmp,
    lmp_label: user.lmp.split('-').reverse().join('-'),
    change_lmp_date: user.lmpChanged ? 'Yes' : 'No',
    user_enter_day: user.joinedOnDay,
    user_enetr_pregnancy_day: user.lmp ? user.joinedOnDay : '',
    is_app_stop: user.pausedOn ? 'Pause' : user.completed.has(type) ? 'Completed' : 'No',
    ...(over && !user.completed.has(type) && { app_complete_popup: 1 }),
    chat_number: SUPPORT.chat,
    call_number: SUPPORT.call,
    support_email: SUPPORT.email,
    whatsapp_counselor_support_number: SUPPORT.counsellor,
    yoga_batch_schedul: user.yogaBatch ? 1 : 0,
    weekly_class_batch_schedul: user.weeklyBatch ? 1 : 0,
    redirect_webinar_url: '0',
    disable_watch_on_big_screen: '0',
    app_content: 'Yes',
    nextAppVersion: '1.0.0',
    force_update_app: 'No',
  };
}

export const accountRoutes = {
  userinfo: member((user) => ok(infoOf(user))),
};
