/*
 * Checks the bar over the dashboard: status, plan, notification count, shop, menu and language,
 * and a planner's change to a pregnant user. Answers are prepared first, then opened loads the
 * page and waits for the tag of the user's plan. After the presses, the tests compare the calls
 * recorded by the server and the values in localStorage with what the page shows.
 */
import type { Locator, Page } from '@playwright/test';

import { afterStart, button, expect, signedIn, test } from './support';
import type { EndpointName } from '../src/api/endpoints';

/**
 * The key goes in as an argument because the function runs in the browser and can't see variables
 * of the test. A missing key gives null, so a check for '' tells an emptied value from one never
 * stored.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/** The dashboard with the first answer applied. */
async function opened(page: Page, tag: string) {
  await page.goto('/');
  await afterStart(page.getByText(tag)).toBeVisible();
}

test('the bar tells her status and plan, and opens the pages behind its buttons', async ({
  page,
  server,
  context,
}) => {
  const data = {
    current_app_duration: '',
    package_duration: 'three_month_app',
    unread_notification_count: 7,
  };
  // The merged fields serve up to nine loads, so a repeated load can't bring back the usual count
  // too early. The tag #Quarterly awaited below goes with three_month_app.
  await server.nextAnswer('userinfo', { times: 9, merge: { data } });
  // Installed before the page loads, so that the app's timers follow this clock and runFor can
  // skip ahead without real waiting.
  await page.clock.install();
  await signedIn(page, server, { day: 280 });
  await opened(page, '#Quarterly');
  await expect(button(page, 'Status: Pregnant')).toBeVisible();

  // A press on the status of a pregnant user opens nothing.
  await button(page, 'Status: Pregnant').click();
  // Two seconds pass on the page's clock first, so that a dialog opening late would be caught by
  // the count.
  await page.clock.runFor(2000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await server.calls('userinfo'), 'the page and its header ask once').toHaveLength(1);

  // What is still loading would say the same, or something else, over the answer to her press.
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
  await context.setOffline(true);
  // Here the button is worked by the keyboard; the click further down covers the pointer.
  await button(page, 'Shop').press('Enter');
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await context.setOffline(false);

  await button(page, 'Notifications, 7 unread').click();
  await expect(page.getByRole('heading', { name: 'Notification', exact: true })).toBeVisible();
  // This has to come before goBack, since the load on return must find another count than 7. The
  // pattern below then takes "Notifications, 3 unread" but not "Notifications, 7 unread".
  await server.usualAnswers();
  await page.goBack();
  // Back on the page, the count is asked for again.
  await expect(button(page, /^Notifications(?!, 7)/)).toBeVisible();
  await button(page, 'Shop').click();
  await expect(page.getByRole('heading', { name: 'Shop now' })).toBeVisible();
  await page.goBack();
  await button(page, 'Menu').click();
  await expect(page.getByRole('heading', { name: 'Hey, Asha Patel' })).toBeInViewport();
});

test('a new language is hers on the server and on the phone', async ({ page, server, context }) => {
  await page.clock.install();
  await signedIn(page, server);
  await opened(page, '#TillBirth');
  // Gives the change of language something to clear: quiz_data must be '' once the server has
  // accepted it.
  await page.evaluate(() => localStorage.setItem('quiz_data', '{}'));
  await button(page, 'Language').click();
  const apply = button(page, 'Apply & Change');
  // Nothing else has been picked yet, so applying the present language only brings a message and
  // sends no request.
  await apply.click();
  await expect(page.getByText("You've already selected this language")).toBeVisible();

  const gujarati = page.getByRole('radio', { name: 'ગુજરાતી' });
  await gujarati.click();
  await expect(gujarati).toBeChecked();
  await context.setOffline(true);
  await apply.click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await context.setOffline(false);
  await server.nextAnswer('changelanguage', { status: 400, message: 'Not now' });
  await apply.click();
  await expect(page.getByText('Not now')).toBeVisible();
  // After the refusal the phone must still hold the old language; it is stored only when the
  // server has agreed, so the two can't differ.
  expect(await stored(page, 'selected_language')).toBe('english');

  const before = (await server.calls('userinfo')).length;
  await apply.click();
  await expect(apply).toBeHidden();
  // Two calls, the refused and the accepted one: the offline press never reached the server. The
  // language travels in the path.
  expect((await server.calls('changelanguage')).map(({ path }) => path)).toEqual(
    Array(2).fill('/v11/changelanguage/gujarati'),
  );
  expect(await stored(page, 'selected_language')).toBe('gujarati');
  expect(await stored(page, 'workshop_language')).toBe('gujarati');
  expect(await stored(page, 'quiz_data')).toBe('');
  await expect(page.getByRole('heading', { name: /તમારું રૂટિન/ })).toBeVisible();
  // Lets any delayed second request go out before the difference is taken. With 1 call before, the
  // total must be 2.
  await page.clock.runFor(2500);
  expect((await server.calls('userinfo')).length - before, 'one answer serves page and header').toBe(1);
  // The button's own name is translated by now, so it has to be found by its Gujarati label.
  await button(page, 'ભાષા').click();
  await expect(gujarati).toBeChecked();
});

test.describe('a planner who is expecting', () => {
  // Gives a pair, first the status updates and then the LMP changes, so that one comparison shows
  // how far the two-step change has come.
  const requests = async (server: { calls(endpoint: EndpointName): Promise<{ path: string }[]> }) => [
    (await server.calls('update_user_pregnancy_status')).length,
    (await server.calls('change_lmp_date_api')).length,
  ];
  const pick = async (page: Page, day: Locator) => {
    await day.click();
    await button(page, 'Submit').click();
  };

  test('gives her LMP and becomes a pregnant user', async ({ page, server }) => {
    const user = await signedIn(page, server, { type: 'planner', day: 10 });
    await opened(page, '#PrepPlan');
    await button(page, 'Status: Planner').click();
    await button(page, 'Yes').click();
    await button(page, 'Submit').click();
    await expect(page.getByText('Please select your LMP first')).toBeVisible();

    await button(page, 'Previous month').click();
    await button(page, 'Previous month').click();
    await server.nextAnswer('change_lmp_date_api', { status: 400, message: 'No' });
    // The word boundaries keep 15 from matching inside a longer number, and last settles on one
    // button if several names contain it. The body is later checked for an ending in -15 only, so
    // the month in which the test runs doesn't matter.
    await pick(page, page.getByRole('button', { name: /\b15\b/ }).last());
    await expect(page.getByText('No', { exact: true })).toBeVisible();
    // The status request had gone out before the LMP was refused. Submitting again repeats both,
    // which gives [2, 2] below, so the server must bear receiving the status twice.
    expect(await requests(server)).toEqual([1, 1]);

    await button(page, 'Submit').click();
    await expect(button(page, 'Status: Pregnant')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(await requests(server)).toEqual([2, 2]);
    const [, sent] = await server.calls('change_lmp_date_api');
    expect(sent?.body).toMatchObject({
      user_key: user.user_key,
      lmp_date: expect.stringMatching(/-15$/),
      is_change_free_app_lmp: 0,
      user_lang: 'english',
    });
  });

  test('is asked for no LMP while her course is paused', async ({ page, server }) => {
    // With the course paused, Yes sends the status alone. The refused and the accepted press make
    // [2, 0], and the second number must stay 0.
    await server.nextAnswer('userinfo', { times: 9, merge: { data: { is_app_stop: 'Pause' } } });
    await signedIn(page, server, { type: 'planner' });
    await opened(page, '#PrepPlan');
    await button(page, 'Status: Planner').click();
    await server.nextAnswer('update_user_pregnancy_status', { status: 400, message: 'Not now' });
    await button(page, 'Yes').click();
    await expect(page.getByText('Not now')).toBeVisible();
    await button(page, 'Yes').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect.poll(() => requests(server)).toEqual([2, 0]);
  });
});
