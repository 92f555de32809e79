/*
 * Plays sign-in as different users do, from the mobile number to the home screen or the first
 * story, and checks both what she sees and what the server received. Each test prepares the
 * browser's storage before the page loads, because the app reads its earlier answers from there.
 * Codes are fetched from the test server under the number with its country code. Failures are made
 * in two places: `server.nextAnswer` has the server refuse or delay, while `loseNext` cuts a
 * request off before it gets there.
 */
import type { Page, Route } from '@playwright/test';

import {
  afterStart,
  button,
  expect,
  reports,
  seenBefore,
  sentCode,
  storeBefore,
  test,
  typeCode,
  type Server,
} from './support';
import { addDays, localDay } from '../src/domain/day';

/**
 * Counts from the local day, and the tests compare what was sent with this same text.
 */
const daysAgo = (n: number) => addDays(localDay(new Date()), -n);
const pregnant = {
  ...seenBefore,
  selected_language: 'english',
  pregnancy_status: 'pregnant',
  lmpdate: daysAgo(86),
};
/**
 * Differs from the pregnant user in status and date only, so both begin at the same screen.
 */
const planner = { ...pregnant, pregnancy_status: 'planner', lmpdate: daysAgo(0) };

/**
 * Without `exact` Playwright matches part of a name and ignores case, so 'Mobile Number' would
 * also find the field 'new mobile number'.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const says = (page: Page, text: string | RegExp) =>
  expect(page.getByRole('status').getByText(text)).toBeVisible();
/**
 * Home can offer a button, a tab or both; `first` keeps two matches from failing Playwright's
 * strictness.
 */
const atHome = (page: Page) =>
  afterStart(
    button(page, 'Home')
      .or(page.getByRole('tab', { name: 'Home' }))
      .first(),
  ).toBeVisible();
/**
 * Answers in the order of the keys, with null for one that is not stored.
 */
const stored = (page: Page, ...keys: string[]) =>
  page.evaluate((wanted) => wanted.map((key) => localStorage.getItem(key)), keys);

/**
 * Types on the keyboard and not into the field, so the field must have taken the focus by itself.
 */
async function giveNumber(page: Page, number: string) {
  await afterStart(field(page, 'Mobile Number')).toBeFocused();
  await page.keyboard.type(number);
  await button(page, 'Login').click();
}

/**
 * Enter has to move the focus from Name to City, since 'sur' is typed without touching that field.
 */
async function introduceHerself(page: Page) {
  await expect(field(page, 'Name')).toBeFocused();
  await page.keyboard.type('Asha Patel');
  await page.keyboard.press('Enter');
  await page.keyboard.type('sur');
  await button(page, 'Surat').click();
  await expect(field(page, 'City')).toHaveValue('Surat');
  await button(page, 'Next').click();
}

/** She is faster than the first field, which gets a digit in the moment that it takes the focus. */
const typeAtFocus = (page: Page, digit: string) =>
  page.addInitScript((key) => {
    const type = (input: EventTarget | null) => {
      input?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
      document.execCommand('insertText', false, key);
    };
    // The microtask puts the digit right behind the focus event, and `once` limits this to the
    // first field that gets the focus.
    document.addEventListener('focusin', ({ target }) => queueMicrotask(() => type(target)), { once: true });
  }, digit);

/** The next request to an endpoint gets no answer. */
const loseNext = (page: Page, endpoint: string) =>
  page.route(`**/v11/${endpoint}`, (route) => route.abort(), { times: 1 });

/**
 * Looks at the latest call of each endpoint, in the order login, register, verify_otp. An endpoint
 * that was not called makes this throw, so it cannot pass as a call without a referral.
 */
const referralsSent = (server: Server) =>
  Promise.all(
    (['login', 'register', 'verify_otp'] as const).map(
      async (endpoint) => ((await server.calls(endpoint)).at(-1)?.body as { ref_code?: unknown }).ref_code,
    ),
  );

/**
 * Any fixed code could happen to be the right one; if the code is 1234, this gives 4321.
 */
const wrong = (code: string) => (code === '1234' ? '4321' : '1234');

test('a new pregnant user gets in with her code, after a wrong one, and sees the story of her weeks', async ({
  page,
  server,
}) => {
  await storeBefore(page, pregnant);
  await page.goto('/');
  await giveNumber(page, '9812300001');
  await introduceHerself(page);
  // Pressed twice on purpose: further down, the list of registrations must hold exactly one.
  await button(page, 'Request OTP').dblclick();

  const code = await sentCode(server, '919812300001');
  await typeCode(page, wrong(code));
  await says(page, 'This code is not right. Please check it and try again.');
  expect((await reports(page)).filter(({ kind }) => kind === 'app event')).toEqual([]);
  await typeCode(page, code);
  await afterStart(page.getByText('Every day with you shapes your baby')).toBeVisible();

  expect(await stored(page, 'islog', 'onboardnew_register', 'intermidiatenew')).toEqual(['Yes', 'yes', null]);
  const [registration, ...more] = await server.calls('register');
  expect(more).toEqual([]);
  expect(registration?.body).toMatchObject({
    full_name: 'Asha Patel',
    city: 'Surat',
    user_type: 'pregnant',
    lmp_date: pregnant.lmpdate,
    send_to: 'sms',
  });
  expect(await referralsSent(server)).toEqual([null, null, null]);
  const { meta_event_id, screen_width } = (await server.calls('verify_otp')).at(-1)?.body as Record<
    string,
    string
  >;
  expect(screen_width).toBe('360');
  // Exactly one app event is expected, and it carries the same id that verify_otp sent to the
  // server.
  expect((await reports(page)).filter(({ kind }) => kind === 'app event')).toMatchObject([
    { details: { eventId: meta_event_id } },
  ]);
});

test('a new planner who mistyped her number has the code sent to the right one', async ({ page, server }) => {
  const onWhatsApp = () => page.getByRole('radio', { name: /WhatsApp/ }).click();
  await storeBefore(page, planner);
  await page.goto('/');
  // The delay leaves her time to change the number while the answer is on its way.
  await server.nextAnswer('login', { delay: 1000 });
  await giveNumber(page, '9812300000');
  // The request must have left with the first number before the field is touched, or the edit
  // would simply be sent.
  await expect.poll(() => server.calls('login')).toHaveLength(1);
  await field(page, 'Mobile Number').fill('9812300001');
  await expect(field(page, 'Mobile Number'), 'the answer will be about this one').toHaveValue('9812300000');
  await introduceHerself(page);
  await server.nextAnswer('register', { status: 401, message: 'This number is blocked' });
  await button(page, 'Request OTP').click();
  await says(page, 'This number is blocked');
  await expect(button(page, 'Request OTP')).toBeHidden();
  await field(page, 'Mobile Number').click();
  await giveNumber(page, '9812300002');
  await field(page, 'Name').fill('Asha Patel');
  await button(page, 'Next').click();
  await onWhatsApp();
  await button(page, 'Request OTP').click();

  await afterStart(field(page, 'Digit 1 of the code')).toBeFocused();
  await button(page, 'Wrong Number?').click();
  await field(page, 'new mobile number').fill('98123');
  await button(page, 'Submit').click();
  await says(page, 'Enter the valid mobile number');
  await field(page, 'new mobile number').fill('9812300003');
  await button(page, 'Submit').click();
  await onWhatsApp();
  await button(page, 'Request OTP').click();

  await typeCode(page, await sentCode(server, '919812300003'));
  await afterStart(page.getByText('A good beginning starts before pregnancy')).toBeVisible();
  const sent = async (endpoint: 'register' | 'send_otp' | 'verify_otp') =>
    (await server.calls(endpoint)).at(-1)?.body;
  // Three numbers in turn: registration went to the one ending in 2, and after 'Wrong Number?' the
  // code was sent to, and verified for, the one ending in 3.
  expect(await sent('register')).toMatchObject({ mobile_number: '919812300002', send_to: 'whatsapp' });
  expect(await sent('send_otp')).toMatchObject({ mobile_number: '919812300003', send_to: 'whatsapp' });
  expect(await sent('verify_otp')).toMatchObject({ mobile_number: '919812300003' });
});

test('a referred new user is owed her story whatever interrupts her, also after another user', async ({
  page,
  server,
}) => {
  // Marks like those a signed-in user has, as the test of the known user shows. They must not cost
  // the new one her story.
  const leftBehind = { intermidiatenew: 'yes', onboardingchoose_option: 'yes' };
  await storeBefore(page, { ...pregnant, ...leftBehind });
  await page.goto('/AB12');
  await giveNumber(page, '9812300007');
  await introduceHerself(page);
  await button(page, 'Request OTP').click();
  await afterStart(field(page, 'Digit 1 of the code')).toBeFocused();

  // This address no longer carries the referral, yet the login and the verification that follow
  // must still send AB12.
  await page.goto('/');
  await giveNumber(page, '9812300007');
  await button(page, 'Request OTP').click();
  await afterStart(field(page, 'Digit 1 of the code')).toBeFocused();
  await typeCode(page, await sentCode(server, '919812300007'));
  await afterStart(page.getByText('Every day with you shapes your baby')).toBeVisible();
  expect(await referralsSent(server)).toEqual(['AB12', 'AB12', 'AB12']);

  await page.goto('/');
  await afterStart(page.getByText('Every day with you shapes your baby')).toBeVisible();
});

test('a known user is in with one press on her own phone, and by a new code on another one', async ({
  page,
  server,
}) => {
  await server.createUser({ mobile: '919812300004', device: 'her-phone' });
  await storeBefore(page, { ...pregnant, '@pn_device_id': 'her-phone' });
  // The clock has to be replaced before the page loads, so that the app's timers run on it.
  await page.clock.install();
  await page.goto('/');
  await giveNumber(page, '+91 98123 00004');
  await atHome(page);
  expect((await server.calls('login'))[0]?.body).toMatchObject({
    mobile_number: '919812300004',
    country_code: '91',
  });
  expect(await stored(page, 'islog', 'intermidiatenew', 'onboardingchoose_option')).toEqual([
    'Yes',
    'yes',
    'yes',
  ]);

  // Turns the phone into a strange one: signed out and with another device id, so the same number
  // now needs a code.
  await page.evaluate(() => {
    localStorage.setItem('islog', 'No');
    localStorage.setItem('@pn_device_id', 'another-phone');
  });
  await page.goto('/');
  await server.nextAnswer('login', { delay: 1000 });
  await giveNumber(page, '9812300004');
  // Until the sheet stands she can write on, which changes nothing about it.
  await page.clock.pauseAt(Date.now() + 1000);
  // Tries again until the edit holds, with a short wait each time, because the field may still be
  // busy when the first attempt comes.
  await expect(async () => {
    await field(page, 'Mobile Number').fill('9812300009');
    await expect(field(page, 'Mobile Number')).toHaveValue('9812300009', { timeout: 100 });
  }).toPass();
  await page.clock.resume();
  await server.nextAnswer('send_otp', { status: 400, message: 'Too many codes' });
  await button(page, 'Request OTP').click();
  await says(page, 'Too many codes');
  await button(page, 'Request OTP').click();
  // Seconds pass before the check, so a countdown from three minutes may read 03: or already 02:.
  await expect(page.getByRole('timer')).toHaveText(/^0[23]:/);
  await server.expireCode('919812300004');
  await typeCode(page, await sentCode(server, '919812300004'));
  await says(page, 'This code is no longer valid. Please ask for a new one.');

  // 180,000 milliseconds are three minutes, enough to run the countdown out.
  await page.clock.fastForward(180_000);
  await expect(button(page, 'Connect with us')).toBeVisible();
  // A digit left over from the old code must not get in the way of the new one.
  await field(page, 'Digit 1 of the code').fill('1');
  await button(page, 'Resend OTP').click();
  await button(page, 'Request OTP').click();
  await expect(page.getByRole('timer')).toBeVisible();
  await typeCode(page, await sentCode(server, '919812300004'));
  await atHome(page);
});

test('a connection that is lost takes nothing from her: the same button works again', async ({
  page,
  context,
  server,
}) => {
  const unreachable = /Could not connect/;
  // The first press loses its request and the second, on the same button, gets through, as only
  // one request is cut off.
  const losing = async (endpoint: string, press: () => Promise<void>) => {
    await loseNext(page, endpoint);
    await press();
    await says(page, unreachable);
    await press();
  };
  await storeBefore(page, pregnant);
  // Has to be set up before the page is opened, since it runs at the start of a document.
  await typeAtFocus(page, '9');
  await page.goto('/');
  await afterStart(field(page, 'Mobile Number')).toHaveValue('9');
  // The remaining nine digits: the 9 is already there, and together they make 9812300005.
  await page.keyboard.type('812300005');
  await expect(field(page, 'Mobile Number')).toHaveValue('9812300005');
  await context.setOffline(true);
  await button(page, 'Login').click();
  await says(page, 'Please check your internet connection');
  await context.setOffline(false);
  await losing('login', () => button(page, 'Login').click());
  await introduceHerself(page);
  await losing('register', () => button(page, 'Request OTP').click());

  await afterStart(field(page, 'Digit 1 of the code')).toBeFocused();
  await page.keyboard.type(await sentCode(server, '919812300005'));
  await server.nextAnswer('verify_otp', { body: { status: 200 } });
  await button(page, 'Tap to verify OTP').click();
  await says(page, 'Something went wrong');
  await loseNext(page, 'verify_otp');
  await button(page, 'Tap to verify OTP').click();
  await says(page, unreachable);
  // Lets the server handle the request and drops only its answer, so the code is used up while the
  // app sees a failed connection.
  const taken = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/v11/verify_otp', taken, { times: 1 });
  await button(page, 'Tap to verify OTP').click();
  // Two and not three: the incomplete answer and this one reached the server, the one cut off in
  // between did not.
  await expect.poll(async () => (await server.calls('verify_otp')).length).toBe(2);
  await says(page, unreachable);
  await button(page, 'Tap to verify OTP').click();
  await afterStart(page.getByText('Every day with you shapes your baby')).toBeVisible();
});

test('an account abroad without a status takes over what she chose, even if that needs a second try', async ({
  page,
  server,
}) => {
  await server.createUser({ type: '', mobile: '447400123456' });
  await storeBefore(page, planner);
  await page.goto('/');
  await page.getByRole('button', { name: /^Country code/ }).click();
  await field(page, 'Search code').fill('kingdom');
  await page.getByRole('radio', { name: 'United Kingdom' }).click();
  await giveNumber(page, '7400123456');
  await button(page, 'Request OTP').click();
  // Lost after the code has been accepted, so the second press has only the change of status left
  // to do.
  await loseNext(page, 'change_lmp_date_api');
  await typeCode(page, await sentCode(server, '447400123456'));
  await says(page, /Could not connect/);
  await button(page, 'Tap to verify OTP').click();
  await atHome(page);
  expect((await server.calls('send_otp')).map(({ body }) => body)).toMatchObject([{ send_to: 'whatsapp' }]);
  // One entry is the whole list, so the second press did not verify the code again.
  expect((await server.calls('verify_otp')).map(({ body }) => body)).toMatchObject([{ country_code: '44' }]);
  expect((await server.calls('change_lmp_date_api')).at(-1)?.body).toMatchObject({
    user_type: 'planner',
    lmp_date: planner.lmpdate,
  });
});
