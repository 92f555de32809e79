/*
 * Checks the home screen: choosing and dragging days, pulling to reload, the baby's progress, the
 * banners, the focus card, and what guests and failed loads get to see. Storage, answers and,
 * where time matters, the browser's clock are set before the page loads. opened then waits for the
 * activities tab. Later steps compare the headings with the calls recorded by the server, since a
 * chosen day has to change both.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  button,
  comes,
  drag,
  expect,
  onboarded,
  openRoute,
  pressBack,
  reports,
  signedIn,
  storeBefore,
  test,
} from './support';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function opened(page: Page) {
  await page.goto('/');
  await afterStart(page.getByRole('tab', { name: /Activities/ })).toBeVisible();
}

test('an earlier day is shown until the next answer; days to come are locked', async ({ page, server }) => {
  await signedIn(page, server, { day: 100 });
  // The stored workshop language must reach the server as eventLang, in the first userinfo call
  // and in the class schedule alike.
  await storeBefore(page, { workshop_language: 'hindi' });
  await opened(page);
  const query = { eventLang: 'hindi' };
  expect((await server.calls('userinfo'))[0]).toMatchObject({
    query,
    body: { user_timezones: expect.stringMatching(/^Asia/) },
  });
  const today = button(page, 'Today 100');
  // Measured in the browser as the left edge plus half the width: a cell at 150 with a width of 60
  // has its middle at 180. The check below allows less than 6 pixels to either side.
  const middle = await today.evaluate((cell) => {
    const { left, width } = cell.getBoundingClientRect();
    return left + width / 2;
  });
  expect(Math.abs(middle - 180), 'her own day stands in the middle').toBeLessThan(6);

  await button(page, 'Tomorrow 101 locked').click();
  await expect(page.getByText('Will be unlocked on the respective day of pregnancy')).toBeVisible();
  // Pressing a locked day only brings the message; the day shown must remain her own.
  await expect(heading(page, 'Your routine for Pregnancy Day 100')).toBeVisible();

  await button(page, 'Day 98').click();
  await expect(heading(page, 'Your routine for Pregnancy Day 98')).toBeAttached();
  // Days left for the chosen day, not for today: 280 - 98 = 182.
  await expect(page.getByText('182')).toBeAttached();
  await expect(heading(page, 'Your 12 activities for day 98')).toBeAttached();
  expect((await server.calls('appmoduleapi')).at(-1)?.body).toMatchObject({ current_day: 98 });
  // This line keeps to her real day whatever day is chosen: 100 + 1 = 101.
  await expect(page.getByText("Come back tomorrow for Day 101's fresh content!")).toBeAttached();
  await expect(
    page.getByRole('tab', { name: /Activities/ }),
    'the page scrolls to the day’s activities',
  ).toBeInViewport();
  await expect(heading(page, 'Your routine for Pregnancy Day 98')).not.toBeInViewport();
  await button(page, /^Today's Tip!/).click();
  await expect
    .poll(async () => (await server.calls('paid_tips_api')).map(({ body }) => body))
    .toMatchObject([{ current_day: 98 }]);
  await page.goBack();
  // Until the schedule has been asked for, element 0 is undefined and the poll simply tries again.
  await expect
    .poll(async () => (await server.calls('live_class_schedule_api'))[0])
    .toMatchObject({ query, body: { timester: 2 } });

  // Back to the top, then further: that loads the page anew.
  await heading(page, 'Your routine for Pregnancy Day 98').scrollIntoViewIfNeeded();
  // A first drag may only scroll the rest of the way up, so the pull is repeated until the page
  // has loaded anew and stands on day 100 again. The inner four seconds give a load time to finish
  // before the next pull.
  await expect(async () => {
    await drag(page, 250, 300);
    await expect(heading(page, 'Your routine for Pregnancy Day 100')).toBeVisible({ timeout: 4000 });
  }).toPass();
});

test('she drags the days back as far as she likes, and finds them there after a look at another page', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 200 });
  await opened(page);
  const today = button(page, 'Today 200');
  // What is live now comes later, over the foot of the page.
  await today.evaluate((cell) => cell.scrollIntoView({ block: 'center' }));
  // The middle of today's cell gives the height at which the drags must run to move the row of
  // days and not the page.
  const { y, height } = (await today.boundingBox())!;
  const longAgo = button(page, 'Day 150');
  // Day 150 lies fifty days back, more than the row need hold at first, so dragging goes on until
  // its button exists. The short inner timeout lets the drags follow quickly within the twenty
  // seconds.
  await expect(async () => {
    await drag(page, 60, 240, y + height / 2);
    await expect(longAgo).toBeAttached({ timeout: 500 });
  }).toPass({ timeout: 20_000 });
  await longAgo.scrollIntoViewIfNeeded();

  await openRoute(page, 'GameHome');
  // Proves that the other page really covers the days. Without it the check after going back could
  // pass on a page that was never left.
  await expect(longAgo).toBeHidden();
  await pressBack(page);
  await expect(longAgo).toBeInViewport();
  await longAgo.click();
  await expect(heading(page, 'Your routine for Pregnancy Day 150')).toBeAttached();
  await expect(heading(page, 'Your 12 activities for day 150')).toBeAttached();
  expect((await server.calls('appmoduleapi')).at(-1)?.body).toMatchObject({ current_day: 150 });
});

test('the page loads anew when it is pulled down far enough from its top', async ({ page, server }) => {
  await page.clock.install();
  await signedIn(page, server, { day: 100 });
  await opened(page);
  const asked = async () => (await server.calls('userinfo')).length;
  const before = await asked();

  // None of these three may load anything: the first pull is too short, the second drag scrolls
  // down, and the third starts away from the top and so only scrolls back.
  await drag(page, 250, 60);
  await drag(page, 500, -300);
  await drag(page, 250, 400);
  // Gives a delayed request time to go out, so that the unchanged count means something.
  await page.clock.runFor(2500);
  expect(await asked(), 'a short pull and scrolling ask for nothing').toBe(before);

  // The other name tells the new answer from what was already on the page.
  await server.nextAnswer('userinfo', { merge: { data: { full_name: 'Meera Shah' } } });
  await drag(page, 250, 300);
  await expect(page.getByLabel('Loading').first()).toBeVisible();
  await expect(heading(page, 'Meera Shah, your progress')).toBeVisible();
  expect(await asked()).toBe(before + 1);
});

test('the pictures of the baby take turns; the breakdown tells the dates of her trimesters', async ({
  page,
  server,
}) => {
  // Fixing the moment makes the progress exact. From 1 January to 15 February are 45 days, and 45
  // = 6 × 7 + 3 gives "6w & 3d".
  await page.clock.install({ time: new Date('2026-02-15T10:00:00+05:30') });
  await signedIn(page, server);
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { lmp_date: '2026-01-01' } } });
  await server.nextAnswer('appmoduleapi', { times: 9, body: { status: 200, data: [] } });
  await page.goto('/');
  const week = page.getByText('6w & 3d/2nd');
  // The page's timers follow the installed clock, so it is moved on a second at a time until the
  // week shows. The 100 ms limit keeps each look short.
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(week).toBeVisible({ timeout: 100 });
  }).toPass();

  await expect(page.getByText(/^[\d.]+ cm\/[\d.]+ k?g$/), 'height before weight').toBeVisible();

  const picture = (name: string) => page.locator(`img[src*="${name}"]`);
  // The first picture stands at the end again, which shows that the turns start over. Each round
  // moves the clock on by eight seconds, enough for the next picture.
  for (const name of ['baby_one', 'ic_write_quest', 'baby_one']) {
    await expect(picture(name)).toBeAttached();
    await page.clock.runFor(8000);
  }

  await button(page, 'Pregnancy breakdown').click();
  await page.clock.runFor(1000);
  await expect(page.getByText('Month 3: Weeks 9-13')).toBeVisible();
  // Week 9 starts after 8 × 7 = 56 days, on 26 February. Week 13 ends with the 91st day, 90 days
  // after 1 January, which is 1 April.
  await expect(page.getByText('Feb 26th - Apr 1st')).toBeVisible();
  await button(page, 'Close').last().click();
  await page.clock.runFor(1000);

  // This moves the date without firing timers, so it is the pull that brings the new count: 46
  // days, 6 weeks and 4 days.
  await page.clock.setSystemTime(new Date('2026-02-16T08:00:00+05:30'));
  await drag(page, 250, 300);
  await page.clock.runFor(2500);
  await expect(page.getByText('6w & 4d/2nd'), 'the next day counts from the next answer').toBeVisible();
});

const quizResult = JSON.stringify([{ title: 'Food' }]);

// An empty string stands for a quiz not yet taken, a stored list for a finished one. The banner's
// label and the page it opens both depend on that.
for (const [quiz_data, label, next] of [
  ['', 'Begin Evaluation', 'How much do you weigh?'],
  [quizResult, 'View Result', 'Your result'],
] as const) {
  test(`a planner reads "${label}" on the banner of her quiz`, async ({ page, server }) => {
    await signedIn(page, server, { type: 'planner', day: 12 });
    await storeBefore(page, { quiz_data });
    await opened(page);
    await expect(heading(page, 'Your routine for Day 12')).toBeVisible();
    await expect(page.getByText('Days to go')).toHaveCount(0);
    await button(page, label).click();
    await expect(heading(page, next)).toBeVisible();
  });
}

test('a guest signs in before she sees the result of her quiz', async ({ page, server }) => {
  // The user exists and is stored in register_response, but islog stays 'No'. So a result is there
  // to be shown, and still she has to sign in first.
  const user = await server.createUser({ type: 'planner' });
  await storeBefore(page, {
    ...onboarded,
    islog: 'No',
    purpose_screen: 'yes',
    pregnancy_status: 'planner',
    selected_language: 'english',
    register_response: JSON.stringify(user),
    quiz_data: quizResult,
    notifee_initial_notification: JSON.stringify({ data: { type: 'event', event_key: 'e' } }),
  });
  await page.goto('/');
  // The pressed notification that brought her here opens its event first.
  await afterStart(heading(page, 'Workshop Details')).toBeVisible();
  await pressBack(page);
  await button(page, 'View Result').click();
  await expect(heading(page, 'Sign in to continue')).toBeVisible();
});

test('a first load that fails says so until she has asked again', async ({ page, server }) => {
  await signedIn(page, server);
  // The status is 200 but there is no data, which must count as a failed load. Nine such answers
  // cover loads the app repeats by itself, and usualAnswers has to end them before Try Again is
  // pressed.
  await server.nextAnswer('userinfo', { times: 9, body: { status: 200, message: 'Success' } });
  await page.goto('/');
  await afterStart(button(page, 'Try Again')).toBeVisible();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await server.usualAnswers();
  await button(page, 'Try Again').click();
  await expect(heading(page, 'Your routine for Pregnancy Day 57')).toBeVisible();

  await button(page, 'Edit my goals').click();
  await expect(heading(page, 'Your routine for Pregnancy Day 57')).toBeHidden();
  // The latest HomeScreen report is taken, after she has gone on to another page. Its visit_count
  // of 1 shows that the failed load and the second try count as one visit.
  expect((await reports(page)).findLast(({ name }) => name === 'HomeScreen')?.details).toEqual({
    attributes: { source: 'dashboard_flow', status: 'screen_ready' },
    metrics: { visit_count: 1 },
  });
});

test('a visitor without an account is invited to sign in, and keeps what she has chosen', async ({
  page,
}) => {
  // No register_response is stored here, so only her choices on the phone exist. Being sent to
  // sign in must not wipe them, which the last line checks with lmpdate.
  await storeBefore(page, {
    ...onboarded,
    islog: 'No',
    purpose_screen: 'yes',
    pregnancy_status: 'pregnant',
    lmpdate: '2026-01-01',
    selected_language: 'english',
    notifee_initial_notification: JSON.stringify({ data: { type: 'change_request' } }),
  });
  await page.goto('/');
  await afterStart(heading(page, 'CHAT WITH US')).toBeVisible();
  await button(page, 'Sign In').click();
  await expect(heading(page, 'Sign in to continue')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('lmpdate'))).toBe('2026-01-01');
});

test('past the end of her course there are no days to pick', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 91, info: { app_complete_popup: 0 } });
  await opened(page);
  // The anchored pattern finds cells such as "Day 90" but not one named "Today". Since opened has
  // waited for the page, zero doesn't merely mean that it is still loading.
  await expect(button(page, /^Day \d/)).toHaveCount(0);
});

test('without an LMP she reads a dash, and a banner without a video can be closed', async ({
  page,
  server,
}) => {
  // A video banner with an empty address must still open a dialog that she can get out of.
  const topBanner = { data_types: 'video', media_url: '', when_to_show: '1' };
  await signedIn(page, server, { info: { lmp_date: '', topBanner } });
  await opened(page);
  await expect(page.getByText('Week/Month–')).toBeVisible();
  await button(page, 'Watch the video').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the focus card turns by itself and at a tap, and a card of the list opens its activity', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await signedIn(page, server, { done: ['yoga'] });
  await page.goto('/dev/unconnected');
  await afterStart(page.getByText('Signed in as Asha Patel')).toBeVisible();
  await button(page, 'Cards for the home screen').click();
  const [front, back] = [button(page, /^Today's Focus/), button(page, /^Your Baby Today/)];
  // The back has to come up and the front return without any press. Only then does the click below
  // start from a known side.
  for (const face of [back, front]) await comes(page, () => expect(face).toBeVisible({ timeout: 100 }));
  await front.click();
  await expect(back).toBeVisible();

  // The name check needs exactly one match, so no card but the yoga one, the activity marked as
  // done at sign-in, may read Completed.
  await expect(button(page, /Completed/)).toHaveAccessibleName(/^PQ 02 Yoga/);
  await button(page, /^EQ 03 Story/).click();
  await expect.poll(() => server.calls('story_paid_api')).toHaveLength(1);
});
