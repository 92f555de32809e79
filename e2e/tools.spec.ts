/*
 * Walks through the tools that open from the dashboard: pregnancy days, baby size, chanting, and
 * glasses of water with their reminders. A test signs in, loads the dashboard and reaches a tool
 * mostly through opens, which waits for the dashboard before it asks for the route. What she
 * enters travels between page, localStorage and server, so tests leave a tool and return, or
 * reload, to see what was really kept. Queued answers are used up by the next calls of their
 * endpoint, so their place among the steps matters. Much of the rest deals with refused or lost
 * requests, a failing store and useless answers.
 */
import type { Page, Route } from '@playwright/test';

import { button, comes, expect, openRoute, pendingReminders, signedIn, storeBefore, test } from './support';

/**
 * Matches the end of the button's name only, so the figures before it may change. The name goes
 * into the pattern unescaped and must hold no character with a special meaning there.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`${name}$`) });

/**
 * Drops the reminders of other features, so that a comparison with toEqual sees just those for
 * water; when there are none, the result is an empty object.
 */
const waterReminders = async (page: Page) =>
  Object.fromEntries(Object.entries(await pendingReminders(page)).filter(([id]) => id.startsWith('water')));

/** Opens a tool from the dashboard. */
async function opens(page: Page, route: string) {
  // Being in the document is enough. Some tests open a tool while another one still covers the
  // dashboard, and waiting for visibility would then fail.
  await page.getByText('Based on').first().waitFor({ state: 'attached' });
  await openRoute(page, route);
}

test('the tools tell where she stands, and her glasses as soon as she is back', async ({ page, server }) => {
  // Both figures below follow from a pregnancy of 280 days: 280 - 154 leaves 126 days, and
  // 2024-01-01 plus 280 days is 7 October 2024, shown with the day first as 07/10/2024.
  await signedIn(page, server, { day: 154, info: { lmp_date: '2024-01-01' } });
  await page.goto('/');
  await opens(page, 'Goodies');
  await expect(card(page, 'pregnancy day')).toContainText('126 days');

  await card(page, 'pregnancy day').click();
  await expect(page.getByText('154th day')).toBeVisible();
  // Day 155 is one ahead of hers and locked. The single call counted below shows that the press
  // asked the server for nothing.
  await button(page, '155 day').click();
  await expect(page.getByText('Will be unlocked on the respective day of pregnancy')).toBeVisible();
  expect(await server.calls('getpregnancydaysapi')).toHaveLength(1);
  // Pages beneath can stay in the document with a Back button of their own; the last one belongs
  // to the page on top.
  await button(page, 'Back').last().click();

  await card(page, 'baby-size').click();
  await expect(page.getByText('07/10/2024')).toBeVisible();
  await button(page, 'Back').last().click();

  await expect(card(page, 'water')).toContainText('0 glass');
  await card(page, 'water').click();
  // Pressed at 0, the lowest count, it must change nothing. The three presses that follow then
  // make 3 glasses, and the 5 remaining in the reminder add up to a goal of 8.
  await button(page, 'One glass less').click();
  await expect(page.getByText('You can not drink less than 0')).toBeVisible();
  for (let glass = 0; glass < 3; glass++) await button(page, 'One glass more').click();
  await page.getByRole('switch', { name: 'Hourly reminder' }).click();
  await expect
    .poll(() => waterReminders(page))
    .toMatchObject({
      'water-calculator-hourly-reminder': { body: 'You have 5 glass remaining' },
    });
  await page.getByLabel('Time between glasses').selectOption('02:10');
  // Reloading right after the choice shows that it is stored at once and not on leaving the tool.
  await page.reload();
  await opens(page, 'Goodies');
  await expect(card(page, 'water')).toContainText('3 glass');
  await card(page, 'water').click();
  await expect(page.getByLabel('Time between glasses')).toHaveValue('02:10');
  // Finds the switch only while it is on, so this step also checks that the setting has outlived
  // the reload.
  await page.getByRole('switch', { name: 'Hourly reminder', checked: true }).click();
  await expect.poll(() => waterReminders(page)).toEqual({});
});

test('Om is chanted for as long as she wants, and ends with another choice', async ({ page, server }) => {
  // Wraps play before the page's own scripts run, so that sounds are found even if they never
  // become part of the document. A sound started twice is listed twice, which does no harm: the
  // test looks for a name in the joined text, or for silence.
  await page.addInitScript(() => {
    const play = HTMLMediaElement.prototype.play;
    const heard: HTMLMediaElement[] = [];
    HTMLMediaElement.prototype.play = function () {
      heard.push(this);
      return play.call(this);
    };
    Object.assign(window, { sounding: () => heard.filter((sound) => !sound.paused).map(({ src }) => src) });
  });
  const sounding = () =>
    page.evaluate(() => (window as unknown as { sounding(): string[] }).sounding().join());
  await page.clock.install();
  await signedIn(page, server);
  await page.goto('/');
  await comes(page, () => expect(page.getByText('Based on').first()).toBeVisible({ timeout: 50 }));
  await opens(page, 'AumChanting');
  await comes(page, () => expect(button(page, 'Start')).toBeVisible({ timeout: 50 }));

  await button(page, 'Start').click();
  await comes(page, async () => expect(await sounding()).toContain('medium_om_chant'));
  // After 170 seconds the chant still goes on, and after 15 more, 185 in all, it has ended. Its
  // length thus has to lie between the two, at about three minutes.
  await page.clock.runFor(170_000);
  await expect(button(page, 'Stop')).toBeVisible();
  await page.clock.runFor(15_000);
  await expect(button(page, 'Start')).toBeVisible();
  expect(await sounding()).toBe('');

  await button(page, 'Start').click();
  await comes(page, async () => expect(await sounding()).toContain('medium_om_chant'));
  // Another pace stops the chant and its sound instead of changing it on the way; the new file is
  // heard from the next start.
  await page.getByRole('radio', { name: 'Slow' }).click();
  await expect(button(page, 'Start')).toBeVisible();
  expect(await sounding()).toBe('');
  await button(page, 'Start').click();
  await comes(page, async () => expect(await sounding()).toContain('small_om_chant'));

  // Behind other apps the time passes, but no timer fires.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 180_000);
  // The end must therefore be judged by the time of day and not by counting ticks. The 180 seconds
  // were added to the page's own time, because the installed clock already runs ahead of the real
  // one.
  await expect(button(page, 'Start')).toBeVisible();
  expect(await sounding()).toBe('');
});

test('her glasses of today: saved, refused, removed, and enough', async ({ page, server }) => {
  await signedIn(page, server);
  await page.goto('/');
  // A report without a list is one without a glass.
  await server.nextAnswer('water_count_report_api', { body: { status: 200 } });
  await opens(page, 'WaterHomeScreen');

  await page.getByRole('button', { name: /^Goal, / }).click();
  // 99 lies just beneath the 100 that the message names. The dialog stays open after the refusal,
  // so the field can be filled again.
  await page.getByRole('textbox', { name: 'Goal in ml' }).fill('99');
  await button(page, 'Save').click();
  await expect(page.getByText('Please enter 100 above Glass Goals')).toBeVisible();
  await page.getByRole('textbox', { name: 'Goal in ml' }).fill('500');
  await button(page, 'Save').click();
  // WaterGoal, goal and glassGoal carry the same goal as text and have to change together.
  // glassCounter is not one of them: it holds 2000 while the goal is 500.
  await expect
    .poll(() => page.evaluate(() => ({ ...localStorage })))
    .toMatchObject({
      WaterGoal: '500',
      goal: '500',
      glassGoal: '500',
      glassCounter: '2000',
      circularProgress: '0',
    });
  await page.getByRole('button', { name: 'Glass size, 200 ml' }).click();
  await page.getByRole('radio', { name: '250 ml' }).click();
  await button(page, 'Set').click();

  // With a goal of 500 and glasses of 250, two glasses reach it. The amounts below rest on this:
  // 500 to go without a glass, 250 with one, none with two. Both locators are looked up anew at
  // each use, so they go on working after the page is reopened.
  const drink = button(page, 'Add a glass of 250 ml');
  const cards = page.getByRole('button', { name: /^Remove 250 ml/ });
  await server.nextAnswer('save_water_count_api', { status: 500, message: 'Out of order' });
  await drink.click();
  await expect(page.getByText('Out of order')).toBeVisible();
  await expect(page.getByText('500 ml to go')).toBeVisible();
  // On a poor line the list comes while a glass is still on its way.
  await button(page, 'Back').last().click();
  await expect(drink).toBeHidden();
  // The list takes 1.5 seconds and the refusal 3, so the list arrives while the glass is pending.
  // The refusal must still take that glass back, leaving 500 to go.
  await server.nextAnswer('water_count_report_api', { delay: 1500 });
  await server.nextAnswer('save_water_count_api', { status: 500, message: 'Not today', delay: 3000 });
  await opens(page, 'WaterHomeScreen');
  await drink.click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(page.getByText('500 ml to go')).toBeVisible();
  // The server takes the glass, but its answer is lost.
  const lose = (route: Route) => route.fetch().then(() => route.abort());
  // Fetching before aborting lets the request reach the server, so the glass is saved although the
  // page sees a broken connection. Limited to one time, the loss does not touch the next glass.
  await page.route(/save_water_count_api/, lose, { times: 1 });
  await drink.click();
  // One card and no message about the connection: the page has found out that the server holds the
  // glass.
  await expect(cards).toHaveCount(1);
  await expect(page.getByText(/^Could not connect/)).toBeHidden();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden();
  await server.nextAnswer('save_water_count_api', { merge: { status: 201 } });
  // This glass makes 250 + 250 = 500, the whole goal.
  await drink.click();
  await expect(page.getByText('Goal reached!')).toBeVisible();
  await button(page, 'OK').click();
  await server.nextAnswer('delete_water_count_api', { status: 500 });
  await cards.first().click();
  await expect(page.getByText('Failed to Delete Data')).toBeVisible();
  await expect(cards).toHaveCount(2);
  await cards.first().click();
  await expect(cards).toHaveCount(1);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden();
  // The loading bar is gone, so the card is not disabled for being busy: the one glass left can't
  // be removed. Once a second is added below, the first card is enabled again.
  await expect(cards).toBeDisabled();
  await expect(page.getByText('250 ml to go')).toBeVisible();
  expect(await server.calls('delete_water_count_api')).toHaveLength(2);
  // The test runs on real time here, so the time of drinking is matched by its form: twelve-hour,
  // with two digits for the hour, such as 09:05 PM.
  expect((await server.calls('save_water_count_api')).at(-1)?.body).toEqual({
    water_ml: 250,
    water_drink_time: expect.stringMatching(/^(0\d|1[0-2]):\d\d [AP]M$/),
  });

  // She is congratulated once a day, and her glasses stay in sight when they can't be loaded.
  await drink.click();
  await expect(cards).toHaveCount(2);
  await expect(cards.first()).toBeEnabled();
  await expect(page.getByText('Goal reached!')).toBeHidden();
  await button(page, 'Back').last().click();
  await server.nextAnswer('water_count_report_api', { http: 500 });
  await opens(page, 'WaterHomeScreen');
  await expect(page.getByText('Your glasses could not be loaded')).toBeVisible();
  await expect(cards).toHaveCount(2);

  // One glass from yesterday and one 40 days old. The first view has neither, Weekly has the newer
  // one with 150.5, and the wide custom range has both: 150.5 + 150.5 = 301. The amounts are text
  // and must be added as numbers, not strung together.
  const past = [1, 40].map((days) => ({
    water_counter_key: `past ${days}`,
    water_ml: '150.5',
    created_at: new Date(Date.now() - days * 86_400_000).toISOString(),
  }));
  await server.nextAnswer('water_count_report_api', { body: { data: past } });
  await button(page, 'View All').click();
  await expect(page.getByText('Record not available')).toBeVisible();
  await page.getByRole('radio', { name: 'Weekly' }).click();
  await expect(page.getByText('150.5 ml')).toBeVisible();
  await page.getByRole('radio', { name: 'Custom' }).click();
  await page.getByLabel('Start Date').fill('2020-01-01');
  await page.getByLabel('End Date').fill('2099-01-01');
  await expect(page.getByText('301 ml')).toBeVisible();

  // Left open overnight, the page begins a new day, also where no list comes.
  await button(page, 'Back').last().click();
  // The old glasses that the history received must not have replaced those of today.
  await expect(cards).toHaveCount(2);
  // Failing five times keeps a repeated request from bringing a list, so the empty day has to come
  // from the page itself.
  await server.nextAnswer('water_count_report_api', { http: 500, times: 5 });
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  // Shifting the date fires nothing by itself. This event is what a browser sends when she returns
  // to the app, and it makes the page look at the date.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('500 ml to go')).toBeVisible();
  await expect(cards).toHaveCount(0);
});

test('she is reminded to drink at the hours of her last choice, until she turns it off', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.goto('/');
  await opens(page, 'SetRemiderScreen');
  const isOn = page.getByRole('switch', { name: 'Set Reminder' });
  // Without exact, 8:00 would match 18:00 as well, as names are otherwise compared by part.
  const hour = (name: string) => page.getByRole('checkbox', { name, exact: true });

  await isOn.click();
  await hour('8:00').click();
  await button(page, 'Save').click();
  // Saving closes the page. Waiting for that keeps the next step from finding the switch of the
  // old page.
  await expect(isOn).toBeHidden();
  await opens(page, 'SetRemiderScreen');
  await expect(hour('8:00')).toBeChecked();
  await hour('8:00').click();
  await hour('24:00').click();
  await hour('7:00').click();
  await button(page, 'Save').click();
  // Compares the whole set, so the reminder for 8:00 from the first choice must be gone. The hour
  // 24:00 keeps 24 in its id but is set for 00:00:00, the start of a day.
  await expect
    .poll(() => waterReminders(page))
    .toEqual({
      'water-reminder-time-7-0': { at: '07:00:00', body: 'Time to drink water!', repeat: 'daily' },
      'water-reminder-time-24-0': { at: '00:00:00', body: 'Time to drink water!', repeat: 'daily' },
    });

  await expect(isOn).toBeHidden();
  await opens(page, 'SetRemiderScreen');
  await isOn.click();
  // Switching off withdraws the reminders at once, without a press on Save.
  await expect.poll(() => waterReminders(page)).toEqual({});
});

test('a store that fails or holds nonsense costs her no value and claims no success', async ({
  page,
  server,
}) => {
  // Makes two operations fail: reading AUM_TIME, and writing 2100 as WaterGoal. Other keys and
  // values go on to the original methods, called with the same store, so the rest of the app keeps
  // working.
  await page.addInitScript(() => {
    const { getItem, setItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      if (key === 'AUM_TIME') throw new Error('Unreadable');
      return getItem.call(this, key);
    };
    Storage.prototype.setItem = function (key, value) {
      if (key === 'WaterGoal' && value === '2100') throw new Error('The store is full');
      setItem.call(this, key, value);
    };
  });
  await signedIn(page, server);
  // The text [null] is valid JSON without a time in it, so parsing it succeeds and the content
  // itself has to be checked. The tool then falls back to 01:30.
  await storeBefore(page, { AUM_TIME: '5', WATER_NOTIFICATION_TIME: '[null]' });
  await page.goto('/');
  await opens(page, 'AumChanting');
  await expect(button(page, 'Start')).toBeVisible();
  // Reading the property goes round the replaced getItem, which would throw. The 5 still being
  // there shows that no default was written over a value that could not be read.
  expect(await page.evaluate(() => localStorage.AUM_TIME as string)).toBe('5');

  await opens(page, 'WaterCalculator');
  await expect(page.getByLabel('Time between glasses')).toHaveValue('01:30');

  await opens(page, 'WaterHomeScreen');
  await page.getByRole('button', { name: /^Goal, / }).click();
  await page.getByRole('textbox', { name: 'Goal in ml' }).fill('2100');
  await button(page, 'Save').click();
  await expect(page.getByText('Failed to save goal. Please try again.')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('of 2000 ml')).toBeVisible();
});

test('a tool whose answer is of no use says so, and can ask again', async ({ page, server }) => {
  await signedIn(page, server, { day: 22, language: 'english' });
  await page.goto('/');
  await page.getByText('Tap to start').first().waitFor();
  const noData = { body: { status: 200 } };
  // Each row names the endpoint, its useless answer, the way to the tool and a text that appears
  // only after a good answer. The order counts: the pregnancy card lies on the Goodies page opened
  // by the first row, and View All on the water page opened by the row before it.
  const tools = [
    ['userinfo', { http: 500 }, () => opens(page, 'Goodies'), 'sudoku'],
    ['getpregnancydaysapi', noData, () => card(page, 'pregnancy day').click(), '22nd day'],
    ['step_counter_info_api', { body: '<html>' }, () => opens(page, 'Stepcounter'), 'Exercise Days'],
    ['water_count_report_api', { status: 500 }, () => opens(page, 'WaterHomeScreen'), '2000 ml to go'],
    [
      'water_count_report_api',
      { status: 500 },
      () => button(page, 'View All').click(),
      'Record not available',
    ],
  ] as const;
  for (const [endpoint, answer, open, content] of tools) {
    // Used up by the opening, so that Try Again gets the usual answer.
    await server.nextAnswer(endpoint, answer);
    await open();
    // Leaves out copies on covered pages, so the count goes from 0 to exactly 1.
    const shown = page.getByText(content, { exact: true }).filter({ visible: true });
    await expect(button(page, 'Try Again')).toBeVisible();
    await expect(shown).toHaveCount(0);
    await button(page, 'Try Again').click();
    await expect(shown).toHaveCount(1);
  }
});

test('how to chant is told in her language', async ({ page, server }) => {
  await signedIn(page, server, { language: 'gujarati' });
  await page.goto('/');
  // The helper opens waits for an English text that this language lacks. A tab is found by its
  // role in any language, so the route is opened directly after it.
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'AumChanting');
  await button(page, 'જપ કેવી રીતે કરવો').click();
  await expect(page.getByRole('heading', { name: 'કેવી રીતે ઉપયોગ કરવો?' })).toBeVisible();
});
