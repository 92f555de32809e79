// What is built but not connected has no route, and so no row in the table: it only has to be fit for a phone.
import { App } from '@/app/App';
import Unconnected from '@/app/Unconnected';
import { unconnected } from '@/app/Unconnected/table';
import { navigationRef } from '@/core/navigation/navigationRef';
import { TokenStore } from '@/platform/stores';

import { serverUrl, world } from './device';
import { Phone } from './phone';
import { serverControl } from '../server/testClient';

let phone: Phone;
let list: ReturnType<typeof navigationRef.getRootState>;

beforeAll(async () => {
  const user = await serverControl(serverUrl, world).createUser();
  await TokenStore.set('register_response', JSON.stringify(user));
  phone = new Phone(<App devPage={Unconnected} />);
  await phone.sees(`Signed in as ${user.full_name}`);
  list = navigationRef.getRootState();
});
afterAll(() => phone.switchOff());

test.each(Object.entries(unconnected))('%s', async (name, { title }) => {
  navigationRef.resetRoot(list);
  await phone.press(title);
  await phone.pass(1000);
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes.at(-1)?.name).toBe(name);
  await phone.look();
  expect(phone.takeFaults()).toEqual([]);
});
