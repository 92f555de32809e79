/*
 * Checks the morning reminder with a fixed user and a fixed Wednesday, changing one thing at a
 * time: the hour, the items done, the day shown or the user's state. The last test covers the
 * activity that a pressed reminder opens.
 */
import { activityOfWeekday, dailyReminder } from './dailyReminder';

const user = { user_type: 'pregnant', is_app_stop: 'No', current_day: 57, user_lang: 'gujarati' };
/**
 * Twelve items, the first `done` of them ticked.
 */
const twelve = (done: number) => Array.from({ length: 12 }, (_, i) => ({ is_done: i < done ? 1 : 0 }));
const wednesday = (hours: number, minutes: number, seconds: number) =>
  new Date(2025, 0, 8, hours, minutes, seconds);

// A time still counts at its very second; one second after 9:01:05 the reminder moves to 9:30:10.
test.each([
  [wednesday(9, 1, 5), wednesday(9, 1, 5)],
  [wednesday(9, 1, 6), wednesday(9, 30, 10)],
  [wednesday(9, 30, 10), wednesday(9, 30, 10)],
])('a list loaded at %p is told of at %p', (now, at) => {
  // The shown day is the text "57" here and the user's a number; they must still compare as equal.
  expect(dailyReminder(user, '57', twelve(3), now)).toEqual({
    at,
    textKey: 'partial_notification_wed',
    language: 'gujarati',
    code: '3',
  });
});

test('she is reminded also once her course is marked as completed', () => {
  const completed = { ...user, is_app_stop: 'Completed' };
  expect(dailyReminder(completed, 57, twelve(3), wednesday(8, 0, 0))).toMatchObject({ code: '3' });
});

test('the text follows what is done', () => {
  // An empty list has nothing left undone, so it counts as all done.
  const reminders = [twelve(0), twelve(12), []].map((items) =>
    dailyReminder(user, 57, items, wednesday(8, 0, 0)),
  );
  expect(reminders).toMatchObject([
    { code: '1', textKey: 'undone_notification_wed' },
    { code: '2', textKey: 'alldone_notification_wed' },
    { code: '2', textKey: 'alldone_notification_wed' },
  ]);
});

// The user's state is checked before day and hour: the paused row has another day's list and a
// late hour, and is still cancelled.
test.each([
  ['later in the morning', user, 57, wednesday(9, 30, 11), 'leave'],
  ['on another day’s list', user, 56, wednesday(8, 0, 0), 'leave'],
  ['for a planner', { ...user, user_type: 'planner' }, 57, wednesday(8, 0, 0), 'cancel'],
  ['while paused', { ...user, is_app_stop: 'Pause' }, 56, wednesday(10, 0, 0), 'cancel'],
])('%s nothing is set', (_, who, shownDay, now, result) => {
  expect(dailyReminder(who, shownDay, twelve(3), now)).toBe(result);
});

test('each weekday has its activity, from Sunday on', () => {
  // 5 January 2025 is a Sunday, matching weekday 0.
  const codes = [5, 6, 7, 8, 9, 10, 11].map((day) => activityOfWeekday(new Date(2025, 0, day))?.code);
  expect(codes).toEqual([
    'veduva_satsang',
    'veduva_samvad',
    'story',
    'biography',
    'puzzle',
    'prayer',
    'shloka_duzir',
  ]);
});
