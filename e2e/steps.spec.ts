/*
 * Tests walking with simulated motion on a clock that the tests control: the step counter with its
 * goal, history and reminder, then the tools reachable from a development page. `openSteps`
 * installs the clock before the page loads, `holdTime` stops it, and `walk` feeds in acceleration
 * samples while moving it on, so counts and timers come out exact. Answers are prepared on the
 * test server before the press that asks for them, and its record of calls shows what was really
 * sent. Failures get as much room as successes: steps must survive a refused save and must not be
 * saved twice.
 */
import type { Locator, Page, Route } from '@playwright/test';

import { button, comes, expect, openRoute, pendingReminders, signedIn, storeBefore, test } from './support';

/**
 * The whole reading is the text of this one element, such as '5/200 Steps', so the count and the
 * goal are checked together.
 */
const count = (page: Page) => page.getByRole('progressbar', { name: 'Steps' });
/**
 * Gives null for a key that is not there, which some tests rely on to show that a value has been
 * removed.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/** Today, as the server knows it. */
const today = new Intl.DateTimeFormat('en-CA', { timeZone: 'Asia/Kolkata' }).format();
/**
 * The fixed offset ties the time to the server's day wherever the tests run: '09:00' is 03:30 UTC.
 * Without it the runner's own zone would decide, and `today` could belong to another day.
 */
const at = (time: string) => new Date(`${today}T${time}+05:30`);

/**
 * Sign-in and stored values have to be in place before this is called, because it loads the page.
 * The clock goes in first so that the app's timers are under control from the beginning.
 */
async function openSteps(page: Page) {
  await page.clock.install({ time: at('09:00') });
  await page.goto('/');
  await comes(page, () => expect(button(page, 'Smart Tools')).toBeVisible({ timeout: 100 }));
  await button(page, 'Smart Tools').click();
  await page.clock.runFor(1000);
  // A press counts only once the page has stopped scrolling to the tools.
  await comes(page, async () => {
    // The press is made only while the tool's button is on screen. Once the step screen has
    // opened, another pass skips it and just checks for the count.
    if (await button(page, 'Steps').isVisible()) await button(page, 'Steps').click({ timeout: 2000 });
    await page.clock.runFor(1000);
    await expect(count(page)).toBeVisible({ timeout: 2000 });
  });
}

/** From here on only the test passes time. */
const holdTime = (page: Page) => page.clock.pauseAt(at('10:00'));

/**
 * One stride in strengths above gravity. Eight samples of 100 ms make 0.8 s a step, or 75 steps a
 * minute, at an easy pace.
 */
const stroll = [0, 5, 10, 15, 10, 5, 0, 0];
/**
 * Five samples make 0.5 s a step, or 120 a minute, which is fast enough to bring up the warning.
 */
const hurry = [0, 10, 15, 5, 0];

/** Strides that are felt ten times a second. */
async function walk(page: Page, steps: number, stride = stroll) {
  // Starts the samples in the page and returns the interval's id at once. The interval belongs to
  // the installed clock, so with time held no sample is felt until the clock is moved.
  const walking = await page.evaluate((strengths) => {
    let sample = 0;
    return window.setInterval(() => {
      // The index wraps round at the end of the stride, so the pattern repeats for each step. All
      // the force lies on one axis, with gravity's 9.81 included as a phone at rest would report
      // it.
      const accelerationIncludingGravity = { x: 0, y: 0, z: 9.81 + strengths[sample++ % strengths.length]! };
      window.dispatchEvent(new DeviceMotionEvent('devicemotion', { accelerationIncludingGravity }));
    }, 100);
  }, stride);
  // Five strolling steps take 5 × 8 × 100 = 4000 ms and give 40 samples. Timers in the app move on
  // by the same time.
  await page.clock.runFor(steps * stride.length * 100);
  // Without this the samples of an earlier walk would mix with those of the next and spoil the
  // strides.
  await page.evaluate((id) => window.clearInterval(id), walking);
}

test('a walk is counted, timed, paused and kept; the history shows it', async ({ page, server }) => {
  // Replaces the wake lock before the app loads. Each request adds one and each release takes one
  // away, so the stored number tells how many locks are held.
  await page.addInitScript(() => {
    const hold = (change: number) => (sessionStorage.awake = Number(sessionStorage.awake ?? 0) + change);
    const request = async () => {
      hold(1);
      return { release: () => hold(-1) };
    };
    // The browser's own `wakeLock` has no setter, so a plain assignment would not replace it.
    Object.defineProperty(navigator, 'wakeLock', { value: { request } });
  });
  // Yields NaN if no lock was ever requested, so the checks for 1 and 0 both fail in that case.
  const keptAwake = () => page.evaluate(() => Number(sessionStorage.awake));
  await signedIn(page, server);
  await openSteps(page);
  await holdTime(page);
  // These steps come before Start and must not count, though the sensor reports them.
  await walk(page, 2);
  await expect(count(page)).toContainText('0/200 Steps');

  await button(page, 'Start').click();
  await walk(page, 5);
  await expect(count(page)).toContainText('5/200 Steps');
  // Five steps of 0.8 s make four seconds.
  await expect(page.getByRole('timer')).toHaveText('00:00:04');
  expect(await keptAwake()).toBe(1);
  // The phone sleeps: no timer runs, but she walks on.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 600_000);
  await page.clock.runFor(1000);
  await expect(page.getByRole('timer')).toHaveText('00:10:05');

  await button(page, 'Pause').click();
  await walk(page, 2);
  await expect(count(page)).toContainText('5/200 Steps');
  // Pausing has to give the lock back, or the screen would stay lit for nothing.
  expect(await keptAwake()).toBe(0);
  await expect(page.getByRole('timer')).toHaveText('00:10:05');

  // She leaves the screen and comes back to her walk.
  await button(page, 'Back').click();
  await page.clock.runFor(1000);
  await button(page, 'Steps').click();
  await page.clock.runFor(1000);
  await button(page, 'Resume').click();
  await walk(page, 1);
  // The last step adds 0.8 s, and 605.8 s still reads 00:10:05. The 1.6 s walked during the pause
  // and the two seconds around leaving the screen must stay out.
  await expect(page.getByRole('timer')).toHaveText('00:10:05');
  // The refusal comes in the answer's own status. After it the six steps have to remain, so that
  // Stop can be pressed again.
  await server.nextAnswer('save_user_step_count_api', { status: 500, message: 'Out of order' });
  await button(page, 'Stop').click();
  await expect(page.getByText('Out of order')).toBeVisible();
  await expect(count(page)).toContainText('6/200 Steps');
  // A status of 201 has to be taken as success too.
  await server.nextAnswer('save_user_step_count_api', { merge: { status: 201 } });
  await button(page, 'Stop').click();
  await expect(button(page, 'Start')).toBeVisible();
  await expect(count(page)).toContainText('0/200 Steps');
  expect(await stored(page, 'timer')).toBeNull();
  const sent = { body: { steps: 6, kims: '0.00', calorie: 0 } };
  // Both tries carry the same whole walk: the failed one has taken nothing away. The distance is
  // text with two decimals, while the calories are a number.
  expect(await server.calls('save_user_step_count_api')).toMatchObject([sent, sent]);
  await expect(page.getByText('Step : 6')).toBeVisible();
  expect((await server.calls('step_counter_info_api_v7')).at(-1)?.body).toEqual({ current_trimesters: 0 });

  // This time the request itself fails, and the total must read as a dash and not as zero, which
  // would look like a day without steps.
  await server.nextAnswer('step_counter_report_api', { http: 500 });
  await button(page, 'View all').click();
  await page.clock.runFor(1000);
  await expect(page.getByText('Total Steps : –')).toBeVisible();
  // An answer whose status is null still holds usable data, so the total has to appear.
  await server.nextAnswer('step_counter_report_api', { merge: { status: null } });
  await button(page, 'Try Again').click();
  await expect(page.getByText('Total Steps : 6')).toBeVisible();
  await page.getByRole('radio', { name: 'Custom' }).click();
  await expect(page.getByText('Data Not Available')).toBeVisible();
  await page.getByLabel('End Date').fill(today);
  await page.getByLabel('Start Date').fill(today);
  // Dropping the century and turning the parts round makes DD/MM/YY out of YYYY-MM-DD, as the
  // heading writes it.
  const shown = today.slice(2).split('-').reverse().join('/');
  await expect(page.getByRole('heading', { name: `Filtered Data : ( ${shown} to ${shown} )` })).toBeVisible();
  await expect(page.getByText('Total Steps : 6')).toBeVisible();
});

test('at her goal she is congratulated, the walk is kept, and the count begins anew', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  // Two steps short of the goal, so that a short walk reaches it. It has to be stored before the
  // page is opened.
  await storeBefore(page, { steps: '198' });
  await openSteps(page);
  await expect(count(page)).toContainText('198/200 Steps');
  await holdTime(page);
  await button(page, 'Start').click();
  await walk(page, 2);

  await expect(page.getByText('You Achieve Goal')).toBeVisible();
  // No one presses Stop here: reaching the goal alone must send the walk, and just once.
  await expect.poll(async () => (await server.calls('save_user_step_count_api')).length).toBe(1);
  const [saved] = await server.calls('save_user_step_count_api');
  expect(saved?.body).toMatchObject({ steps: 200, kims: '0.13', calorie: 8 });
  await expect(count(page)).toContainText('0/200 Steps');
  // The goal message goes by itself within five seconds, while the congratulation on the screen
  // stays.
  await page.clock.runFor(5000);
  await expect(page.getByText('You Achieve Goal')).toBeHidden();
  await expect(count(page)).toContainText('0/200 Steps');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  // The walk goes on after the goal. These steps count from zero without another press on Start.
  await walk(page, 2);
  await expect(count(page)).toContainText('2/200 Steps');
});

test('steps that reach the goal stay until the server has them; a walk ends unsaved with her session', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await storeBefore(page, { steps: '199' });
  // Prepared ahead of the walk, because the save goes out by itself at step 200.
  await server.nextAnswer('save_user_step_count_api', { status: 500, message: 'Out of order' });
  await openSteps(page);
  await holdTime(page);
  await button(page, 'Start').click();
  await walk(page, 1);
  await expect(page.getByText('You Achieve Goal')).toBeVisible();
  await expect(page.getByText('Out of order')).toBeVisible();
  // The count returns to zero only after a successful save. Here it stays at 200, since clearing
  // it would lose the steps.
  await expect(count(page)).toContainText('200/200 Steps');
  await page.clock.runFor(5000);
  await expect(page.getByText('You Achieve Goal')).toBeHidden();
  // Further steps are added to the unsaved ones, giving 203, and passing the goal again must not
  // celebrate a second time.
  await walk(page, 3);
  await expect(count(page)).toContainText('203/200 Steps');
  await expect(page.getByText('You Achieve Goal')).toBeHidden();

  // The number so far is noted and not assumed, so the check at the end is only about saves sent
  // after her session ends.
  const tries = (await server.calls('save_user_step_count_api')).length;
  // This status tells the app that her session is over. It is given for several requests, so that
  // a repeated one gets the same answer.
  await server.nextAnswer('userinfo', { status: 302, times: 5 });
  await openRoute(page, 'Goodies');
  await comes(page, () => expect(button(page, 'Login')).toBeVisible({ timeout: 50 }));
  // A walk that was still running would write its time to storage again within these seconds.
  await page.clock.runFor(3000);
  // A missing key and a stored '0' both become 0, so either form of an ended walk passes.
  expect([await stored(page, 'timer'), await stored(page, 'steps')].map(Number)).toEqual([0, 0]);
  expect(await server.calls('save_user_step_count_api')).toHaveLength(tries);
});

test('she is told once that she walks too fast; a walk ends also while its goal is on its way', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await storeBefore(page, { steps: '150' });
  await openSteps(page);
  await holdTime(page);
  const warning = page.getByText("Don't walk too fast!");
  await button(page, 'Start').click();
  await walk(page, 10, hurry);
  await expect(warning).toBeVisible();
  await button(page, 'OK').click();
  // Twelve fast steps in all bring 150 to 162. The warning must not return while she keeps up the
  // same pace.
  await walk(page, 2, hurry);
  await expect(count(page)).toContainText('162/200 Steps');
  await expect(warning).toBeHidden();
  // Twenty slow steps end the fast spell, so the next hurry is a new one and warns again. The
  // count is now at 192.
  await walk(page, 20);
  await walk(page, 10, hurry);
  await expect(warning, 'after she has slowed down').toBeVisible();

  // Holds back the answer to the save that the eighth step sets off, as 192 + 8 reaches 200.
  await server.nextAnswer('save_user_step_count_api', { delay: 2000 });
  await walk(page, 8);
  await expect(page.getByText('You Achieve Goal')).toBeVisible();
  await button(page, 'Close').click();
  await page.clock.runFor(5000);
  await walk(page, 2);
  // The server takes these, too, but its answer is lost.
  const lose = (route: Route) => route.fetch().then(() => route.abort());
  // Only the first request loses its answer; the second press on Stop gets through.
  await page.route(/save_user_step_count_api/, lose, { times: 1 });
  await button(page, 'Stop').click();
  await expect(page.getByText(/^Could not connect/)).toBeVisible();
  await button(page, 'Stop').click();
  await expect(button(page, 'Start')).toBeVisible();
  // The lists must agree in length as well. The two steps appear once, although Stop was pressed
  // twice, so the lost answer has not led to a double entry.
  const sent = [200, 2].map((steps) => ({ body: { steps } }));
  expect(await server.calls('save_user_step_count_api')).toMatchObject(sent);
});

/**
 * Loads the development page anew each time, so calling it a second time in a test shows what
 * outlasts a reload. `ready` is something that is visible only once the chosen tool is open.
 */
async function openUnconnected(page: Page, title: string, ready: Locator) {
  await page.goto('/dev/unconnected');
  await button(page, title).click();
  await expect(ready).toBeVisible();
}

test('the step count tool keeps the steps of a day, and celebrates the one that passes her goal', async ({
  page,
  server,
  context,
}) => {
  await context.grantPermissions(['notifications']);
  await signedIn(page, server);
  // The beginning of the count, in whole seconds and as text. Eight o'clock lies on the same day
  // as the test's nine, so the 18 stored steps still hold.
  const beganAt = String(at('08:00').getTime() / 1000);
  await storeBefore(page, { STEP_GOAL: '40', STEP_COMPLETED: '18', STEP_RESET_TOKEN: beganAt });
  await page.clock.install({ time: at('09:00') });
  await openUnconnected(page, 'Step count tool', button(page, 'Start'));
  const steps = page.getByRole('group', { name: 'Steps' });
  const reached = page.getByText('You have reached your goal');
  const notified = () =>
    page.evaluate(async () =>
      (await (await navigator.serviceWorker.ready).getNotifications()).map(({ body }) => body),
    );

  await holdTime(page);
  // Two presses bring the goal from 40 down to 20, the number the notification names later.
  await button(page, 'Fewer steps').click({ clickCount: 2 });
  await button(page, 'Start').click();
  // 18 + 2 makes exactly 20, and that does not celebrate yet: the step that passes the goal does,
  // which is the 21st.
  await walk(page, 2);
  await expect(steps).toHaveText('Steps20');
  await expect(reached).toBeHidden();
  await walk(page, 3);
  await expect(reached).toBeVisible();
  // Steps 22 and 23 follow within the same walk, so a list of one shows that they did not notify
  // again.
  await expect.poll(notified).toEqual(['Congratulations! You have completed 20 steps.']);
  await button(page, 'Pause').click();
  await walk(page, 2);
  await expect(steps).toHaveText('Steps23');
  // Five counted steps of 0.8 s make four seconds; the two taken during the pause add neither
  // steps nor time.
  await expect(page.getByRole('timer')).toHaveText('00Min:04Sec');

  await button(page, 'Stop').click();
  // Stop ends the walk but keeps the day's steps. Only Reset brings them to zero.
  await expect(steps).toHaveText('Steps23');
  await button(page, 'Reset').click();
  await expect(steps).toHaveText('Steps0');

  await button(page, 'Start').click();
  await walk(page, 2);
  // Storage has to hold the two steps before the day changes, or the zero at the end would prove
  // nothing.
  await expect.poll(() => stored(page, 'STEP_COMPLETED')).toBe('2');
  // Exactly one day later. The clock is then let run again, as the page about to be loaded needs
  // its timers.
  await page.clock.setSystemTime(at('09:00').getTime() + 86_400_000);
  await page.clock.resume();
  await openUnconnected(page, 'Step count tool', button(page, 'Start'));
  await expect(steps).toHaveText('Steps0');
});

test('her SOS numbers are kept by the server; an alert that does not go out says so', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  const field = page.getByRole('textbox', { name: 'Enter Number' });
  await openUnconnected(page, 'SOS contacts', field);
  // The space after the name keeps out entries that merely begin with the same letters.
  const chooseIndia = async () => {
    await page.getByRole('button', { name: /^Country code/ }).click();
    await page.getByRole('textbox', { name: 'Search code' }).fill('India');
    await page.getByRole('radio', { name: /^India / }).click();
  };
  // Waits for the loading sign to go as well as for the outcome, so that the next entry does not
  // meet a form that is still busy.
  const add = async (number: string, outcome: string) => {
    await field.fill(number);
    await button(page, 'Add').click();
    await expect(page.getByText(outcome)).toBeVisible();
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden();
  };

  await expect(button(page, 'Alert')).toBeHidden();
  await add('9812345671', 'Please choose the country code');
  await chooseIndia();
  await add('98123', 'Please enter a valid phone number');
  // A refused number stays in the field, and its country code stays chosen: the next try adds it
  // without choosing again.
  await server.nextAnswer('save_sos_number_api', { status: 500, message: 'Out of order' });
  await add('9812345671', 'Out of order');
  await expect(field).toHaveValue('9812345671');
  await add('9812345671', '+91-9812345671');
  await expect(page.getByText('Out of order')).toBeHidden();
  for (const number of ['9812345672', '9812345673']) {
    await chooseIndia();
    await add(number, `+91-${number}`);
  }
  // Three numbers are the most she can keep, so the field goes away with the third.
  await expect(field).toBeHidden();
  // The code is sent without its plus sign and apart from the number, unlike the joined form on
  // the screen.
  expect((await server.calls('save_sos_number_api')).at(-1)?.body).toEqual({
    country_code: '91',
    mobile_number: '9812345673',
  });

  await server.nextAnswer('delete_sos_number_api', { status: 500, message: 'Not now' });
  await button(page, 'Delete +91-9812345672').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'Delete +91-9812345672').click();
  // Given a list, this checks number and order too: only the middle entry is gone, and the refused
  // deletion before it removed nothing.
  await expect(page.getByText(/^\+91-/)).toHaveText(['+91-9812345671', '+91-9812345673']);
  // After a reload the list can only have come from the server. The field is there again because a
  // place is free.
  await openUnconnected(page, 'SOS contacts', field);
  await expect(page.getByText(/^\+91-/)).toHaveText(['+91-9812345671', '+91-9812345673']);

  await button(page, 'Alert').click();
  await expect(page.getByText('Your SOS has not been sent: your location')).toBeVisible();
  // Without a location no alert may go out, so besides the message the server must have received
  // no call.
  expect(await server.calls('send_sos_messages_api')).toEqual([]);
});

test('the walking music goes from track to track and stops at its ends; the small widgets answer a press', async ({
  page,
}) => {
  // Hidden copies of a title are left out, so that a match means the track is really on show.
  const track = (title: string) => page.getByText(title).filter({ visible: true });
  await openUnconnected(page, 'Widgets of the tools', track('Shudhdh Kalyan1'));
  // At the first track there is nothing before it, so the title stays and does not jump to the
  // last.
  await button(page, 'Previous').click();
  await expect(track('Shudhdh Kalyan1')).toBeVisible();
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, 'View all').click();
  await button(page, 'Play Yaman5').click();
  await expect(page.getByText('All Music')).toBeHidden();
  await expect(track('Yaman5')).toBeVisible();
  // Two presses move on by one track only: Yaman6 is the last, and the music does not start over.
  await button(page, 'Next').click({ clickCount: 2 });
  await expect(track('Yaman6')).toBeVisible();

  await page.getByRole('radio', { name: '22nd week' }).click();
  // The day and the word are separate pieces of text, so they read without a space here, though
  // the accessible name has one.
  await expect(page.getByRole('radio', { checked: true })).toHaveText('22ndweek');
  await button(page, 'A glass more').click();
  await expect(page.getByRole('dialog')).toContainText('Congratulations!');
});

test('she takes our goal, sets her own, and is reminded to walk today', async ({ page, server }) => {
  await signedIn(page, server);
  await openSteps(page);
  await button(page, 'Apply Recommendation').click();
  await expect(count(page)).toContainText('0/4000 Steps');
  await button(page, 'Reset Recommendation').click();
  await expect(count(page)).toContainText('0/200 Steps');

  await button(page, 'Set Goal').click();
  const goalDialog = page.getByRole('dialog', { name: 'Set Your Step Goals' });
  await goalDialog.getByRole('heading').click();
  await expect(goalDialog, 'a tap on the card keeps it').toBeVisible();
  // Pressed by position, because a click on an element would land on that element and not on the
  // empty area beside the card.
  await page.mouse.click(180, 60);
  await expect(goalDialog, 'a tap beside it closes it').toBeHidden();

  await button(page, 'Set Goal').click();
  // At 200 there is nothing to take away, so this press changes nothing and the next one adds 50,
  // giving 250. With a lower limit the two would cancel out.
  await button(page, 'Fewer steps').click();
  await button(page, 'More steps').click();
  await button(page, 'Set').click();
  await expect(count(page)).toContainText('0/250 Steps');
  expect(await stored(page, 'stepGoal')).toBe('250');

  await button(page, 'Set Reminder').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Please pick a time first')).toBeVisible();
  // The clock stands shortly after nine, so half past eight has already gone by today and is
  // refused, while 18:07 is accepted.
  await page.getByLabel('Select Time').selectOption('08:30');
  await button(page, 'Save').click();
  await expect(page.getByText('Please select a future time today')).toBeVisible();
  await page.getByLabel('Select Time').selectOption('18:07');
  await expect(page.getByText('Reminder Time: 6:07 PM')).toBeVisible();
  await button(page, 'Save').click();
  // The reminder is registered some time after Save, so it is polled. The chosen minute is kept
  // exactly, with the seconds at zero.
  await expect
    .poll(() => pendingReminders(page))
    .toMatchObject({ 'step-reminder-trigger': { at: '18:07:00', body: 'Time to go for a walk' } });
});
