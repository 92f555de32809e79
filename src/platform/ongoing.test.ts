/*
 * Follows an ongoing notification on Android from the first showing to its end, with the native
 * module stubbed. The library's background task is caught as it is registered and run by hand, to
 * see that it stays pending until endOngoing is called.
 */
import { AppRegistry, TurboModuleRegistry, type TurboModule } from 'react-native';

const phone = {
  getConstants: () => ({ ANDROID_API_LEVEL: 34 }),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  createChannel: jest.fn(async () => undefined),
  displayNotification: jest.fn(async () => undefined),
  stopForegroundService: jest.fn(async () => undefined),
};
jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(phone as TurboModule);
const registered = jest.spyOn(AppRegistry, 'registerHeadlessTask');
// The library registers its task as soon as it is loaded.
const { endOngoing, showOngoing } = jest.requireActual<typeof import('./ongoing')>('./ongoing');

const walk = { id: 'walk', channel: { id: 'walk', name: 'Walk' }, title: 'Walk', body: '00:00:01' };

test('what goes on shows under one notification, and the script runs until it ends', async () => {
  // Ending before anything was shown must not reach the phone.
  await endOngoing();
  expect(phone.stopForegroundService).not.toHaveBeenCalled();
  await showOngoing(walk);
  await showOngoing({ ...walk, body: '00:00:02' });
  // Two showings need one channel; the second only replaces the text under the same id.
  expect(phone.createChannel).toHaveBeenCalledTimes(1);
  expect(phone.displayNotification).toHaveBeenLastCalledWith(
    expect.objectContaining({
      id: 'walk',
      body: '00:00:02',
      android: expect.objectContaining({ asForegroundService: true, onlyAlertOnce: true }),
    }),
  );

  // The registered value is a function that returns the task, hence the extra call.
  const task = registered.mock.calls.find(([name]) => name.includes('foreground'))?.[1]();
  let hasEnded = false;
  const running = task?.({ notification: walk }).then(() => (hasEnded = true));
  // Lets waiting callbacks run, so a task that finished at once would be noticed.
  await Promise.resolve();
  expect(hasEnded).toBe(false);
  await endOngoing();
  await running;
  expect(hasEnded).toBe(true);
  expect(phone.stopForegroundService).toHaveBeenCalled();
});
