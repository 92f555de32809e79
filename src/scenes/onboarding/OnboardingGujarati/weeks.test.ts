/*
 * Runs raw week data through asWeeks and currentWeek, then derives percentage and days from the
 * week found. Missing or unreadable weeks count as 0; past week 40 the percentage stops at 100
 * while the days turn negative.
 */
import { asWeeks, currentWeek, daysToGo, weekProgress } from './weeks';

test.each([
  { sent: [], week: 0, percent: 10, days: 280 },
  { sent: '', week: 0, percent: 10, days: 280 },
  { sent: [{ onboarding_week: 'soon' }], week: 0, percent: 10, days: 280 },
  { sent: [{ onboarding_week: 12 }, { onboarding_week: 16 }], week: 12, percent: 30, days: 196 },
  { sent: [{ onboarding_week: 'Week 12' }], week: 12, percent: 30, days: 196 },
  { sent: [{ onboarding_week: '42' }], week: 42, percent: 100, days: -14 },
])('$sent: week $week, $percent percent, $days days to go', ({ sent, week, percent, days }) => {
  const found = currentWeek(asWeeks(sent));
  expect([found, weekProgress(found), daysToGo(found)]).toEqual([week, percent, days]);
});
