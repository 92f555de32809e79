/*
 * Checks that a page whose data fails to come offers 'Try Again' and recovers by it. Each row of
 * the table names a route, the endpoint made to fail and what the page shows when all is well.
 * Every row goes through all the failures in turn and then one good answer, on the same open page.
 */
import { expect, openHome, openRoute, signedIn, test } from './support';
import type { Rule } from '../server/testClient';
import type { EndpointName } from '../src/api/endpoints';

type Row = [route: string, endpoint: EndpointName, shows: string | RegExp, params?: object];

/**
 * A route may stand here twice, once for each endpoint it depends on.
 */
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

/**
 * Five ways to fail: an HTTP error, a refusal within the body, a lost connection, a network's
 * sign-in page in place of JSON, and a success that brings no data.
 */
const failures: Rule[] = [
  { http: 500 },
  { status: 400 },
  { drop: true },
  { body: '<html><body>Sign in to this network</body></html>' },
  { body: { status: 200, message: 'Success' } },
];

for (const [subject, rows] of Object.entries(pages)) {
  test(`a page of ${subject} that fails says so, and shows its content when she asks again`, async ({
    page,
    server,
  }) => {
    await signedIn(page, server, { agent: true });
    await openHome(page);
    const again = page.getByRole('button', { name: 'Try Again' }).first();
    for (const [route, endpoint, shows, params] of rows) {
      await test.step(`${route}: ${endpoint}`, async () => {
        const asked = async () => (await server.calls(endpoint)).length;
        for (const [place, failure] of failures.entries()) {
          await server.usualAnswers();
          // The failure holds for up to nine calls, so a repeated ask meets it too. What is left
          // of it is cleared by `usualAnswers` before the next step.
          await server.nextAnswer(endpoint, { ...failure, times: 9 });
          const before = await asked();
          await (place === 0 ? openRoute(page, route, params) : again.click());
          // From the second failure on, the button of the one before may still be showing. Only a
          // new call proves that the press asked again.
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
