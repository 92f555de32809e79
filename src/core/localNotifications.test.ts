/*
 * Runs the reminder code against a map that stands in for the phone's pending notifications.
 * Scheduling writes to the map, cancelling deletes from it, and the tests read it to see what
 * would still fire. The clock is frozen, so the expected times are exact.
 */
import type { AppNotification, PendingNotification, Trigger } from '@/domain/notification';

import { cancelLocalNotificationsByPrefix, scheduleLocalNotification } from './localNotifications';

const mockPending = new Map<string, PendingNotification>();
const mockSchedule = jest.fn(async ({ id = '', title, body, data }: AppNotification, trigger: Trigger) => {
  // The trigger's time and repeat are stored as well, since the scheduler compares them to tell
  // whether a reminder has changed.
  mockPending.set(id, { id, title, body, data, ...trigger });
  return id;
});
const mockChannel = jest.fn();
const mockTakenAway = jest.fn();
jest.mock('@/platform/notifications', () => ({
  createChannel: async (channel: object) => mockChannel(channel),
  pendingNotifications: async () => [...mockPending.values()],
  scheduleNotification: (notification: AppNotification, trigger: Trigger) =>
    mockSchedule(notification, trigger),
  cancelPending: async (id: string) => void mockPending.delete(id),
  cancelShown: async (id: string) => mockTakenAway(id),
}));

const now = Date.UTC(2026, 1, 15, 4, 30);
beforeEach(() => {
  jest.useFakeTimers({ now });
  // The rows of the first test share id 10; a reminder left from one row would be found by the
  // next.
  mockPending.clear();
  mockSchedule.mockClear();
});

// Up to 60 seconds late still fires, five seconds from now; 61 seconds is too late, and "soon"
// gives no valid time.
test.each([
  ['30 seconds ago', now - 30_000, now + 5_000],
  ['61 seconds ago', now - 61_000, undefined],
  ['in an hour', now + 3_600_000, now + 3_600_000],
  ['no time at all', 'soon', undefined],
])('a reminder for %s', async (_name, date, at) => {
  expect(await scheduleLocalNotification({ id: 10, date })).toBe(at ? '10' : null);
  expect(mockPending.get('10')?.at).toBe(at);
});

test('a reminder leaves its channel the name that she reads in the settings', async () => {
  await scheduleLocalNotification({ id: '11', date: now + 60_000, channelId: 'local_noti_addons' });
  expect(mockChannel).toHaveBeenLastCalledWith(
    expect.objectContaining({ id: 'local_noti_addons', name: 'Local Addons' }),
  );
});

test('asked for again, a reminder stays; changed, it is replaced in one step', async () => {
  const request = { id: '10', date: now + 60_000, title: 'Workshop', repeatType: 'DAY' };
  await scheduleLocalNotification(request);
  await scheduleLocalNotification(request);
  expect(mockSchedule).toHaveBeenCalledTimes(1);
  // One that is shown is not pending any more: the next of its kind leaves it to her.
  expect(mockTakenAway).not.toHaveBeenCalled();
  // Both use id 10 and run in turn, so the second finds "Yoga" pending and replaces it with
  // "Diet".
  await Promise.all([
    scheduleLocalNotification({ ...request, title: 'Yoga' }),
    scheduleLocalNotification({ ...request, title: 'Diet' }),
  ]);
  expect([...mockPending.values()]).toMatchObject([{ title: 'Diet', repeat: 'daily' }]);
  // Only the data differs now, which is enough to replace the reminder.
  const userInfo = { event_link: 'https://new.example' };
  await scheduleLocalNotification({ ...request, title: 'Diet', userInfo });
  expect([...mockPending.values()]).toMatchObject([{ data: userInfo }]);
});

test('reminders without an id are known by what they say and when, and can be cancelled by their first words', async () => {
  const request = { date: now + 1000, channelId: 'water-reminder', userInfo: { type: 'water-reminder' } };
  // The id joins channel, type, "once" for lack of a repeat, and the time asked for.
  expect(await scheduleLocalNotification(request)).toBe(`water-reminder_water-reminder_once_${now + 1000}`);
  await scheduleLocalNotification({ id: 'other', date: now + 1000 });
  // Every id starts with an empty prefix, so that call must cancel nothing.
  await cancelLocalNotificationsByPrefix('');
  expect(mockPending.size).toBe(2);
  await cancelLocalNotificationsByPrefix('water-');
  expect([...mockPending.keys()]).toEqual(['other']);
});
