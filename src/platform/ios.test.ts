/*
 * Runs the notification, permission, push token and ongoing modules as they behave on iOS. The
 * messaging library, the native notification module and the platform are replaced first; only then
 * are the modules loaded with requireActual, so that they meet the stubs while loading. The tests
 * then compare what the stubs were called with, and in which order.
 */
import { PermissionsAndroid, Platform, TurboModuleRegistry, type TurboModule } from 'react-native';

import { pushNotification } from '@/domain/pushMessage';

/**
 * Jest lifts the mock below above the imports, and lets its factory use an outside variable only
 * if the name begins with "mock". The array is touched when a stub is called, not when the factory
 * runs.
 */
const mockCalls: string[] = [];
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  registerDeviceForRemoteMessages: async () => void mockCalls.push('register'),
  // push returns the new length, which is at least 1 here, so the rejection follows once the call
  // is noted.
  requestPermission: async () => mockCalls.push('ask') && Promise.reject(new Error('She refused')),
  getToken: async () => mockCalls.push('token') && 'address',
}));

/**
 * Status 0 is neither AUTHORIZED nor PROVISIONAL, so hasPermission gives false with this phone.
 */
const phone = {
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  setNotificationCategories: jest.fn(async () => undefined),
  displayNotification: jest.fn(async () => undefined),
  getNotificationSettings: jest.fn(async () => ({ authorizationStatus: 0 })),
  requestPermission: jest.fn(),
};
jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(phone as TurboModule);
jest.replaceProperty(Platform, 'OS', 'ios');
jest.spyOn(Platform, 'Version', 'get').mockReturnValue('18.6.2' as unknown as number);
// The notification library asks for its system as soon as it is loaded.
const { displayNotification, requestPermission } =
  jest.requireActual<typeof import('./notifications')>('./notifications');
const { askForOngoing, showOngoing } = jest.requireActual<typeof import('./ongoing')>('./ongoing');
const { askFor } = jest.requireActual<typeof import('./permissions')>('./permissions');
const { getPushToken } = jest.requireActual<typeof import('./push')>('./push');

test('a partner request rings on an iPhone, and shows its two answers', async () => {
  await displayNotification(
    pushNotification({ type: 'change_request', status: 'Pending', title: 'Request' }),
  );
  // The category id is made by joining the action ids: accept and reject give accept-reject. The
  // notification has to carry the same id, or iOS finds no buttons for it.
  const [categories] = phone.setNotificationCategories.mock.calls[0] as unknown as [object[]];
  const answer = (id: string, title: string) => expect.objectContaining({ id, title, foreground: true });
  expect(categories).toEqual([
    expect.objectContaining({
      id: 'accept-reject',
      actions: [answer('accept', 'Accept'), answer('reject', 'Reject')],
    }),
  ]);
  expect(phone.displayNotification).toHaveBeenCalledWith(
    expect.objectContaining({
      ios: expect.objectContaining({ sound: 'default', categoryId: 'accept-reject' }),
    }),
  );
});

test('an iPhone is registered and she is asked before it gets its push token, whatever she answers', async () => {
  // The stubbed question rejects, so this also shows that a refusal doesn't keep the token back.
  expect(await getPushToken()).toBe('address');
  expect(mockCalls).toEqual(['register', 'ask', 'token']);
});

test('what only Android asks for is not asked on an iPhone, and a walk needs no notification there', async () => {
  const asked = jest.spyOn(PermissionsAndroid, 'request');
  const rationale = { title: 'Notifications', message: 'May we?', buttonPositive: 'OK' };
  // With a rationale, iOS only has its current settings read, and nobody is asked.
  expect(await requestPermission(rationale)).toBe(false);
  expect(await askFor('CAMERA')).toBe('granted');
  expect(await askForOngoing()).toBe('granted');
  expect(asked).not.toHaveBeenCalled();
  expect(phone.requestPermission).not.toHaveBeenCalled();

  // No notification a second: it would ring each time.
  phone.displayNotification.mockClear();
  await showOngoing({ id: 'walk', channel: { id: 'walk', name: 'Walk' }, title: 'Walk', body: '00:00:01' });
  expect(phone.displayNotification).not.toHaveBeenCalled();
});
