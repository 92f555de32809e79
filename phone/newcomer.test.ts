/*
 * Runs `walkAs` for the newcomer, then checks that the first `register` call on the server names
 * this phone's `Platform.OS`.
 */
import { Platform } from 'react-native';

import { serverUrl, world } from './device';
import { walkAs } from './walk';
import { serverControl } from '../server/testClient';

walkAs('newcomer');

test('the server has learned her phone’s system', async () => {
  const [registration] = await serverControl(serverUrl, world).calls('register');
  expect(registration?.body).toMatchObject({ device_type: Platform.OS });
});
