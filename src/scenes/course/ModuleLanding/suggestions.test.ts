/*
 * Checks how items are split between day and month, and how a card's category and duration become
 * the words shown, with mixed case, missing values and stray spaces among the inputs.
 */
import { durationLabel, monthLabel, splitSuggestions } from './suggestions';

test('items of the month stand apart, in the order of the server', () => {
  // The index becomes the key, so the expected lists name positions: 1 and '1' count as monthly,
  // while '0', undefined and 'soon' stay with the day.
  const items = ['0', 1, undefined, '1', 'soon'].map((is_month_activity, key) => ({
    key,
    is_month_activity,
  }));
  const { day, month } = splitSuggestions(items);
  expect([day, month].map((list) => list.map(({ key }) => key))).toEqual([
    [0, 2, 4],
    [1, 3],
  ]);
});

test.each([
  ['sq', 'Monthly Samvad'],
  ['Pq', 'Monthly Affirmations'],
  ['SQ,EQ', 'Monthly Focus'],
  [undefined, 'Monthly Focus'],
])('a month card of the category %s is named "%s"', (data_categories, label) =>
  expect(monthLabel({ data_categories })).toBe(label),
);

test.each([
  ['5 Minutes', '5 min'],
  ['10 minutes read ', '10 min read'],
  ['5 min', '5 min'],
  [undefined, ''],
])('the duration %p is shown as "%s"', (duration, label) => expect(durationLabel({ duration })).toBe(label));
