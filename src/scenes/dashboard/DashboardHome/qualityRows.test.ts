/*
 * Checks how picks become the two strings for the server, and how areas are flattened into chips.
 */
import { chipsOf, choiceOf, rowsOf } from './qualityRows';

/**
 * Ids 1 to 5; five chips split into rows of ids 1, 2 and 3, 4, 5, so area 7 stands in both rows
 * and is sent twice.
 */
const chips = [7, 7, 7, 8, 8].map((activity_id, index) => ({ id: index + 1, activity_id }));

test.each([
  ['an activity is sent once for each row, in the order shown', [4, 2, 1, 3], '7,7,8', '1,2,3,4'],
  ['a row without picks adds nothing', [5], '8', '5'],
])('%s', (_, ids, desire_baby_activity, desire_baby_activity_guns) => {
  const picks = ids.map((id) => chips[id - 1]!);
  expect(choiceOf(rowsOf(chips), picks)).toEqual({ desire_baby_activity, desire_baby_activity_guns });
});

test('the qualities of an area belong to it; one sent by itself stays as it is', () => {
  const itself = { id: 5, activity_id: 8, name: 'Calm' };
  const area = { id: 7, activity_id: 1, name: 'Warm heart', gundetail: [{ id: 30, gun_name: 'Kind' }] };
  expect(chipsOf([area, itself, { id: 9, gundetail: [] }])).toEqual([
    { id: 30, activity_id: 7, name: 'Kind' },
    itself,
  ]);
});
