/*
 * Puts the Jest phone behind the same walk and table of screens as the end-to-end journeys,
 * through a driver whose calls all go to one shared phone. That phone exists only once the
 * driver's start has run, so the other calls must come after it. A row passes when its screen is
 * reached and no faults are left to take.
 */
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { LocalStore, TokenStore } from '@/platform/stores';

import { serverUrl, world } from './device';
import { Phone } from './phone';
import type { Driver } from '../e2e/screens/steps';
import { rowsOf, type Visitor } from '../e2e/screens/table';
import { Walk } from '../e2e/screens/walk';
import { serverControl } from '../server/testClient';

/** What the app's entry hands to the phone. */
function rootComponent(): ComponentType {
  // The spy must be in place before the entry is loaded, because loading is what registers the
  // component. The second argument of the last call is the function that returns it.
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  jest.requireActual('../index');
  return register.mock.calls.at(-1)![1]();
}

/** One test for each row of the table of screens that is hers. The app starts once for all of them. */
export function walkAs(visitor: Visitor) {
  let phone: Phone;
  const driver: Driver = {
    async start({ register_response, ...stored }) {
      // Stored values go in before the entry is loaded, so that whatever reads them at the start
      // finds them.
      for (const [key, value] of Object.entries(stored)) await LocalStore.set(key, value);
      if (register_response) await TokenStore.set('register_response', register_response);
      const Root = rootComponent();
      phone = new Phone(<Root />);
    },
    press: (words) => phone.press(words),
    type: (field, text) => phone.type(field, text),
    sees: async (words) => void (await phone.sees(words)),
    until: (check) => phone.until(check),
    async navigate(work, given) {
      const result = work(navigationRef, given);
      await phone.settle();
      return result;
    },
  };
  const walk = new Walk(driver, serverControl(serverUrl, world), visitor);

  // If the start failed there is no phone to switch off.
  afterAll(() => phone?.switchOff());

  for (const row of rowsOf(visitor)) {
    test(row.title, async () => {
      await walk.reach(row);
      expect(phone.takeFaults()).toEqual([]);
    });
  }
}
