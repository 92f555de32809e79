/*
 * Pins the end times, the countdown text and the slide keys to one fixed moment, so the real clock
 * plays no part.
 */
import { countdown, msLeft, running } from './announcements';

const now = new Date('2026-02-15T12:00:00Z');
const ends = (end_date_time: string, show_exp_date = 'Yes') => ({ end_date_time, show_exp_date });

test('an announcement stays until its end, which is written in UTC', () => {
  const left = [
    ends('2026-02-16 14:03:04'),
    ends('2026-02-15T12:00:01.000Z'),
    ends('2026-02-15 17:30:05+05:30'),
    ends('2026-02-15 12:00:00'),
    ends('soon'),
    ends('2026-02-15 11:00:00', 'No'),
    {},
  ].map((each) => msLeft(each, now));
  // 26 h 3 min 4 s is 93,784 seconds; the unreadable end gives 0, and null means no end.
  expect(left).toEqual([93_784_000, 1000, 5000, 0, 0, null, null]);
  expect(countdown(left[0]!)).toBe('26h 3m 4s');
});

test('a slide keeps its own key when one before it goes', () => {
  const list = [{ id: 7, ...ends('2026-02-15 12:00:05') }, { _id: 'b' }, { description: 'no key' }];
  const keys = (at: Date) => running(list, at).map(({ id }) => id);
  expect(keys(now)).toEqual(['7', 'b', 'announcement_2']);
  // The third keeps number 2 because keys are given before ended announcements are filtered out.
  expect(keys(new Date(now.getTime() + 5000))).toEqual(['b', 'announcement_2']);
});
