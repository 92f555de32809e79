/*
 * Runs evaluateDay through a table of cases against a fixed clock. Each row overrides some fields
 * of a day with 8 of 8 glasses and names the exact change expected.
 */
import { evaluateDay, type Glasses } from './evaluateDay';

/**
 * Half past nine keeps an hour ago on the same day, while 24 hours ago falls on the day before.
 */
const now = new Date(2026, 1, 15, 9, 30);
const seconds = now.getTime() / 1000;
const anHourAgo = seconds - 3600;
const yesterday = seconds - 24 * 3600;

it.each<[string, Partial<Glasses>, Partial<Glasses>]>([
  ['the first opening only notes the time', { lastReset: 0 }, { lastReset: seconds }],
  [
    'glasses below the target are gone the next day',
    { count: 7, lastReset: yesterday },
    { count: 0, lastReset: seconds },
  ],
  ['a reached target begins anew the next day', { lastReset: yesterday }, { count: 0, lastReset: seconds }],
  ['a target reached today stays', { lastReset: anHourAgo }, {}],
  ['a new target is celebrated', { target: 5, count: 5, lastReset: anHourAgo }, { celebrated: 5 }],
  ['a new target that is not reached is not', { target: 9, lastReset: anHourAgo }, {}],
])('%s', (_, glasses, change) => {
  expect(evaluateDay({ target: 8, count: 8, lastReset: 0, celebrated: 8, ...glasses }, now)).toEqual(change);
});
