/*
 * Walks through what the menu and the More tab offer: pausing and ending the course, partner
 * requests, the profile, rating, the shop and logging out. Many tests let the server refuse once
 * and then repeat the press, to show that a refusal changes nothing and loses nothing. Others hold
 * an answer back with holdBack, change something meanwhile and then release it, to show that late
 * news does not undo the change. Calls are counted at the server, because a doubled or missing
 * request often leaves no sign on the screen.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  asGuest,
  button,
  expect,
  holdBack,
  openRoute,
  pendingReminders,
  signedIn,
  signsIn,
  test,
} from './support';
import type { EndpointName } from '../src/api/endpoints';

/**
 * The exact option applies to plain strings; a pattern is matched as written.
 */
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });
const dialogs = (page: Page) => page.getByRole('dialog');
const offline = 'Please check your internet connection';
/**
 * Gives the values in the order of the keys, with null for a key that is not stored, so an emptied
 * value and a removed one can be told apart.
 */
const stored = (page: Page, ...keys: string[]) =>
  page.evaluate((names) => names.map((name) => localStorage.getItem(name)), keys);

/** A step back in a frame loads no page. */
const back = (page: Page) => page.evaluate(() => history.back());

/**
 * Known by both names, because some tests run in Gujarati or switch to it halfway.
 */
const menuButton = (page: Page) => button(page, /^(Menu|મેનૂ)$/);

/**
 * Waits for the menu button after the load, since the steps that follow press it or rely on the
 * page having started.
 */
async function opened(page: Page) {
  await page.goto('/');
  await afterStart(menuButton(page)).toBeVisible();
}

async function openMenu(page: Page) {
  await menuButton(page).click();
  // The menu opens where she left it.
  await expect(button(page, 'Change language')).toBeInViewport();
}

test('she pauses her course and resumes it with a new LMP', async ({ page, server, context }) => {
  await signedIn(page, server, { day: 120 });
  await opened(page);
  await openMenu(page);
  await button(page, /^pause app/).click();
  await context.setOffline(true);
  // Even "No" needs the connection here: offline it gives the message and the dialog stays open.
  await button(page, 'No').click();
  await expect(page.getByText(offline)).toBeVisible();
  await expect(dialogs(page)).toHaveCount(1);
  await context.setOffline(false);

  // The delay keeps the first answer away long enough for the second press of the double click to
  // fall into the wait.
  await server.nextAnswer('pause_app_api', { delay: 600 });
  await button(page, 'Yes').dblclick();
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page.getByText('Your course is paused')).toBeVisible();
  expect(await server.calls('pause_app_api'), 'a second press would resume the course').toHaveLength(1);

  await openMenu(page);
  await button(page, /^resume app/).click();
  await button(page, 'Yes').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please select your LMP first')).toBeVisible();
  // The 15th of the previous month exists in each month and lies in the past on whatever day the
  // test runs.
  await button(page, 'Previous month').click();
  await button(page, /\b15\b/).click();
  await server.nextAnswer('change_lmp_date_api', { status: 400, message: 'Not this day' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not this day')).toBeVisible();
  // Resuming takes two requests in order: first the new LMP, then the same pause_app_api that
  // paused the course. A refused date must stop before the second, so the count stays at 1.
  expect(await server.calls('pause_app_api'), 'without the new LMP the course stays paused').toHaveLength(1);

  await button(page, /^resume app/).click();
  await button(page, 'Yes').click();
  // The day that she picked is still there.
  await button(page, 'Submit').click();
  // With the answer the page loads anew, and its header goes for a moment; the message comes after that.
  await expect(page.getByText('Your course goes on')).toBeVisible();
  // One call for the pause and one for the resume; the refused attempt added none.
  expect(await server.calls('pause_app_api')).toHaveLength(2);
  await openMenu(page);
  await expect(button(page, /^pause app/)).toBeVisible();
});

test('what she has changed stands against an answer that was asked for before', async ({ page, server }) => {
  await signedIn(page, server, { day: 120 });
  await opened(page);
  const userinfo = /userinfo/;
  const older = holdBack(page, userinfo);
  await openMenu(page);
  // The server has already answered with her old name, language and running course, but the page
  // has not received it. The changes below therefore start from a state that the held answer
  // contradicts.
  await older.given;

  await button(page, 'Account').click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Asha Rao');
  await button(page, 'Save').click();
  await expect(page.getByText('Your profile is saved')).toBeVisible();
  await button(page, 'Close').click();
  await openMenu(page);
  await button(page, /^pause app/).click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Your course is paused')).toBeVisible();
  await button(page, 'Language').click();
  await page.getByRole('radio', { name: 'ગુજરાતી' }).click();
  await button(page, 'Apply & Change').click();
  await expect(heading(page, /તમારું રૂટિન/)).toBeVisible();

  older.arrive();
  // Waits in real time, because an answer that is rightly ignored leaves nothing on the page to
  // wait for.
  await page.waitForTimeout(1000);
  await expect(heading(page, /તમારું રૂટિન/)).toBeVisible();
  // What the menu asks for would put it right again.
  const next = holdBack(page, userinfo);
  await openMenu(page);
  await expect(heading(page, 'Hey, Asha Rao')).toBeVisible();
  await expect(button(page, /^resume app/)).toBeVisible();
  // Released at the end, so that no request is left hanging when the test closes the page.
  next.arrive();
});

test('she is signed out on the phone only after the server has let her go', async ({ page, server }) => {
  // Her day would set the reminder of the morning.
  await page.clock.install({ time: new Date('2026-02-15T08:30:00+05:30') });
  await signedIn(page, server, { language: 'gujarati' });
  // Holds the answer with her day until she has signed out; it is released further down.
  const day = holdBack(page, /appmodule_api/);
  await opened(page);
  await day.given;
  await openMenu(page);
  await button(page, 'Logout').click();
  await expect(page.getByText('શું તમે ખરેખર લૉગ આઉટ કરવા માંગો છો?')).toBeVisible();
  // A refusal with a message leaves her signed in, as the stored islog below still shows.
  await server.nextAnswer('logoutapi', { status: 500, message: 'Try again later' });
  await button(page, 'Yes').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  expect(await stored(page, 'islog')).toEqual(['Yes']);

  // Planted so that there is a date to be cleared; without it the later check could pass on a
  // value that was never set.
  await page.evaluate(() => localStorage.setItem('lmpdate', '2026-01-01'));
  // A 401 means that the session has already ended at the server, so it counts as being let go.
  // The delay keeps the dialog open while its buttons are checked.
  await server.nextAnswer('logoutapi', { status: 401, delay: 1000 });
  await button(page, 'Yes').dblclick();
  await expect(button(page, 'Later'), 'there is no way back from “yes”').toBeDisabled();
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
  await expect(dialogs(page)).toHaveCount(0);
  // The refused press made one call and the double click one more, not two.
  expect(await server.calls('logoutapi')).toHaveLength(2);
  expect(await stored(page, 'islog', 'lmpdate', 'selected_pregnancy_status_intermidiate')).toEqual([
    'No',
    '',
    'yes',
  ]);
  day.arrive();
  await page.waitForTimeout(1000);
  // Her day arrived after the logout and must not set a reminder for someone who is no longer
  // signed in.
  expect(await pendingReminders(page), 'the baby calls nobody').toEqual({});
  // A fresh start reads what was stored, so it shows that the logout was written down and not just
  // drawn.
  await page.reload();
  await afterStart(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
});

test('the More tab rates the app and logs her out', async ({ page, server, context }) => {
  const left: string[] = [];
  // Answers the store page locally and notes its address. The route is on the context, so it also
  // holds if the page opens in a new window.
  await context.route(/play\.google\.com/, (route) => {
    left.push(route.request().url());
    return route.fulfill({ body: '' });
  });
  const user = await signedIn(page, server);
  await opened(page);
  await page.getByRole('tab', { name: 'More' }).click();
  const rate = () => button(page, 'Rate & Review').click();
  const star = (name: string) => page.getByRole('radio', { name });

  await rate();
  await expect(dialogs(page)).toHaveCount(1);
  await star('3 stars').click();
  await page.getByRole('textbox').fill(' good ');
  // The refused review stays in the dialog, and the second press sends it again unchanged, spaces
  // included: hence two equal entries below.
  await server.nextAnswer('review_api', { status: 400, message: 'Not now' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(dialogs(page)).toHaveCount(0);
  const sent = async () => (await server.calls('review_api')).map(({ body }) => body);
  const review = { user_key: user.user_key, rating: 3, review_text: ' good ' };
  expect(await sent()).toEqual([review, review]);

  await rate();
  await star('5 stars').click();
  await button(page, 'Submit').click();
  // Five stars lead to the store and not to the server, so the count of reviews stays at two.
  // Three stars went the other way.
  await expect.poll(() => left).toHaveLength(1);
  expect(await sent()).toHaveLength(2);

  await button(page, 'Log Out').click();
  await expect(page.getByText('Are you sure to want to log out?')).toBeVisible();
  await button(page, 'Yes').click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // This way out leaves the last key unset, while the logout from the menu stores "yes" there.
  expect(await stored(page, 'islog', 'selected_pregnancy_status_intermidiate')).toEqual(['No', null]);
});

test('a guest gets the community that she tapped once she has signed in', async ({ page, server }) => {
  await asGuest(page, server);
  await opened(page);
  // What she asks as a guest is refused once she has signed in.
  await server.nextAnswer('userinfo', { status: 401 });
  const refusal = holdBack(page, /userinfo/);
  await openRoute(page, 'Course');
  // The refusal to the guest's request must exist before she signs in; it is delivered only
  // afterwards.
  await refusal.given;
  await button(page, 'Menu').click();
  await button(page, 'Report').click();
  await expect(heading(page, 'Sign in to continue')).toBeVisible();
  // The exact text shows that the report makes no promise to lead her back, while the community
  // below does.
  await expect(page.getByText('It takes a minute.', { exact: true })).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Community').click();
  await expect(page.getByText(/we will bring you right back/)).toBeVisible();
  await signsIn(page);
  await afterStart(heading(page, 'Dodador Community')).toBeVisible();
  refusal.arrive();
  await page.waitForTimeout(1000);
  // A late 401 that belongs to the guest must not end the new session.
  expect(await stored(page, 'islog')).toEqual(['Yes']);
});

test('she invites her partner, takes it back, and ends her course', async ({ page, server }) => {
  await signedIn(page, server, { day: 260 });
  await opened(page);
  await openMenu(page);
  await button(page, 'Add partner').click();
  await page.getByPlaceholder(/Partner.s mobile number/).fill('9812345678');
  // What she has typed outlives each refusal.
  const isRefusedOnce = async (endpoint: EndpointName, press: () => Promise<void>) => {
    await server.nextAnswer(endpoint, { status: 400, message: `No ${endpoint}` });
    await press();
    await expect(page.getByText(`No ${endpoint}`)).toBeVisible();
  };
  const send = () => button(page, 'Send request').click();
  await isRefusedOnce('send_partner_request_api', send);
  // The number belongs to nobody yet, so the accepted request leads on to a field for the
  // partner's name instead of closing the dialog.
  await send();
  await page.getByPlaceholder('full name').fill('Arjun Patel');
  await isRefusedOnce('save_partner_api', send);
  await send();
  await expect(dialogs(page)).toHaveCount(0);

  await openMenu(page);
  // The ten digits that she typed come back with the country code 91 in front.
  await expect(page.getByText('(Sent to Arjun Patel | 919812345678)')).toBeVisible();
  const withdraw = () => button(page, /^Cancel partner request/).click();
  await isRefusedOnce('cancel_request', withdraw);
  // Looked at once: the next user information would bring it back.
  expect(await page.getByText('Add partner', { exact: true }).count(), 'she still has one').toBe(0);
  await openMenu(page);
  await withdraw();
  // The refused withdrawal and the accepted one.
  await expect.poll(async () => (await server.calls('cancel_request')).length).toBe(2);

  await openMenu(page);
  await expect(button(page, 'Add partner')).toBeVisible();
  await button(page, 'Stop app').click();
  await page.getByRole('radio', { name: 'Write a review on the web' }).click();
  await button(page, 'Submit').click();
  await expect(dialogs(page)).toHaveCount(0);
  // A review on the web is written elsewhere, so the request ends the course with rating and text
  // left empty.
  await expect
    .poll(async () => (await server.calls('complete_app_api')).map(({ body }) => body))
    .toMatchObject([{ request_type: 'external_link', lmp_date: '', rating: '', review_text: '' }]);
});

test('back walks through the shop before it leaves it', async ({ page, server, context }) => {
  // Stands in for the shop with a page that prints its own path and view_mode. The text "/
  // webview" therefore proves that the frame was opened with that mode; the link to the oils
  // carries none.
  await context.route('https://shop.tavomi.example/**', (route) => {
    const { pathname, searchParams } = new URL(route.request().url());
    const body = `<h1>${pathname} ${searchParams.get('view_mode') ?? ''}</h1><a href="/oils">Oils</a>`;
    return route.fulfill({ contentType: 'text/html', body });
  });
  await signedIn(page, server);
  await opened(page);
  await button(page, 'Shop').click();
  const shop = page.frameLocator('iframe');
  await expect(shop.getByText('/ webview')).toBeVisible();
  await shop.getByText('Oils').click();
  await expect(shop.getByText('/oils')).toBeVisible();
  // The frame's steps are part of the page's history, so the first step back returns to the shop's
  // start and the heading stays. The next one leaves the shop.
  await back(page);
  await expect(shop.getByText('/ webview')).toBeVisible();
  await expect(heading(page, 'Shop now')).toBeVisible();
  await back(page);
  await expect(heading(page, 'Shop now')).toBeHidden();
});

test('a request that she has sent shows and can be taken back before the server tells of it', async ({
  page,
  server,
}) => {
  // The partner already has an account under this number, with 91 in front, so sending closes the
  // dialog without asking for a name.
  await server.createUser({ mobile: '919812345678' });
  await signedIn(page, server);
  await opened(page);
  await openMenu(page);
  await button(page, 'Add partner').click();
  await page.getByPlaceholder(/Partner.s mobile number/).fill('9812345678');
  // From here the user information fails, so the page has to show the request from what it knows
  // after sending it.
  await server.nextAnswer('userinfo', { http: 500, times: 9 });
  await button(page, 'Send request').click();
  await expect(dialogs(page)).toHaveCount(0);

  await openMenu(page);
  await expect(button(page, /^Cancel partner request/)).toBeVisible();
  // The usual answers return only after the button has appeared, which shows that it did not need
  // them.
  await server.usualAnswers();
  await button(page, /^Cancel partner request/).click();
  // The cancellation must name the request by its id. The calls are searched as one string, so the
  // check does not depend on the field that carries it.
  await expect.poll(async () => JSON.stringify(await server.calls('cancel_request'))).toMatch(/request_\w+/);
});
