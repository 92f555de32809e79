/*
 * Follows live classes and workshops from announcement to end on the home screen and its tabs,
 * along with the announcements and banners shown beside them. The tests give the user information
 * and the class schedule fixed times around a set Sunday afternoon, then move the page's clock
 * across the moments at which something opens or ends. Joining opens a popup, so the tests collect
 * popup addresses to prove what was joined and how often. The info helper empties the lists of the
 * sample user first, which keeps other events from appearing.
 */
import { asGuest, button, comes, expect, openRoute, press, sees, signedIn, signsIn, test } from './support';
import { WORKSHOPS } from '../server/content/classes';
import { read } from '../server/content/words';
import type { UserInfo } from '../src/domain/records/user';

/** Sunday, twenty minutes before the yoga class at six. */
const now = new Date('2026-02-15T17:40:00+05:30');
const held = { is_holiday: 0, is_day_holiday: 0 };
/**
 * The full times decide when the class is live, while the short ones match the text on the card.
 * The link is relative; a test that compares a popup's address replaces it with an absolute one.
 */
const yoga = {
  ...held,
  class_key: 'yoga_18',
  starttime: '2026-02-15 18:00:00',
  endtime: '2026-02-15 18:45:00',
  start_time: '06:00 PM',
  end_time: '06:45 PM',
  link: '/joined/yoga',
};
/**
 * Starts ten minutes after now and ends at 18:30, a quarter of an hour before the yoga class does.
 * It has no link of its own; tests that join it add event_link.
 */
const workshop = {
  main_type: 'event',
  event_key: 'bonding',
  title: 'Bonding with your baby',
  start_date: '2026-02-15 17:50:00',
  end_date: '2026-02-15 18:30:00',
  event_start_time: '05:50 PM',
};

/** What her user information says, whatever the sample has. */
const info = (more: UserInfo) => ({
  times: 9,
  merge: {
    data: { eventDetail: [], liveYogaDetail: [], weeklyExpertDetail: [], inAppannouncement: [], ...more },
  },
});

test.beforeEach(async ({ page, context }) => {
  await page.clock.install({ time: now });
  // Set on the context and not on the page, because a meeting opens in a popup, which is a page of
  // its own and would miss a page's routes.
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The class' }));
});

test('a class card turns live by itself; she joins, or watches on her television', async ({
  page,
  server,
  baseURL,
}) => {
  await signedIn(page, server);
  await server.nextAnswer('userinfo', info({}));
  // A popup reports its full address, so the link must be absolute for the comparison to hold.
  const link = `${baseURL}/joined/yoga`;
  const yogaClassSchedule = { yogaSchedule: [{ yogaList: [{ ...yoga, link }] }] };
  await server.nextAnswer('live_class_schedule_api', {
    times: 9,
    body: { status: 200, data: { yogaClassSchedule } },
  });
  await page.goto('/');
  await press(page, page.getByRole('tab', { name: 'Live Classes' }));
  await sees(page, 'Next class : 15/02/2026 • 06:00 PM - 06:45 PM');
  const card = page.getByRole('group', { name: 'Daily live yoga' }).last();
  const join = card.getByRole('button', { name: 'Click here to join' });
  await expect(card.getByRole('button', { name: 'View Class Schedule' })).toBeVisible();
  await expect(join).toBeHidden();

  // From 17:40 to 17:45, a quarter of an hour before the start at 18:00: joining opens then, not
  // at the start itself.
  await page.clock.fastForward('05:00');
  await expect(card.getByText('⦿ Live at 06:00 PM')).toBeVisible();
  // Listens before the click, since the popup may open before the click has returned.
  const meeting = page.waitForEvent('popup');
  await join.click();
  expect((await meeting).url()).toBe(link);

  await card.getByRole('button', { name: 'Watch on TV/Laptop' }).click();
  await comes(page, () => expect(page.getByText(/^\d{6}$/)).toBeVisible({ timeout: 100 }));
  // The comparison is exact, so the fields that do not apply to a yoga class must still be sent,
  // as empty strings.
  expect((await server.calls('class_watch_request_api'))[0]?.body).toEqual({
    class_type: 'live_yoga',
    watch_in: 'laptop',
    requestData: { class_key: 'yoga_18', event_key: '', recoded_category: '' },
  });
  await button(page, 'Got it').click();
  await expect(page.getByText('Attend on Big Screen')).toBeHidden();
});

test('under the classes her own day is loaded anew when she comes back from an activity', async ({
  page,
  server,
}) => {
  const { user_key } = await signedIn(page, server, { day: 57 });
  await server.nextAnswer('userinfo', info({}));
  await page.goto('/');
  // Her first list of activities must have arrived before the new answer is queued, or the old one
  // would never have been on screen.
  await sees(page, /Tap to start/);
  await page.getByRole('tab', { name: 'Live Classes' }).click();
  await press(page, page.getByRole('button', { name: /^Story/ }).last());
  const done = button(page, 'Mark as done');
  await comes(page, () => expect(done).toBeVisible({ timeout: 100 }));

  // Only a new answer can tell her of this one.
  const data = [{ module_key: 'new', module_name: 'Added meanwhile', list_index: 2 }];
  await server.nextAnswer('appmoduleapi', { times: 9, body: { status: 200, data } });
  await done.click();
  // The server has to know of the finished activity before she goes back, so that the reload comes
  // after it.
  await comes(page, async () => expect(await server.calls('complete_activity')).toHaveLength(1));
  await press(page, button(page, 'Back').last());
  // The sample day has given way to the single module queued above, which shows that the list was
  // fetched again and not taken from memory.
  await sees(page, 'Activities(1)');
  await expect(page.getByRole('tab', { name: 'Live Classes' })).toHaveAttribute('aria-selected', 'true');
  // Looks at the latest call, since the first loading made one too. It must still carry her day,
  // 57.
  expect((await server.calls('appmoduleapi')).at(-1)?.body).toEqual({
    user_key,
    current_day: 57,
    response_request: '',
  });
});

test('the strip shows what is live until it ends; what she closes stays away', async ({ page, server }) => {
  await signedIn(page, server);
  await server.nextAnswer('userinfo', info({ eventDetail: [workshop], liveYogaDetail: [yoga] }));
  await page.goto('/');
  const strip = page.getByRole('region', { name: 'Live now' });
  const sessionTab = page.getByRole('tab', { name: 'Session' });
  // At 17:40 the workshop of 17:50 is already in the strip, because it too opens before its start.
  await comes(page, () => expect(strip).toContainText('Bonding with your baby', { timeout: 100 }));
  await expect(sessionTab.getByTestId('live-mark')).toBeVisible();

  // Now 17:50; the yoga class has been open since 17:45 and must have joined the strip without a
  // reload.
  await page.clock.fastForward('10:00');
  await expect(strip).toContainText('Pregnancy yoga class');
  await strip.getByRole('button', { name: 'Close' }).click();
  // Half a minute in which the strip could bring the closed workshop back, although it runs until
  // 18:30.
  await page.clock.runFor('00:30');
  await expect(strip).not.toContainText('Bonding');

  // 17:50:30 plus 56 minutes is 18:46:30, just past the end of the yoga class at 18:45, so nothing
  // is left to show.
  await page.clock.fastForward('56:00');
  await expect(strip).toBeHidden();
  await expect(sessionTab.getByTestId('live-mark')).toBeHidden();
});

// Builds a separate test for each tab, so a failure names the tab on which joining was lost.
for (const tab of ['Home', 'Programs', 'Session']) {
  test(`a guest who wants to join a workshop on "${tab}" signs in and is in it`, async ({
    page,
    server,
    baseURL,
  }) => {
    await asGuest(page, server);
    const event_link = `${baseURL}/joined/workshop`;
    await server.nextAnswer('userinfo', info({ eventDetail: [{ ...workshop, event_link }] }));
    await page.goto('/');
    await press(page, page.getByRole('tab', { name: tab }));
    await press(page, button(page, 'Join Now').last());
    // Listens before she signs in, because the meeting opens by itself afterwards. A list, unlike
    // a single awaited popup, also shows a second opening.
    const joined: string[] = [];
    page.on('popup', (popup) => joined.push(popup.url()));
    await signsIn(page);
    await comes(page, async () => expect(joined).toEqual([event_link]));
  });
}

test('live workshops stay in her language for them, whoever asks for the user information', async ({
  page,
  server,
}) => {
  // The workshop comes from the server's startsIn here and not from the constant above, so the
  // page leaves the fixed Sunday for the real time.
  await page.clock.setSystemTime(new Date());
  await signedIn(page, server, { startsIn: { workshop: 5 } });
  await page.goto('/');
  await sees(page, read(WORKSHOPS[0]!.title, 'english'));
  await openRoute(page, 'BookWorkshopNew');
  await press(page, page.getByRole('radio', { name: 'हिंदी' }));
  await press(page, button(page, 'Back').last());
  const hindi = read(WORKSHOPS[0]!.title, 'hindi');
  await comes(page, () =>
    expect(page.getByRole('region', { name: 'Live now' })).toContainText(hindi, { timeout: 100 }),
  );
  // Counted just before the menu opens, because the menu asks for the user information again. The
  // wait below then proves that a new request was made and not an earlier one seen.
  const calls = (await server.calls('userinfo')).length;
  await button(page, 'Menu').click();
  await comes(page, async () => expect((await server.calls('userinfo')).length).toBeGreaterThan(calls));
  // Leaves 31 seconds of page timers in which a later answer could turn the title back into
  // English.
  await page.clock.runFor(31_000);
  await sees(page, hindi);
});

test('the time that she has booked for the recorded workshop turns live at home', async ({
  page,
  server,
}) => {
  const recodedEvent = { event_key: 'recorded', title: 'Welcome workshop' };
  await signedIn(page, server);
  await server.nextAnswer('userinfo', info({ recodedEvent }));
  await page.goto('/');
  await sees(page, 'Days to go');
  // The answer without a slot was queued for nine requests and must go first. The one with the
  // slot follows only after home has been shown, so home can learn of it only by asking again
  // after the booking.
  await server.usualAnswers();
  const user_slot_detail = { start_date: '2026-02-15 18:00:00', end_date: '2026-02-15 19:00:00' };
  await server.nextAnswer('userinfo', info({ recodedEvent: { ...recodedEvent, user_slot_detail } }));
  await server.nextAnswer('get_event_slot', { body: { status: 200, data: ['06:00 PM'] } });
  await server.nextAnswer('book_event_slot', { body: { status: 200, message: 'Booked' } });
  // The route takes the event as recordedEvent, while the user information calls it recodedEvent;
  // each spelling has to stay as it is.
  await openRoute(page, 'BookRequestedRecording', { recordedEvent: recodedEvent, user_lang: 'english' });
  await press(page, page.getByRole('radio', { name: '06:00 PM' }));
  await press(page, button(page, 'SUBMIT'));
  await sees(page, 'Booked');
  await comes(page, () => expect(button(page, 'SUBMIT')).toHaveCount(0, { timeout: 100 }));
  // From 17:40 to 18:05, five minutes into the booked hour.
  await page.clock.fastForward('25:00');
  await expect(page.getByRole('region', { name: 'Live now' })).toContainText('Welcome workshop');
});

test('announcements lead on and end; once she allows notifications she is asked no more', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await signedIn(page, server);
  // The end is read as UTC: 12:40 there is 18:10 in India, half an hour after now. A few seconds
  // later the countdown shows 0h 29m.
  const offer = { description: 'Only today', show_exp_date: 'Yes', end_date_time: '2026-02-15 12:40:00' };
  const workshops = { description: 'New workshop', cta_text: 'Book now', cta_target: 'in_app' };
  await server.nextAnswer(
    'userinfo',
    info({ inAppannouncement: [offer, { ...workshops, app_screen: 'book_event' }] }),
  );
  await page.goto('/');
  await sees(page, 'Turn notification on');
  // Granted before the switch is pressed, because the page asks the browser at that press.
  await context.grantPermissions(['notifications'], { origin: baseURL });
  await page.getByRole('switch', { name: 'Notifications' }).click();
  await expect(page.getByText("You'll get daily update")).toBeVisible();
  await page.clock.runFor(5000);
  await expect(page.getByRole('switch', { name: 'Notifications' })).toBeHidden();
  await expect(page.getByText(/^Ends in: 0h 29m \d+s$/)).toBeVisible();

  // Passes 18:10, so the first announcement ends by itself and the second takes its place.
  await page.clock.fastForward('30:00');
  await expect(page.getByText('Only today')).toBeHidden();
  await button(page, 'Book now').click();
  await expect(page.getByRole('heading', { name: 'Book Free Workshop' })).toBeVisible();
});

test('a banner opens its video, for one day', async ({ page, server }) => {
  await signedIn(page, server);
  const topBanner = { data_types: 'video', media_url: 'https://youtu.be/abcdefghijk', when_to_show: '7' };
  await server.nextAnswer('userinfo', info({ topBanner }));
  await page.goto('/');
  const banner = button(page, 'Watch the video');
  await press(page, banner);
  // The short link has to become an embed address with the same video id, since the ordinary pages
  // cannot be shown in a frame.
  await expect(page.locator('iframe')).toHaveAttribute('src', /embed\/abcdefghijk/);
  await button(page, 'Close').click();
  await expect(page.locator('iframe')).toBeHidden();

  // 25 hours on is 18:40 on the next day, past the one day that the banner has. The reload then
  // makes the page decide anew.
  await page.clock.setFixedTime(new Date(now.getTime() + 25 * 3_600_000));
  await page.reload();
  // Waits until home has loaded; on a page still empty the banner would be hidden anyway.
  await sees(page, /your progress$/);
  await expect(banner).toBeHidden();
});

test('on the Session tab a tap in the sheet for the television joins nothing; a category leads to its recordings', async ({
  page,
  server,
  baseURL,
}) => {
  await signedIn(page, server);
  const event_link = `${baseURL}/joined/workshop`;
  await server.nextAnswer('userinfo', info({ eventDetail: [{ ...workshop, event_link }] }));
  await server.nextAnswer('sessionscategoryapi', { http: 500 });
  // Collects popups from the start, so that a tap passing through the sheet to the workshop
  // underneath would leave a trace.
  const joined: string[] = [];
  page.on('popup', (popup) => joined.push(popup.url()));
  await page.goto('/');
  await sees(page, /Tap to start/);
  await page.getByRole('tab', { name: 'Session' }).click();
  // A failed request must offer another try and not claim that there is no data.
  await comes(page, () => expect(button(page, 'Try Again')).toBeVisible({ timeout: 100 }));
  await expect(page.getByText('Data Not Available')).toHaveCount(0);
  await button(page, 'Try Again').click();

  // This refusal comes as a status in the body, not as an HTTP error, and its message is shown to
  // her.
  await server.nextAnswer('class_watch_request_api', { status: 400, message: 'Not now' });
  await press(page, button(page, 'Watch on TV/Laptop'));
  await sees(page, 'Not now');
  await press(page, button(page, 'Watch on TV/Laptop'));
  await press(page, page.getByText(/^\d{6}$/));
  // Index 1 is the second request, as the first was refused. For a workshop both keys carry its
  // event_key, unlike the yoga class, whose event_key is empty.
  expect((await server.calls('class_watch_request_api'))[1]?.body).toMatchObject({
    class_type: 'event',
    requestData: { class_key: 'bonding', event_key: 'bonding' },
  });
  await page.getByText('Attend on Big Screen').click();
  await button(page, 'Got it').click();
  await comes(page, () => expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 100 }));
  // Pressed at a point of the strip itself. Exactly one popup afterwards shows that this press
  // joined and that the taps on the code and the heading did not.
  await page.getByRole('region', { name: 'Live now' }).click({ position: { x: 100, y: 30 } });
  await expect.poll(() => joined).toEqual([event_link]);

  await press(page, page.getByRole('button', { name: /^sessions.*yoga/i }));
  await press(page, page.getByRole('button', { name: /Farhan Shaikh/ }).first());
  await expect(page.locator('video')).toHaveAttribute('src', /sessions_yoga-\d/);
  expect((await server.calls('sessiosndetailapi'))[0]?.body).toEqual({
    sessions_category_key: 'sessions_yoga',
  });
  // Counted again at the end, because opening a category and a recording must not join the
  // workshop either.
  expect(joined).toHaveLength(1);
});
