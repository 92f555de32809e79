/*
 * Checks on Android what the notification functions hand to the native module and how they read
 * its answers. The native module is one object of stubs, shared by the tests, so calls and answers
 * set in one test last into the next unless they are cleared or replaced. Several tests take what
 * was handed over and give it back as the phone's list of pending notifications, so the data makes
 * the whole round trip.
 */
import { DeviceEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native';

import { pushNotification } from '@/domain/pushMessage';

import {
  displayNotification,
  onForegroundPress,
  pendingNotifications,
  renewPending,
  scheduleNotification,
} from './notifications';

/**
 * getTriggerNotifications has no answer of its own; a test that reads pending notifications sets
 * one first.
 */
const phone = {
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  displayNotification: jest.fn(async () => undefined),
  createTriggerNotification: jest.fn(async () => undefined),
  getTriggerNotifications: jest.fn(),
};
jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(phone as TurboModule);

const reminder = { id: '10', title: 'Workshop', body: 'Kindly join...!', channelId: 'local_noti_event' };
const hour = 3_600_000;

test('a partner request shows with its two answers, each of which opens the app', async () => {
  const data = {
    type: 'change_request',
    status: 'Pending',
    title: 'Request',
    short_description: 'From <b>Asha</b>',
  };
  // The stub returns nothing, so the id in the result doesn't come from the phone's answer.
  expect(await displayNotification(pushNotification(data))).toBeTruthy();
  expect(phone.displayNotification).toHaveBeenCalledWith(
    expect.objectContaining({
      title: 'Request',
      body: 'From Asha',
      data,
      android: expect.objectContaining({
        channelId: 'fcm_noti',
        smallIcon: 't_notification',
        pressAction: { id: 'default', launchActivity: 'default' },
        actions: [
          { title: 'Accept', pressAction: { id: 'accept', launchActivity: 'default' } },
          { title: 'Reject', pressAction: { id: 'reject', launchActivity: 'default' } },
        ],
      }),
    }),
  );
});

test('a reminder is handed to the alarm service and read back as it was set', async () => {
  const at = Date.now() + hour;
  const data = { type: 'event_join', is_notify: '1' };
  const trigger = { at, repeat: 'weekly', allowWhileIdle: true } as const;
  // Without a repeat the planned time is also the shown time, so a late reminder still tells when
  // it was due. A repeat gets no shown time.
  await scheduleNotification(reminder, { at });
  const shownLate = { android: expect.objectContaining({ timestamp: at, showTimestamp: true }) };
  expect(phone.createTriggerNotification).toHaveBeenLastCalledWith(
    expect.objectContaining(shownLate),
    expect.anything(),
  );
  phone.createTriggerNotification.mockClear();
  expect(await scheduleNotification({ ...reminder, data, bigText: 'Kindly join...!' }, trigger)).toBe('10');
  // The two arguments are the notification and its trigger, fed back below as the phone would list
  // them. The weekly frequency has to turn into the word again.
  const handed = phone.createTriggerNotification.mock.calls[0] as unknown as [object, object];
  phone.getTriggerNotifications.mockResolvedValue([{ notification: handed[0], trigger: handed[1] }]);
  expect(await pendingNotifications()).toEqual([
    { id: '10', title: 'Workshop', body: 'Kindly join...!', data, at, repeat: 'weekly' },
  ]);
});

// The numbers are hours from now: first the stored time, then the one expected after renewal, with
// undefined for no new alarm. A daily repeat 30 hours late steps to -6 and then to 18. A weekly
// one 192 hours late steps to -24 and then to 144. Half an hour is within the one hour of allowed
// lateness, so nothing is set and the old alarm may still come.
test.each([
  ['a time to come stays', 'once', 2, 2],
  ['so does the next time of a repeat', 'daily', 2, 2],
  ['a repeat that was missed goes on at its next time', 'daily', -30, 18],
  ['also after more than one', 'weekly', -24 * 8, 24 * 6],
  ['a repeat that is a little late may still come', 'daily', -0.5, undefined],
  ['what was missed is over', 'once', -2, undefined],
] as const)('at a start the alarms are set anew: %s', async (_, repeat, hours, next) => {
  const now = Date.now();
  const at = now + 400 * hour;
  // A time far ahead is accepted by the service, which gives a well-formed trigger; its timestamp
  // is then replaced, since a past time can't be scheduled directly.
  await scheduleNotification(reminder, { at, repeat: repeat === 'once' ? undefined : repeat });
  const [notification, trigger] = phone.createTriggerNotification.mock.lastCall as unknown as object[];
  phone.getTriggerNotifications.mockResolvedValue([
    { notification, trigger: { ...trigger, timestamp: now + hours * hour } },
  ]);
  phone.createTriggerNotification.mockClear();
  await renewPending();
  // Apart from the timestamp, notification and trigger must come back unchanged.
  expect(phone.createTriggerNotification.mock.calls).toEqual(
    next === undefined ? [] : [[notification, { ...trigger, timestamp: now + next * hour }]],
  );
});

test('what the phone refuses gives nothing instead of an error', async () => {
  // The service throws for a time that has passed, and the caller sees undefined.
  expect(await scheduleNotification(reminder, { at: Date.now() - hour })).toBeUndefined();
  phone.getTriggerNotifications.mockRejectedValue(new Error('no service'));
  expect(await pendingNotifications()).toEqual([]);
});

test('a press tells the notification, and the button where one was pressed', () => {
  const presses: unknown[] = [];
  const stop = onForegroundPress((notification, action) => presses.push([notification.id, action]));
  // Type 1 is a press on the notification, 2 one on a button, and 3 a delivery, which must not
  // reach the listener. A plain press carries the action id default, yet the listener gets no
  // action for it.
  const tell = (type: number, id: string) =>
    DeviceEventEmitter.emit('app.notifee.notification-event', {
      type,
      detail: { notification: { id }, pressAction: { id: type === 1 ? 'default' : 'accept' } },
    });
  tell(3, 'delivered');
  tell(1, 'body');
  tell(2, 'button');
  stop();
  tell(1, 'later');
  expect(presses).toEqual([
    ['body', undefined],
    ['button', 'accept'],
  ]);
});
