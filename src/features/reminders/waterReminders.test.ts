/*
 * Checks that `followHerClock` sets anew just the water reminder whose pending time has left its
 * hour. Both modules are automocked, so the test supplies the pending list and reads the requests
 * from the recorded calls.
 */
import { scheduleLocalNotification } from '@/core/localNotifications';
import { pendingNotifications } from '@/platform/notifications';

import { followHerClock } from './waterReminders';

jest.mock('@/core/localNotifications');
jest.mock('@/platform/notifications');

test('a reminder that was set in another time zone comes at its hour again', async () => {
  const pending = (time: string, at: Date) => ({
    id: `water-reminder-time-${time.replace(':', '-')}`,
    ...{ title: '', body: '', data: { time }, at: at.getTime() },
  });
  jest
    .mocked(pendingNotifications)
    .mockResolvedValue([
      pending('7:00', new Date(2027, 0, 5, 1, 30)),
      pending('8:00', new Date(2027, 0, 5, 8)),
      pending('24:00', new Date(2027, 0, 5)),
      { ...pending('9:00', new Date(2027, 0, 5, 1, 30)), id: 'another' },
    ]);
  await followHerClock();
  const set = jest
    .mocked(scheduleLocalNotification)
    .mock.calls.map(([{ id, date }]) => [id, new Date(date).getHours()]);
  // 8:00 and 24:00 (midnight) are on time, and the 9:00 one has a foreign id.
  expect(set).toEqual([['water-reminder-time-7-0', 7]]);
});
