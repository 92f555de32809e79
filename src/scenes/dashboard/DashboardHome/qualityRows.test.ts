import { choiceOf, rowsOf } from './qualityRows';

const chips = [7, 7, 7, 8, 8].map((activity_id, index) => ({ id: index + 1, activity_id }));

test.each([
  ['an activity is sent once for each row, in the order shown', [4, 2, 1, 3], '7,7,8', '1,2,3,4'],
  ['a row without picks adds nothing', [5], '8', '5'],
])('%s', (_, ids, desire_baby_activity, desire_baby_activity_guns) => {
  const picks = ids.map((id) => chips[id - 1]!);
  expect(choiceOf(rowsOf(chips), picks)).toEqual({ desire_baby_activity, desire_baby_activity_guns });
});
