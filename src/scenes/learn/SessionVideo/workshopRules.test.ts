/*
 * Checks the time rules of a workshop at their exact borders, one millisecond before and on the
 * moment itself.
 */
import { getIntroKeySlug, helpline, isOver } from './workshopRules';

/**
 * Months count from 0, so this is 5 January, 10:00 UTC, the same moment as the start text below,
 * which names no zone.
 */
const start = Date.UTC(2025, 0, 5, 10);
const workshop = (workshop_link: string | object) => ({
  start_date_time: '2025-01-05 10:00:00',
  actual_end_date_time: '2025-01-05 11:00:00',
  workshop_link: workshop_link as string,
});

test('the helpline opens at its time in the workshop', () => {
  const links = { help_line_link: { time: '00:30', url: 'https://help' } };
  for (const data of [workshop(links), workshop(JSON.stringify(links))]) {
    expect(helpline(data, start + 30 * 60_000 - 1)).toBeUndefined();
    expect(helpline(data, start + 30 * 60_000)).toBe('https://help');
  }
  // JSON that breaks off gives no links, even long after the start.
  expect(helpline(workshop('{"help'), start + 1e7)).toBeUndefined();
});

test('a workshop is over at its end, and never while the end is unknown', () => {
  expect([3_599_999, 3_600_000].map((ms) => isOver(workshop(''), start + ms))).toEqual([false, true]);
  expect(isOver({}, start)).toBe(false);
});

test('the key of the store names the workshop and its hour', () => {
  expect(getIntroKeySlug('demo', '2025-01-05 19:00:00')).toBe('demo_2025-01-05_19_00_00');
});
