/*
 * Checks the endings for units, teens, tens and numbers past a hundred.
 */
import { ordinal } from './ordinal';

test('days and weeks are counted as English counts them', () =>
  expect([1, 2, 3, 4, 11, 13, 22, 100, 101, 112].map(ordinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 13th 22nd 100th 101st 112th',
  ));
