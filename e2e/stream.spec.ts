/*
 * Checks the live yoga class: the film's place in time, the small window, the chat, the poll, and
 * a line that fails. `opensClass` sets the page's clock, signs a user in and hands over to
 * `comesToClass`, which sets the server's answers before it opens the page; a test changes them
 * through `more`. Page time moves on in `comes`, so visibility checks inside it give up after 100
 * ms and leave the waiting to its retries. `plays` then compares the film's position with the one
 * expected.
 */
import type { Page } from '@playwright/test';

import { button, comes, expect, openRoute, press, pressBack, signedIn, storeBefore, test } from './support';

/** Sunday, ten minutes before the yoga class at six; its stream has run for five minutes. */
const now = new Date('2026-02-15T17:50:00+05:30');
const recorded = {
  starttime: '2026-02-15 18:00:00',
  start_time: '18:00:00',
  is_holiday: 0,
  is_day_holiday: 0,
  live_yoga_detail_session_type: 'recoded',
  live_yoga_record_workshop_category: 'yoga',
};
const schedule = { yogaClassSchedule: { yogaSchedule: [{ yogaList: [recorded] }] } };
/**
 * These times are in UTC: 12:15 is 17:45 in the offset of `now`, so at 17:50 the film is 300
 * seconds in. The hour until 13:15 is the `01:00:00` expected when the chat is joined. The line at
 * 00:05:10 is due ten seconds after she comes in.
 */
const session = {
  chat_room_number: 7,
  category: 'yoga',
  workshop_videos: [{ url: '/media/streams/yoga.m3u8' }],
  live_status_tag: 'LIVE',
  start_date_time: '2026-02-15 12:15:00',
  actual_end_date_time: '2026-02-15 13:15:00',
  chat_status: 'Yes',
  admin_chat_messages: [{ time: '00:05:10', name: 'Tavomi', message: 'Welcome to the class' }],
};

type Server = Parameters<typeof signedIn>[1];

async function comesToClass(page: Page, server: Server, more: object = {}) {
  await server.nextAnswer('live_class_schedule_api', { times: 9, body: { status: 200, data: schedule } });
  // `more` is spread last, so a `data` in it replaces the whole session, while a new field stands
  // beside it.
  await server.nextAnswer('get_workshops', {
    times: 9,
    body: { status: 200, data: session, default_count: 120, ...more },
  });
  await page.goto('/live_yoga_class');
  await comes(page, () =>
    expect(page.getByRole('heading', { name: 'Live yoga class' })).toBeVisible({ timeout: 100 }),
  );
}

async function opensClass(page: Page, server: Server, more?: object) {
  await page.clock.install({ time: now });
  const user = await signedIn(page, server);
  await comesToClass(page, server, more);
  return user;
}

const chatOf = (page: Page) => page.getByRole('region', { name: 'Chat' });

const video = (page: Page) => page.locator('video');
const position = (page: Page) => video(page).evaluate((film: HTMLVideoElement) => film.currentTime);
const plays = async (page: Page, from: number) => {
  await comes(page, async () => {
    // `evaluate` fails when a locator matches two elements, so this also demands a single video on
    // the page.
    expect(await video(page).evaluate((film: HTMLVideoElement) => !film.paused)).toBe(true);
  });
  // The position is read once, when the film runs. The 120 seconds leave room for the page time
  // that `comes` lets pass on the way: with `from` at 300, anything from 300 to just under 420
  // will do.
  const at = await position(page);
  expect(at).toBeGreaterThanOrEqual(from);
  expect(at).toBeLessThan(from + 120);
};

test('who joins a recorded class sees it where it is now, also in the small window and back from it', async ({
  page,
  server,
}) => {
  await opensClass(page, server);
  await plays(page, 300);
  await expect(page.getByText('LIVE', { exact: true })).toBeVisible();
  await expect(page.getByLabel(/^12\d viewers$/)).toBeVisible();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  const small = page.getByRole('region', { name: 'Mini player' });
  await comes(page, () => expect(small).toBeVisible({ timeout: 100 }));
  await expect(page.getByRole('heading', { name: 'Live yoga class' })).toBeHidden();
  await plays(page, 300);

  const before = (await small.boundingBox())!;
  await page.mouse.move(before.x + 90, before.y + 80);
  await page.mouse.down();
  // The pointer goes from 80 below the window's top to 200 above it, which carries the window up
  // by 280. The check asks for more than 200, so it may settle a little lower.
  await page.mouse.move(before.x + 60, before.y - 200, { steps: 5 });
  await page.mouse.up();
  await comes(page, async () => expect((await small.boundingBox())!.y).toBeLessThan(before.y - 200));

  await small.getByRole('button', { name: 'Expand player' }).click();
  await comes(page, () => expect(page.getByText('LIVE', { exact: true })).toBeVisible({ timeout: 100 }));
  await expect(small).toBeHidden();
  await plays(page, 300);

  await video(page).evaluate((film: HTMLVideoElement) => {
    film.currentTime = film.duration - 3;
  });
  const leave = page.getByRole('button', { name: 'Back to dashboard' });
  await comes(page, () => expect(leave).toBeVisible({ timeout: 100 }));
  await leave.click();
  await comes(page, () => expect(video(page)).toHaveCount(0, { timeout: 100 }));
});

test('the next class in the same room has its own lines; the small window goes when she signs out', async ({
  page,
  server,
}) => {
  const line = (text: string) =>
    comes(page, () => expect(chatOf(page).getByText(text)).toBeVisible({ timeout: 100 }));
  await opensClass(page, server);
  await line('Welcome to the class');
  // The room stays 7 and only the start and the lines differ, so a chat that went by the room
  // alone would still show the first welcome. With the start a minute later and the line's time a
  // minute earlier, it is due at 12:20:10 again.
  const next = {
    ...session,
    start_date_time: '2026-02-15 12:16:00',
    admin_chat_messages: [{ time: '00:04:10', message: 'Welcome back' }],
  };
  await server.usualAnswers();
  await comesToClass(page, server, { data: next });
  await line('Welcome back');
  await expect(chatOf(page).getByText('Welcome to the class')).toBeHidden();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  const small = page.getByRole('region', { name: 'Mini player' });
  await comes(page, () => expect(small).toBeVisible({ timeout: 100 }));
  for (const name of ['Menu', 'Logout', 'Yes']) await press(page, button(page, name));
  const login = page.getByRole('button', { name: 'Login', exact: true });
  await comes(page, () => expect(login).toBeVisible({ timeout: 100 }));
  await expect(small).toBeHidden();
});

test('a stream that fails is loaded again, by itself and when the phone is back online', async ({
  page,
  context,
  server,
}) => {
  let failures = 2;
  // Counting down from 2, this breaks off the first two requests for the playlist and lets the
  // third through. It must be in place before the class opens.
  await context.route('**/streams/yoga.m3u8', (route) => (failures-- > 0 ? route.abort() : route.continue()));
  await opensClass(page, server);
  await comes(page, () => expect(page.getByText('Playback issue')).toBeVisible({ timeout: 100 }));
  await plays(page, 300);
  await expect(page.getByText('Playback issue')).toBeHidden();

  await context.setOffline(true);
  await comes(page, () =>
    expect(page.getByText('You are offline. Reconnecting…')).toBeVisible({ timeout: 100 }),
  );
  const notice = page.getByRole('alert').filter({ hasText: 'Playback issue' });
  await notice.getByRole('button', { name: 'Play' }).click();
  // The button changes its name with each press. Pause is the last one here, and still the film is
  // expected to run once the phone is online, without another press.
  await notice.getByRole('button', { name: 'Pause' }).click();
  await context.setOffline(false);
  await plays(page, 300);
});

// The session here starts at 12:30 UTC, ten minutes after `now`, so the poll and the attempt to
// write both come before its start.
test('who comes early is welcomed, asked until she has answered, and told when she can write', async ({
  page,
  server,
}) => {
  const questions = [
    {
      question: 'How do you feel?',
      options: ['Calm', 'Tired'],
      followUps: [{ condition: 'Tired', question: 'How did you sleep?', options: ['Well', 'Badly'] }],
    },
  ];
  await server.nextAnswer('get_workshop_poll', { body: { data: [] } });
  await server.nextAnswer('get_workshop_poll', { times: 9, body: { questions } });
  // A clip that can't be had ends like one that has been seen.
  await opensClass(page, server, {
    lirona_baby: { url: '/media/none/clip.mp4' },
    data: { ...session, start_date_time: '2026-02-15 12:30:00' },
  });
  const poll = page.getByRole('dialog', { name: 'Poll' });
  const submit = poll.getByRole('button', { name: 'Submit' });
  await comes(page, () => expect(poll.getByText('No poll available')).toBeVisible({ timeout: 100 }));
  await expect(poll.getByRole('alert')).toBeHidden();
  await poll.getByRole('button', { name: 'Close poll' }).click();
  await plays(page, 300);

  await page.goto('/live_yoga_class');
  await comes(page, () => expect(poll.getByText('How do you feel?')).toBeVisible({ timeout: 100 }));
  await openRoute(page, 'GameHome');
  const game = page.getByRole('heading', { name: 'Choose Your Level' });
  await comes(page, () => expect(game).toBeVisible({ timeout: 100 }));
  // The game lies on top of the class, where the question is still open. The first step back may
  // close the game alone; the second closes the question.
  await pressBack(page);
  await comes(page, () => expect(game, 'the question behind it takes no press').toBeHidden({ timeout: 100 }));
  await expect(poll).toBeVisible();
  await pressBack(page);
  await comes(page, () => expect(poll).toBeHidden({ timeout: 100 }));

  await page.goto('/live_yoga_class');
  await comes(page, () => expect(submit).toBeDisabled({ timeout: 100 }));
  await poll.getByRole('radio', { name: 'Tired' }).click();
  await expect(poll.getByText('How did you sleep?')).toBeVisible();
  // `Tired` brings a further question, so that choice alone does not free the button. `Calm` has
  // none and can be submitted at once.
  await expect(submit).toBeDisabled();
  await poll.getByRole('button', { name: 'Back' }).click();
  await expect(poll.getByRole('radio', { name: 'Tired' })).toBeChecked();
  await poll.getByRole('radio', { name: 'Calm' }).click();
  await submit.click();
  await plays(page, 300);
  await page.goto('/live_yoga_class');
  // The film must run before the poll is looked for: on a page that is still loading it would be
  // hidden anyway.
  await plays(page, 300);
  await expect(poll).toBeHidden();

  const message = chatOf(page).getByRole('textbox');
  await message.fill('Namaste');
  await chatOf(page).getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('You can comment once the session starts.')).toBeVisible();
  await expect(message).toHaveValue('Namaste');
});

test('those who watch talk to each other', async ({ page, server }) => {
  const sent: unknown[][] = [];
  let say: (...event: unknown[]) => void = () => undefined;
  // The test itself plays the server. In Socket.IO's framing `0` opens the connection, `40` joins
  // and is answered with the id `mine`, and `42` carries an event as a JSON list of its name and
  // arguments, which `sent` keeps. No ping is sent, so the interval and timeout of ten minutes
  // each keep the client from giving up meanwhile.
  await page.routeWebSocket(/socket\.io/, (socket) => {
    say = (...event) => socket.send(`42${JSON.stringify(event)}`);
    socket.send('0{"sid":"s","upgrades":[],"pingInterval":600000,"pingTimeout":600000,"maxPayload":100000}');
    socket.onMessage((text) => {
      if (text === '40') socket.send('40{"sid":"mine"}');
      if (String(text).startsWith('42')) sent.push(JSON.parse(String(text).slice(2)));
    });
  });
  await storeBefore(page, {
    chatMessagesBackup: JSON.stringify([
      { id: 'a', roomNumber: 7, text: 'Said before' },
      { id: 'b', roomNumber: 8, text: 'Said elsewhere' },
    ]),
  });
  const tracked = { track_user: 'Yes', track_server: 'seats' };
  // An undefined category drops out of the JSON, so the channel `yoga` in the sent message can't
  // come from the session.
  const { user_key } = await opensClass(page, server, {
    data: { ...session, ...tracked, category: undefined },
  });
  const chat = chatOf(page);
  await comes(page, async () => expect(sent[0]?.[0]).toBe('joinRoom'));
  expect(sent[0]!.slice(1, 5)).toEqual([7, expect.any(String), 'mine', '01:00:00']);
  await expect(chat.getByText('Said before')).toBeVisible();
  await expect(chat.getByText('Said elsewhere')).toBeHidden();

  // The 120 of `default_count` and the 3 in the room make 123.
  say('userCount', { roomSize: 3 });
  await expect(page.getByLabel('123 viewers')).toBeVisible();
  // None of these is a proper message, and turning the last one's text into a string throws, as
  // its `toString` is no function. The good message after them shows that the chat still works.
  for (const odd of [
    { text: null },
    { text: 5 },
    { sender: { a: 1 } },
    { replyTo: { text: { toString: 1 } } },
  ]) {
    say('receiveMessage', { id: JSON.stringify(odd), ...odd });
  }
  say('receiveMessage', { id: 108, socketId: 'hers', sender: 'Asha', text: 'Namaste' });
  await expect(chat.getByText('Namaste')).toBeVisible();
  say('deleteMessage', { msgId: 108 });
  await expect(chat.getByText('Namaste')).toBeHidden();
  await comes(page, () => expect(chat.getByText('Welcome to the class')).toBeVisible({ timeout: 100 }));

  const write = async (text: string) => {
    await chat.getByRole('textbox').fill(text);
    await chat.getByRole('button', { name: 'Send' }).click();
    await expect(chat.getByText(text)).toBeVisible();
  };
  await write('Hello all');
  await expect
    .poll(() => sent.at(-1))
    .toMatchObject(['sendMessage', { text: 'Hello all', roomNumber: 7, channel: 'yoga' }]);
  const { id } = sent.at(-1)![1] as { id: string };
  say('deleteMessage', { userSocketId: 'mine', msgId: id });
  await expect(chat.getByText('Hello all')).toBeHidden();
  const before = sent.length;
  // After a line of her own has been deleted, what she writes still appears in her chat but goes
  // to nobody: `sent` must not grow.
  await write('Only I can read this');
  expect(sent).toHaveLength(before);

  const stored = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('chatMessagesBackup')!) as { id: string }[]);
  for (const message of await stored()) say('deleteMessage', { msgId: message.id });
  await expect.poll(stored, 'the last deleted message is gone from the phone too').toEqual([]);

  // Leaving sends the session's two tracking fields back with her key and the time watched; the
  // pattern takes any time under ten minutes.
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await comes(page, async () =>
    expect(sent.at(-1)).toEqual([
      'track-workshop-user-by-socket',
      { ...tracked, user_key, video_watch_time: expect.stringMatching(/^00:0\d:\d\d$/) },
    ]),
  );
});
