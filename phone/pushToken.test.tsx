// Only a phone has a push token, so no journey can renew it.
import { App } from '@/app/App';
import { navigationRef } from '@/core/navigation/navigationRef';
import { LocalStore, TokenStore } from '@/platform/stores';

import { serverUrl, world } from './device';
import { Phone } from './phone';
import { onboarded } from '../e2e/stored';
import { serverControl } from '../server/testClient';

/**
 * The name has to begin with `mock`: Jest lifts `jest.mock` above the imports, and lets its
 * factory use outer variables only if they are named so.
 */
const mockListeners = new Set<(token: string) => void>();
jest.mock('@react-native-firebase/messaging', () => ({
  ...jest.requireActual('@react-native-firebase/messaging'),
  getMessaging: () => ({}),
  onTokenRefresh: (_: unknown, listener: (token: string) => void) => {
    mockListeners.add(listener);
    // A screen that is left must call this. If its listener stayed beside the next screen's, a
    // renewed token could reach the server twice.
    return () => mockListeners.delete(listener);
  },
}));

test('a renewed push token reaches the server once, from the home screen and from the landing screen', async () => {
  const server = serverControl(serverUrl, world);
  // Stored before the `Phone` is made, because the app starts drawing in its constructor.
  for (const [key, value] of Object.entries(onboarded)) await LocalStore.set(key, value);
  await TokenStore.set('register_response', JSON.stringify(await server.createUser()));
  const phone = new Phone(<App />);
  const renew = async (token: string) => {
    mockListeners.forEach((listener) => listener(token));
    await phone.pass(500);
    const calls = await server.calls('userinfo');
    // The calls of earlier renewals are still in the list, so each renewal needs a token of its
    // own to be counted alone.
    expect(calls.filter(({ body }) => JSON.stringify(body).includes(token))).toHaveLength(1);
    expect(await LocalStore.get('fcmToken')).toBe(token);
  };

  await phone.sees(/Tap to start/);
  await renew('second address');
  // Replaces all routes, so that the home screen is gone and the landing screen has to listen for
  // itself.
  navigationRef.resetRoot({ routes: [{ name: 'LandingNavigator' }] });
  await phone.sees("Let's Start");
  await renew('third address');
  phone.switchOff();
});
