/*
 * Shared helpers that settle which day a request means and read what the user has left on that
 * day's entries, using the keys complete_activity writes.
 */
import type { ContentEntry } from '@/domain/records/activities';
import type { WithDiary } from '@/domain/records/content';

import { number } from '../call';
import { courseDay, type User } from '../user';
import { diaryOf } from './diary';

/**
 * A missing day or 0 means the user's course day; a negative one becomes 1.
 */
export const dayOf = (user: User, value: unknown) => Math.max(1, number(value) || courseDay(user));
export const yes = (value: boolean) => (value ? 1 : 0);

/** How she has left an entry of a day. */
export function marks(user: User, day: number, activity: string, key: string): ContentEntry {
  return {
    key,
    is_done: yes(user.done.has(`${day}/${activity}`)),
    is_love_it: yes(user.liked.has(`${day}/${key}`)),
    answer_id: user.opinions.get(`${day}/${key}`) ?? 0,
  };
}

export const diaryDetails = (user: User, day: number, activity: string): WithDiary => ({
  diaryDetails: diaryOf(user, activity).filter((entry) => Number(entry.user_course_day) === day),
});
