/*
 * Renders the calendar with yesterday as its last day and expects today's cell to be disabled.
 */
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { addDays, localDay } from '@/domain/day';

import MonthCalendar from './MonthCalendar';

jest.mock('@/platform/spoken', () => ({ useSpoken: () => (text: string) => text }));

test('today is closed like any other day when the last one lies before it', async () => {
  const today = localDay(new Date());
  // `opensOn` is needed: on the first of a month, yesterday's month would be shown, without a cell
  // for today.
  const shown = <MonthCalendar last={addDays(today, -1)} opensOn={today} onPick={jest.fn()} />;
  let calendar!: ReactTestRenderer;
  await act(async () => void (calendar = create(shown)));
  const [cell] = calendar.root.findAll(({ props }) => props['aria-current'] === 'date');
  expect(cell?.props.disabled).toBe(true);
});
