/*
 * Checks, for each stored text, the number shown first and the one that follows, with the restart
 * and unreadable text included.
 */
import { lastJoined, nextJoined } from './joinedMoms';

test.each([
  { stored: '', shown: 50, next: 51 },
  { stored: '51', shown: 51, next: 52 },
  { stored: '95', shown: 95, next: 50 },
  { stored: 'many', shown: 50, next: 50 },
])('"$stored" shows $shown moms, then $next', ({ stored, shown, next }) => {
  expect([lastJoined(stored), nextJoined(stored)]).toEqual([shown, next]);
});
