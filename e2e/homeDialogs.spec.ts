/*
 * Browser tests of the dialogs that the home page opens by itself, and of the ways to reach
 * support. A test prepares the user and the server's answers, loads the home page, and then works
 * on the topmost dialog through `asked` and `answer`. Requests are read back from the test server,
 * and addresses outside the app from the list that `leaving` fills. The refusals in between check
 * that a dialog stays open with what she has entered, so that the next press can send it again.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  asGuest,
  expect,
  holdBack,
  leaving,
  openRoute,
  pressWhileAway,
  signedIn,
  signsIn,
  storeBefore,
  test,
} from './support';

/**
 * Dialogs can lie on top of each other. The last one in the document is taken as the top one, and
 * `answer` and `asked` both go through it.
 */
const dialog = (page: Page) => page.getByRole('dialog').last();
const answer = (page: Page, name: string) => dialog(page).getByRole('button', { name, exact: true }).click();
const asked = (page: Page, text: string) =>
  afterStart(dialog(page).getByText(text, { exact: true })).toBeVisible();
/**
 * This passes at the first moment without a dialog. It is worth something only after a step which
 * shows that the page has got far enough to have opened one.
 */
const nothingAsked = (page: Page) => expect(page.getByRole('dialog')).toHaveCount(0);

test('past her last day she tells how it was, as often as the server asks', async ({ page, server }) => {
  // Set up before the load. The returned list keeps growing while the test runs, which is why the
  // polls below read it again.
  const left = await leaving(page);
  await signedIn(page, server, { day: 281 });
  await server.nextAnswer('userinfo', { merge: { data: { app_complete_popup: 0 } } });
  await page.goto('/');
  await asked(page, 'Hey Asha Patel');
  await page.getByRole('radio', { name: 'Rate the app in the store' }).click();
  await answer(page, 'Submit');

  await asked(page, 'Tap a star to give your rating');
  // Submitted first without stars and then with a review of two spaces: both are turned down on
  // the page with a message of their own.
  await answer(page, 'Submit');
  await expect(page.getByText('please choose your rating')).toBeVisible();
  await page.getByRole('radio', { name: '2 stars' }).click();
  const review = page.getByRole('textbox', { name: 'Write your review' });
  await review.fill('  ');
  await answer(page, 'Submit');
  await expect(page.getByText('please write your review')).toBeVisible();
  await review.fill('Good food tips ');
  // A refusal by the server leaves the sheet as it is. The next press sends the same stars and
  // text without their being entered again.
  await server.nextAnswer('complete_app_api', { status: 400, message: 'Not now' });
  await answer(page, 'Submit');
  await expect(page.getByText('Not now')).toBeVisible();

  // Queued before the press, because the accepted answer makes the page ask for the user again,
  // and that answer has to bring the question back.
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { app_complete_popup: 1 } } });
  await answer(page, 'Submit');
  await expect.poll(() => left).toEqual([expect.stringContaining('id=com.tavomi.app')]);
  const calls = await server.calls('complete_app_api');
  // The refused request is in the list too, so the last one is checked. The space at the end of
  // the review is sent as typed.
  expect(calls.at(-1)?.body).toMatchObject({
    request_type: 'playstore_review',
    lmp_date: '',
    rating: 2,
    review_text: 'Good food tips ',
  });

  await asked(page, 'Hey Asha Patel');
  // Takes the place of the repeated answer above; otherwise the reload after this choice would ask
  // her once more.
  await server.usualAnswers();
  await page.getByRole('radio', { name: 'Write to us on WhatsApp' }).click();
  // Counted before the press, so that the poll below can tell a new load from the earlier ones.
  const loads = (await server.calls('userinfo')).length;
  await answer(page, 'Submit');
  await expect
    .poll(() => left.at(-1))
    .toBe('whatsapp://send?text=Write%20your%20review&phone=%2B919000000001');
  await expect.poll(async () => (await server.calls('userinfo')).length).toBeGreaterThan(loads);
  await expect(page.getByRole('heading', { name: 'CHAT WITH US' })).toBeVisible();
  await nothingAsked(page);
});

test('a planner past her last day goes on as a pregnant user, when the server asks', async ({
  page,
  server,
}) => {
  // For this planner the first load, with `app_complete_popup` at 0, must not ask. The second gets
  // the usual answer, and that one does.
  await signedIn(page, server, { type: 'planner', day: 91 });
  await server.nextAnswer('userinfo', { merge: { data: { app_complete_popup: 0 } } });
  await page.goto('/');
  await afterStart(page.getByRole('heading', { name: 'CHAT WITH US' })).toBeVisible();
  await nothingAsked(page);

  await page.goto('/');
  await asked(page, 'Hey Asha Patel');
  await page.getByRole('radio', { name: 'I am pregnant' }).click();
  await answer(page, 'Submit');
  // The 15th of the month before has passed whatever the day of the run, so it can be chosen as
  // the LMP date.
  await page.getByRole('button', { name: 'Previous month' }).click();
  await page
    .getByRole('button', { name: /\b15\b/ })
    .last()
    .click();
  await expect(page.getByText(/^LMP : 15-/)).toBeVisible();
  await server.nextAnswer('complete_app_api', { status: 400, message: 'Not now' });
  await answer(page, 'Submit');
  await expect(page.getByText('Not now')).toBeVisible();
  // By then the sheet would have gone.
  await expect(page.getByText('Not now')).toBeHidden();
  await answer(page, 'Submit');
  await expect(page.getByRole('button', { name: 'Status: Pregnant' })).toBeVisible();
  await nothingAsked(page);
  // Year and month depend on the day of the run, so the pattern fixes just the form and the day.
  const sent = {
    request_type: 'upgrade_pregnant',
    lmp_date: expect.stringMatching(/^\d{4}-\d\d-15$/),
    rating: '',
  };
  // The refused request and the repeated one carry the same content, which shows that the date
  // outlasted the refusal.
  expect((await server.calls('complete_app_api')).map(({ body }) => body)).toMatchObject([sent, sent]);
});

test('an answer pressed on a notification counts for one request; the next one asks her', async ({
  page,
  server,
}) => {
  const request_received = { key: 'k1', status: 'Pending' };
  const answers = async () => (await server.calls('accept_reject_request_api')).map(({ body }) => body);
  // On the wire, Accept is the status 'Completed' and Decline is 'Rejected'.
  const accepted = { key: 'k1', status: 'Completed' };
  const declined = { key: 'k1', status: 'Rejected' };
  await signedIn(page, server, { info: { request_received } });
  // Stands for the button pressed on the notification. It is sent without a dialog, and the
  // request that is still pending afterwards must be put to her instead of being accepted again.
  await storeBefore(page, { action: 'Accept' });
  await server.nextAnswer('accept_reject_request_api', { status: 200, message: 'You are linked' });
  await page.goto('/');
  await afterStart.poll(answers).toEqual([accepted]);
  await nothingAsked(page);
  await expect(page.getByText('You are linked')).toBeVisible();

  await asked(page, 'Parent request');
  // The first Decline meets the server's usual answer, that the invitation is gone. The dialog
  // stays, so the same button can be pressed again after another answer is queued.
  await answer(page, 'Decline');
  await expect(page.getByText('This invitation no longer exists')).toBeVisible();
  await server.nextAnswer('accept_reject_request_api', { status: 200, message: 'Declined' });
  await answer(page, 'Decline');
  await expect(page.getByText('Declined')).toBeVisible();
  await nothingAsked(page);
  expect(await answers()).toEqual([accepted, declined, declined]);
});

test('a newer version is offered with each answer; a forced one can not be put off', async ({
  page,
  server,
}) => {
  const left = await leaving(page);
  await signedIn(page, server, { info: { nextAppVersion: '6.1.10' } });
  await page.goto('/');
  await asked(page, 'Update available');
  await answer(page, 'Later');
  await nothingAsked(page);

  await server.nextAnswer('userinfo', { merge: { data: { force_update_app: 'Yes' } } });
  await page.goto('/');
  await asked(page, 'Update available');
  // Given a list, `toHaveText` demands exactly these buttons, so a remaining 'Later' would fail.
  await expect(dialog(page).getByRole('button')).toHaveText(['Update Now']);
  await answer(page, 'Update Now');
  await expect.poll(() => left).toEqual(['https://www.tavomi.example/download']);

  // What a press opens lies beneath it.
  await pressWhileAway(page, { type: 'text', title: 'Namaste', description: 'Long' });
  await afterStart(page.getByText('Notification', { exact: true })).toBeAttached();
  // Time for the opened page to push the dialog aside, if it were going to. An absence can't be
  // waited for, hence the fixed second.
  await page.waitForTimeout(1000);
  await asked(page, 'Update available');

  // It cuts into nothing that she has begun before she has seen it at home.
  const home = holdBack(page, /userinfo/);
  await server.nextAnswer('userinfo', { merge: { data: { force_update_app: 'Yes' } } });
  await page.goto('/');
  await home.given;
  await openRoute(page, 'GameHome');
  await afterStart(page.getByRole('heading', { name: 'Choose Your Level' })).toBeVisible();
  home.arrive();
  await page.waitForTimeout(1000);
  await nothingAsked(page);
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await asked(page, 'Update available');
});

test.describe('support', () => {
  const reach = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
  // Encoding matters for the name used below: the '&' in 'A & B' becomes %26, where a bare one
  // would end the parameter and cut the message short.
  const text = (name: string) =>
    encodeURIComponent(`Hi, I am ${name}, and I have some query related to Tavomi app. I am pregnant`);

  test('is reached by chat, mail and phone', async ({ page, server }) => {
    const left = await leaving(page);
    await signedIn(page, server, { name: 'A & B', mobile: '919812345681' });
    await page.goto('/');
    const ways = {
      Whatsapp: `whatsapp://send?text=${text('A & B')}&phone=%2B919000000001`,
      Email: `mailto:care@tavomi.example?subject=Tavomi%20App%20inquiry%20-%20919812345681&body=${text('A & B')}`,
      Call: 'tel:+919000000002',
    };
    for (const [name, address] of Object.entries(ways)) {
      await reach(page, name);
      // A browser drops the address that it is still leaving for when the next one comes.
      await expect.poll(() => left.at(-1)).toBe(address);
    }
  });

  test('a guest may call, and writes once she has signed in', async ({ page, server }) => {
    const left = await leaving(page);
    await asGuest(page, server);
    await page.goto('/');
    await reach(page, 'Call');
    // The call goes out without signing in. The mail has to wait for the login and then open by
    // itself, without a second press, which makes two addresses in the end.
    await expect.poll(() => left).toHaveLength(1);
    await reach(page, 'Email');
    await signsIn(page);
    await afterStart.poll(() => left.at(-1)).toContain('mailto:care@tavomi.example');
    expect(left).toHaveLength(2);
  });
});

test('of two dialogs the one that opened last lies on top', async ({ page, server }) => {
  // The invitation and the newer version both call for a dialog. The parent request has to be the
  // one on top, and the update must still be there once it is answered.
  await signedIn(page, server, { invited: true, info: { nextAppVersion: '99.0' } });
  await page.goto('/');
  await asked(page, 'Parent request');
  await answer(page, 'Accept');
  await expect
    .poll(async () => (await server.calls('accept_reject_request_api'))[0]?.body)
    .toMatchObject({ status: 'Completed' });
  await asked(page, 'Update available');
});
