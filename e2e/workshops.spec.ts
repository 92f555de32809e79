/*
 * Follows the booking of workshops, from the offer to the seat, the reminder and the joining, both
 * for live ones with a fixed start and for a recorded one at a time that she picks. The clock is
 * installed at the same Sunday morning before a test loads its page, so countdowns and words such
 * as Today and Tomorrow are measured from there. Answers are built by small helpers and queued per
 * endpoint, many of them for 99 requests. A test that lets the server change its mind calls
 * server.usualAnswers first, so that the earlier answers don't stand before the new ones.
 */
import {
  asGuest,
  button,
  buttons,
  comes,
  expect,
  openRoute,
  pendingReminders,
  press,
  sees,
  signedIn,
  signsIn,
  storeBefore,
  test,
} from './support';

/** Sunday; the workshop of today opens in an hour, a minute and four seconds. */
const now = new Date('2026-02-15T09:43:56+05:30');
/**
 * The day and the hour go into the dates as text and need two digits. With is_notify at 1 the seat
 * counts as booked, with 0 it does not.
 */
const event = (event_key: string, day: string, hour: string, is_notify = 0) => ({
  main_type: 'event',
  event_key,
  title: `Workshop of ${day}`,
  content: '<p>All about it</p>',
  start_date: `2026-02-${day} ${hour}:00:00`,
  event_start_date: `2026-02-${day}`,
  event_start_time: `${hour}:00 AM`,
  event_end_time: `${hour}:45 AM`,
  event_link: '',
  is_notify,
});

/**
 * Lasts for 99 requests, so that reloading or opening another page gets the same workshops; spread
 * with times: 1, it serves for a single request.
 */
const lists = (liveEvent: object[]) => ({ times: 99, body: { status: 200, data: { liveEvent } } });
/** Leads to a page of workshops from the dashboard itself. */
const offer = (more: object) => ({
  times: 99,
  merge: {
    data: { inAppannouncement: [{ description: 'New', cta_text: 'See it', cta_target: 'in_app', ...more }] },
  },
});

test.beforeEach(({ page }) => page.clock.install({ time: now }));

test('she books a seat once, is reminded, sees the time run down and joins', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The workshop' }));
  const today = { ...event('today', '15', '11'), event_link: `${baseURL}/joined/workshop` };
  await signedIn(page, server);
  // Tomorrow's workshop comes first in the answer, yet the page has to begin with today's at
  // 11:00.
  await server.nextAnswer(
    'live_class_schedule_api',
    lists([event('tomorrow', '16', '10'), today, event('another', '15', '12')]),
  );
  await server.nextAnswer('bookseatapi', { status: 400, message: 'Not now' });
  await server.nextAnswer('bookseatapi', { body: { status: 200 }, delay: 300 });
  await page.goto('/book_event');

  await sees(page, 'Slot 1');
  await expect(page.getByText('11:00')).toBeVisible();
  await page.getByRole('radio', { name: 'Monday' }).click();
  await expect(page.getByText('10:00')).toBeVisible();
  await page.getByRole('radio', { name: 'Today' }).first().click();
  await buttons(page, 'Book Now').first().click();
  await sees(page, 'Not now');
  await expect(page.getByText('Seat Confirmed')).toHaveCount(0);
  // The answer is held back for 300 ms, so the second press of the double click meets a booking
  // under way and must not send another.
  await buttons(page, 'Book Now').first().dblclick();
  await sees(page, 'Seat Confirmed');
  await expect(page.getByText('Feb 15, 2026 | 11:00 AM')).toBeVisible();
  const seat = { event_key: 'today' };
  // Two requests: the refused one and the one from the double click.
  expect((await server.calls('bookseatapi')).map(({ body }) => body)).toEqual([seat, seat]);
  // The reminder has the id 10 and comes 14 minutes and 50 seconds before the start at 11:00.
  await expect.poll(async () => (await pendingReminders(page))['10']?.at).toBe('10:45:10');

  await server.usualAnswers();
  await server.nextAnswer('live_class_schedule_api', lists([{ ...today, is_notify: 1 }]));
  // Four seconds are enough for the confirmation to leave by itself. The server meanwhile lists
  // the same workshop as booked.
  await page.clock.runFor(4000);
  await expect(page.getByText('Seat Confirmed')).toBeHidden();
  await page.goto('/book_event');
  // Counts down to 10:45, a quarter of an hour before the start: from 09:43:56 that is 01:01:04.
  // The clock has moved on since, and after 64 seconds the hour falls from 01 to 00, so the
  // pattern takes both.
  await sees(page, /^00:0[01]:\d\d:\d\d$/);
  await button(page, 'booked').click();
  await sees(page, 'Seat already booked. You will be notified with the link');
  await button(page, 'Back').last().click();
  await expect(page.getByRole('button', { name: /^Today \d/ }), 'home has waited unseen').toBeInViewport();
  await page.goto('/book_event');
  await sees(page, /^00:0[01]:\d\d:\d\d$/);

  // 62 minutes are more than the 01:01:04 that were left at the very beginning, so the workshop is
  // open whatever time the steps above took.
  await page.clock.fastForward('01:02:00');
  await expect(page.getByText('Live Now')).toBeVisible();
  const joined = page.waitForEvent('popup');
  await button(page, 'Join Now').click();
  expect((await joined).url()).toBe(today.event_link);
});

test('a full workshop says so and stays open for another try', async ({ page, server }) => {
  await signedIn(page, server);
  // With these two entries in the store, loading the start page leads to the workshop named by the
  // second one instead of the dashboard.
  await storeBefore(page, { is_web_event: 'yes', is_web_event_data: 'workshop_calm' });
  await page.goto('/');
  await sees(page, 'A calm mind in nine months');
  await button(page, 'Book My Seat').click();
  await sees(page, 'All seats of this workshop are taken');
  await expect(button(page, 'Book My Seat')).toBeVisible();
});

test('a guest books on the page of a workshop; after signing in the seat is hers', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await context.grantPermissions(['notifications'], { origin: baseURL });
  await asGuest(page, server);
  await storeBefore(page, { is_web_event: 'yes', is_web_event_data: 'today' });
  await server.nextAnswer('userinfo', offer({ app_screen: 'book_event' }));
  await server.nextAnswer('live_class_schedule_api', lists([event('today', '15', '11')]));
  await server.nextAnswer('bookseatapi', { body: { status: 200 } });
  await page.goto('/');
  await sees(page, 'Workshop of 15');
  await button(page, 'Book My Seat').click();
  await signsIn(page);
  await press(page, button(page, 'See it'));
  // The list still gives is_notify as 0, so the page has to know of the seat from the booking
  // itself.
  await sees(page, 'Seat Booked');
  // Exactly one booking: the guest's press is carried out after signing in and not repeated when
  // the workshops are opened.
  expect((await server.calls('bookseatapi')).map(({ body }) => body)).toEqual([{ event_key: 'today' }]);
});

test('a new user who books her seat goes on to the dashboard', async ({ page, server }) => {
  await signedIn(page, server);
  await storeBefore(page, { onboardingchoose_option: '' });
  await server.nextAnswer('live_class_schedule_api', lists([event('today', '15', '11')]));
  await server.nextAnswer('bookseatapi', { body: { status: 200 } });
  await page.goto('/');
  await press(page, button(page, 'Book My Seat'));
  await press(page, button(page, 'Book Now'));
  await sees(page, 'Days to go');
  // She gets to the dashboard directly, without the confirmation that other users see.
  await expect(page.getByText('Seat Confirmed')).toHaveCount(0);
});

test('she books the recorded workshop for the day that she picks, changes the time, and watches at once', async ({
  page,
  server,
  baseURL,
}) => {
  const recodedEvent = { event_key: 'recorded' };
  const offers = (more: object = {}) => ({
    times: 99,
    body: { status: 200, data: { liveEvent: [], recodedEvent: { ...recodedEvent, ...more } } },
  });
  const radio = (name: string) => page.getByRole('radio', { name });
  // The choices depend on answers from the server, so a radio is awaited before it is pressed.
  const picks = async (name: string) => {
    await comes(page, () => expect(radio(name)).toBeVisible({ timeout: 100 }));
    await radio(name).click();
  };
  const times = (data: unknown[]) => server.nextAnswer('get_event_slot', { body: { status: 200, data } });
  // Puts body and query of a request together, so that the expected values need not say which of
  // the two carries them. Object() turns a missing body into an empty object; on equal names the
  // query wins.
  const booked = async () =>
    (await server.calls('book_event_slot')).map(({ body, query }) => ({ ...Object(body), ...query }));
  await signedIn(page, server);
  await storeBefore(page, { workshop_language: 'hindi' });
  await server.nextAnswer('live_class_schedule_api', offers());
  // One usable time among entries that are none: the empty object and null must not keep 04:00 PM
  // from being shown.
  await times(['04:00 PM', {}, null]);
  await page.goto('/book_event');
  await press(page, button(page, 'Book Slot'));
  await sees(page, '04:00 PM');
  await press(page, button(page, 'SUBMIT'));
  await sees(page, 'Please choose time slot');

  // A day whose times can't be had is not the chosen one.
  await server.nextAnswer('get_event_slot', { status: 400, message: 'No times' });
  await picks('Tuesday');
  await sees(page, 'No times');
  await expect(radio('Today')).toBeChecked();

  await server.usualAnswers();
  const user_slot_detail = {
    recorded_event_key: 'hers',
    event_start_time: '06:00 PM',
    start_date: '2026-02-16 18:00:00',
  };
  // Queued before she books, but known to the page only when it asks for the workshops again.
  // Hence the key hers is missing from the first bookings and comes with the change of time.
  await server.nextAnswer('live_class_schedule_api', offers({ user_slot_detail }));
  await server.nextAnswer('book_event_slot', { status: 400, message: 'Just taken' });
  // The first success is for the repeated booking at 06:00 PM, the second for the change to 08:00
  // PM.
  await server.nextAnswer('book_event_slot', { times: 2, body: { status: 200, message: 'Booked' } });
  await times(['06:00 PM']);
  await picks('Tomorrow');
  await picks('06:00 PM');
  // Watching at once is no choice for tomorrow.
  await expect(radio('NOW')).toHaveCount(0);
  await press(page, button(page, 'SUBMIT'));
  await sees(page, 'Just taken');
  await press(page, button(page, 'SUBMIT'));

  // Answers are taken in the order of the requests. The day on which the page opens has no times
  // left, so NOW is what it offers; the second answer belongs to Tuesday.
  await times([]);
  await times(['08:00 PM']);
  await press(page, button(page, 'Change Time'));
  await sees(page, /^NOW$/);
  await picks('Tuesday');
  await picks('08:00 PM');
  await press(page, button(page, 'SUBMIT'));
  await times([]);
  await press(page, button(page, 'Change Time'));
  const recorded_link_1 = `${baseURL}/videos/now.mp4`;
  // NOW goes another way than a time does: the page asks this endpoint for a link and plays it,
  // and no slot is booked.
  await server.nextAnswer('now_recoded_event_api', { body: { status: 200, data: { recorded_link_1 } } });
  await picks('NOW');
  await press(page, button(page, 'SUBMIT'));
  await comes(page, () =>
    expect(page.locator('video')).toHaveAttribute('src', recorded_link_1, { timeout: 100 }),
  );
  const slot = { event_key: 'recorded', eventLang: 'hindi' };
  const first = { ...slot, slot_date: '2026-02-16', slot_time: '06:00 PM', recorded_event_key: '' };
  // The number of entries must agree, though an entry may hold more fields than are listed. The
  // first booking appears twice, refused and then repeated, the change once, and NOW adds nothing.
  expect(await booked()).toMatchObject([
    first,
    first,
    { ...slot, slot_date: '2026-02-17', slot_time: '08:00 PM', recorded_event_key: 'hers' },
  ]);
  // The language from the store travels in two ways: as eventLang with a booking, and here as the
  // last part of the path.
  expect((await server.calls('now_recoded_event_api'))[0]?.path).toMatch(/\/hindi$/);
});

test('the page of a workshop sets no reminder, and the back button leads from it to the dashboard', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await server.nextAnswer('live_class_schedule_api', lists([event('tomorrow', '16', '10')]));
  await page.goto('/');
  // The dashboard asks for the workshops too. Its request has to be made before the answers below
  // are queued, or it could take the refusal meant for the page.
  await comes(page, async () => expect(await server.calls('live_class_schedule_api')).toHaveLength(1));
  await openRoute(page, 'BookWorkshopNew');
  await sees(page, 'Slot 1');
  await server.usualAnswers();
  await server.nextAnswer('live_class_schedule_api', { status: 400, message: 'Not now' });
  await server.nextAnswer('live_class_schedule_api', { ...lists([event('today', '15', '11', 1)]), times: 1 });
  await openRoute(page, 'EventDetailScreen', { event_key: 'today' });
  await sees(page, 'Try Again');
  // Half a second gives a message time to appear before it is looked for.
  await page.clock.runFor(500);
  // Counted at once: waiting for none would outlast a snackbar.
  expect(await page.getByText('Not now').count(), 'a refusal brings no message here').toBe(0);
  await press(page, button(page, 'Try Again'));
  await sees(page, 'Seat Booked');
  await page.getByText('Live event start in...').click();
  // The id 10 is the one that a booking sets in the first test; showing a booked workshop, or
  // pressing its countdown, must not set it.
  expect(await pendingReminders(page)).not.toHaveProperty('10');
  // BookWorkshopNew was opened before this page, but the way back passes over it.
  await page.goBack();
  await sees(page, 'Days to go');
  await expect(page.getByText('Book Free Workshop')).toHaveCount(0);
});

test('a page of workshops left open overnight speaks of the new day', async ({ page, server }) => {
  // Takes the last match, because the page opened first can stay in the document beneath the
  // second one with its own Today.
  const isToday = (day: string) =>
    comes(page, () =>
      expect(page.getByRole('radio', { name: 'Today' }).last()).toContainText(day, { timeout: 100 }),
    );
  // Setting the time fires no timers, much as on a sleeping device. The event then stands for her
  // return, upon which the page has to compare the dates.
  const sleepsUntil = async (day: string) => {
    await page.clock.setSystemTime(new Date(`2026-02-${day}T07:00:00+05:30`));
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  };
  await signedIn(page, server);
  await server.nextAnswer(
    'live_class_schedule_api',
    lists([event('a', '15', '11'), event('b', '16', '11'), event('c', '17', '11')]),
  );
  await page.goto('/book_event');
  await isToday('15');
  await sleepsUntil('16');
  await isToday('16');

  await openRoute(page, 'BookRequestedRecording', { recordedEvent: { event_key: 'recorded' } });
  await sees(page, /^NOW$/);
  await sleepsUntil('17');
  await isToday('17');
  await sees(page, /^NOW$/);
  // One request for the 16th when the page opens and one for the 17th after the night: the new day
  // needs times of its own.
  expect((await server.calls('get_event_slot')).map(({ body }) => Object(body).slot_date)).toEqual([
    '2026-02-16',
    '2026-02-17',
  ]);
});

test('workshops in the language that she has just left are no longer offered', async ({ page, server }) => {
  await signedIn(page, server);
  await page.goto('/');
  await sees(page, 'Days to go');
  await openRoute(page, 'BookWorkshopDetail', { user_lang: 'english' });
  const offered = button(page, 'Book Now').last();
  await comes(page, () => expect(offered).toBeVisible({ timeout: 100 }));

  // The promise runs its function at once, so answer already holds resolve when the route is set
  // up. Until it is called, the Gujarati workshops are held back.
  let answer = () => {};
  const isDue = new Promise<void>((resolve) => (answer = resolve));
  // Once released, the request is handed on to the handlers set up earlier, so the usual answer
  // still comes.
  await page.route(/eventLang=gujarati/, (route) => isDue.then(() => route.fallback()));
  await page.getByRole('radio', { name: 'ગુજરાતી' }).click();
  // Checked while the new list is still on its way: the old offers must go with the choice of
  // language and not only when others replace them.
  await expect(offered).toBeHidden();
  answer();
  await comes(page, () => expect(offered).toBeVisible({ timeout: 100 }));
});
