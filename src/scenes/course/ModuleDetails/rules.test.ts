/*
 * Pins the plain rules of the details page without rendering anything: the run of days, player or
 * picture, the marks of the club and the practice counter. The functions are pure, so the tests
 * share no state and can run in any order.
 */
import { findClub } from './club';
import { daysAfter, firstDays } from './days';
import { hasPlayer } from './media';
import { clockText, lengthOf } from './practice';

test('the other days begin a little before her own and go on without gaps', () => {
  // Her own day 1 would begin at -2, but the lower bound holds it at 1; day 10 begins at 7.
  expect([undefined, 1, '4', 10].map((own) => firstDays(own).from)).toEqual([1, 1, 1, 7]);
  const first = firstDays(10);
  expect([first, daysAfter(first), daysAfter(daysAfter(first))]).toEqual([
    { from: 7, to: 15 },
    { from: 16, to: 23 },
    { from: 24, to: 31 },
  ]);
});

test('a picture stands in for the video where there is none, or where the recipe has its own list', () => {
  const file_url = 'https://youtu.be/dQw4w9WgXcQ';
  // Each row holds the item, isGiven and whether it plays. An empty list of reference videos still
  // counts as one, since hasPlayer asks only whether the field is defined.
  const cases = [
    [{ file_url }, true, true],
    [{ file_url: '' }, false, false],
    [{ file_url: 'no video' }, false, false],
    [{ file_url, refrerencevideo: [] }, true, false],
    [{ file_url, refrerencevideo: [] }, false, true],
    [{ file_url, refrerencevideo: [], data_types: 'text/html' }, false, false],
  ] as const;
  for (const [item, isGiven, plays] of cases) expect(hasPlayer({ ...item } as object, isGiven)).toBe(plays);
});

test('the club is known by its key, then its alias, then its title', () => {
  const titled = { title: 'My Lumeni Moms' };
  const named = { alias: 'lumeni-moms-club' };
  const keyed = { category_key: 'afd28e1a-ff80-4310-84de-13eb4ae3ae80' };
  // The strongest mark stands last, so taking the first match in list order would fail here.
  expect(findClub([{ title: 'Food' }, titled, named, keyed])).toBe(keyed);
  expect(findClub([titled, named])).toBe(named);
  expect(findClub([{ title: 'Food' }, titled])).toBe(titled);
  expect(findClub([{ title: 'Food' }])).toBeUndefined();
});

test('a practice counts in minutes and seconds up to the length it names', () => {
  expect([0, 133, 899, 6000].map(clockText)).toEqual(['00 : 00', '02 : 13', '14 : 59', '100 : 00']);
  // A result of 0 means a practice without an end.
  expect(['15 min', '05', '', 'soon', null].map(lengthOf)).toEqual([900, 300, 0, 0, 0]);
});
