/*
 * Checks how a code is taken from a link or the store's referrer, what it opens for a planner, and
 * when it is sent at sign-in.
 */
import { codeFromLink, codeFromReferrer, codeTarget, referralToSend } from './linkCodes';

// A query stays attached to its code, and a slash inside it doesn't start a new segment.
test.each([
  ['https://h/r/AB12/', 'AB12'],
  ['https://h/AB12?s=x', 'AB12?s=x'],
  ['https://h/AB12?back=/home', 'AB12?back=/home'],
  ['https://h/', null],
  ['https://h?s=x', null],
  ['pnapp://sessions', 'sessions'],
  ['pnapp://open/AB12/', 'AB12'],
  ['pnapp://MainActivity', null],
  ['', null],
])('the code of the link %p is %p', (link, code) => {
  expect(codeFromLink(link)).toBe(code);
});

// The value is passed on still encoded, and the word "null" counts as no code.
test.each([
  ['utm_source=a&utm_content=AB%2012&utm_term=b', 'AB%2012'],
  ['utm_content=null', null],
  ['utm_content=&utm_term=b', null],
  ['utm_source=google-play', null],
])('the code of the referrer %p is %p', (referrer, code) => {
  expect(codeFromReferrer(referrer)).toBe(code);
});

test('a planner’s codes open her activities and all areas', () => {
  // "yoga" belongs to the other programme, whereas areas are the same for both user types.
  expect(codeTarget('yoga', 'planner')).toBe('other');
  expect(codeTarget('yoga_planner', 'planner')).toMatchObject({
    activity: { userType: 'planner', position: 4 },
  });
  expect(codeTarget('pn_info', 'planner')).toEqual({ area: 'pn_info' });
  expect(codeTarget('AB12', 'planner')).toBe('referral');
});

test('only a referral is sent when she signs in', () => {
  // Codes of activities and areas are sent as "", so they can't pass for a referral.
  const sent = ['AB12', 'story', 'reading', 'problem_solution', ''].map(referralToSend);
  expect(sent).toEqual(['AB12', '', '', '', '']);
});
