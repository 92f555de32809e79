/*
 * Checks reading, showing and counting days, above all for texts that carry a time zone or name no
 * real day.
 */
import { addDays, daysBetween, readDay, showDay } from './day';

// The rows with a zone expect a phone five and a half hours ahead of UTC: 18:30 UTC on 30 January
// is midnight of the 31st there.
test.each([
  ['2026-01-31', '2026-01-31'],
  ['2026-01-31 18:30:00', '2026-01-31'],
  ['31-01-2026', '2026-01-31'],
  // With a zone it is a moment, and the phone's day counts.
  ['2026-01-31T00:00:00.000Z', '2026-01-31'],
  ['2026-01-30T18:30:00.000Z', '2026-01-31'],
  ['2026-01-31T23:30:00+05:30', '2026-01-31'],
  ['2026-02-30T00:00:00.000Z', null],
  ['2026-01-31T18:30:00.000', '2026-01-31'],
  ['2024-02-29', '2024-02-29'],
  ['2026-02-29', null],
  ['0000-00-00', null],
  ['soon', null],
  ['', null],
  [null, null],
  [undefined, null],
])('reads %p as the day %p', (text, day) => {
  expect(readDay(text)).toBe(day);
  // Whatever can't be read is shown as "", never as an error text.
  expect(showDay(text, 'DD-MM-YYYY')).toBe(day ? day.split('-').reverse().join('-') : '');
});

test('shows days as the screens write them', () => {
  const forms = ['DD/MM/YYYY', 'DD MMM, YYYY', 'MMM Do', 'MMM DD, YYYY', 'MMM DD', 'D MMMM'] as const;
  expect(forms.map((form) => showDay('2025-01-05', form))).toEqual([
    '05/01/2025',
    '05 Jan, 2025',
    'Jan 5th',
    'Jan 05, 2025',
    'Jan 05',
    '5 January',
  ]);
});

test('counts over the leap day and the clock change, and passes on a day it cannot read', () => {
  expect(addDays('2024-02-28', 2)).toBe('2024-03-01');
  // March has 31 days though clocks change in many zones; counting between UTC midnights keeps the
  // result whole.
  expect(daysBetween('2025-03-01', '2025-04-01')).toBe(31);
  expect(addDays('', 1)).toBe('');
});
