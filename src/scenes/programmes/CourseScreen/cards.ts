/*
 * Decides which programme cards are shown, in what order, and which buttons each one carries.
 * Everything here is plain data or a pure function, so the rules can be tested without drawing a
 * card.
 */
import type { PictureName } from '@/assets/pictures';

export type CourseType = 'planner' | 'pregnant' | 'parenting' | 'ttt_program';
export type CourseAction = 'explore' | 'dashboard' | 'resume' | 'switch' | 'download' | 'helpline';

/**
 * The standing order. A status that is not among these four moves nothing, and the list comes out
 * as written.
 */
const courses: CourseType[] = ['planner', 'pregnant', 'parenting', 'ttt_program'];

/** What stands on each card: its texts and its picture. */
export const faceOf = {
  planner: { offer_title: 'course_home_4', offer_des: 'course_home_5', left_image: 'ic_courses_planner' },
  pregnant: { offer_title: 'course_home_6', offer_des: 'course_home_7', left_image: 'ic_courses_pregnant' },
  parenting: { offer_title: 'course_home_8', offer_des: 'course_home_9', left_image: 'ic_courses_parenting' },
  ttt_program: { offer_title: 'ttt_title', offer_des: 'ttt_description', left_image: 'ic_professional' },
} as const satisfies Record<CourseType, { left_image: PictureName; [text: string]: string }>;

/** Her own programme stands first. */
export const offeredCourseList = (userType?: string): CourseType[] => [
  ...courses.filter((type) => type === userType),
  ...courses.filter((type) => type !== userType),
];

export interface HerCourses {
  isGuestUser: boolean;
  user_type?: string;
  is_app_stop?: string;
  /** State of the course under her other status. */
  is_app_stop_previous?: string;
  user_type_previous?: string;
}

export interface CardOffer {
  buttons: CourseAction[];
  isPaused: boolean;
}

/** What a card lets her do; the first card is her own programme's. */
export function offerOf(type: CourseType, isOwn: boolean, her: HerCourses): CardOffer {
  if (isOwn) {
    if (her.isGuestUser) return { buttons: ['explore'], isPaused: false };
    // Only a pregnancy can be paused; a planner with 'Pause' still gets the dashboard button.
    const isPaused = her.is_app_stop === 'Pause' && her.user_type === 'pregnant';
    return { buttons: isPaused ? ['explore'] : ['dashboard', 'explore'], isPaused };
  }
  if (type === 'parenting') return { buttons: ['explore', 'download'], isPaused: false };
  if (type === 'ttt_program') return { buttons: ['explore', 'helpline'], isPaused: false };
  // All three must hold, so the planner card offers 'switch' even when her previous course is
  // paused.
  const rests =
    type === 'pregnant' && her.user_type_previous === 'pregnant' && her.is_app_stop_previous === 'Pause';
  // A guest with a paused pregnancy still gets 'resume', but isPaused is false and the card shows
  // no badge.
  return { buttons: ['explore', rests ? 'resume' : 'switch'], isPaused: rests && !her.isGuestUser };
}
