/*
 * Drives the app in a real browser from its first paint: a cold start, an offline one, starts with
 * various stored values, and starts from a notification. What a start leads to is decided by local
 * storage, so the tests fill it before the first page load and then check which heading comes up.
 * Notifications enter by three paths: a stored entry read at the start, a click event raised
 * inside the service worker, and a push message delivered through the browser's debugging
 * protocol. The tests that reach into the worker wait for it to be ready first, and then check the
 * page or the calls the server has received.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  expect,
  pressBack,
  pressWhileAway,
  seenBefore,
  signedIn,
  storeBefore,
  test,
} from './support';

/**
 * Builds on the values of an earlier visit, so a case that uses it differs from `seenBefore` by
 * the language alone.
 */
const language = { ...seenBefore, selected_language: 'english' };
/**
 * A string matches any heading that contains it, whatever its case; a pattern with ^ and $ is
 * needed where the whole heading counts. Taking the first match keeps Playwright from failing when
 * several headings fit.
 */
const shows = (page: Page, name: string | RegExp) =>
  afterStart(page.getByRole('heading', { name }).first()).toBeVisible();

test('opens on a new phone, after a reload and without a connection', async ({ page, context }) => {
  await page.goto('/');
  await shows(page, /Stress-Free Pregnancy/);
  // The offline reload below needs an active worker. Going offline before this promise resolves
  // would test a page that has nothing to answer it.
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.reload();
  await shows(page, /Stress-Free Pregnancy/);
  await context.setOffline(true);
  await page.reload();
  await shows(page, /Stress-Free Pregnancy/);
  await expect(page.getByText('No internet connection')).toBeVisible();
  // Retry is pressed while still offline, so the notice has to stay. Further down it goes without
  // a press, once the connection is back.
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('No internet connection')).toBeHidden();
});

test('a wide window shows the app on a phone', async ({ browser, baseURL }) => {
  // A page made straight from the browser gets a context of its own, so the wide viewport does not
  // touch the other tests. Closing the page at the end also closes that context.
  const page = await browser.newPage({ viewport: { width: 1280, height: 900 } });
  await page.goto(`${baseURL}/story`);
  const phone = page.frameLocator('iframe');
  await expect(phone.getByRole('button', { name: 'Begin Your Journey' })).toBeVisible();
  // The width is read inside the frame, because that is what the app lays itself out by: 412,
  // though the window around it is 1280 wide.
  expect(
    await page.locator('iframe').evaluate((frame) => (frame as HTMLIFrameElement).contentWindow!.innerWidth),
  ).toBe(412);
  // The path the visitor came by is kept as the referral code, here 'story', even though the app
  // runs in a frame.
  expect(await page.evaluate(() => localStorage.getItem('ref_code'))).toBe('story');

  // A change of the fragment alone does not load a document again. The blank page in between
  // forces a full load, whatever address the wide window has ended on.
  await page.goto('about:blank');
  // The template yields one backslash, so the fragment is /\other.example/. Browsers read a
  // backslash as a slash there, which would make it the address of another host; the frame has to
  // fall back to '/'.
  await page.goto(`${baseURL}/desk.html#/\\other.example/`);
  await expect(page.locator('iframe')).toHaveAttribute('src', '/');
  await page.close();
});

test.describe('a later start leads', () => {
  // Each row holds the test's name, what storage contains before the start, and the heading that
  // must appear. The rows add values step by step, so each shows which missing value stops the
  // start.
  const cases: [string, Record<string, string>, string | RegExp][] = [
    ['without a language, to the language choice', seenBefore, /भाषा/],
    ['without a status, to the status choice', language, /journey/],
    ['with both, to the login', { ...language, pregnancy_status: 'planner' }, /Welcome to Tavomi/],
    ['signed in but not set up, to the plan', { ...language, islog: 'Yes' }, /like to begin/],
  ];
  for (const [name, stored, heading] of cases) {
    test(name, async ({ page }) => {
      // As in Safari
      await page.addInitScript(() => Reflect.deleteProperty(window, 'requestIdleCallback'));
      // Has to come before the page is opened, since the start reads these values as it runs.
      await storeBefore(page, stored);
      await page.goto('/');
      await shows(page, heading);
    });
  }
});

test.describe('a pressed notification opens', () => {
  // The middle column is the notification's own data. Its type picks the screen, and other fields
  // can fill it: the session's category title 'Sleep' is also the heading expected.
  const cases: [string, Record<string, string>, string | RegExp][] = [
    ['its details', { type: 'text', title: 'Namaste', description: 'Long' }, /^Notification$/],
    ['a yoga question', { type: 'yoga_communities', key: '5' }, 'Community'],
    ['a recording', { type: 'recorded_join_free', event_link: 'x' }, 'Event'],
    ['the community', { type: 'community' }, 'Dodador Community'],
    ['a session', { type: 'sessions', session_category_title: 'Sleep' }, 'Sleep'],
  ];
  for (const [name, data, screen] of cases) {
    test(name, async ({ page, server }) => {
      await signedIn(page, server);
      // The notification lies in storage as one JSON string with the data nested inside, which is
      // how the starting app finds out what was pressed.
      await storeBefore(page, {
        notifee_initial_notification: JSON.stringify({ id: '1', title: 'T', data }),
      });
      await page.goto('/');
      await shows(page, screen);
      // The entry must be used up by opening it, or the next start would open the same
      // notification again.
      expect(await page.evaluate(() => localStorage.getItem('notifee_initial_notification'))).toBeNull();
      // Nothing was opened before this screen, yet going back has to lead to Home and not out of
      // the app.
      await pressBack(page);
      await afterStart(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    });
  }
});

test('a notification that is pressed while the app is alive opens at once, unless she is signed out', async ({
  page,
  context,
  server,
}) => {
  await context.grantPermissions(['notifications']);
  await signedIn(page, server, { invited: true });
  await page.goto('/');
  await afterStart(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.evaluate(() => navigator.serviceWorker.ready);
  // The context lists a worker only once it exists, so this has to follow the wait for `ready`;
  // otherwise `worker` would be undefined in `press`.
  const [worker] = context.serviceWorkers();
  // Raises the click inside the worker itself, so the worker's own handler runs and passes the
  // press on to the open page. An empty action stands for a press on the notification's body, a
  // name for one of its buttons.
  const press = (data: object, action = '') =>
    worker!.evaluate(
      (press) => {
        // A plain Event lacks the notification, the action and `waitUntil`, so they are attached
        // by hand. The last one and `close` do nothing here.
        const event = Object.assign(new Event('notificationclick'), {
          notification: { data: { title: 'T', data: press.data }, close: () => undefined },
          action: press.action,
          waitUntil: () => undefined,
        });
        self.dispatchEvent(event);
      },
      { data, action },
    );

  // The button's name 'reject' has to arrive at the server as the status 'Rejected'. The list is
  // matched by length too, so a second request would fail the test.
  await press({ type: 'change_request' }, 'reject');
  await afterStart
    .poll(async () => (await server.calls('accept_reject_request_api')).map(({ body }) => body))
    .toMatchObject([{ status: 'Rejected' }]);

  // From here on the app's waits stand still.
  await page.clock.install();
  // The clock can only be paused at a later moment, hence a minute ahead. With timers standing
  // still, the next screen can appear only if the app opens it without waiting for one.
  await page.clock.pauseAt(Date.now() + 60_000);
  await press({ type: 'text', title: 'Namaste', description: 'Long', notification_id: '6' });
  await shows(page, /^Notification$/);
  await page.clock.resume();
  // A second one opens over the first, and is read too.
  await press({ type: 'text', title: 'Namaste', description: 'Longer', notification_id: '7' });
  // The id is the last part of the request's path. The exact list shows that both notifications
  // were marked as read, once each and in the order they were pressed.
  await expect
    .poll(async () => (await server.calls('read_notification_api')).map(({ path }) => path.split('/').at(-1)))
    .toEqual(['6', '7']);

  await pressWhileAway(page, { type: 'sessions', session_category_title: 'Sleep' });
  await shows(page, 'Sleep');

  // From here she counts as signed out, so the next press must not open anything. Sleep lies over
  // the two notifications: one step back shows Notification, whereas a screen opened by the press
  // would leave Sleep on top.
  await page.evaluate(() => localStorage.setItem('islog', 'No'));
  await press({ type: 'yoga_join' });
  await pressBack(page);
  await shows(page, /^Notification$/);
  // The refused press must not be left in storage either, where a later start could pick it up.
  expect(await page.evaluate(() => localStorage.getItem('notificationClassRedirectType'))).toBeNull();
});

test('a screen that is first opened without a connection waits for it', async ({ page, context }) => {
  await storeBefore(page, seenBefore);
  await page.clock.install();
  await page.goto('/');
  await shows(page, /भाषा/);
  await context.setOffline(true);
  // Aborting these requests as well keeps the new screen's code from arriving by any route until
  // the test lets it through.
  await context.route('**/_expo/**', (route) => route.abort());
  await page.getByRole('link').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Time passes in ten steps of a second and not in one jump, so that failed requests can settle
  // in between and the timers they set get their turn.
  for (let second = 0; second < 10; second++) await page.clock.runFor(1000);
  // The block is lifted before the connection returns, so that the first attempt made online can
  // succeed. No further press follows: the screen has to appear by itself.
  await context.unroute('**/_expo/**');
  await context.setOffline(false);
  await afterStart(page.getByRole('textbox')).toBeVisible();
});

test('the plan screen has no splash beneath it', async ({ page }) => {
  await storeBefore(page, { ...language, islog: 'Yes' });
  await page.goto('/');
  await afterStart(page.getByRole('status').getByText(/plan/i)).toBeVisible();
  await pressBack(page);
  // The blank page is where the tab began. Reaching it with one step back proves that the app has
  // left no other entry beneath the plan.
  await expect(page).toHaveURL('about:blank');
});

test('a push message shows as a notification, and its answer reaches the app', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await context.grantPermissions(['notifications']);
  await signedIn(page, server);
  await page.goto('/');
  await page.evaluate(() => navigator.serviceWorker.ready);
  const [worker] = context.serviceWorkers();

  const browser = await context.newCDPSession(page);
  // The listener is set before the domain is enabled below, because enabling it is what brings the
  // registrations in. An update with an empty list is passed over.
  const registration = new Promise<string>((resolve) =>
    browser.on(
      'ServiceWorker.workerRegistrationUpdated',
      ({ registrations }) => registrations[0] && resolve(registrations[0].registrationId),
    ),
  );
  await browser.send('ServiceWorker.enable');
  // The short description carries markup and the long one is empty. The notification must show the
  // plain text 'Asha asks'.
  const data = {
    type: 'change_request',
    status: 'Pending',
    title: 'Partner',
    short_description: '<b>Asha</b> asks',
    description: '',
  };
  // Hands the message straight to the worker's push handler, with no push service in between.
  await browser.send('ServiceWorker.deliverPushMessage', {
    origin: baseURL!,
    registrationId: await registration,
    data: JSON.stringify({ data }),
  });

  const shown = () =>
    worker!.evaluate(async () => {
      // The page's types describe `self` as a window, so the worker's registration has to be
      // declared by hand, as do the actions below.
      const scope = self as unknown as { registration: ServiceWorkerRegistration };
      return (await scope.registration.getNotifications()).map((each) => ({
        title: each.title,
        body: each.body,
        actions: (each as unknown as { actions: { title: string }[] }).actions.map(({ title }) => title),
      }));
    });
  // The notification appears some time after delivery, so the list is polled. It must hold exactly
  // one, with both answers in this order.
  await expect.poll(shown).toEqual([{ title: 'Partner', body: 'Asha asks', actions: ['Accept', 'Reject'] }]);
});

test('the tabs, the menu and the back button', async ({ page, server }) => {
  await signedIn(page, server);
  await page.goto('/');
  const tab = (name: string) => page.getByRole('tab', { name });
  await afterStart(tab('Home')).toHaveAttribute('aria-selected', 'true');
  // Safari's back button would pass over what is laid before she touches the page.
  expect(await page.evaluate(() => history.state)).toBeNull();
  // A tab change has to leave one entry in the history, so that the browser's own back button
  // returns to Home.
  await tab('Programs').click();
  await shows(page, 'A programme for every step');
  await page.goBack();
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true');
  await tab('More').click();
  await expect(page.getByRole('heading', { name: 'Help & Support' })).toBeVisible();
  await page.getByRole('button', { name: 'Suggest This App' }).last().click();
  await expect(tab('More')).toBeHidden();
  // As in Firefox, which passes over the entries of one touch.
  const passBack = () => page.evaluate(() => history.go(-(history.state?.depth ?? 1)));
  // Two steps back must retrace both moves, from the suggestion to More and then to Home, without
  // skipping the tab.
  await passBack();
  await expect(tab('More')).toHaveAttribute('aria-selected', 'true');
  await passBack();
  await expect(tab('Home')).toHaveAttribute('aria-selected', 'true');
});
