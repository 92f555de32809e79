/*
 * Tries the dashboard's day of activity cards in a browser, against a server whose answers a test
 * can set. A session is put in place first, as a signed-in user or a guest, and special answers
 * are queued with server.nextAnswer before the request that should get them. The outcome is then
 * read from what the page shows, what localStorage holds and which requests server.calls has
 * recorded. Where page.clock is installed, the test moves time itself, so that a late second
 * opening can be ruled out without real waiting.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  asGuest,
  button,
  buttons,
  comes,
  expect,
  pendingReminders,
  pressBack,
  pressWhileAway,
  signedIn,
  signsIn,
  storeBefore,
  test,
} from './support';

/** A planner who registers gives one, too. */
const withLmp = { merge: { data: { lmp_date: '2026-01-01' } } };
/** The day's cards, in their order. */
const cards = (page: Page) => buttons(page, /Tap to start|Completed/);
/**
 * Runs in the page, since the store belongs to the browser; a key that is not set gives null.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/**
 * Waiting for the first card keeps a test from counting or pressing before the day has loaded. A
 * page without cards can't be opened this way, so such tests call page.goto themselves.
 */
async function opened(page: Page, path = '/') {
  await page.goto(path);
  await afterStart(cards(page).first()).toBeVisible();
}

test('an activity that she has done is ticked on its card and in its area', async ({ page, server }) => {
  await signedIn(page, server, {
    done: ['yoga'],
    info: { inSectionAnnouncement: [{ description: 'A new story waits for you' }] },
  });
  await opened(page);
  await expect(page.getByText('A new story waits for you')).toBeVisible();
  await expect(cards(page)).toHaveCount(12);
  // One done of twelve is yoga, and EQ shows 0/3, so yoga is not among the three EQ cards. Marking
  // the story below raises both counts: EQ to 1/3 and the day to 2/12.
  await expect(button(page, 'All 1/12')).toBeVisible();

  await button(page, /^EQ, .*0\/3$/).click();
  await expect(cards(page).first()).toHaveAccessibleName(/^Dear Mom .*5 min/);
  await expect(cards(page).filter({ hasText: /IQ|PQ|SQ/ })).toHaveCount(0);
  await button(page, /^Story/).click();
  await button(page, /mark as done/i).click();
  await expect(page.getByText('Done for today')).toBeVisible();
  // EQ was still chosen when the story opened. Back on the dashboard that choice is gone, so 12
  // cards are expected and not the 3 of EQ.
  await page.goBack();
  await expect(cards(page), 'the whole day again').toHaveCount(12);
  await expect(button(page, /^Story .*Completed/)).toBeVisible();
  await expect(button(page, /^EQ, .*1\/3$/)).toBeVisible();
  await expect(button(page, 'All 2/12')).toBeVisible();
  await expect(page.getByText('A new story waits for you')).toHaveCount(0);
});

test('a paused course says so in place of an activity', async ({ page, server }) => {
  await signedIn(page, server, { paused: true });
  await opened(page);
  await button(page, /^Story/).click();
  await expect(page.getByRole('heading', { name: /paused/i })).toBeVisible();
  // The entry is written although the notice took the activity's place, while the story itself is
  // not asked for.
  expect(await stored(page, 'newactivity_57')).toBe('added');
  expect(await server.calls('story_paid_api')).toHaveLength(0);
});

test('what a guest tapped opens once she has signed in', async ({ page, server }) => {
  await asGuest(page, server);
  await opened(page);
  await button(page, /^Story/).click();
  await signsIn(page);
  await afterStart.poll(async () => (await server.calls('story_paid_api')).length).toBe(1);
});

test('of a planner who looked around as a guest, her own running habit opens', async ({ page, server }) => {
  const planner = { type: 'planner', day: 10 } as const;
  // The two descriptions differ only in habitDay, so the text Day 3/7 tells that her own was used
  // after signing in.
  await asGuest(page, server, planner, { ...planner, habitDay: 3 });
  await opened(page);
  await button(page, /^Habit/).click();
  // Has to be queued before signsIn, which sends the login that takes this answer.
  await server.nextAnswer('login', withLmp);
  await signsIn(page);
  await afterStart(page.getByText('Day 3/7')).toBeVisible();
});

test('an activity that her own programme lacks opens nothing', async ({ page, server }) => {
  await page.clock.install();
  await asGuest(page, server, {}, { type: 'planner' });
  await opened(page);
  await button(page, /^Story/).click();
  await server.nextAnswer('login', withLmp);
  await signsIn(page);
  // Seven cards instead of the guest's show that her own programme has arrived; only from then on
  // does it mean anything that no activity opens.
  await comes(page, () => expect(cards(page)).toHaveCount(7, { timeout: 100 }));
  await page.clock.runFor(3000);
  await expect(cards(page).first()).toBeVisible();
  expect(await server.calls('reading_api')).toHaveLength(0);
});

test('the link of an activity opens it, once', async ({ page, server }) => {
  await page.clock.install();
  await signedIn(page, server);
  await page.goto('/story');
  await afterStart(button(page, /mark as done/i)).toBeVisible();
  expect(await stored(page, 'ref_code')).toBe('');

  // A second opening would lie beneath the first, or follow it.
  await page.clock.runFor(5000);
  await pressBack(page);
  await expect(cards(page).first()).toBeVisible();
  await page.clock.runFor(5000);
  await expect(button(page, /mark as done/i)).toHaveCount(0);
  // Opened twice at once it looks the same, but each opening asks for the day.
  expect(await server.calls('appmoduleapi'), 'once for the link, once for the cards').toHaveLength(2);
});

test('a day that could not be loaded can be asked for again, and comes by itself once she is online', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server);
  // Two kinds of failure in turn: a status of 500 for the first load, then a status of 200 without
  // data for the second. The page must offer another try after both.
  await server.nextAnswer('appmoduleapi', { status: 500 });
  await server.nextAnswer('appmoduleapi', { body: { status: 200 } });
  await page.goto('/');
  await button(page, 'Try again').click();
  await expect.poll(() => server.calls('appmoduleapi')).toHaveLength(2);
  await expect(button(page, 'Try again')).toBeVisible();
  // Going offline and back makes the browser fire its online event without a press. Both queued
  // failures are used up by then, so the usual twelve cards come.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(cards(page)).toHaveCount(12);

  // Unlike the missing data above, an empty list is a valid day. It is given nine times, so that a
  // repeated request gets the same.
  await server.nextAnswer('appmoduleapi', { times: 9, body: { status: 200, data: [] } });
  await page.goto('/');
  await afterStart(page.getByRole('tab', { name: 'Activities(0)' })).toBeVisible();
  await expect(button(page, /Tip/)).toBeVisible();
  await expect(button(page, 'Try again'), 'a day without activities is no failure').toHaveCount(0);
});

test('the baby calls in the morning, and leads to the activity of the weekday', async ({ page, server }) => {
  // a Friday
  await page.clock.install({ time: new Date('2026-02-13T08:15:00+05:30') });
  await signedIn(page, server, { done: ['yoga'] });
  await storeBefore(page, {
    text_local_noti: JSON.stringify({ data: { type: 'text_module', description: 'Shall we pray?' } }),
  });
  // From here the clock stands still, and timers fire only when the test moves it.
  await page.clock.pauseAt(new Date('2026-02-13T08:15:10+05:30'));
  await page.goto('/');
  await comes(page, async () => expect(await stored(page, 'info_for_pnbook')).toContain('pregnant'));
  await page.clock.runFor(600);
  await expect(button(page, /Tip/)).toBeVisible();
  // Another press builds the page anew before the sheet has opened.
  await pressWhileAway(page, { type: 'change_request' });
  // That the page is gone for a moment proves the rebuilding; the sheet must still come
  // afterwards.
  await expect(button(page, /Tip/)).toBeHidden();
  await comes(page, () => expect(page.getByText('Shall we pray?')).toBeVisible({ timeout: 100 }));
  await expect(page.getByRole('heading', { name: 'Prayer' })).toBeVisible();
  expect(await stored(page, 'text_local_noti')).toBe('');
  await comes(page, async () =>
    expect((await pendingReminders(page)).dashboard_daily_local).toEqual({
      at: '09:01:05',
      repeat: 'daily',
      body: 'You have begun so well, Mumma. Let us go on.',
    }),
  );

  await button(page, 'Let us begin').click();
  await comes(page, async () => expect(await server.calls('prayer_api')).toHaveLength(1));
});
