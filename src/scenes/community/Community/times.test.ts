/*
 * Pins down the wording of commentAge on both sides of a minute and from an hour on, with a fixed
 * now so that the clock plays no part.
 */
import { commentAge } from './times';

const now = new Date('2026-03-05T14:05:00Z');

// Minus 600 puts the comment ten minutes into the future, as when the phone's clock runs behind.
test.each([
  [59, 'Just now'],
  [61, '1 minutes ago'],
  [3_600, '1 hours ago'],
  [90_000, '25 hours ago'],
  [-600, 'Just now'],
])('a comment written %i seconds ago', (seconds, label) => {
  expect(commentAge(new Date(now.getTime() - seconds * 1000).toISOString(), now)).toBe(label);
});

test('a comment whose time cannot be read', () => {
  expect([commentAge('soon', now), commentAge(undefined, now)]).toEqual(['Just now', 'Just now']);
});
