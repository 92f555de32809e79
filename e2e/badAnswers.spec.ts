/*
 * Makes single endpoints, and then all of them at once, answer badly, and checks that the app
 * either offers Try Again or still stands without printing raw values. The tables pair a route
 * with an endpoint, and their rows go through the same steps: clear the server's rules, queue a
 * bad answer, open the page or ask again, wait until the call count has risen, then look. Outright
 * failures must lead to Try Again, whereas distorted answers only have to pass `holds`. The last
 * test covers a server that answers too late.
 */
import type { Page } from '@playwright/test';

import type { RouteName } from '@/core/navigation/routes';

import { walkIn } from './screens/browser';
import { rowsOf } from './screens/table';
import { afterStart, expect, openHome, openRoute, reports, signedIn, test } from './support';
import { changes, type Distortion } from '../server/distort';
import type { Rule } from '../server/testClient';
import type { EndpointName } from '../src/api/endpoints';

type Row = [route: string, endpoint: EndpointName, shows: string | RegExp, params?: object];

const pages: Record<string, Row[]> = {
  'her account': [
    ['AccountProfileScreen', 'userinfo', 'Your Information'],
    ['BookAppoinmentHome', 'userinfo', 'SCHEDULE YOUR APPOINMENT'],
    ['NotificationScreen', 'notification_list_api', 'Welcome to Tavomi'],
    ['ReferalAboutUs', 'agent_about_us_api', /^Banner$/, { agent_key: 'agent_1' }],
  ],
  'the community': [
    ['CommunityHome', 'AuthLogin', 'Healthy kitchen'],
    ['CommunityHome', 'getcommunitycategories', 'Healthy kitchen'],
    ['Community', 'getallpost', 'Felt the first kick'],
    ['Community', 'list_yoga_question', /^Q : /, { category_key: 'yoga', alias: 'live-yoga-class' }],
  ],
  'books and films': [
    ['Pnbook', 'dodadorbookapi', 'First steps'],
    ['IntroductionScreen', 'getaboutdodadorapi', /^Play /],
    ['StoriesExplore', 'app_user_media_review_api', /^Story 1$/],
  ],
};

const failures: Rule[] = [
  { http: 500 },
  { status: 400 },
  { drop: true },
  { body: '<html><body>Sign in to this network</body></html>' },
];
/**
 * A success that carries no data counts as a failure too, except for the endpoints in
 * `mayLackData`: 'userinfo' gets five rules, 'sessiosndetailapi' four.
 */
const withoutData: Rule = { body: { status: 200, message: 'Success' } };
/** These may leave their list out where there is nothing in it. */
const mayLackData = new Set<EndpointName>([
  'sessiosndetailapi',
  'getpostcatagories',
  'water_count_report_api',
  'step_counter_info_api',
  'app_user_media_review_api',
]);
const failuresOf = (endpoint: EndpointName) =>
  mayLackData.has(endpoint) ? failures : [...failures, withoutData];

for (const [subject, rows] of Object.entries(pages)) {
  test(`a page of ${subject} that fails says so, and shows its content when she asks again`, async ({
    page,
    server,
  }) => {
    await signedIn(page, server, { agent: true });
    await openHome(page);
    const again = page.getByRole('button', { name: 'Try Again' }).first();
    // The rows share one page and one sign-in, so each step has to end by leaving its route again.
    for (const [route, endpoint, shows, params] of rows) {
      await test.step(`${route}: ${endpoint}`, async () => {
        const asked = async () => (await server.calls(endpoint)).length;
        for (const [place, failure] of failuresOf(endpoint).entries()) {
          await server.usualAnswers();
          await server.nextAnswer(endpoint, { ...failure, times: 9 });
          // Counted after the rule is set and before the request. Without the poll on it, the
          // check for Try Again could pass on the button that the previous failure left in view.
          const before = await asked();
          // Only the first failure opens the route. The later ones are reached through the Try
          // Again of the one before, so that button is tested after each kind of failure.
          await (place === 0 ? openRoute(page, route, params) : again.click());
          await expect.poll(asked).toBeGreaterThan(before);
          await expect(again).toBeInViewport();
        }
        await server.usualAnswers();
        await again.click();
        await expect(
          page.getByText(shows).or(page.getByLabel(shows)).filter({ visible: true }).first(),
        ).toBeVisible();
        await page.getByRole('button', { name: 'Back', exact: true }).last().click();
      });
    }
  });
}

const mainScreens: [RouteName, EndpointName][] = [
  ['DeaMomScreen', 'dear_mom_api'],
  ['ModuleDetailsScreenOuter', 'story_paid_api'],
  ['DietHome', 'diet_api'],
  ['SessionHomeDetails', 'sessiosndetailapi'],
  ['BookWorkshopDetail', 'live_class_schedule_api'],
  ['Community', 'getpostcatagories'],
  ['NotificationScreen', 'notification_list_api'],
  ['WaterHomeScreen', 'water_count_report_api'],
  ['Stepcounter', 'step_counter_info_api'],
];

/**
 * Taken from the server's own table, so a distortion added there is tested here without further
 * change.
 */
const distortions = Object.keys(changes) as Distortion[];

/** Once the answer is in, the app still stands and prints nothing that was meant for a program. */
async function holds(page: Page) {
  // The two checks below read the page once and do not retry, so loading has to be over before
  // them.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  expect((await reports(page)).filter(({ kind }) => /error/i.test(kind))).toEqual([]);
  expect(await page.locator('#root').innerText()).not.toMatch(
    /\b(null|undefined|NaN|Invalid Date)\b|\[object|Oops! Something went wrong\./,
  );
}

for (const [route, endpoint] of mainScreens) {
  test(`${route} outlives every bad answer of ${endpoint}`, async ({ page, server }) => {
    // Triples the time limit, since one test runs through all failures and all distortions of its
    // endpoint.
    test.slow();
    const walk = walkIn(page, server, 'pregnant');
    const row = rowsOf('pregnant').find((one) => one.route === route)!;
    const again = page.getByRole('button', { name: 'Try Again' }).filter({ visible: true }).first();
    const asked = async () => (await server.calls(endpoint)).length;
    // Written by `answerWith` and read by the polls, which therefore compare with the count from
    // just before the latest request.
    let before = 0;
    const answerWith = async (rule: Rule) => {
      await server.usualAnswers();
      await server.nextAnswer(endpoint, { ...rule, times: 9 });
      before = await asked();
    };

    for (const [place, failure] of failuresOf(endpoint).entries()) {
      if (place === 0) await walk.open(row, () => answerWith(failure));
      else await answerWith(failure).then(() => again.click());
      await expect.poll(asked).toBeGreaterThan(before);
      await expect(again).toBeVisible();
    }
    for (const distort of distortions) {
      await test.step(distort, async () => {
        await server.usualAnswers();
        // A distorted answer need not leave a Try Again behind, so the route is opened anew for
        // each one.
        await walk.open(row, () => answerWith({ distort }));
        await expect.poll(asked).toBeGreaterThan(before);
        await holds(page);
      });
    }
    await server.usualAnswers();
    await walk.reach(row);
  });
}

for (const distort of distortions) {
  test(`the home screen stands when all its answers come as ${distort}`, async ({ page, server }) => {
    await signedIn(page, server);
    await server.everyAnswer({ distort });
    await page.goto('/');
    await afterStart(page.getByRole('tab', { name: 'More' })).toBeVisible();
    // Without proof that these three were asked for, `holds` could pass on a screen that no
    // distorted answer has reached yet.
    for (const endpoint of ['userinfo', 'appmoduleapi', 'live_class_schedule_api'] as const)
      await afterStart.poll(async () => (await server.calls(endpoint)).length).toBeGreaterThan(0);
    await holds(page);
  });
}

test('a server that stays silent is given up after a minute, and can be asked again', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  // Has to come before the page is opened, so that the app's timers are created on the clock that
  // is moved below.
  await page.clock.install();
  await openHome(page);
  await server.nextAnswer('notification_list_api', { delay: 120_000 });
  await openRoute(page, 'NotificationScreen');
  // The request must be under way before the clock jumps, or the app's time limit would not have
  // started yet.
  await expect.poll(async () => (await server.calls('notification_list_api')).length).toBe(1);
  await page.clock.fastForward(61_000);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Welcome to Tavomi')).toBeVisible();
});
