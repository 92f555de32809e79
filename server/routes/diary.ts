/*
 * Keeps the user's diary: saves, lists, changes and removes notes in user.diary. Notes are
 * appended as they are written, and diaryOf turns that order round for reading, both here and for
 * diaryDetails in marks.ts.
 */
import type { DiaryEntry } from '@/domain/records/content';

import { done, member, number, ok, refuse, text } from '../call';
import { newKey } from '../keys';
import type { User } from '../user';

/** What she has written about an activity, newest first. */
export const diaryOf = (user: User, activity: string): DiaryEntry[] =>
  user.diary
    .filter((note) => note.activity === activity)
    .reverse()
    .map((note) => ({
      user_diary_key: note.key,
      user_course_day: note.day,
      diary_text: note.text,
      created_at: note.writtenAt,
    }));

const EMPTY = 'Please write something first';
const UNKNOWN = 'This entry no longer exists';

export const diaryRoutes = {
  save_user_module_diary_api: member((user, { body }) => {
    const written = text(body.diary_text);
    if (!written) return refuse(EMPTY);
    user.diary.push({
      key: newKey('diary'),
      day: number(body.user_course_day),
      activity: text(body.app_module_key),
      text: written,
      writtenAt: new Date().toISOString(),
    });
    return done('Your entry is saved');
  }),

  get_user_module_diary_api: member((user, { body }) => {
    const from = number(body.offset);
    // The offset counts from the newest note of this activity. Offset 20 without a limit gives the
    // notes at 20 to 29, because a missing or zero limit means 10.
    return ok(diaryOf(user, text(body.app_module_key)).slice(from, from + (number(body.limit) || 10)));
  }),

  update_user_module_diary_api: member((user, { body }) => {
    const note = user.diary.find(({ key }) => key === text(body.user_diary_key));
    if (!note) return refuse(UNKNOWN);
    if (!text(body.diary_text)) return refuse(EMPTY);
    // Changes the stored note itself; its key, day and time of writing stay.
    note.text = text(body.diary_text);
    return done('Your entry is changed');
  }),

  delete_user_module_diary_api: member((user, { rest }) => {
    const at = user.diary.findIndex(({ key }) => key === rest[0]);
    // Needed before the splice, since an index of -1 would remove the last note.
    if (at < 0) return refuse(UNKNOWN);
    user.diary.splice(at, 1);
    return done('Your entry is removed');
  }),
};
