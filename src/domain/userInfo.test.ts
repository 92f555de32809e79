/*
 * Pins down how loosely typed account data is read: what counts as missing, who is a guest, when a
 * course pauses or ends, and which partner or rating step comes next. The functions are pure, so
 * each case is a plain input with its answer.
 */
import type { UserInfo } from './records/user';
import {
  isCourseOver,
  isGuest,
  isNewerVersion,
  isNothing,
  isPaused,
  partnerEntry,
  ratingProblem,
  requestStep,
} from './userInfo';

test('nothing comes in many forms', () => {
  // Zero and false are real values and must not be taken for missing ones.
  expect([undefined, null, '', [], {}].map(isNothing)).toEqual([true, true, true, true, true]);
  expect([0, false, '0', [0], { key: '' }].map(isNothing)).toEqual([false, false, false, false, false]);
  expect([null, '', 'No', 'Yes'].map(isGuest)).toEqual([true, true, true, false]);
});

// Parts are compared as numbers, so 10 is above 9, and a missing part counts as 0. Only the first
// run of numbers is read: "v7 beta 2" is 7.
test.each([
  ['1.9.0', '1.10.0', true],
  ['1.10.0', '1.9.0', false],
  ['6.1', '6.1.0', false],
  ['6.1', '6.1.1', true],
  ['6.1.0', 'v7 beta 2', true],
  ['6.1.0', 'soon', false],
  ['6.1.0', null, false],
])('after %s the version %s is an update: %s', (installed, next, newer) => {
  expect(isNewerVersion(installed, next)).toBe(newer);
});

test('only a pregnant user’s course pauses; both end', () => {
  expect(isPaused({ user_type: 'pregnant', is_app_stop: 'Pause' })).toBe(true);
  expect(isPaused({ user_type: 'planner', is_app_stop: 'Pause' })).toBe(false);
  // The last day still belongs to the course, 280 for a pregnant user and 90 for a planner; an
  // unknown type never ends. Days come as text or as numbers.
  const days: [string, string | number][] = [
    ['pregnant', '280'],
    ['pregnant', '281'],
    ['planner', 90],
    ['planner', 91],
    ['', 300],
  ];
  expect(days.map(([user_type, current_day]) => isCourseOver({ user_type, current_day }))).toEqual([
    false,
    true,
    false,
    true,
    false,
  ]);
});

// The stored answer matters only while the request is pending; an empty one leads to the question.
test.each([
  [{ status: 'Pending' }, 'Accept', 'Completed'],
  [{ status: 'Pending' }, 'Reject', 'Rejected'],
  [{ status: 'Pending' }, '', 'ask'],
  [{ status: 'Completed' }, 'Accept', 'none'],
  [{}, 'Accept', 'none'],
  [null, 'Accept', 'none'],
])('a partner’s request %j with the stored answer "%s": %s', (received, action, step) => {
  expect(requestStep(received, action)).toBe(step);
});

test.each<[info: UserInfo, hidden: string, shown: string]>([
  [{}, 'invite', 'invite'],
  [{ partnerInfo: null, myRequest: null, request_received: null }, 'invite', 'invite'],
  [{ request_received: { key: 'r' } }, 'none', 'none'],
  [{ myRequest: { key: 'm' }, request_received: { key: 'r' } }, 'cancel', 'cancel'],
  [{ partnerInfo: { full_name: 'A' } }, 'none', 'none'],
  [{ partnerInfo: { full_name: 'A' }, myRequest: { key: 'm' } }, 'none', 'cancel'],
  [{ user_role_type: 2 }, 'none', 'none'],
])('the partner entry for %j: %s; where an own request shows beside a partner: %s', (info, hidden, shown) => {
  // The case is spread last, so that its own role can replace the default of the main user.
  const user = { user_role_type: '1', ...info };
  // With a partner and an own request, true gives "none" before the request is looked at, while
  // false goes on to "cancel".
  expect([partnerEntry(user, true), partnerEntry(user, false)]).toEqual([hidden, shown]);
});

test('a rating needs stars and, below five, words', () => {
  // Missing stars are reported before missing words, and blanks are no words.
  expect([
    ratingProblem(0, 'good'),
    ratingProblem(4, '  '),
    ratingProblem(4, 'good'),
    ratingProblem(5, ''),
  ]).toEqual(['please choose your rating', 'please write your review', null, null]);
});
