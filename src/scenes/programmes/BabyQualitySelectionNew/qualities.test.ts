/*
 * Checks that picks survive the way to comma-joined ids and back, and that unknown or absent ids
 * give no picks.
 */
import { choiceOf, toggleSelectionQuality } from './qualities';

const categories = [
  { id: 3, gundetail: [{ id: 11 }, { id: 12 }] },
  { id: 4, gundetail: [] },
  { id: 5, gundetail: [{ id: 7 }, { id: 8 }, { id: 9 }] },
];

test('her choice is sent in the order shown, and comes back as the same picks', () => {
  // Category 4 is empty but keeps index 1, so category 5 is addressed with 2. The picks are given
  // out of order on purpose.
  const choice = choiceOf(categories, ['2/2', '2/0', '0/1']);
  expect(choice).toEqual({ desire_baby_activity: '3,5', desire_baby_activity_guns: '12,7,9' });
  expect(toggleSelectionQuality(categories, choice.desire_baby_activity_guns)).toEqual(['0/1', '2/0', '2/2']);
  expect(toggleSelectionQuality(categories, '99')).toEqual([]);
  expect(toggleSelectionQuality(categories, '')).toEqual([]);
  expect(choiceOf(categories, []).desire_baby_activity).toBe('');
});
