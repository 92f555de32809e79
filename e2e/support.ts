import { expect, test as base, type Locator, type Page, type Route } from '@playwright/test';
import { randomUUID } from 'node:crypto';

import { onboarded, seenBefore } from './stored';
import { serverControl, type WantedUser } from '../server/testClient';

export type Server = ReturnType<typeof serverControl>;

/** Every test has a world of its own on the local server. */
export const test = base.extend<{ server: Server }>({
  server: async ({ baseURL }, provide) => provide(serverControl(baseURL!, randomUUID())),
  context: async ({ context, server }, provide) => {
    await context.setExtraHTTPHeaders(server.headers);
    await provide(context);
  },
});

export { expect, onboarded, seenBefore };

/** `expect` for what a start of the app brings: a busy machine is slow at it, so it waits as long as the test may. */
export const afterStart = expect.configure({ timeout: 0 });

/** Puts values into the app's store before its first start; what the app writes later stays. */
export const storeBefore = (page: Page, values: Record<string, string>) =>
  page.addInitScript((stored) => {
    const done = `stored ${Object.keys(stored).join()}`;
    if (sessionStorage.getItem(done)) return;
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
    sessionStorage.setItem(done, 'yes');
  }, values);

/** A signed-in user whose next start leads to the dashboard. */
export async function signedIn(page: Page, server: Server, wanted?: WantedUser) {
  const user = await server.createUser(wanted);
  await storeBefore(page, {
    ...onboarded,
    selected_language: user.user_lang ?? 'english',
    register_response: JSON.stringify(user),
  });
  return user;
}

/** Buttons by their whole name, or by a part of it as a regular expression. */
export const buttons = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** The one in front: for a moment the screen that she leaves stands beneath the next one, and may have the same. */
export const button = (page: Page, name: string | RegExp) => buttons(page, name).last();

/** With the page's clock installed: lets the app's waits pass at once until a check holds. */
export const comes = (page: Page, check: () => Promise<void>) =>
  expect(async () => {
    await page.clock.runFor(400);
    await check();
  }).toPass({ timeout: 40_000, intervals: [50] });

/** With the page's clock installed: waits for a text, whole or as a regular expression. */
export const sees = (page: Page, text: string | RegExp) =>
  comes(page, () => expect(page.getByText(text, { exact: true }).last()).toBeVisible({ timeout: 100 }));

/** With the page's clock installed: presses a target as soon as it is there. */
export async function press(page: Page, target: Locator) {
  await comes(page, () => expect(target).toBeVisible({ timeout: 100 }));
  await target.click();
}

export interface Report {
  kind: string;
  name: string;
  details?: unknown;
}

/** What the app reported: screens, events, traces and errors. */
export const reports = (page: Page) =>
  page.evaluate(() => (window as unknown as { __reports?: Report[] }).__reports ?? []);

/** A guest on the dashboard. `signsIn` takes her from the invitation back to it, as the `member` that she is. */
export async function asGuest(
  page: Page,
  server: Server,
  wanted: WantedUser = {},
  member: WantedUser = wanted,
) {
  const guest = await server.createUser(wanted);
  await server.createUser({ ...member, mobile: '919812345680', device: 'this-phone' });
  await storeBefore(page, {
    ...onboarded,
    islog: 'No',
    purpose_screen: 'yes',
    pregnancy_status: wanted.type ?? 'pregnant',
    selected_language: 'english',
    '@pn_device_id': 'this-phone',
    register_response: JSON.stringify(guest),
    notifee_initial_notification: JSON.stringify({ data: { type: 'change_request' } }),
  });
}

export async function signsIn(page: Page) {
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('textbox').first().fill('9812345680');
  await page.getByRole('button', { name: 'Login' }).click();
}

/** The one-time code for a number, once it has been sent. */
export async function sentCode(server: Server, number: string) {
  await expect.poll(() => server.codeFor(number)).not.toBe('');
  return server.codeFor(number);
}

/** Types a one-time code and has it checked. */
export async function typeCode(page: Page, code: string) {
  const digit = (n: number) => page.getByRole('textbox', { name: `Digit ${n} of the code`, exact: true });
  await afterStart(digit(1)).toBeFocused();
  await page.keyboard.type(code.slice(0, 1));
  await expect(digit(2)).toBeFocused();
  await page.keyboard.type(code.slice(1));
  await page.getByRole('button', { name: 'Tap to verify OTP' }).click();
}

/** Holds back the next answer from an address, as a poor line does, from when it is `given` until it may `arrive`. */
export function holdBack(page: Page, address: RegExp) {
  let arrive = () => {};
  const mayArrive = new Promise<void>((resolve) => (arrive = resolve));
  const given = new Promise<void>((resolve) => {
    const hold = async (route: Route) => {
      const response = await route.fetch();
      resolve();
      await mayArrive;
      await route.fulfill({ response });
    };
    void page.route(address, hold, { times: 1 });
  });
  return { given, arrive };
}

/** She takes up the phone again, and with it the app. */
export const takesUp = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** She presses a notification while another app is in front, which brings this one back. */
export const pressWhileAway = (page: Page, data: object) =>
  page.evaluate((pressed) => {
    localStorage.setItem('notifee_initial_notification', JSON.stringify({ data: pressed }));
    document.dispatchEvent(new Event('visibilitychange'));
  }, data);

/** The reminders that are set, by their ids. */
export const pendingReminders = (page: Page) =>
  page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const opening = indexedDB.open('tavomi');
      opening.onsuccess = () => resolve(opening.result);
    });
    const all = database
      .transaction('values')
      .objectStore('values')
      .getAll(IDBKeyRange.bound('reminder:', 'reminder;'));
    const reminders = await new Promise<
      { notification: { id: string; body: string }; at: number; repeat?: string }[]
    >((resolve) => {
      all.onsuccess = () => resolve(all.result);
    });
    return Object.fromEntries(
      reminders.map(({ notification: { id, body }, at, repeat }) => [
        id,
        { at: new Date(at).toLocaleTimeString('en-GB'), body, ...(repeat && { repeat }) },
      ]),
    );
  });

/** Opens the home screen; with the day's activities and classes it has its full height: nothing slips from under a press. */
export async function openHome(page: Page) {
  const classes = page.waitForResponse(/live_class_schedule_api/, { timeout: 0 });
  await page.goto('/');
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
  await classes;
}

/** The addresses that leave the app. */
export async function leaving(page: Page) {
  const addresses: string[] = [];
  page.on('request', (request) => {
    if (/^(whatsapp|mailto|tel):/.test(request.url())) addresses.push(request.url());
  });
  await page.context().route(/^https:/, (route) => {
    addresses.push(route.request().url());
    return route.fulfill({ body: '' });
  });
  return addresses;
}

/** The browser's back button; it leaves a page that she has not touched yet. */
export async function pressBack(page: Page) {
  await page.keyboard.press('Shift');
  await page.goBack();
}

/** Opens a screen of the dashboard by its name, as only the test build can. */
export const openRoute = (page: Page, name: string, params?: object) =>
  page.evaluate(
    (route) =>
      (window as unknown as { openRoute(name: string, params?: object): void }).openRoute(
        route.name,
        route.params,
      ),
    { name, params },
  );

/** She opens another page before the answer has come: the one that waits for it goes from under it. */
export async function goesOn(page: Page, waiting: string) {
  await openRoute(page, 'GameHome');
  const opened = page.getByRole('heading', { name: 'Choose Your Level' });
  await expect(opened).toBeVisible();
  await expect(page.getByText(waiting)).toHaveCount(0);
  await expect(opened).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
}

/** All that the phone holds, the protected records opened with the page's own key. */
export const everything = (page: Page) =>
  page.evaluate(async () => {
    const result = <Value>(request: IDBRequest<Value>) =>
      new Promise<Value>((resolve) => (request.onsuccess = () => resolve(request.result)));
    const database = await result(indexedDB.open('tavomi'));
    const values = () => database.transaction('values').objectStore('values');
    const key = await result(values().get('protected-store-key'));
    const sealed = await result(values().getAll(IDBKeyRange.bound('protected:', 'protected;')));
    const records = await Promise.all(
      sealed.map(({ iv, cipher }) => crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, cipher)),
    );
    return [JSON.stringify(localStorage), ...records.map((each) => new TextDecoder().decode(each))].join();
  });

/** Waits until nothing scrolls any more: as under a finger, a press that the page scrolls away from is none. */
export const scrollingEnds = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        let timer = setTimeout(resolve, 700);
        const scrolled = () => {
          clearTimeout(timer);
          timer = setTimeout(resolve, 700);
        };
        document.addEventListener('scroll', scrolled, true);
      }),
  );

/** One finger from a place of the page, `by` points down, or to the right along a `row`. */
export async function drag(page: Page, from: number, by: number, row?: number) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at = 0) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [row === undefined ? { x: 100, y: at } : { x: at, y: row }],
    });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step++) await touch('touchMove', from + (by * step) / 10);
  await touch('touchEnd');
}
