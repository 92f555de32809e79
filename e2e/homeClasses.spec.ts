/*
 * Browser tests of what the home page does with the class schedule and with what was left for it
 * in storage: joining a meeting, opening a recording or the schedule, setting reminders, or going
 * on to another screen. A test builds a schedule with `yoga` and `schedule`, queues it on the test
 * server with `nextAnswer`, loads a page and looks for the heading or the reminders that result.
 * What the first load needs, answers and stored keys alike, has to be in place before `goto`. The
 * clock is installed before the tests touch the page, so class times can be literals measured
 * against `now`.
 */
import type { Page } from '@playwright/test';

import {
  asGuest,
  comes,
  expect,
  openRoute,
  pendingReminders,
  pressWhileAway,
  signedIn,
  storeBefore,
  takesUp,
  test,
} from './support';
import type { ClassSchedule, YogaClassItem } from '../src/domain/records/classes';
import type { UserInfo } from '../src/domain/records/user';

/** Sunday, a quarter of an hour before the yoga class at six. */
const now = new Date('2026-02-15T17:50:00+05:30');
const held = { is_holiday: 0, is_day_holiday: 0 };
/**
 * `time` has the form 'DD HH:MM' and lies in February 2026. '15 18:00' gives the starttime
 * '2026-02-15 18:00:00', the start_time '18:00' and the link '/joined/15'. `more` is spread last,
 * so a test can replace the link or mark the class as recorded.
 */
const yoga = (time: string, more: YogaClassItem = {}): YogaClassItem => ({
  starttime: `2026-02-${time}:00`,
  start_time: time.slice(3),
  link: `/joined/${time.slice(0, 2)}`,
  ...held,
  ...more,
});
const workshop = { main_type: 'event', event_key: 'bonding', title: 'Bonding', is_notify: 1 };
const recorded = { live_yoga_detail_session_type: 'recoded', live_yoga_record_workshop_category: 'yoga' };
/**
 * Nine uses cover a page that asks more than once. A test that wants a single use spreads the
 * result and puts its own `times` after it. `more` lands beside `yogaClassSchedule`, which is
 * where the weekly expert classes go.
 */
const schedule = (yogaList: YogaClassItem[], more: ClassSchedule = {}): { body: unknown; times: number } => ({
  times: 9,
  body: { status: 200, data: { yogaClassSchedule: { yogaSchedule: [{ yogaList }] }, ...more } },
});

/**
 * One try gives up after 100 milliseconds, so `comes` gets control back quickly instead of waiting
 * out the default timeout.
 */
const shows = (page: Page, name: string) =>
  comes(page, () => expect(page.getByRole('heading', { name, exact: true })).toBeVisible({ timeout: 100 }));
/**
 * Resolves to null for a key that isn't in storage.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

// This has to precede the load, so that the dates the page reads and the timers it sets belong to
// this clock from the start.
test.beforeEach(({ page }) => page.clock.install({ time: now }));

test('the link of a class joins the one that is live, not a recording beside it', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await signedIn(page, server);
  // The route is set on the context because the meeting opens in a popup, a page of its own that
  // `page.route` would not reach.
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The class' }));
  const link = `${baseURL}/joined/today`;
  // The recording stands first in the list, so a page that simply took the first entry would miss
  // `link`.
  const answer = schedule([yoga('16 07:00', recorded), yoga('15 18:00', { link })]);
  await server.nextAnswer('live_class_schedule_api', { ...answer, delay: 1000 });
  const joined: string[] = [];
  // Listening starts before the load, or an early popup would be lost. Comparing the whole list
  // also shows that no second popup had opened by then.
  page.on('popup', (popup) => joined.push(popup.url()));
  await page.goto('/live_yoga_class');
  await comes(page, async () => expect(joined).toEqual([link]));
  expect(await stored(page, 'ref_code')).toBe('');
});

test.describe('without a meeting to join, the link of a class opens', () => {
  // At 17:50 the recorded class of 18:00 opens as a recording, while the unrecorded one of 18:30
  // is forty minutes off and leads to the schedule. A failed answer has to end at the schedule
  // too, not at an error.
  const cases = [
    ['the recording', schedule([yoga('15 18:00', recorded)]), 'Live yoga class'],
    ['the schedule', schedule([yoga('15 18:30')]), 'Daily Live Yoga Class'],
    ['the schedule, when nobody knows it', { status: 500 }, 'Daily Live Yoga Class'],
  ] as const;
  for (const [name, answer, screen] of cases) {
    test(name, async ({ page, server }) => {
      await signedIn(page, server);
      await server.nextAnswer('live_class_schedule_api', answer);
      await page.goto('/live_yoga_class');
      await shows(page, screen);
    });
  }
});

test('a guest who pressed a reminder signs in and is in the class', async ({ page, server }) => {
  await asGuest(page, server);
  await server.nextAnswer('live_class_schedule_api', schedule([yoga('15 18:00', recorded)]));
  // The stored notification is of type 'event' but the redirect type says 'yoga'. The test expects
  // the yoga class, and expects the redirect to outlast signing in.
  await storeBefore(page, {
    notifee_initial_notification: JSON.stringify({ data: { type: 'event', event_key: 'e' } }),
    notificationClassRedirectType: 'yoga',
  });
  await page.goto('/');
  const goOn = page.getByRole('button', { name: 'Continue' });
  await comes(page, () => expect(goOn).toBeVisible({ timeout: 100 }));
  await goOn.click();
  const login = page.getByRole('button', { name: 'Login' });
  await comes(page, () => expect(login).toBeVisible({ timeout: 100 }));
  await page.getByRole('textbox').first().fill('9812345680');
  await login.click();
  await shows(page, 'Live yoga class');
});

test('a reminder pressed while the classes load leads to the class from the page built anew', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  const answer = schedule([yoga('15 18:00', recorded)]);
  // Answers are used in the order they were queued. The first serves one request and takes three
  // seconds; the second is there for the page that is built anew.
  await server.nextAnswer('live_class_schedule_api', { ...answer, times: 1, delay: 3000 });
  await server.nextAnswer('live_class_schedule_api', answer);
  await page.goto('/');
  // Once the request is counted, its answer is still on the way, so the press falls into the time
  // when the page has no classes yet.
  await comes(page, async () => expect(await server.calls('live_class_schedule_api')).toHaveLength(1));
  await pressWhileAway(page, { type: 'yoga_join' });
  await shows(page, 'Live yoga class');
});

test('reminders follow the schedule, and stay when it can not be had', async ({ page, server }) => {
  // Reduces the reminders to a map from id to time, which can be compared as a whole: a reminder
  // too many fails as well as one missing.
  const pending = async () =>
    Object.fromEntries(Object.entries(await pendingReminders(page)).map(([id, { at }]) => [id, at]));
  const weekly = (scheduleList: object[]) => ({
    weeklyExpertClassSchedule: { weeklyExpertClass: [{ scheduleList }] },
  });
  const expert = { class_status: 'Active', start_date: '2026-02-15 20:00:00', start_time: '08:00 PM' };
  const answers = [
    schedule([yoga('15 19:30'), yoga('16 07:00')], weekly([expert])),
    { status: 500 },
    schedule([yoga('15 19:45')], weekly([])),
  ];
  // Reminders come an hour and a quarter of an hour before a class. Yoga at 19:30 gives 18:30 (17)
  // and 19:15 (11); the expert class at 20:00 gives 19:00 (18) and 19:45 (12). The second row
  // repeats the first because the failed load must change nothing. In the third, yoga has moved to
  // 19:45, and 18 and 12 are gone with the expert class.
  const expected = [
    { '17': '18:30:00', '11': '19:15:00', '18': '19:00:00', '12': '19:45:00' },
    { '17': '18:30:00', '11': '19:15:00', '18': '19:00:00', '12': '19:45:00' },
    { '17': '18:45:00', '11': '19:30:00' },
  ];
  await signedIn(page, server);
  for (const [i, answer] of answers.entries()) {
    await server.usualAnswers();
    await server.nextAnswer('live_class_schedule_api', { ...answer, times: 1 });
    await page.goto('/');
    // The count runs on over the loads, hence `i + 1`. Without this wait the second round would
    // pass at once, since the reminders of the first already equal what it expects.
    await comes(page, async () => expect(await server.calls('live_class_schedule_api')).toHaveLength(i + 1));
    await comes(page, async () => expect(await pending()).toEqual(expected[i]));
  }
});

test('left open overnight, the page is of the new day in the morning, and reminds her of its classes', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 279 });
  await server.nextAnswer('live_class_schedule_api', schedule([yoga('15 18:00')]));
  await page.goto('/');
  await shows(page, 'Your routine for Pregnancy Day 279');
  await comes(page, async () => expect(await server.calls('live_class_schedule_api')).toHaveLength(1));
  // A quarter of an hour before 18:00 is 17:45, already past at 17:50, so this class gets no
  // reminder 11.
  expect(Object.keys(await pendingReminders(page))).not.toContain('11');

  // Queues the answers of the new day first and moves the clock after that, so that the page finds
  // them when it is taken up again.
  const morning = async (date: number, data: UserInfo) => {
    await server.usualAnswers();
    await server.nextAnswer('userinfo', { times: 9, merge: { data } });
    const seat = { ...workshop, start_date: `2026-02-${date} 12:00:00` };
    const answer = schedule([yoga(`${date} 18:00`)]);
    await server.nextAnswer('live_class_schedule_api', { ...answer, merge: { data: { liveEvent: [seat] } } });
    // `setSystemTime` moves the date without firing timers, so the page learns of the new day from
    // being taken up, not from a timer that ran overnight.
    await page.clock.setSystemTime(new Date(`2026-02-${date}T08:00:00+05:30`));
    await takesUp(page);
  };
  await morning(16, { current_day: 280 });
  await shows(page, 'Your routine for Pregnancy Day 280');
  // The workshop at 12:00 is announced at 11:45:10 and the yoga class at 18:00 at 17:45:00.
  await comes(page, async () =>
    expect(await pendingReminders(page)).toMatchObject({ 10: { at: '11:45:10' }, 11: { at: '17:45:00' } }),
  );

  await morning(17, { current_day: 281, app_complete_popup: 1 });
  await shows(page, 'Hey Asha Patel');
});

test('she chooses her yoga batch; a refusal leaves her the choice', async ({ page, server }) => {
  // The low window makes the nine batches too long for the screen, which the check on the button's
  // place below depends on.
  await page.setViewportSize({ width: 360, height: 640 });
  // The first batch carries its key as `yoga_batch_key`, the others as `key`. The one chosen below
  // is of the second kind, and its key still has to reach the server as `yoga_batch_key`.
  const yogaBatchDetails = [
    { yoga_batch_key: 'yoga_morning', batch_time_tag: '07:00 AM - 08:00 AM' },
    ...Array.from({ length: 7 }, (_, i) => ({ key: `yoga_${i}`, batch_time_tag: `Batch ${i}` })),
    { key: 'yoga_evening', batch_time_tag: '06:00 PM - 07:00 PM' },
  ];
  await signedIn(page, server, { onboarded: false });
  await server.nextAnswer('userinfo', {
    times: 9,
    merge: { data: { yogaBatchDetails, desire_baby_activitys: '1' } },
  });
  await page.goto('/');
  const confirm = page.getByRole('button', { name: 'Confirm Batch' });
  await shows(page, 'Your routine for Pregnancy Day 57');
  await openRoute(page, 'GameHome');
  await shows(page, 'Choose Your Level');
  // Fires the timers of four seconds while another screen lies on top. The question must not use
  // that time to open.
  await page.clock.runFor(4000);
  await expect(confirm, 'the question waits until she is back').toHaveCount(0);
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await comes(page, () => expect(confirm).toBeDisabled({ timeout: 100 }));
  await expect(confirm, 'a long list scrolls above it').toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('radio').first(), 'no choice looks made').not.toBeFocused();
  await page.getByRole('radio', { name: '06:00 PM' }).click();
  // Just the first request is refused. The second press follows without a new choice of batch, so
  // it succeeds only if the radio button kept its state.
  await server.nextAnswer('change_batch', { status: 400, message: 'This batch is full' });
  await confirm.click();
  await comes(page, () => expect(page.getByText('This batch is full')).toBeVisible({ timeout: 100 }));
  await confirm.click();
  await expect(confirm).toBeHidden();
  expect((await server.calls('change_batch')).at(-1)?.body).toMatchObject({
    yoga_batch_key: 'yoga_evening',
    weekly_batch_key: '',
  });
  // One request belongs to the load and one to the accepted change.
  await comes(page, async () => expect(await server.calls('userinfo')).toHaveLength(2));
});

test.describe('what was left for the dashboard opens', () => {
  // The path to open, what storage holds before the load, and the heading that must appear, which
  // also names the test.
  const cases: [string, Record<string, string>, string][] = [
    ['/sessions', {}, 'recorded sessions'],
    ['/book_event', {}, 'Book Free Workshop'],
    ['/', { is_web_event: 'yes', is_web_event_data: 'event_1' }, 'Workshop Details'],
    ['/', { communityPost: '{}' }, 'Dodador Community'],
  ];
  for (const [path, left, screen] of cases) {
    test(screen, async ({ page, server }) => {
      await signedIn(page, server);
      await storeBefore(page, left);
      await page.goto(path);
      await shows(page, screen);
      expect([await stored(page, 'ref_code'), await stored(page, 'is_web_event')].join('')).toBe('');
    });
  }
});

test('who sent her is kept until the server has heard it', async ({ page, server }) => {
  await signedIn(page, server);
  // `Object` wraps a missing body, so that reading `ref_code` from it gives undefined instead of
  // throwing.
  const told = async () =>
    (await server.calls('userinfo')).filter(({ body }) => Object(body).ref_code === 'AGENT7');
  // The first answer is the page's own.
  await server.nextAnswer('userinfo', { merge: {} });
  await server.nextAnswer('userinfo', { http: 500 });
  await page.goto('/AGENT7');
  await comes(page, async () => expect(await told()).toHaveLength(1));
  await comes(page, () => expect(page.getByText('Tap to start').first()).toBeVisible({ timeout: 100 }));
  // The failed request must leave the code in storage, although the dashboard itself has opened.
  expect(await stored(page, 'ref_code')).toBe('AGENT7');

  await server.nextAnswer('userinfo', { merge: {} });
  await server.nextAnswer('userinfo', { merge: { data: { unread_notification_count: 7 } } });
  // This address no longer contains the code, so the second telling can come from storage alone.
  await page.goto('/');
  await comes(page, async () => expect(await told()).toHaveLength(2));
  await expect.poll(() => stored(page, 'ref_code')).toBe('');
  // The answer to the request that carried the code is also used for the page: its unread count
  // shows up in the header.
  await expect(page.getByRole('button', { name: 'Notifications, 7 unread' })).toBeVisible();
});
