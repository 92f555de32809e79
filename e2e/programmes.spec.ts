/*
 * Walks through the programme screens against a test server: switching mode, changing dates,
 * wishes, the quiz, the report, resuming a pregnancy and booking a workshop. Each test signs in
 * before it opens the app, since that decides the user's type, day and other data. An answer that
 * should differ from the usual one is arranged with `server.nextAnswer` before the press that asks
 * for it. Many tests let the server refuse first, then try again, and compare the request bodies
 * from `server.calls` to see that her input survived and nothing was sent twice.
 */
import type { Page, Route } from '@playwright/test';

import {
  afterStart,
  button,
  comes,
  expect,
  goesOn,
  openHome,
  openRoute,
  pressBack,
  signedIn,
  test,
} from './support';

/**
 * A screen underneath can stay in the document with a heading of the same name, so the last one is
 * taken.
 */
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last();
/**
 * Gives null for a key that was never written, which is why the tests ask for a falsy value before
 * anything is saved.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

async function opened(page: Page, tab: 'Home' | 'Programs' = 'Home') {
  await page.goto('/');
  // Waits for the Menu button before going on, so a tab is pressed only once the app has started.
  await afterStart(button(page, 'Menu')).toBeVisible();
  if (tab !== 'Home') await page.getByRole('tab', { name: tab }).click();
}

test('a planner follows the other programme, and then can’t simply go back', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 12 });
  await opened(page, 'Programs');
  const titles = page.getByRole('heading', { level: 2 });
  await expect(titles.first()).toHaveText('Planning Pregnancy');

  await button(page, 'Switch Mode').click();
  await expect(page.getByText('Switching to Pregnant Mode')).toBeVisible();
  await server.nextAnswer('change_pregnancy_status', { status: 400, message: 'Not now' });
  await button(page, 'Continue').click();
  await expect(page.getByText('Not now')).toBeVisible();
  // The delay keeps the request open while the second click of the double click arrives. That
  // click must not send another one.
  await server.nextAnswer('change_pregnancy_status', { delay: 400 });
  await button(page, 'Continue').dblclick();
  await expect(titles.first()).toHaveText('Pregnancy');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Two bodies in all: the refused try and the one that was taken. A request from the second click
  // would make a third.
  const sent = (await server.calls('change_pregnancy_status')).map(({ body }) => body);
  expect(sent).toEqual([{ user_type: 'pregnant' }, { user_type: 'pregnant' }]);

  // The same button now only explains why she can't go back, and no question about switching
  // opens.
  await button(page, 'Switch Mode').click();
  await expect(page.getByText(/You are on the pregnancy programme/)).toBeVisible();
  await expect(page.getByText('Switching to Planner Mode')).toBeHidden();
});

test('she changes her day once the server agrees, and notes when her baby is due', async ({
  page,
  server,
}) => {
  const { user_key } = await signedIn(page, server, { day: 100 });
  await opened(page);
  await button(page, 'Menu').click();
  await button(page, /^Change Day/).click();

  await button(page, 'Add EDD').click();
  // Submitting without a date must bring a message instead of a saved day.
  await button(page, 'Submit').click();
  await expect(page.getByText('Please select your EDD first')).toBeVisible();
  // The 15th of next month lies ahead whatever today's date is, so the test doesn't depend on the
  // day it runs.
  await button(page, 'Next month').click();
  // The word boundaries keep 15 from matching inside a longer number, such as 2015.
  await button(page, /\b15\b/).click();
  await button(page, 'Submit').click();
  await expect(page.getByText('EDD added successfully...')).toBeVisible();
  await expect(button(page, 'Update EDD')).toBeVisible();
  // The phone keeps this date with the day first, as in 15-MM-YYYY, while the LMP below goes to
  // the server with the year first.
  expect(await stored(page, 'edd_date')).toMatch(/^15-\d\d-\d{4}$/);

  await button(page, 'Change LMP').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please select your LMP first')).toBeVisible();
  // The 10th of last month is past on any day the test runs.
  await button(page, 'Previous month').click();
  await button(page, /\b10\b/).click();
  await server.nextAnswer('change_lmp_date_api', { status: 400, message: 'Not this day' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not this day')).toBeVisible();
  // After the refusal no day is picked again: the second Submit has to send the day she chose
  // before, which the comparison of both bodies proves.
  await button(page, 'Change LMP').click();
  await server.nextAnswer('change_lmp_date_api', { delay: 2000 });
  await button(page, 'Submit').click();
  await goesOn(page, 'Change LMP');
  await expect(page.getByText('Your LMP date is saved')).toBeVisible();
  await expect(heading(page, 'Change Day')).toBeHidden();
  const [refused, taken] = (await server.calls('change_lmp_date_api')).map(({ body }) => body);
  expect(taken).toEqual(refused);
  expect(taken).toEqual({ lmp_date: expect.stringMatching(/^\d{4}-\d\d-10$/), user_key });
});

test('who has not wished for qualities yet does so before she goes on', async ({ page, server }) => {
  // Has to come before the page loads, so that the app's timers run on the clock that `runFor`
  // moves on below.
  await page.clock.install();
  await signedIn(page, server, { info: { desire_baby_activitys: '' } });
  await page.goto('/');
  const title = heading(page, 'What qualities do you want in your child?');
  await comes(page, () => expect(title).toBeVisible({ timeout: 50 }));
  // Going back doesn't get her past the question: Done is still there and asks for a choice.
  await pressBack(page);
  await button(page, 'Done').click();
  await expect(page.getByText('Please select quality in your baby')).toBeVisible();

  const wish = (name: string) => page.getByRole('checkbox', { name });
  await wish('Curious').click();
  await wish('Strong').click();
  await wish('Active').click();
  // The second click takes Active back, so the progress stands at 2 and only two wishes are sent.
  await wish('Active').click();
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '2');
  await server.nextAnswer('savedesirebaby', { status: 400, message: 'Not saved' });
  // The promise's own resolve function serves as the route handler, so the first request is caught
  // and held until `continue` is called on it. It must be set up before Done is pressed; with
  // `times: 1` the second save goes straight through.
  const saving = new Promise<Route>((held) => void page.route('**/save_desire_baby', held, { times: 1 }));
  await button(page, 'Done').click();
  await expect(heading(page, /Preparing Your Systematic Course/)).toBeVisible();
  // Twenty seconds pass on the page's clock while the request is held. The preparing screen must
  // wait for the answer and not move on by time alone.
  await page.clock.runFor(20_000);
  await expect(heading(page, /Preparing Your Systematic Course/)).toBeVisible();
  await expect(page.getByRole('status').filter({ hasText: /./ })).toHaveCount(0);
  // Only now does the request reach the server, whose refusal brings her back to her wishes, still
  // ticked.
  await (await saving).continue();
  await expect(page.getByText('Not saved')).toBeVisible();
  await expect(wish('Strong')).toBeChecked();
  await button(page, 'Done').click();
  await expect(heading(page, /Preparing Your Systematic Course/)).toBeVisible();
  // Polled because the second request may still be on its way. Both tries must carry the same two
  // wishes.
  await expect
    .poll(async () => (await server.calls('savedesirebaby')).map(({ body }) => body))
    .toEqual(Array(2).fill({ desire_baby_activity: '1,2', desire_baby_activity_guns: '10,20' }));
  await comes(page, () => expect(page.getByRole('tab', { name: 'Home' })).toBeVisible({ timeout: 50 }));
});

test('the quiz keeps what she has answered, and its result stays on the phone', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 12 });
  await opened(page);
  await button(page, 'Begin Evaluation').click();
  const next = () => button(page, 'Next').click();
  await expect(heading(page, 'How much do you weigh?')).toBeVisible();
  await next();
  await expect(page.getByText('Please enter your weight')).toBeVisible();
  // 132.28 lbs times 0.45359 is about 60.00 kg, so filling one field has to fill the other.
  await page.getByLabel('lbs').fill('132.28');
  await expect(page.getByLabel('kgs*')).toHaveValue('60.00');
  await next();
  await page.getByLabel('cm*').fill('160');
  await next();
  await page.getByRole('radio', { name: 'Less than five' }).click();
  await next();
  await page.getByRole('radio', { name: 'Almost daily' }).click();
  // Going back must show the earlier answer still chosen. The two presses on Next that follow pass
  // both questions without answering again, so the later one has to be kept as well.
  await button(page, 'Previous').click();
  await expect(page.getByRole('radio', { name: 'Less than five' })).toBeChecked();
  await next();
  await next();
  await page.getByRole('radio', { name: 'Four or more' }).click();
  await next();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please select your answer')).toBeVisible();
  await page.getByRole('radio', { name: 'Restless' }).click();
  // Two failures follow each other: a refusal, whose message is shown, and then an answer spoilt
  // with nulls, which gets a general message. After both, no result may be stored.
  await server.nextAnswer('planing_quiz_result', { status: 400, message: 'Not evaluated' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not evaluated')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Restless' })).toBeChecked();
  await server.nextAnswer('planing_quiz_result', { distort: 'nulls' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  expect(await stored(page, 'quiz_data')).toBeFalsy();
  await button(page, 'Submit').click();

  const sections = page.getByRole('heading', { level: 2 });
  await expect(sections).toHaveText(['Sleep', 'Movement', 'Food', 'BMI', 'Calm']);
  // The fourth frame, counted from 0 as 3, belongs to the fourth heading, BMI: 60 kg / (1.6 m ×
  // 1.6 m) = 23.4375, shown as 23.44.
  await expect(
    page
      .frameLocator('iframe')
      .nth(3)
      .getByText(/23\.44/),
  ).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'View Result').click();
  await expect(sections).toHaveText(['Sleep', 'Movement', 'Food', 'BMI', 'Calm']);
  // Three requests in all, one for each Submit on the last question that had an answer, and all
  // alike. View Result opened the result again without a fourth, so it came from the phone.
  const [refused, ...later] = (await server.calls('planing_quiz_result')).map(({ body }) => body);
  expect(later).toEqual([refused, refused]);
});

test('the report shows only figures that came, for today, for all her days and for those she picks', async ({
  page,
  server,
}) => {
  const endpoint = 'pregnant_activity_report_api';
  // Day 40 is today and 31 is the day she began, so the report for all her days has to ask for 31
  // to 40.
  const user = await signedIn(page, server, {
    day: 40,
    done: ['story', 'prayer'],
    info: { user_enetr_pregnancy_day: 31 },
  });
  await opened(page);
  // The report asks twice when it opens, for today and for all her days, and both requests are
  // refused.
  await server.nextAnswer(endpoint, { status: 400, message: 'No report now', times: 2 });
  await button(page, 'Menu').click();
  await button(page, /report/i).click();
  await expect(page.getByText('No report now')).toHaveCount(2);
  await expect(page.getByText('activity completed')).toHaveCount(0);

  // Each retry mends one of the two parts and takes its button away, so the first button left is
  // always the next to press. One part shows figures after the first round, both after the second.
  for (const left of [1, 0]) {
    await page.getByRole('button', { name: 'Try Again' }).first().click();
    await expect(page.getByText('activity completed')).toHaveCount(2 - left);
  }
  await expect(page.getByText('120', { exact: true })).toBeVisible();

  await button(page, 'Filter the report').click();
  await page.getByLabel('from day').fill('36');
  await page.getByLabel('to day').fill('40');
  // A refusal leaves the dialog open with the days filled in, so pressing Submit again is enough.
  // The dialog closes only after the answer is taken.
  await server.nextAnswer(endpoint, { status: 400, message: 'Not these days' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not these days')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('120', { exact: true })).toBeHidden();
  const { user_key } = user;
  // Skips the two refused requests from the opening. What follows is the retry for today, the
  // retry for all days and the refused filter, whose days are sent as the text she typed.
  expect((await server.calls(endpoint)).slice(2, 5).map(({ body }) => body)).toEqual([
    { user_key, from_day: 40, to_day: 40 },
    { user_key, from_day: 31, to_day: 40 },
    { user_key, from_day: '36', to_day: '40' },
  ]);

  await server.nextAnswer('userinfo', { merge: { data: { current_day: 41 } } });
  // 86,400,000 milliseconds are 24 hours, so the page now believes it is the next day.
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  // The page never really goes to the background, so the event that tells of her return is sent by
  // hand.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // The accepted filter request is among these calls too, so the list only has to contain the one
  // for day 41.
  await expect
    .poll(async () => (await server.calls(endpoint)).slice(5).map(({ body }) => body))
    .toContainEqual({ user_key, from_day: 41, to_day: 41 });
});

test('a programme’s page tells of its activities, and resumes a paused pregnancy at the third try', async ({
  page,
  server,
}) => {
  // She is a planner now, but her other programme, the pregnancy, is on pause, so the page offers
  // to resume it.
  const oppositeStatusDetail = { user_type: 'pregnant', is_app_stop: 'Pause' };
  await signedIn(page, server, { type: 'planner', day: 12, info: { oppositeStatusDetail } });
  await opened(page, 'Programs');
  await page.getByRole('button', { name: 'Explore' }).nth(1).click();
  await button(page, 'See the activities').click();
  await expect(heading(page, '12 Activities')).toBeVisible();
  await button(page, 'Close').last().click();

  await button(page, 'Resume app').click();
  await button(page, 'Yes').click();
  await button(page, 'Previous month').click();
  await button(page, /\b10\b/).click();
  // Resuming takes two requests, first the date and then the end of the pause. The first try fails
  // at the date, the second at the pause, and the third gets through both.
  await server.nextAnswer('change_lmp_date_api', { status: 400, message: 'Not this day' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not this day')).toBeVisible();
  await server.nextAnswer('pause_app_api', { status: 400, message: 'Still paused' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Still paused')).toBeVisible();
  await server.nextAnswer('pause_app_api', { merge: { message: 'Welcome back' }, delay: 2000 });
  await button(page, 'Submit').click();
  await goesOn(page, 'See the activities');
  await expect(page.getByText('Welcome back', { exact: true })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Programs' })).toBeVisible();
  // Each try sends the date again, also after the server had taken it, so there are three calls
  // with the same day.
  const sent = (await server.calls('change_lmp_date_api')).map(({ body }) => body);
  expect(sent).toMatchObject(
    Array(3).fill({ lmp_date: expect.stringMatching(/-10$/), user_type: 'pregnant' }),
  );
});

test('the choice of a workshop stays until she has her seat', async ({ page, server }) => {
  await signedIn(page, server);
  await openHome(page);
  await openRoute(page, 'IntermidiateOptionScreen', { filteredEvents: [{ event_key: 'w7', is_notify: 0 }] });
  // While the booking is refused, nothing may be noted on the phone, or the choice would count as
  // made without a seat.
  await server.nextAnswer('bookseatapi', { status: 400, message: 'All seats are taken' });
  await button(page, 'Book').click();
  await expect(page.getByText('All seats are taken')).toBeVisible();
  expect(await stored(page, 'intermidiate_option')).toBeFalsy();
  // Here the whole answer is only a status, without a message or data, and that has to be enough
  // for a booking.
  await server.nextAnswer('bookseatapi', { body: { status: 200 } });
  await button(page, 'Book').click();
  await expect(button(page, 'Skip for now')).toBeHidden();
  expect(await stored(page, 'intermidiate_option')).toBe('yes');
  const sent = (await server.calls('bookseatapi')).map(({ body }) => body);
  // Both tries send just the key of the event; `is_notify` from the route's parameters stays out
  // of the request.
  expect(sent).toEqual(Array(2).fill({ event_key: 'w7' }));
});
