/*
 * Walks through what a new user is asked before and around the login: splash, language, status,
 * the date of her LMP, the code and her goals. The helpers at the top choose answers, recognise a
 * question by its translated heading and read localStorage. Tests begin either with empty storage
 * or with keys set beforehand that place the app at a later step. They then compare the stored
 * answers, and after a login the requests the server recorded, with what was chosen on screen.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  button,
  expect,
  openHome,
  openRoute,
  seenBefore,
  sentCode,
  signedIn,
  storeBefore,
  test,
  typeCode,
  type Server,
} from './support';
import { addDays, localDay, showDay } from '../src/domain/day';
import type { Language } from '../src/domain/language';
import { getString } from '../src/texts/onboardingQuestions';

/**
 * The label of each language as its radio button shows it. The Record type makes a new language
 * fail to compile until it has an entry here.
 */
const names: Record<Language, string> = {
  english: 'English',
  hindi: 'हिंदी',
  gujarati: 'ગુજરાતી',
  marathi: 'मराठी',
};

const goOn = (page: Page) => button(page, 'Continue').click();
/**
 * The exact match matters for numbered choices: a loose Week 5 would also find Week 15.
 */
const choose = (page: Page, name: string) => page.getByRole('radio').getByText(name, { exact: true }).click();
/**
 * Compares with the text of the given language, so it proves the language of the page as well as
 * the question.
 */
const asks = (page: Page, question: Parameters<typeof getString>[1], language: Language = 'english') =>
  afterStart(page.getByRole('heading', { name: getString(language, question) })).toBeVisible();
const atLogin = (page: Page) => afterStart(page.getByRole('textbox')).toBeVisible();
/**
 * Returns the values in the order of the keys, with null for a key that is not set.
 */
const stored = (page: Page, ...keys: string[]) =>
  page.evaluate((wanted) => wanted.map((key) => localStorage.getItem(key)), keys);
const answers = (page: Page) => stored(page, 'selected_language', 'pregnancy_status', 'lmpdate');

/**
 * Counts from the clock of the test process, not from one installed in the page, so a test that
 * fixes the page's date has to write its dates out.
 */
const daysAgo = (n: number) => addDays(localDay(new Date()), -n);
/**
 * Storage of someone who has chosen a language but no status: the app opens at the status
 * question.
 */
const atStatus = { ...seenBefore, selected_language: 'english' };

test.describe('a first launch leads from the splash to the login', () => {
  const begin = async (page: Page, language: Language) => {
    await page.goto('/');
    await button(page, 'Begin Your Journey').click();
    await choose(page, names[language]);
    await goOn(page);
    await asks(page, 'status_selection_new_one', language);
  };

  // The two loops share the four languages between them: two take the pregnant path and two the
  // planner path, so each language is walked through once.
  for (const language of ['english', 'gujarati'] as const) {
    const text = (key: Parameters<typeof getString>[1]) => getString(language, key);
    test(`who is pregnant, in ${language}`, async ({ page }) => {
      await begin(page, language);
      await choose(page, text('preg_status_pregnant_1'));
      await goOn(page);
      await button(page, text('lmp_selection_new_8')).click();
      await button(page, /^Week:/).click();
      await choose(page, 'Week 12');
      await button(page, /^Day:/).click();
      await choose(page, 'Day 3');
      // Week 12 and day 3 stand for 12 × 7 + 3 − 1 = 86 days ago.
      await expect(page.getByText(showDay(daysAgo(86), 'DD-MM-YYYY'))).toBeVisible();
      await goOn(page);
      await afterStart(page.getByText(/Week 12/)).toBeVisible();
      expect(await answers(page)).toEqual([language, 'pregnant', daysAgo(86)]);
    });
  }

  for (const language of ['hindi', 'marathi'] as const) {
    test(`who plans a baby, in ${language}`, async ({ page }) => {
      await begin(page, language);
      await choose(page, getString(language, 'preg_status_planner_1'));
      await goOn(page);
      await atLogin(page);
      // A planner is not asked for a date; today is stored in its place.
      expect(await answers(page)).toEqual([language, 'planner', daysAgo(0)]);
    });
  }
});

test('the first splash keeps who sent her, and ends by itself but not by the back button', async ({
  page,
}) => {
  // Answers the request for the logo, whose name comes from the code in the address, so the image
  // appears without such a file on the server.
  await page.route('**/uploads/logo/AB12.png', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg"/>' }),
  );
  await page.clock.install();
  await page.goto('/join/AB12');
  await expect(page.getByRole('img', { name: 'Partner' })).toBeVisible();
  // The code is kept as soon as the splash shows, but the splash does not count as seen until it
  // has ended.
  expect(await stored(page, 'ref_code', 'HAS_SEEN_FIRST_SPLASH')).toEqual(['AB12', null]);
  await page.mouse.click(180, 200);
  // Going back must leave the splash standing; the five seconds that follow are what ends it.
  await page.goBack();
  await expect(button(page, 'Begin Your Journey')).toBeVisible();
  await page.clock.runFor(5_000);
  // No language is stored yet, and the question comes in Hindi.
  await asks(page, 'language_new_one', 'hindi');
  expect(await stored(page, 'HAS_SEEN_FIRST_SPLASH')).toEqual(['yes']);
});

test('a date from the calendar counts once she goes on, confirmed or not, unless it is too old', async ({
  page,
}) => {
  // The fixed date makes the names of the calendar buttons and the count of days below
  // predictable.
  await page.clock.install({ time: new Date('2026-02-15T10:00:00+05:30') });
  await storeBefore(page, atStatus);
  await page.goto('/');
  await goOn(page);
  await expect(page.getByText('Please choose one to continue')).toBeVisible();
  await choose(page, 'We are Pregnant');
  await goOn(page);
  await goOn(page);
  await expect(page.getByText('Please choose LMP')).toBeVisible();

  const monthsBack = async (n: number) => {
    for (let i = 0; i < n; i++) await button(page, 'Previous month').click();
  };
  await button(page, 'Select the date').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please select your LMP first')).toBeVisible();
  // Tomorrow, seen from the fixed date, cannot be chosen.
  await expect(button(page, 'Monday 16 February 2026')).toBeDisabled();
  // Nine months back from February 2026 is May 2025.
  await monthsBack(9);
  await button(page, 'Monday 12 May 2025').click();
  // 12 May 2025 lies 279 days back, and the first day counts as day 1, which makes it day 280, the
  // last one allowed. 11 May would be day 281 and is refused.
  await expect(page.getByText('(Current Day : 280, Current Month : 9 )')).toBeVisible();
  await button(page, 'Sunday 11 May 2025').click();
  await expect(page.getByText('Date cannot be more than 280 days old.')).toBeVisible();
  await expect(page.getByText('Selected LMP')).toBeHidden();
  await button(page, 'Close').last().click();
  // The refused date was not taken over, nor was the valid one clicked before it, so the page
  // still asks for one.
  await goOn(page);
  await expect(page.getByText('Please choose LMP')).toBeVisible();

  await button(page, 'Select the date').click();
  // One step reaches January, so the calendar opens at the current month again and not at May,
  // where it was closed.
  await monthsBack(1);
  await button(page, 'Saturday 17 January 2026').click();
  await button(page, 'Close').last().click();
  await expect(button(page, '17-01-2026')).toBeVisible();
  // The date on the button is a choice so far; status and date are stored when she goes on.
  expect(await answers(page)).toEqual(['english', null, null]);
  await goOn(page);
  await afterStart(page.getByText(/Week 5/)).toBeVisible();
  expect(await answers(page)).toEqual(['english', 'pregnant', '2026-01-17']);
});

test('a date that she confirms leads on by itself', async ({ page }) => {
  await storeBefore(page, atStatus);
  await page.goto('/');
  await choose(page, 'We are Pregnant');
  await goOn(page);
  await button(page, 'Select the date').click();
  await button(page, 'Previous month').click();
  // Finds the tenth whatever the month and year are. In the previous month it is between 19 and 52
  // days ago on any date, so it is neither in the future nor too old.
  await button(page, /\b10 \w+ \d+$/).click();
  // Confirming replaces the Continue button here: the login has to follow without another click.
  await button(page, 'Looks good!').click();
  await atLogin(page);
});

test('after an interruption she goes on where she was; offline nothing changes', async ({
  page,
  context,
}) => {
  await storeBefore(page, seenBefore);
  await page.goto('/');
  await asks(page, 'language_new_one', 'hindi');
  await context.setOffline(true);
  await choose(page, 'English');
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  // Without a connection the choice is not taken, and the earlier one stays marked.
  await expect(page.getByRole('radio', { name: 'हिंदी' })).toBeChecked();
  await context.setOffline(false);
  await choose(page, 'English');
  // Choosing alone stores nothing. After the reload the question is in Hindi again, and English
  // has to be chosen once more.
  await page.reload();
  await asks(page, 'language_new_one', 'hindi');
  await choose(page, 'English');
  await goOn(page);

  await asks(page, 'status_selection_new_one');
  // Now that she has gone on, the language is kept and the reload returns to the status question
  // in English.
  await page.reload();
  await asks(page, 'status_selection_new_one');
  await button(page, 'Back').click();
  await asks(page, 'language_new_one', 'hindi');
  await choose(page, 'English');
  await goOn(page);
  await choose(page, 'Planning a Baby');
  await goOn(page);

  await atLogin(page);
  await page.reload();
  await atLogin(page);
});

test.describe('a number without answers is asked after it was given', () => {
  const login = async (page: Page, number: string) => {
    await page.getByRole('textbox').first().fill(number);
    await button(page, 'Login').click();
  };
  const prove = async (page: Page, server: Server, number: string) => {
    // The code has to be requested first, since it is then read from the server under the full
    // number, with 91 in front.
    await button(page, 'Request OTP').click();
    await typeCode(page, await sentCode(server, number));
  };

  test('a new one registers with them', async ({ page, server }) => {
    await storeBefore(page, seenBefore);
    await page.goto('/');
    await choose(page, 'English');
    // Skips the status question, so this number reaches the login without answers and is asked for
    // them after the name and city.
    await page.getByRole('link', { name: 'Login' }).click();
    await login(page, '9812345670');
    await page.getByRole('textbox', { name: 'Name' }).fill('Asha Patel');
    await page.getByRole('textbox', { name: 'City' }).fill('Surat');
    await button(page, 'Next').click();
    await choose(page, 'Planning a Baby');
    await goOn(page);
    await prove(page, server, '919812345670');
    // Waits for the login to be complete before the recorded registration is read.
    await expect.poll(() => stored(page, 'islog')).toEqual(['Yes']);
    const [sent] = await server.calls('register');
    expect(sent?.body).toMatchObject({
      full_name: 'Asha Patel',
      mobile_number: '919812345670',
      country_code: '91',
      city: 'Surat',
      user_type: 'planner',
      user_lang: 'english',
      lmp_date: daysAgo(0),
      send_to: 'sms',
    });
  });

  test('her code is read from a message by the screen in front alone', async ({ page, server }) => {
    await server.createUser({ type: '', mobile: '919812345673' });
    // With this key set the app opens at the login, although no status is stored.
    await storeBefore(page, { ...atStatus, selected_pregnancy_status_intermidiate: 'yes' });
    // Runs before the app's own scripts, so they find the replaced reader from the start. A call
    // stays open until message() hands over a code, and aborting takes its reader out of the set.
    // A screen that did not abort would therefore receive the later code too.
    await page.addInitScript(() => {
      const readers = new Set<(found: { code: string }) => void>();
      navigator.credentials.get = (options) =>
        new Promise((resolve) => {
          const reader = resolve as unknown as (found: { code: string }) => void;
          readers.add(reader);
          options?.signal?.addEventListener('abort', () => readers.delete(reader));
        });
      const message = (code: string) => readers.forEach((read) => read({ code }));
      // OTPCredential is put on the window so that a check for this browser feature succeeds, and
      // message so that the test can deliver a code.
      Object.assign(window, { OTPCredential: Object, message });
    });

    await page.goto('/');
    await login(page, '9812345673');
    await prove(page, server, '919812345673');
    await choose(page, 'We are Pregnant');
    await goOn(page);
    await button(page, 'Tell us your week of pregnancy').click();
    await button(page, /^Week:/).click();
    await choose(page, 'Week 5');
    await goOn(page);
    await button(page, 'Request OTP').click();
    // The second code screen must be in front before the message arrives; last() picks it and the
    // focus shows that it is ready.
    await afterStart(page.getByRole('textbox', { name: 'Digit 1 of the code' }).last()).toBeFocused();
    const code = await sentCode(server, '919812345673');
    await page.evaluate((text) => (window as unknown as { message(text: string): void }).message(text), code);
    await afterStart.poll(() => stored(page, 'islog')).toEqual(['Yes']);
    const proofs = async (endpoint: 'verify_otp' | 'change_lmp_date_api') =>
      (await server.calls(endpoint)).map(({ headers }) => headers.authorization);
    // The first code was typed and the second read from the message. The one change of the date
    // has to carry the same authorization as the second check, index 1, and not the first.
    expect(await proofs('change_lmp_date_api')).toEqual([(await proofs('verify_otp'))[1]]);
  });

  test('a known one tells them to the server, planner or pregnant', async ({ page, server }) => {
    // An empty type makes a user whose answers are missing. The device matches the id stored
    // below, and the first of the two gets in without a code.
    const known = (mobile: string) => server.createUser({ type: '', mobile, device: 'this-phone' });
    await known('919812345671');
    await known('919812345672');
    await storeBefore(page, {
      ...atStatus,
      '@pn_device_id': 'this-phone',
      selected_pregnancy_status_intermidiate: 'yes',
    });

    await page.goto('/');
    await login(page, '9812345671');
    await choose(page, 'Planning a Baby');
    await goOn(page);
    await button(page, 'Login').click();
    await afterStart.poll(() => stored(page, 'islog')).toEqual(['Yes']);

    // Takes away the login and the answers but leaves the device id and the other keys, so that
    // after the reload the second number starts at the login as well.
    await page.evaluate(() =>
      ['islog', 'pregnancy_status', 'lmpdate'].map((key) => localStorage.removeItem(key)),
    );
    await page.reload();
    await login(page, '9812345672');
    await choose(page, 'We are Pregnant');
    await goOn(page);
    await button(page, 'Tell us your week of pregnancy').click();
    await button(page, /^Week:/).click();
    await choose(page, 'Week 5');
    await goOn(page);
    await prove(page, server, '919812345672');
    await afterStart.poll(() => stored(page, 'islog')).toEqual(['Yes']);

    const told = (await server.calls('change_lmp_date_api')).map(({ body }) => body);
    // Both changes arrive in the order of the logins. The planner has today's date; Week 5 without
    // a day gives 5 × 7 − 1 = 34 days ago.
    expect(told).toMatchObject([
      { user_type: 'planner', lmp_date: daysAgo(0) },
      { user_type: 'pregnant', lmp_date: daysAgo(34) },
    ]);
  });
});

test('she finds the goals that she named first, changes them and is back at home', async ({
  page,
  server,
}) => {
  const goals = page.getByRole('checkbox');
  const atHome = () => afterStart(button(page, 'Edit my goals')).toBeVisible();
  await signedIn(page, server);
  await openHome(page);
  await openRoute(page, 'IntermidiateNavigator');
  await goals.first().click();
  await button(page, 'Next Step').click();
  // The box ticked on the page before does not count here: finishing with none on this page is
  // refused.
  await button(page, 'Finish').click();
  await expect(page.getByText('Please select at least one option to proceed.')).toBeVisible();
  await goals.nth(1).click();
  await goals.nth(0).click();
  await button(page, 'Finish').click();
  await page.getByRole('link', { name: 'skip' }).click();
  await atHome();

  await button(page, 'Edit my goals').click();
  // Two of the three boxes ticked earlier are found again, those of the second page.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await goals.nth(0).click();
  await goals.nth(3).click();
  await button(page, 'Submit').click();
  await atHome();
  // Clicking the first box clears it and clicking the fourth adds it, which leaves the second and
  // fourth, stored as 11 and 13.
  expect(await stored(page, '@onboarding_selected_ids')).toEqual(['["11","13"]']);
});
