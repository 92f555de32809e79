import type { UserContextParams } from '@/domain/records/user';

export type CourseWay = 'resume' | 'member' | 'courses_btn_cta' | 'explore' | 'dashboard';

const isOther = ({ user_type, actual_user_type }: UserContextParams) => user_type !== actual_user_type;

/** What the page's main button offers: the other programme to who follows one, else the way to her own day. */
export function mainWay(course: UserContextParams): CourseWay {
  if (isOther(course)) {
    return course.user_type === 'pregnant' && course.is_app_stop_previous === 'Pause' ? 'resume' : 'member';
  }
  if (course.isFromLandingBox === 'yes') return 'courses_btn_cta';
  return course.isGuestUser ? 'explore' : 'dashboard';
}

/** The button at the end of the page; who is signed in needs none for her own programme. */
export function lastWay(course: UserContextParams): 'switch' | 'explore' | null {
  if (isOther(course)) return 'switch';
  const isCourse = course.user_type === 'pregnant' || course.user_type === 'planner';
  return isCourse && course.isGuestUser ? 'explore' : null;
}
