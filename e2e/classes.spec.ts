/*
 * Follows live yoga classes, weekly expert classes, recordings and the choice of a batch, in a
 * browser whose clock starts on a fixed evening so that countdowns and join buttons can be
 * foretold. The tests sign in, queue server answers, open a page, act, and compare what the page
 * shows with the calls the server received. A queued answer must be in place before the request it
 * is meant for, and the clock before the first navigation. `yogaList` is shared between tests, and
 * the first one writes a link into it.
 */
import type { Page } from '@playwright/test';

import {
  button,
  buttons,
  comes,
  everything,
  expect,
  openRoute,
  press,
  pressBack,
  pressWhileAway,
  reports,
  sees,
  signedIn,
  storeBefore,
  test,
} from './support';
import type { YogaClassItem } from '../src/domain/records/classes';

/** Forty minutes before the yoga class at half past six. */
const now = new Date('2026-02-15T17:50:00+05:30');
/**
 * Spread into the classes that do take place; the entries of `yogaList` without it are days off.
 */
const held = { is_holiday: 0, is_day_holiday: 0 };
/**
 * Three cases in one list: a class today whose link has blanks around it, a holiday with a reason,
 * and a day off that the page shows as the weekly break.
 */
const yogaList: YogaClassItem[] = [
  {
    ...held,
    class_key: 'a',
    starttime: '2026-02-15 18:30:00',
    link: ' /joined/yoga ',
    teacher_name: 'Kavita',
  },
  { class_key: 'b', starttime: '2026-02-16 07:00:00', is_holiday: 1, holiday_tag: 'Festival' },
  { class_key: 'c', starttime: '2026-02-17 07:00:00', is_holiday: 1, is_day_holiday: 1 },
];

/** Opens a route over the home screen, which has loaded her classes by then. */
const opens = (page: Page, screen: string, params?: object) =>
  openRoute(page, 'DashboardNavigatorNew', { screen, params });

/**
 * Waits for the home screen's own content, which must be there before `opens` puts a route over
 * it.
 */
const home = async (page: Page) => {
  await page.goto('/');
  await sees(page, /Tap to start/);
};

// Time runs on from this moment instead of standing still, which is why the expected times below
// leave their last digits open.
test.beforeEach(({ page }) => page.clock.install({ time: now }));

test('she declares her health, waits for the yoga class and joins it; a recording stops when she leaves it', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  const { mobile_number } = await signedIn(page, server);
  // Set on the context because the class opens in a popup, which is a page of its own and would
  // not be covered by a route on `page`.
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The class' }));
  // The address of the server is known only inside a test, so the link is completed here, before
  // the list goes into the rule. The popup's address is later expected without the blanks.
  yogaList[0]!.link = ` ${baseURL}/joined/yoga `;
  await server.nextAnswer('live_class_schedule_api', {
    times: 9,
    merge: { data: { yogaClassSchedule: { yogaSchedule: [{ yogaList, user_trimester: '2' }] } } },
  });
  await page.goto('/live_yoga_class');

  const agree = button(page, 'I agree');
  // The first press is refused, and the button has to stay so that the second press can succeed.
  await server.nextAnswer('updateprofile', { status: 400, message: 'Not now' });
  await press(page, agree);
  await sees(page, 'Not now');
  await press(page, agree);
  await comes(page, () => expect(agree).toBeHidden({ timeout: 100 }));
  // The last call is the accepted one. The pattern for the time allows 17:50 to 17:59, as the
  // clock has been running since 17:50.
  expect((await server.calls('updateprofile')).at(-1)?.body).toMatchObject({
    full_name: '',
    is_declaration_accept: 1,
    declaration_accept_details: {
      full_name: 'Asha Patel',
      email: 'asha@tavomi.example',
      mobile_number: Number(mobile_number),
      today_datetime: expect.stringMatching(/^2026-02-15 17:5\d:\d\d$/),
    },
  });

  await button(page, 'Back').last().click();
  // Another route to the same classes, opened after she has agreed, must not ask for the
  // declaration again.
  await opens(page, 'LiveDailyYoga');
  // The class begins at 18:30, forty minutes after the start of the clock, yet 20 to 29 minutes
  // are expected here. The countdown therefore runs to a moment before the class, not to its
  // beginning.
  await sees(page, /Live in 0 day : 0 hours : 2\d min : \d+ sec/);
  await expect(agree, 'once is enough').toBeHidden();
  const views = (await reports(page)).map(({ name }) => name);
  expect(views).toEqual(
    expect.arrayContaining([expect.stringMatching(/^weekly_class/), expect.stringMatching(/^live_yoga/)]),
  );
  await expect(page.getByText('yoga for trimester two')).toHaveCount(2);
  await expect(page.getByText('Reason for holiday : Festival')).toBeVisible();
  await expect(page.getByRole('group', { name: 'Weekly Break' })).toContainText('17/02/2026');

  await button(page, 'How to attend the class?').click();
  await button(page, 'Watch Video').click();
  const howTo = page.getByRole('dialog');
  await expect(howTo.locator('video')).toHaveAttribute('src', /before-the-class/);
  await expect(howTo.getByRole('heading')).toHaveCount(0);
  await howTo.getByRole('button', { name: 'Close' }).click();
  await comes(page, () => expect(page.locator('video')).toHaveCount(0, { timeout: 100 }));

  // Brings the clock to about 18:15, when the class has not begun but can already be joined.
  await page.clock.fastForward('25:00');
  // Listening starts before the press and is awaited after it, because the popup could open before
  // a later listener is in place.
  const meeting = page.waitForEvent('popup');
  await press(page, button(page, 'Click to Join'));
  expect((await meeting).url()).toBe(`${baseURL}/joined/yoga`);

  await page.getByRole('tab', { name: 'Recording' }).click();
  const recordings = buttons(page, /Kavita Joshi|Farhan Shaikh/);
  await comes(page, () => expect(recordings).toHaveCount(3, { timeout: 100 }));
  // Two pieces of words in mixed case narrow three recordings down to one, so the search must
  // ignore case and accept parts of words, such as "far" for Farhan.
  await page.getByPlaceholder('Search').fill('BACK far');
  await expect(recordings).toHaveCount(1);
  await recordings.click();
  await expect(page.locator('video')).toBeVisible();
  // Leaving the tab has to remove the player itself, or the recording would be heard on under the
  // schedule.
  await page.getByRole('tab', { name: 'Yoga Schedule' }).click();
  await comes(page, () => expect(page.locator('video')).toHaveCount(0, { timeout: 100 }));
});

test('she asks a yoga teacher, with a picture, and writes on under her question', async ({
  page,
  server,
}) => {
  const { token, user_key } = await signedIn(page, server, { day: 57 });
  await server.nextAnswer('live_class_schedule_api', {
    times: 9,
    merge: { data: { yogaClassSchedule: { declaration: '' } } },
  });
  await page.goto('/live_yoga_class');
  await press(page, button(page, 'Ask the yoga teachers'));
  await press(page, button(page, 'Write your question'));
  // Compared as text, so the order token, current_day, user_key matters as well as the values.
  expect(await everything(page), 'who asks').toContain(JSON.stringify({ token, current_day: 57, user_key }));
  // This press has no instructor to send and must stay on the page: the count of two calls further
  // down leaves no room for it.
  await press(page, button(page, 'Post'));
  await sees(page, 'Please select instructor first');
  await press(page, button(page, 'Select yoga instructor'));
  await press(page, page.getByRole('radio', { name: 'Farhan Shaikh' }));
  await page.getByPlaceholder('Add Question...').fill('May I do headstands?');
  const chooser = page.waitForEvent('filechooser');
  await press(page, button(page, /Choose Image/));
  await (await chooser).setFiles({ name: 'pose.png', mimeType: 'image/png', buffer: Buffer.from('a pose') });
  await sees(page, 'pose.png');
  await expect(page.getByText('Remove')).toBeVisible();
  // Refuses one post, after which the question, the teacher and the picture must still be there
  // for the next press.
  await server.nextAnswer('post_yoga_question', { status: 400, message: 'Not now' });
  await press(page, button(page, 'Post'));
  await sees(page, 'Not now');
  const asked = async () => (await server.calls('post_yoga_question')).map(({ body }) => body);
  // Stops the page's clock, so that a close which waits for a timer cannot come before the second
  // press. The clock can only be paused at a later time, hence one second ahead of the page's own.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await button(page, 'Post').click();
  await expect.poll(asked).toHaveLength(2);
  // The page is still there, and a second press asks nothing.
  await button(page, 'Post').click();
  // Lets the waiting timer run, so that the page can close and the tabs can be reached.
  await page.clock.resume();

  await press(page, page.getByRole('tab', { name: 'Asked By Me' }));
  await press(page, button(page, /\(privately\).*Q : May I do headstands\?.*REPLY/));
  const question = {
    teacher_key: 'teacher_2',
    yoga_question: 'May I do headstands?',
    is_public: '0',
    media_file: expect.stringContaining('uploads'),
  };
  // Exactly two equal bodies: the refused post and the accepted one. The press without a teacher
  // and the press on the stopped clock have sent nothing, and the refusal has lost nothing of the
  // question.
  expect(await asked()).toEqual([question, question]);
  await sees(page, 'No comments found');
  await page.getByPlaceholder('Enter your comment').fill('I am in week 12');
  // The text is typed once and sent twice, so a refusal must leave it in the field; only success
  // may empty it.
  await server.nextAnswer('add_yoga_question_comment', { status: 400, message: 'Not yet' });
  await press(page, button(page, 'Send'));
  await sees(page, 'Not yet');
  await press(page, button(page, 'Send'));
  await sees(page, 'Asha Patel (You)');
  await expect(page.getByText('I am in week 12')).toBeVisible();
  await expect(page.getByPlaceholder('Enter your comment')).toHaveValue('');

  // Under another member's question nobody is "You", and what the server leaves out is not printed.
  await server.nextAnswer('list_yoga_question_comment', {
    body: {
      status: 200,
      question_detail: { user_key: 'another' },
      data: [
        { full_name: 'Pooja Nair', comments: 'Thank you' },
        { full_name: null, createdAt: null, comments: 'Noted' },
      ],
    },
  });
  await opens(page, 'ViewCommunityQuetionDetail', { question_key: 'hers' });
  await sees(page, /^Pooja Nair$/);
  // The wait for Pooja Nair comes first, because a count of zero would also hold on a page that
  // has loaded nothing. The second comment, with null for its name and its date, is the one that
  // could print such words.
  await expect(page.getByText(/\(You\)|null|Invalid Date/).filter({ visible: true })).toHaveCount(0);
});

test('who has no batch can choose the only one there is', async ({ page, server }) => {
  // These times return in the label of the batch: "Morning" with 07:00 AM and 07:45 AM is shown as
  // "MORNING (07:00 AM - 07:45 AM)".
  const classes = [{ id: 1, start_time: '07:00 AM', end_time: '07:45 AM', day_name: 'Monday' }];
  await signedIn(page, server, { onboarded: false });
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { yogaBatchDetails: [] } } });
  await server.nextAnswer('get_schedule_batch', {
    times: 9,
    body: {
      status: 200,
      data: {
        yoga_schedule: [{ id: 1, key: 'yoga_morning', batch_name: 'Morning', yogaList: classes }],
        weekly_class_schedule: [{ id: 2, key: 'weekly_none', batch_name: 'Still empty', scheduleList: [] }],
      },
    },
  });
  await page.goto('/');
  const batch = page.getByRole('radio', { name: 'MORNING (07:00 AM - 07:45 AM)' });
  await comes(page, () => expect(batch).toBeVisible({ timeout: 100 }));
  // Even a single batch is not chosen for her, so submitting at once must ask her to choose.
  await press(page, button(page, 'Submit'));
  await sees(page, 'please select yoga batch first.');
  // The only weekly batch has no classes in its list, so its whole section is left out.
  await expect(page.getByText('Weekly Expert Session')).toHaveCount(0);
  await batch.click();
  // Holds back the delayed closing of the page, which gives the test time to open another route
  // over it.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await button(page, 'Submit').click();
  await expect
    .poll(() => server.calls('change_batch'))
    .toMatchObject([{ body: { yoga_batch_key: 'yoga_morning', weekly_batch_key: '' } }]);

  // The page closes a moment later, also from under another one that she has opened by then.
  await opens(page, 'IntroductionScreen');
  await page.clock.resume();
  await comes(page, () => expect(batch).toHaveCount(0, { timeout: 100 }));
  // Back from the upper page must lead straight to the home screen, as the batch page beneath it
  // has gone in the meantime.
  await button(page, 'Back').click();
  await sees(page, /Tap to start/);
});

test('the server hears how long she has watched a recorded workshop', async ({ page, server, baseURL }) => {
  await signedIn(page, server);
  const data = { type: 'recorded_join_free', event_link: `${baseURL}/videos/workshop.mp4` };
  // Starts the app as if she had pressed the notification of a recorded workshop, which leads
  // directly to the player.
  await storeBefore(page, { notifee_initial_notification: JSON.stringify({ id: '1', data }) });
  await page.goto('/');
  await comes(page, () => expect(page.locator('video')).toBeVisible({ timeout: 100 }));
  // Its reminder opens no second player, which would be heard beside the first.
  await pressWhileAway(page, data);
  // That something does not appear can only be seen by waiting, so a second player gets one real
  // second to show up.
  await page.waitForTimeout(1000);
  await expect(page.locator('video')).toHaveCount(1);
  // Only the clock moves, not the video, so the time reported is the time spent on the page. A
  // jump of an hour and two minutes has to arrive as 01:02 with a few seconds of running time.
  await page.clock.fastForward('01:02:00');
  await press(page, button(page, 'Back'));
  // The time is sent when she leaves the page, so the call is looked for only after Back.
  await comes(page, async () => expect(await server.calls('track_recorded_event')).toHaveLength(1));
  expect((await server.calls('track_recorded_event'))[0]?.body).toEqual({
    watched_time: expect.stringMatching(/^01:02:\d\d$/),
  });
});

const weeklyClass = {
  class_key: 'sleep',
  class_status: 'Active',
  description: 'Sleeping well',
  start_date: '2026-02-15 18:30:00',
  endtime: '2026-02-15 19:30:00',
  material: 'A cushion',
};
/**
 * Gives the whole answer instead of merging into the usual one, so no yoga schedule comes with it.
 * The `categoryKey` is what the Recording tab later sends as `sessions_category_key`.
 */
const weeklySchedule = (scheduleList: object[]) => ({
  times: 9,
  body: {
    status: 200,
    data: {
      weeklyExpertClassSchedule: { weeklyExpertClass: [{ scheduleList }], categoryKey: 'sessions_weekly' },
    },
  },
});

test('she chooses her weekly batch, waits for the expert class and joins it; once over, it leaves the list', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The class' }));
  const linkes = `${baseURL}/joined/weekly`;
  const next = { ...weeklyClass, description: 'Eating well', start_date: '2026-02-18 18:30:00', endtime: '' };
  await signedIn(page, server);
  await server.nextAnswer('live_class_schedule_api', weeklySchedule([{ ...weeklyClass, linkes }, next]));
  // With 0 here she has no weekly batch yet, which makes the page offer the choice before the
  // classes.
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { weekly_class_batch_schedul: 0 } } });
  await page.goto('/weekly_yoga_class');

  await press(
    page,
    page.getByRole('group', { name: 'Weekly Expert Session' }).getByRole('radio', { checked: false }).first(),
  );
  await expect(page.getByRole('group', { name: 'Daily Live Yoga Class' })).toHaveCount(0);
  // Takes away the `userinfo` rule, so that after the submit she is no longer reported as being
  // without a weekly batch. It clears the class schedule as well, which is why that rule is queued
  // a second time.
  await server.usualAnswers();
  await server.nextAnswer('live_class_schedule_api', weeklySchedule([{ ...weeklyClass, linkes }, next]));
  await button(page, 'Submit').click();
  await sees(page, /Live in 0 day : 0 hours : 2\d min/);
  expect((await server.calls('change_batch')).map(({ body }) => body)).toMatchObject([
    { yoga_batch_key: '', weekly_batch_key: expect.stringMatching(/^weekly_/) },
  ]);

  await page.clock.fastForward('25:00');
  const meeting = page.waitForEvent('popup');
  await press(page, button(page, 'Click to Join'));
  expect((await meeting).url()).toBe(linkes);
  // From 17:50 the clock has now moved 25 and then 76 minutes, to about 19:31, just past the end
  // of the first class at 19:30. The next one, on the 18th at 18:30, is then two days and some 23
  // hours away, hence "2 day".
  await page.clock.fastForward('01:16:00');
  await expect(page.getByRole('group', { name: 'Eating well' })).toContainText('Live in 2 day');
  await expect(page.getByRole('group', { name: 'Sleeping well' })).toHaveCount(0);
});

test('the recordings are there while no class is, also when the server refuses the list', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await server.nextAnswer('live_class_schedule_api', weeklySchedule([]));
  // The list is refused, but the answer still names its category, and that is all the recordings
  // need.
  await server.nextAnswer('live_yoga_api', { body: { status: 400, categoryKey: 'sessions_yoga' } });
  // `Object` turns a missing body into an empty object, so such a call shows up as undefined in
  // the list instead of throwing.
  const asked = async () =>
    (await server.calls('sessiosndetailapi')).map(({ body }) => Object(body).sessions_category_key);
  await page.goto('/weekly_yoga_class');
  await press(page, page.getByRole('tab', { name: 'Recording' }));
  await comes(page, async () => expect(await asked()).toEqual(['sessions_weekly']));

  await opens(page, 'TabStackLiveYoga');
  await comes(page, () => expect(button(page, 'Try Again')).toBeVisible({ timeout: 100 }));
  await press(page, page.getByRole('tab', { name: 'Recording' }));
  // The list of calls grows over the whole test, so this also shows that the weekly recordings
  // were not asked for a second time.
  await comes(page, async () => expect(await asked()).toEqual(['sessions_weekly', 'sessions_yoga']));
  await page.goBack();
  // Going back undoes the change of tab and stays on the same page.
  await expect(page.getByRole('tab', { name: 'Yoga schedule' })).toHaveAttribute('aria-selected', 'true');
});

test('a recording without a link tells her that her course is paused', async ({ page, server }) => {
  await signedIn(page, server);
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { is_app_stop: 'Pause' } } });
  // The recording has a key and a title but no link, so pressing it must bring the message instead
  // of a player.
  await server.nextAnswer('sessiosndetailapi', {
    body: { status: 200, data: [{ key: 1, title: 'Locked' }] },
  });
  await home(page);
  await opens(page, 'WeeklyExpertSession');
  await press(page, page.getByRole('tab', { name: 'Recording' }));
  await press(page, button(page, 'Locked'));
  await sees(page, /^Your app has been paused/);
});

test('each class route shows what is its own', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 12 });
  // Added to each class so that the routes can be told apart: one of them shows this title, while
  // another shows a fixed one in its place.
  const teacher = { designation: 'Her own title' };
  await server.nextAnswer('live_yoga_api', {
    times: 9,
    body: {
      status: 200,
      data: [{ yogaList: yogaList.map((item) => ({ ...item, ...teacher })), user_trimester: 1 }],
    },
  });
  await server.nextAnswer('Weekly_expertclass_api', {
    times: 9,
    body: { status: 200, data: [{ scheduleList: [weeklyClass] }] },
  });
  await home(page);

  // Anchored at the first number, so the "Live in 0 day" form of the other pages does not match.
  const countdown = /^0 day : 0 hours : \d+ min : \d+ sec/;
  const neither = ['How to attend', 'Class schedule', 'yoga for planner', 'Reason for holiday'];
  // What a route lacks matters as much as what it shows, because the four pages are alike and
  // could easily be given each other's parts.
  const routes: [route: string, shows: string[], lacks: string[], hasChat: boolean][] = [
    ['TabStackLiveYoga', ['yoga for trimester one', 'Her own title'], ['Important Note'], true],
    ['LiveYogaClassScreen', ['Important Note', 'Pre and Postnatal Yoga Expert'], ['Her own title'], false],
    ['TabStackWeeklyClass', ['Material : A cushion'], ['Important Note'], false],
    ['WeeklyLiveClassScreen', ['Important Note', 'Sleeping well'], ['Material :'], false],
  ];
  // Hidden matches are left out, since other screens can still be in the document while a route is
  // open over them.
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  for (const [route, shows, lacks, hasChat] of routes) {
    await test.step(route, async () => {
      await opens(page, route);
      for (const text of [...shows, countdown])
        await comes(page, () => expect(shown(text).first()).toBeVisible({ timeout: 100 }));
      // Runs after the expected texts have appeared, so a count of zero cannot come from a page
      // that is still loading.
      for (const text of [...neither, ...lacks]) await expect(shown(new RegExp(text))).toHaveCount(0);
      await expect(button(page, 'Ask the yoga teachers')).toHaveCount(hasChat ? 1 : 0);
      // The tabs have no header.
      await (route.startsWith('TabStack') ? pressBack(page) : button(page, 'Back').click());
    });
  }

  await opens(page, 'ScheduleBatchListingScreen', { from_screen: 'dashboard_on_start', isShow: 'all' });
  await press(page, buttons(page, 'view schedule').first());
  await sees(page, /^Start on Monday, \d\d:\d\d [AP]M to /);
  // Opened with these parameters the page offers no way back, unlike the batch page she reaches
  // from the menu.
  await expect(button(page, 'Back')).toHaveCount(0);
});

test('from the menu she changes her batch, by a tap anywhere on its card, and stays', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await home(page);
  await press(page, button(page, /menu/i));
  await press(page, page.getByText('Change batch schedule').last());
  const yoga = page.getByRole('group', { name: 'Daily Live Yoga Class' });
  const other = yoga.getByRole('radio').last();
  await comes(page, () => expect(other).toBeVisible({ timeout: 100 }));
  // The chosen radio has to be one she does not have yet, or the tap below would prove nothing.
  await expect(other).not.toBeChecked();
  // Submitting without a change is answered on the page. It sends nothing, otherwise the accepted
  // call further down would not be at index 1.
  await button(page, 'Submit').click();
  await sees(page, 'please select batch first.');

  // Beside the button that unfolds its classes.
  const { x, y, width, height } = (await other.boundingBox())!;
  // Ten pixels inside the right edge and twenty below the bottom of the radio: a point that
  // belongs to the card but not to the radio.
  await page.mouse.click(x + width - 10, y + height + 20);
  await expect(other).toBeChecked();
  await server.nextAnswer('change_batch', { status: 400, message: 'Not now' });
  await button(page, 'Submit').click();
  await sees(page, 'Not now');
  await button(page, 'Submit').click();
  await sees(page, 'Your batch is changed');
  expect((await server.calls('change_batch'))[1]?.body).toMatchObject({
    yoga_batch_key: 'yoga_evening',
    weekly_batch_key: '',
  });
  await expect(other).toBeChecked();
  await expect(yoga.getByRole('radio', { checked: true })).toHaveCount(1);
});

test('a load that fails says so, and asking again brings the page; no batch to choose is no failure', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await home(page);
  const noData = { body: { status: 200 } };
  const recordedEvent = { event_key: 'recorded' };
  // The last entry of each row is used twice: it must be absent while the load has failed and
  // present after Try Again.
  const pages = [
    ['ChnageBatch', {}, 'get_schedule_batch', noData, 'Submit'],
    ['WeeklyLiveClassScreen', {}, 'Weekly_expertclass_api', { body: '<html>' }, 'Important Note'],
    [
      'BookRequestedRecording',
      { recordedEvent, user_lang: 'english' },
      'get_event_slot',
      { status: 400 },
      'AVAILABLE SLOT',
    ],
    ['BookWorkshopNew', {}, 'live_class_schedule_api', { http: 500 }, 'Slot 1'],
    ['EventDetailScreen', { event_key: 'workshop_calm' }, 'live_class_schedule_api', noData, 'Book My Seat'],
  ] as const;
  // The home screen asks for the class schedule too. Its request has to be through before a rule
  // for that endpoint is queued, or it would use up the bad answer meant for the page.
  await comes(page, async () => expect(await server.calls('live_class_schedule_api')).toHaveLength(1));
  for (const [route, params, endpoint, answer, content] of pages) {
    await test.step(route, async () => {
      // Queued for a single answer, so Try Again already gets the usual one.
      await server.nextAnswer(endpoint, answer);
      await opens(page, route, params);
      await comes(page, () => expect(button(page, 'Try Again')).toBeVisible({ timeout: 100 }));
      await expect(page.getByText(content, { exact: true })).toHaveCount(0);
      await button(page, 'Try Again').click();
      await sees(page, content);
      await button(page, 'Back').click();
    });
  }
  // An empty list is a valid answer, unlike the success without data in the table above, and leads
  // to a message instead of Try Again.
  await server.nextAnswer('get_schedule_batch', { body: { status: 200, data: [] } });
  await opens(page, 'ChnageBatch');
  await sees(page, 'Data Not Available');
});

test('the yoga schedule asks for itself when the home screen could not get it, and again on another day', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The class' }));
  // Each class runs over midnight: day 15 gives a class from 23:30 on the 15th to 00:30 on the
  // 16th, with a link that ends in its day.
  const lists = (...days: number[]) => ({
    merge: {
      data: {
        yogaClassSchedule: {
          declaration: '',
          yogaSchedule: [
            {
              yogaList: days.map((day) => ({
                ...held,
                class_key: String(day),
                starttime: `2026-02-${day} 23:30:00`,
                endtime: `2026-02-${day + 1} 00:30:00`,
                link: `${baseURL}/joined/${day}`,
              })),
            },
          ],
        },
      },
    },
  });
  await signedIn(page, server);
  // The rules are used in the order they are queued. Two failures cover the home screen and the
  // page's own request, Try Again then gets the class of the 15th alone, and later requests get
  // the 17th as well.
  await server.nextAnswer('live_class_schedule_api', { http: 500, times: 2 });
  await server.nextAnswer('live_class_schedule_api', lists(15));
  await server.nextAnswer('live_class_schedule_api', { ...lists(15, 17), times: 9 });
  await page.goto('/live_yoga_class');
  await comes(page, () => expect(button(page, 'Try Again')).toBeVisible({ timeout: 100 }));
  await expect(button(page, 'Ask the yoga teachers')).toHaveCount(0);
  await button(page, 'Try Again').click();
  await sees(page, /^Live in 0 day/);

  // While the phone sleeps, no timer runs.
  const joinsAt = async (time: string) => {
    // Sets the time without firing the timers in between, as `fastForward` would do.
    await page.clock.setSystemTime(new Date(`${time}:00+05:30`));
    // The page has to look at the time again when it comes back into view, as no timer has told it
    // that hours or days have passed.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    const meeting = page.waitForEvent('popup');
    await press(page, button(page, 'Click to Join'));
    return (await meeting).url();
  };
  // 00:10 lies between 23:30 and 00:30, so the class of the day before is still the one to join.
  expect(await joinsAt('2026-02-16T00:10'), 'it runs over midnight').toBe(`${baseURL}/joined/15`);
  // Ten minutes before the class of the 17th. That class was not in the first list, so its link
  // shows that the schedule has been asked for again.
  expect(await joinsAt('2026-02-17T23:20'), 'the last one is over').toBe(`${baseURL}/joined/17`);
});

test('what nothing opens: the fixed batch picker, the three tabs of questions, the slider', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.goto('/dev/unconnected');
  await press(page, button(page, 'Yoga questions in three tabs'));
  await sees(page, 'Write your question');
  await page.getByRole('tab', { name: 'Live Yoga' }).click();
  await expect(button(page, 'Write your question')).toHaveCount(0);
  await button(page, 'Back').click();

  await press(page, button(page, 'Banner slider with events'));
  await sees(page, '05/03/2026');
  // The names are awaited in this order without any press, so the slider has to move by itself and
  // return to the first banner after the last.
  for (const banner of ['Banner 2', 'Banner 3', 'Banner 1']) await sees(page, new RegExp(`^${banner}$`));
  await button(page, 'Back').click();

  await press(page, button(page, 'Yoga batch picker'));
  const ticked = page.getByRole('radio', { checked: true });
  await press(page, buttons(page, 'View Schedule').first());
  // Unfolding the classes of a batch must not choose it; the tap on a class inside, just below,
  // does.
  await expect(ticked).toHaveCount(0);
  await page.getByText('Fitness Trainer').click();
  await expect(ticked).toHaveText(/MORNING/);
  await button(page, 'View Schedule').click();
  await expect(page.getByText('Fitness Trainer')).toHaveCount(0);
  await page.getByRole('radio', { name: 'EVENING' }).click();
  // The locator is looked up anew at each use, so after the press it means the evening batch and
  // no longer the morning one.
  await expect(ticked).toHaveText(/EVENING/);
  // A second press takes the choice back, which an ordinary radio button would not do.
  await ticked.click();
  await expect(ticked).toHaveCount(0);
  await button(page, 'Back').click();
  await sees(page, /Tap to start/);
});
