/*
 * Checks the walking tool's sums, the record kept of a walk, the reminder's time limits and the
 * lenient reading of server values. Times are built from local parts and "now" is passed in, so
 * the results don't hang on the current time.
 */
import {
  calories,
  formatTime12hr,
  kilometres,
  recommendedSteps,
  reminderError,
  walkRecord,
  weekSteps,
} from './walk';

// 200 steps make 0.134 km, shown as 0.13. The last digit of the calories can fall either way at a
// half: 8.645 gives 8.64, but 216.125 gives 216.13.
test.each([
  [0, '0.00', '0.00'],
  [200, '0.13', '8.64'],
  [1000, '0.67', '43.22'],
  [5000, '3.35', '216.13'],
  [10000, '6.70', '432.25'],
])('%i steps are %s km and %s calories', (steps, distance, burnt) => {
  expect([kilometres(steps), calories(steps)]).toEqual([distance, burnt]);
});

test('a walk is kept with the times between which it was made', () => {
  const [start, end] = [new Date(2026, 1, 3, 7, 5, 9), new Date(2026, 1, 3, 19, 41, 30)];
  // The distance stays a text, while the calories are cut to a whole number, 8.64 to 8.
  expect(walkRecord({ steps: 200, distance: '0.13' }, start, end)).toEqual({
    times: '07:05:09 - 19:41:30',
    steps: 200,
    kims: '0.13',
    calorie: 8,
  });
});

test('a reminder is for later today', () => {
  const at = (day: number, hour: number, minute: number) => new Date(2026, 1, day, hour, minute);
  const now = new Date(2026, 1, 3, 12, 30, 20);
  expect(reminderError(null, now)).toBe('Please pick a time first');
  // 12:30 sharp is already 20 seconds past.
  expect(reminderError(at(3, 12, 30), now)).toBe('Please select a future time today');
  expect(reminderError(at(3, 12, 31), now)).toBe('');
  expect(reminderError(at(4, 0, 0), now)).toBe('Please select a time today, not tomorrow.');
  expect([at(3, 0, 5), at(3, 12, 30), at(3, 18, 7)].map(formatTime12hr)).toEqual([
    '12:05 AM',
    '12:30 PM',
    '6:07 PM',
  ]);
});

test('what the server says is read as far as it can be', () => {
  expect(['7000, or as you feel', 'as you feel', undefined].map(recommendedSteps)).toEqual([7000, 0, 0]);
  // For a repeated weekday the later entry replaces the earlier one, so Tuesday is 845 and not
  // 848; a total of 0 shows as "-".
  const week = weekSteps([
    { day_name: 'Tue', total_steps: 3 },
    { day_name: 'Mon', total_steps: 0 },
    { day_name: 'Tue', total_steps: '845' },
  ]);
  expect(week.map(({ steps }) => steps)).toEqual(['-', '-', '845', '-', '-', '-', '-']);
});
