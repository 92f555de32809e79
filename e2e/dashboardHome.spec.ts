/*
 * Opens the `DashboardHome` route by name and follows its days, banners, reminders, figures,
 * stored codes and closing questions. `opened` goes there directly, while `openedWith` first fills
 * the browser's store for the route to find. Prepared answers and the clock are set before the
 * page that reads them is opened; answers queued later are meant for a later request. Many checks
 * compare the whole list of calls, and as `toMatchObject` also compares the length of arrays, they
 * prove that nothing was sent twice.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  button,
  buttons,
  drag,
  expect,
  holdBack,
  leaving,
  openHome,
  openRoute,
  pendingReminders,
  signedIn,
  storeBefore,
  test,
} from './support';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/** Nothing in the app leads here: it is opened by its name. */
async function opened(page: Page) {
  await page.goto('/');
  await afterStart(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await openRoute(page, 'DashboardHome');
}

/** The same with `left` in the store, once the usual home screen no longer looks there. */
async function openedWith(page: Page, left: Record<string, string>) {
  await openHome(page);
  // The function runs inside the browser and cannot see this scope, so the values are handed over
  // as an argument.
  await page.evaluate((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
  }, left);
  await openRoute(page, 'DashboardHome');
}

test('she picks an earlier day, reads about it and completes its diet', async ({ page, server }) => {
  await signedIn(page, server, { day: 100, done: ['yoga'] });
  await opened(page);
  await expect(heading(page, "your today's 1/12 activities")).toBeAttached();
  // The count is taken from 280 days: 280 - 100 = 180.
  await expect(page.getByText('180days left')).toBeVisible();
  await button(page, 'Day 101, locked').click();
  await expect(page.getByText('Will be unlocked on the respective day of pregnancy')).toBeVisible();

  // Holds the list of day 97 back, so that the day's details can be opened while it is still on
  // its way. `given` is awaited before going on, and `arrive` lets the list through.
  const list = holdBack(page, /appmodule_api/);
  await button(page, 'Day 97').click();
  await list.given;
  await button(page, 'click to view more').click();
  await expect(heading(page, 'Tip of the day')).toBeVisible();
  // The details already ask for the picked day, although its list has not come.
  expect((await server.calls('fruits_images_api'))[0]?.body).toMatchObject({ current_day: 97 });
  list.arrive();
  // Yoga was done on day 100, so the count goes from 1/12 to 0/12 once day 97's own list is in.
  await expect(heading(page, "your today's 0/12 activities")).toBeAttached();
  await expect(heading(page, 'Tip of the day'), 'it stays open').toBeVisible();
  await button(page, "Your Today's Tip").click();
  await expect
    .poll(async () => (await server.calls('paid_tips_api')).map(({ body }) => body))
    .toMatchObject([{ current_day: 97 }]);
  await page.goBack();

  await button(page, /^PQ/).click();
  await expect(button(page, /^Story/)).toHaveCount(0);
  const diet = button(page, /^Diet/);
  // The card tells more than its bare name when it is wholly in view, so it is brought to the
  // middle rather than just over the edge.
  await diet.evaluate((card) => card.scrollIntoView({ block: 'center' }));
  await expect(diet, 'a card that she sees whole tells what it is about').not.toHaveText(/^Diet( plan)?$/i);
  await diet.click();
  await page.getByRole('checkbox', { name: 'Mark as done' }).click();
  // The diet is completed for the picked day 97, not for her current day 100.
  await expect
    .poll(async () => (await server.calls('complete_activity'))[0]?.body)
    .toMatchObject({ current_day: 97, module_name: 'diet_plan', is_done: '1' });
  await page.goBack();
  await expect(button(page, /^Diet.*Completed/)).toBeAttached();
  await expect(page.getByText('New activities ready!')).toHaveCount(0);
});

test('her wishes stay picked until the server has saved them', async ({ page, context, server }) => {
  await signedIn(page, server);
  await opened(page);
  const choose = button(page, 'Choose qualities for your baby');
  await afterStart(choose).toBeVisible();
  await context.setOffline(true);
  await choose.click();
  await expect(page.getByText('Please check your internet connection').last()).toBeVisible();
  await context.setOffline(false);
  await expect.poll(() => server.calls('desirebaby')).toHaveLength(1);
  // A count of 0 is true straight away, so a late dialog is given half a second to turn up before
  // it is checked.
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog'), 'a press that failed opens nothing later').toHaveCount(0);
  await choose.click();
  await button(page, 'Done').click();
  await expect(page.getByText('Please choose at least one quality')).toBeVisible();

  const chips = page.getByRole('checkbox');
  await chips.last().click();
  await chips.first().click();
  // The delay keeps the save open for a while before it is refused. The ticks must survive both
  // the waiting and the refusal, as the next press sends them without picking again.
  await server.nextAnswer('savedesirebaby', { status: 400, message: 'Not now', delay: 500 });
  await button(page, 'Done').click();
  await expect(page.getByText('Not now').last()).toBeVisible();
  await expect(chips.first()).toBeChecked();
  await button(page, 'Done').click();
  // Index 1 is the second save; index 0 is the refused one. Both ticks are sent together, joined
  // by commas in each field.
  await expect
    .poll(async () => (await server.calls('savedesirebaby'))[1]?.body)
    .toEqual({ desire_baby_activity: '1,4', desire_baby_activity_guns: '10,43' });
});

test('a banner counts down to her workshop and lets her in; the classes remind her and open', async ({
  page,
  server,
}) => {
  // The clock is installed before the page opens, so the first countdown and the first reminders
  // are already worked out from 08:30.
  await page.clock.install({ time: new Date('2026-02-15T08:30:00+05:30') });
  await signedIn(page, server, { day: 100 });
  const left = await leaving(page);
  const event = {
    main_type: 'event',
    title: 'Calm birth',
    is_notify: 1,
    event_link: 'https://meet.example/calm',
  };
  const workshop = { ...event, start_date: '2026-02-15 12:00:00', event_start_time: '12:00 PM' };
  const yoga = { starttime: '2026-02-15 18:00:00', start_time: '06:00 PM', is_holiday: 0, is_day_holiday: 0 };
  await server.nextAnswer('eventbannerapi', { times: 9, body: { status: 200, data: [workshop] } });
  await server.nextAnswer('live_yoga_api', { times: 9, body: { status: 200, data: [{ yogaList: [yoga] }] } });
  await opened(page);
  // The banner counts to a quarter of an hour before the start: from 08:30 to 11:45 is 3 hours 15
  // minutes, less what has passed since. The pattern takes 10 to 19 minutes to allow for a slow
  // start.
  await expect(page.getByText(/^Event will be live in : 0 day : 3 hours : 1\d min/).first()).toBeVisible();
  // The same quarter of an hour sets the reminders: 12:00 gives 11:45, here with ten seconds
  // added, and 18:00 gives 17:45. The daily one does not depend on either event.
  await expect
    .poll(() => pendingReminders(page))
    .toMatchObject({
      10: { at: '11:45:10' },
      11: { at: '17:45:00' },
      dashboard_daily_local: { at: '09:01:05', repeat: 'daily' },
    });
  expect((await server.calls('live_yoga_api'))[0]?.body).toMatchObject({ timester: 2 });

  // 11:50 lies after 11:45 but before the start at 12:00, so the banner must already have changed
  // from the countdown to the way in.
  await page.clock.setSystemTime(new Date('2026-02-15T11:50:00+05:30'));
  await expect(page.getByText('⦿ Live at 12:00 PM').first()).toBeAttached();
  await buttons(page, 'Click here to join').first().click();
  await expect.poll(() => left).toEqual([event.event_link]);
  await page.bringToFront();

  await page.getByRole('tab', { name: /^Live Classes/ }).click();
  await expect(page.getByText('Complimentary Facility for subscribers')).toHaveCount(0);
  await button(page, 'daily live yoga class').click();
  await expect(page.getByRole('tab', { name: /Recording/ })).toBeVisible();
});

test('a planner sees her figures, chooses her habit and changes her language', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 12 });
  // Water is shown as what is left to drink, 8 - 3 = 5 glasses, and 2625 steps are shown as 2.00
  // km. The values must be stored before the page first reads them.
  await storeBefore(page, { STEP_COMPLETED: '2625', WATER_TARGET: '8', WATER_TARGET_COMPLETED: '3' });
  // The failed banner leaves the rest of the page standing: the heading comes up beside Try Again,
  // and the second request brings the banner's button.
  await server.nextAnswer('eventbannerapi', { http: 500 });
  await opened(page);
  await expect(heading(page, 'package day')).toBeVisible();
  await button(page, 'Try Again').click();
  await expect(button(page, 'BOOK NOW')).toBeVisible();
  for (const figure of ['2.00 km', '5 glass']) await expect(page.getByText(figure)).toBeAttached();
  await expect(button(page, 'click to view more')).toHaveCount(0);

  await button(page, /^Habit/).click();
  await expect(page.getByText('Select the habit that you want to improve this week.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await button(page, 'Language').click();
  await button(page, 'BETA').click();
  // Queued after the page has loaded, so it meets the request for her details that follows the
  // change of language, not the one made at the start.
  await server.nextAnswer('userinfo', { status: 500, message: 'Not now' });
  await page.getByRole('radio', { name: 'ગુજરાતી' }).click();
  await expect(page.getByText('Not now')).toBeVisible();
  // The refusal came after the first part of the change, so this button already has its Gujarati
  // name. Choosing the language again repeats the whole change, hence two equal calls below.
  await button(page, 'ભાષા').click();
  await page.getByRole('radio', { name: 'ગુજરાતી' }).click();
  await expect(heading(page, 'પ્લાનિંગનાં ટૂલ્સ')).toBeAttached();
  expect((await server.calls('changelanguage')).map(({ path }) => path)).toEqual(
    Array(2).fill('/v11/changelanguage/gujarati'),
  );
});

test('a stored code and a pressed reminder are taken up, and a partner is answered once', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { invited: true });
  // All four entries are there before the route opens, so the message, the code and the partner's
  // answer are dealt with during one opening.
  await openedWith(page, {
    intermidiate_option: 'yes',
    ref_code: 'book_recorded_event',
    action: 'Accept',
    text_local_noti: JSON.stringify({ data: { type: 'text_local', description: 'I miss you, Mumma' } }),
  });
  await expect(page.getByText('I miss you, Mumma')).toBeVisible();
  await button(page, 'I am here').click();
  await afterStart.poll(async () => (await server.calls('get_event_slot')).length).toBeGreaterThan(0);
  // The stored "Accept" goes to the server as "Completed", and the list of one entry shows that it
  // went once.
  const answers = await server.calls('accept_reject_request_api');
  expect(answers.map(({ body }) => body)).toMatchObject([{ status: 'Completed' }]);
});

test('her time for the recorded workshop comes; the page loads anew after her plan was prepared', async ({
  page,
  server,
}) => {
  await page.clock.install({ time: new Date('2026-02-15T10:00:00+05:30') });
  await signedIn(page, server);
  const slot = {
    event_start_time: '11:00 AM',
    start_date: '2026-02-15 11:00:00',
    end_date: '2026-02-15 14:00:00',
  };
  const recordedEvent = { recorded_link_1: '', user_slot_detail: slot };
  await server.nextAnswer('eventbannerapi', { times: 9, body: { status: 200, data: [], recordedEvent } });
  await openedWith(page, { call_dash: 'yes' });
  await expect(button(page, 'Change Slot')).toBeVisible();
  await page.clock.setSystemTime(new Date('2026-02-15T11:30:00+05:30'));
  // The count now runs to the end of the slot: from 11:30 to 14:00 is 2 hours 30 minutes, and the
  // seconds already gone make it 29.
  await expect(page.getByText(/^Expire in 0 day : 2 hours : 29 min/)).toBeVisible();
  await button(page, 'Click here to watch').click();
  await expect(page.getByText('Event not found')).toBeVisible();

  await button(page, 'Day 55').click();
  await button(page, /^Shloka/).click();
  await expect(page.getByText('Play now').first()).toBeAttached();
  await page.goBack();
  // Day 55 was picked before she left for the shloka. Finding day 57 current again shows that the
  // page started afresh instead of keeping the picked day.
  await expect(button(page, 'Day 57')).toHaveAttribute('aria-current', 'date');
});

test('past her last day she is asked once how it was, and has no days to pick', async ({ page, server }) => {
  await signedIn(page, server, { day: 281, info: { app_complete_popup: 1 } });
  await opened(page);
  await expect(page.getByText("Your Today's Tip")).toBeAttached();
  await expect(page.getByText('days left')).toHaveCount(0);
  // Day 281 would give 280 - 281 = -1, so the figure has to stop at 0. The match is exact because
  // other texts may contain these words.
  await expect(page.getByText('0 days', { exact: true })).toBeAttached();
  await page.getByRole('radio').nth(1).click();
  await button(page, 'Submit').click();
  await page.getByRole('radio', { name: '5 stars' }).click();
  const actions = page.getByRole('dialog').last().getByRole('button');
  // The rating has its own dialog, which may lie above the first, so the last one is used. The
  // labels are compared letter by letter, as the app spells them.
  await expect(actions).toHaveText(['Cancle', 'Submit']);
  await actions.last().click();
  await expect
    .poll(async () => (await server.calls('complete_app_api')).map(({ body }) => body))
    .toMatchObject([{ request_type: 'playstore_review', rating: 5 }]);
});

test('a link to the sessions leads back to the tabs, with that one selected', async ({ page, server }) => {
  await signedIn(page, server);
  await openedWith(page, { intermidiate_option: 'yes', ref_code: 'sessions' });
  await afterStart(page.getByRole('tab', { name: 'Session' })).toHaveAttribute('aria-selected', 'true');
  await expect(heading(page, 'recorded sessions')).toBeVisible();
  // Hidden tabs are counted too, so a second set of tabs left underneath this screen would make
  // the check fail.
  await expect(page.getByRole('tab', { name: 'Session', includeHidden: true })).toHaveCount(1);
});

test('a planner pulls the page down on her ninety-first day and goes on as a pregnant user', async ({
  page,
  server,
}) => {
  await page.clock.install({ time: new Date('2026-02-15T10:00:00+05:30') });
  await signedIn(page, server, { type: 'planner', day: 90 });
  await opened(page);
  await expect(heading(page, /^your today's/)).toBeAttached();
  // Queued after the page opened on day 90, so day 91 becomes known through the pull. It is given
  // nine times because a repeated pull asks again.
  await server.nextAnswer('userinfo', {
    merge: { data: { current_day: 91, app_complete_popup: 1 } },
    times: 9,
  });
  // One drag may come too early to count as a pull, so the drag and its check are repeated
  // together until the question appears.
  await expect(async () => {
    await drag(page, 300, 300);
    await expect(page.getByRole('radio').first()).toBeVisible({ timeout: 3000 });
  }).toPass();

  await page.getByRole('radio').first().click();
  await button(page, 'Submit').click();
  // The word boundaries keep 10 from matching inside a longer number. With the clock on 15
  // February 2026, day 10 of the month shown becomes 2026-02-10 in the call below.
  await page
    .getByRole('dialog')
    .last()
    .getByRole('button', { name: /\b10\b/ })
    .click();
  await button(page, 'Submit').last().click();
  await expect
    .poll(async () => (await server.calls('complete_app_api')).map(({ body }) => body))
    .toMatchObject([{ request_type: 'upgrade_pregnant', lmp_date: '2026-02-10' }]);
});
