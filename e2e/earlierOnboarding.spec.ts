/*
 * These tests walk through onboarding screens picked by title from a list at /dev/unconnected and
 * follow them to the login or to home. A test fills localStorage, clicks an entry, works through
 * the form and then compares two records: what the app left in localStorage and which bodies
 * reached the test server. Special answers are queued with nextAnswer before the click that sets
 * off the request, so the order of those lines matters. Refusals are read from the status message
 * and often followed by a second try that goes through.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import {
  afterStart,
  button,
  expect,
  seenBefore,
  sentCode,
  storeBefore,
  test,
  typeCode,
  type Server,
} from './support';
import type { EndpointName } from '../src/api/endpoints';
import { addDays, localDay, showDay } from '../src/domain/day';
import { getString } from '../src/texts/onboardingQuestions';

/**
 * Yields the same day value that the app stores as lmpdate and sends as lmp_date, so the
 * expectations can compare it directly.
 */
const daysAgo = (n: number) => addDays(localDay(new Date()), -n);

/**
 * Playwright matches a name given as a string by substring and without regard to case, so several
 * radios can fit; first() avoids the strict mode error.
 */
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).first().click();
const says = (page: Page, text: string | RegExp) =>
  expect(page.getByRole('status').getByText(text)).toBeVisible();
const atHome = (page: Page) => afterStart(page.getByRole('tab', { name: 'Home' })).toBeVisible();
const atLogin = (page: Page) =>
  afterStart(page.getByRole('textbox', { name: 'Mobile Number' })).toBeVisible();
/**
 * Answers in the order of the keys asked for, with null for a key that was never written.
 */
const stored = (page: Page, ...keys: string[]) =>
  page.evaluate((wanted) => wanted.map((key) => localStorage.getItem(key)), keys);
const sent = async (server: Server, endpoint: EndpointName) =>
  (await server.calls(endpoint)).map(({ body }) => body);

/**
 * The values passed in are spread last, so a test can override the English default. A second call
 * within one test writes its own keys again but leaves others from the first half in place.
 */
async function open(page: Page, title: string, values: Record<string, string> = {}) {
  await storeBefore(page, { ...seenBefore, selected_language: 'english', ...values });
  await page.goto('/dev/unconnected');
  await button(page, title).click();
}

/** Leafs back through the calendar that is shown. */
async function tapDay(page: Page, age: number) {
  // The loop only goes back, so the calendar must open at the month of the wanted day or a later
  // one; otherwise the heading never matches and the test times out.
  const day = dayjs(daysAgo(age));
  const month = page.getByRole('heading', { name: /^[A-Z][a-z]+ \d{4}$/ });
  while ((await month.innerText()) !== day.format('MMMM YYYY')) await button(page, 'Previous month').click();
  // The weekday in front of the number keeps the substring match to one day: without it, "1 March
  // 2027" would also fit the 11th, 21st and 31st.
  await page.getByRole('button', { name: day.format('dddd D MMMM YYYY') }).click();
}

async function submitDay(page: Page, age: number) {
  await tapDay(page, age);
  await button(page, 'Submit').click();
  // Waits until the calendar has closed, so that the next click lands on the screen beneath it. A
  // refused day would leave the button standing and fail here.
  await expect(button(page, 'Submit')).toBeHidden();
}

test('status and LMP are handed to the login once both are given; a refused day takes the confirmed one', async ({
  page,
}) => {
  await open(page, 'Status and LMP before the login');
  await button(page, 'Next').click();
  await says(page, 'Please select your pregnancy status');
  await choose(page, 'We are Pregnant');
  await button(page, /last period/).click();
  await submitDay(page, 40);
  await button(page, `LMP : ${showDay(daysAgo(40), 'DD-MM-YYYY')}`).click();
  // 282 days lies beyond the limit of 280. The tap alone brings the refusal, and it also drops the
  // 40 days confirmed before: after Close, Next asks for an LMP again.
  await tapDay(page, 282);
  await says(page, 'Date cannot be more than 280 days old.');
  await button(page, 'Close').click();
  await button(page, 'Next').click();
  await says(page, 'Please select your LMP first');

  await button(page, /last period/).click();
  await submitDay(page, 60);
  await button(page, 'Next').click();
  await atLogin(page);
  // The login receives the answers through localStorage, so they must be there by the time it
  // shows. The day is the one confirmed last, 60 days ago, and not the earlier 40.
  expect(await stored(page, 'pregnancy_status', 'lmpdate', 'purpose_screen', 'intro_screen')).toEqual([
    'pregnant',
    daysAgo(60),
    'no',
    'no',
  ]);
});

test('after the number, a new one is registered with her answers and an account is completed', async ({
  page,
  server,
}) => {
  await open(page, 'Status and LMP of a new number', { selected_language: 'hindi' });
  // The label comes from the app's own texts, so the test follows any change in the Hindi wording.
  await choose(page, getString('hindi', 'preg_status_planner_1'));
  await button(page, 'Next').click();
  await button(page, 'Request OTP').click();
  await afterStart(page.getByText('+91-9812300099').last()).toBeVisible();
  await afterStart(button(page, 'Tap to verify OTP')).toBeVisible();
  // A planner is never asked for an LMP here, and today is sent in its place. toMatchObject lets a
  // body have further fields but fixes the length of the list, so exactly one registration may
  // have gone out.
  expect(await sent(server, 'register')).toMatchObject([
    {
      mobile_number: '919812300099',
      user_lang: 'hindi',
      city: 'Surat',
      user_type: 'planner',
      lmp_date: daysAgo(0),
      send_to: 'sms',
    },
  ]);

  // The second half starts from a stored account instead of a bare number. No status is chosen
  // this time, yet the request must carry "pregnant".
  const user = await server.createUser();
  await open(page, 'Status and LMP of an account', { register_response: JSON.stringify(user) });
  await button(page, /last period/).click();
  await submitDay(page, 50);
  // The delay keeps the first request open while the second click of the double click arrives. If
  // that click sent a request too, the list below would hold three changes instead of two: the
  // refused one and the repeat.
  await server.nextAnswer('change_lmp_date_api', { status: 400, message: 'Not this date', delay: 500 });
  await button(page, 'Next').dblclick();
  await says(page, 'Not this date');
  await button(page, 'Next').click();
  await atHome(page);
  const change = {
    user_key: user.user_key,
    lmp_date: daysAgo(50),
    user_type: 'pregnant',
    user_lang: 'english',
  };
  expect(await sent(server, 'change_lmp_date_api')).toMatchObject([change, change]);
  expect(await stored(page, 'islog', 'intermidiatenew', 'onboardingchoose_option')).toEqual([
    'Yes',
    'yes',
    'yes',
  ]);
});

test('a visitor picks her problems and enters as a guest, after a refusal that says why', async ({
  page,
  server,
}) => {
  await open(page, 'Problem selection', { pregnancy_status: 'planner' });
  await page.getByRole('checkbox', { name: 'PCOS' }).click();
  await button(page, 'PLANNER').click();
  await choose(page, 'We are Pregnant');
  await button(page, /last period/).click();
  // A day 28 days back is still refused and one 29 days back is taken, which pins the limit from
  // both sides. The calendar stays open after the refusal, so the next day is tapped without
  // opening it again.
  await tapDay(page, 28);
  await says(page, 'The date of the LMP should be at least 28 days old.');
  await submitDay(page, 29);
  await button(page, 'Okay').click();

  // Her picks went with her status: the button only shakes the card.
  await button(page, 'Get Solutions').click();
  await page.getByRole('checkbox', { name: 'Nausea' }).click();
  // The delayed refusal and the double click again check that a pending request blocks another:
  // one refused guest and one accepted make two calls.
  await server.nextAnswer('guest_register', { status: 401, message: 'No guests today', delay: 500 });
  await button(page, 'Get Solutions').dblclick();
  await says(page, 'No guests today');
  await button(page, 'Get Solutions').click();
  await atHome(page);
  const guest = { user_lang: 'english', user_type: 'pregnant', lmp_date: daysAgo(29) };
  expect(await sent(server, 'guest_register')).toMatchObject([guest, guest]);
  // A plain guest gets home without being marked as logged in, hence the null for islog.
  expect(await stored(page, 'islog', 'purpose_screen', 'lmpdate')).toEqual([null, 'yes', daysAgo(29)]);
});

test('the calendar leads to the slides, and a guest whose number is verified is signed in', async ({
  page,
  server,
}) => {
  await open(page, 'LMP on a calendar', { pregnancy_status: 'pregnant' });
  await button(page, 'Confirm Date').click();
  await says(page, 'Please select your LMP first');
  await tapDay(page, 29);
  // 29 days are four full weeks and one day, so the fifth week is running.
  await expect(page.getByText('Current Week: 5 | Month: 2')).toBeVisible();
  await button(page, 'Confirm Date').click();

  const user = await server.createUser();
  // The answer to the guest registration describes a user whose number is verified. That is what
  // turns islog to "Yes" below, where an ordinary guest has null.
  await server.nextAnswer('guest_register', { body: { status: 200, data: { ...user, is_verify: 1 } } });
  for (const slide of ['A little every day', 'Healthy body, calm mind', 'Experts by your side']) {
    // The button has the same name on each slide, so the heading is awaited first; otherwise a
    // quick second click could hit the slide that is just leaving.
    await expect(page.getByRole('heading', { name: slide })).toBeVisible();
    await button(page, 'Next').click();
  }
  await atHome(page);
  expect(await sent(server, 'guest_register')).toMatchObject([
    { user_type: 'pregnant', lmp_date: daysAgo(29) },
  ]);
  expect(await stored(page, 'islog', 'purpose_screen', 'intro_screen')).toEqual(['Yes', 'no', 'yes']);
});

test('both status steps lead to the purposes of that status, and those to the login', async ({ page }) => {
  await open(page, 'Status and LMP before the purposes');
  await choose(page, 'We are pregnant');
  await button(page, 'Choose your LMP').click();
  // Ten days are too few. The note about the incorrect LMP remains on the page after the calendar
  // is closed, and the day can be chosen anew.
  await tapDay(page, 10);
  await button(page, 'Close').click();
  await expect(page.getByText(/^Note : Incorrect LMP/)).toBeVisible();
  await button(page, 'Choose your LMP').click();
  await submitDay(page, 70);
  await button(page, 'Next').click();
  await expect(page.getByRole('checkbox', { name: 'Nausea' })).toBeVisible();
  expect(await stored(page, 'pregnancy_status', 'lmpdate')).toEqual(['pregnant', daysAgo(70)]);

  // Storage carries over from the first half: the planner is not asked for an LMP, and the 70 days
  // stored for the pregnancy are still found at the end.
  await open(page, 'Status before the purposes');
  await choose(page, 'Pregnancy planner');
  await button(page, 'Next').click();
  await expect(page.getByRole('checkbox', { name: 'Conception' })).toBeVisible();
  await button(page, 'Next').click();
  await says(page, 'Please select your purpose');
  await page.getByRole('checkbox', { name: 'Conception' }).click();
  await button(page, 'Next').click();
  await atLogin(page);
  expect(await stored(page, 'pregnancy_status', 'lmpdate', 'purpose_screen')).toEqual([
    'planner',
    daysAgo(70),
    'yes',
  ]);
});

test('an account without an LMP sends one under its own key, also when its information fails', async ({
  page,
  server,
}) => {
  const user = await server.createUser({ type: '' });
  // Both queued userinfo answers are HTTP errors, so the user key has to come from the stored
  // register_response.
  await server.nextAnswer('userinfo', { http: 500, times: 2 });
  await open(page, 'LMP of an account', { register_response: JSON.stringify(user) });
  await button(page, 'Choose your LMP').click();
  await tapDay(page, 5);
  await says(page, 'LMP date must be at least 28 days ago');
  await submitDay(page, 45);
  await button(page, 'Next').click();
  await atHome(page);
  // toEqual is deliberate here: the body may hold these three fields and no others, unlike the
  // toMatchObject checks elsewhere.
  expect(await sent(server, 'change_lmp_date_api')).toEqual([
    { user_key: user.user_key, lmp_date: daysAgo(45), is_change_free_app_lmp: 0 },
  ]);
  expect(await stored(page, 'islog')).toEqual(['Yes']);
});

test.describe('a registration by e-mail', () => {
  // Fills the whole form and submits it. Since fill replaces what a field holds, it can be called
  // again on the same form with another number.
  async function fillIn(page: Page, number: string) {
    await page.getByLabel('full name').fill('Asha Patel');
    await page.getByLabel('email').fill('asha@example.org');
    await page.getByLabel('Country code').fill('91');
    await page.getByLabel('mobile number').fill(number);
    // Labels match by substring unless exact is set, so another label containing "password" would
    // otherwise fit as well.
    await page.getByLabel('password', { exact: true }).fill('her-secret');
    await page.getByLabel('city').fill('Xyz');
    await button(page, 'Next').click();
  }

  test('leads through her language, status and LMP to the dashboard', async ({ page, server }) => {
    await open(page, 'Registration by e-mail');
    await fillIn(page, '12345');
    await says(page, 'Enter the valid mobile number');
    await server.nextAnswer('register', { status: 401, message: 'Not this address' });
    await fillIn(page, '9812300020');
    await says(page, 'Not this address');
    // The failure is queued before Next, because that click completes the registration and leads
    // to the list of languages, which then offers Try Again.
    await server.nextAnswer('language', { http: 500 });
    await button(page, 'Next').click();
    await button(page, 'Try Again').click();

    await button(page, 'BETA').click();
    await says(page, 'Preliminary Release, improvements ongoing');
    await server.nextAnswer('changelanguage', { status: 400, message: 'Not now' });
    await button(page, 'English').click();
    await says(page, 'Not now');
    await button(page, 'English').click();

    // One status request goes out before she has chosen anything. It must have arrived before the
    // failures are queued, or it would use up one of them.
    await afterStart.poll(() => server.calls('change_pregnancy_status')).toHaveLength(1);
    // Two failures are queued: the first meets her choice, the second the repeated request. The
    // calendar is reached all the same, which is why "planner" appears twice in the list below.
    await server.nextAnswer('change_pregnancy_status', { times: 2, status: 500, message: 'Try later' });
    await choose(page, 'Planner');
    await says(page, 'Try later');
    await button(page, 'Start').click();
    await submitDay(page, 0);
    await atHome(page);

    // The first registration was refused with 401, so the last one counts. Its number is the
    // country code 91 joined to the number typed.
    expect((await sent(server, 'register')).at(-1)).toMatchObject({
      full_name: 'Asha Patel',
      email: 'asha@example.org',
      mobile_number: '919812300020',
      password: 'her-secret',
      city: 'Xyz',
    });
    // The language travels as the last part of the path and not in the body. It appears twice
    // because the first attempt was refused.
    expect((await server.calls('changelanguage')).map(({ path }) => path.split('/').at(-1))).toEqual([
      'english',
      'english',
    ]);
    expect(await sent(server, 'change_pregnancy_status')).toEqual(
      ['pregnant', 'planner', 'planner'].map((user_type) => ({ user_type })),
    );
    expect(await sent(server, 'change_lmp_date_api')).toMatchObject([{ lmp_date: daysAgo(0) }]);
  });

  test('waits for her to accept the disclosure, and has a known number proved', async ({ page, server }) => {
    await server.createUser({ mobile: '919812300021' });
    // This stored answer makes the disclosure appear between the form and the registration.
    await open(page, 'Registration by e-mail', {
      register_response: JSON.stringify({ prominent_screen: 'Yes' }),
    });
    await fillIn(page, '9812300021');
    await button(page, 'Click to Create my Account').click();
    await says(page, 'please accept prominent disclosure');
    await page.getByRole('checkbox').click();
    await button(page, 'Click to Create my Account').click();
    await button(page, 'Click to request OTP').click();
    await afterStart(button(page, 'Tap to verify OTP')).toBeVisible();
    // A single call shows that the click without the tick sent nothing. The known number is then
    // proved by a code, requested over WhatsApp.
    expect(await server.calls('register')).toHaveLength(1);
    expect(await sent(server, 'send_otp')).toMatchObject([
      { mobile_number: '919812300021', send_to: 'whatsapp' },
    ]);
    await typeCode(page, await sentCode(server, '919812300021'));
    await atHome(page);
  });

  test('of a complete account leads straight to the dashboard', async ({ page, server }) => {
    await server.nextAnswer('register', { body: { status: 200, data: await server.createUser() } });
    await open(page, 'Registration by e-mail');
    await fillIn(page, '9812300023');
    await atHome(page);
    expect(await stored(page, 'islog')).toEqual(['Yes']);
  });

  test('that lacks only an LMP asks for it, and goes on under her name and number', async ({
    page,
    server,
  }) => {
    // An empty type gives an account without an LMP, which is why the form leads to the status
    // question and not straight home.
    const user = await server.createUser({ type: '', mobile: '919812300022' });
    await open(page, 'Registration by e-mail');
    await server.nextAnswer('register', { body: { status: 200, data: user } });
    await fillIn(page, '9812300022');
    await choose(page, 'We are Pregnant');
    await button(page, 'Continue').click();
    await button(page, 'Tell us your week of pregnancy').click();
    await button(page, /^Week:/).click();
    await choose(page, 'Week 5');
    await button(page, 'Continue').click();
    await expect(page.getByText('+91-9812300022')).toBeVisible();
    await button(page, 'Request OTP').click();
    await typeCode(page, await sentCode(server, '919812300022'));
    await atHome(page);
    // Week 5 covers the days 28 to 34 after the LMP, and its last day is sent: 5 × 7 − 1 = 34.
    // Name and number come from the form filled in at the beginning.
    expect((await sent(server, 'register')).at(-1)).toMatchObject({
      full_name: 'Asha Patel',
      mobile_number: '919812300022',
      country_code: '91',
      lmp_date: daysAgo(34),
    });
  });
});

test('the earlier language choice hands over to the status question; the masterclass card counts its seats', async ({
  page,
}) => {
  await open(page, 'Earlier language choice');
  // The stored English does not count as a choice on this screen, so Next is refused until a radio
  // is picked.
  await button(page, 'Next').click();
  await says(page, 'Please choose language first');
  await choose(page, 'ગુજરાતી');
  // The heading changes to Gujarati as soon as the radio is chosen, before Next is pressed.
  await expect(page.getByText('તમારી ભાષા પસંદ કરો')).toBeVisible();
  await button(page, 'Next').click();
  await afterStart(page.getByRole('radio')).toHaveCount(2);
  expect(await stored(page, 'selected_language')).toEqual(['gujarati']);

  await open(page, 'Masterclass card');
  await button(page, 'Book a free spot. 10 seats left').click();
  await expect(button(page, 'Book a free spot. 9 seats left')).toBeVisible();
});
