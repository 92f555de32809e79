/*
 * Drives the Learn tab, the books and a sample slide viewer in a browser and checks what a user
 * sees there. Each test first arranges its account, storage and queued server answers and then
 * loads the page, because the page asks for its data while it starts. From there it presses
 * through the screen and compares visible text, local storage or the server's list of received
 * calls. The page runs on a clock installed before each test, so countdowns and delays can be
 * advanced without waiting for them.
 */
import type { Page } from '@playwright/test';

import { asGuest, button, comes, expect, sees, signedIn, storeBefore, test } from './support';

/**
 * Loads the start page anew each time, so a second call within a test begins with fresh page state
 * but the same local storage. The click gets 100 ms so that one failed try hands control back to
 * comes quickly.
 */
const openLearn = async (page: Page) => {
  await page.goto('/');
  const tab = page.getByRole('tab', { name: 'Learn' });
  await comes(page, () => tab.click({ timeout: 100 }));
};

// Has to be installed before the page loads, or the page would start on the real time. The offset
// pins one instant, whatever the time zone of the machine.
test.beforeEach(({ page }) => page.clock.install({ time: new Date('2026-02-15T17:50:00+05:30') }));

test('the next booked masterclass counts down until it opens; what she has watched stays marked', async ({
  page,
  server,
}) => {
  const user = await signedIn(page, server);
  const seat = (start_date: string, is_notify: number) => ({ start_date, is_notify, event_start_time: '' });
  // Of the three seats the first lies a day back and the third, though sooner, has is_notify 0.
  // That leaves 18:06, the time expected below.
  await server.nextAnswer('live_class_schedule_api', {
    times: 9,
    body: {
      status: 200,
      data: {
        liveEvent: [
          seat('2026-02-14 18:00:00', 1),
          seat('2026-02-15 18:06:00', 1),
          seat('2026-02-15 18:01:00', 0),
        ],
      },
    },
  });
  await openLearn(page);
  await sees(page, 'Booked for 15 February, 6:06 PM');
  await expect(page.getByText(/Live in 00d : 00h : 00m : \d\ds/)).toBeVisible();
  // The class opens a quarter of an hour ahead: 18:06 less 15 minutes is 17:51. At 17:50 less than
  // a minute is left, and these 60 seconds use it up.
  await page.clock.runFor(60_000);
  await expect(page.getByText('Live now')).toBeVisible();

  await expect(page.getByRole('img', { name: '1/1' })).toBeVisible();
  // The key ends in her user_key, which keeps the marks of two accounts on one phone apart.
  const watched = `selflearn_video_watched_v1:${user.user_key}`;
  expect(await page.evaluate((key) => localStorage.getItem(key), watched)).toBe('{"0":true}');
});

test('her books follow her language', async ({ page, server }) => {
  await signedIn(page, server);
  const showBooks = () => comes(page, () => button(page, /^E‑book/).click({ timeout: 100 }));
  await openLearn(page);
  await showBooks();
  await sees(page, 'First steps');
  await button(page, 'Language').last().click();
  await page.getByRole('radio', { name: 'ગુજરાતી' }).click();
  await button(page, 'Apply & Change').click();
  // The dialog has to be gone before the books are pressed again, since it could still catch the
  // click.
  await comes(page, () => expect(button(page, 'Apply & Change')).toBeHidden({ timeout: 100 }));
  await showBooks();
  await sees(page, 'પહેલાં પગલાં');
});

test('a guest without an account has no books', async ({ page, server }) => {
  await asGuest(page, server);
  // Stored before openLearn, so that the value is already there when the page first reads it.
  await storeBefore(page, { register_response: '' });
  await openLearn(page);
  await comes(page, () => button(page, /^E‑book/).click({ timeout: 100 }));
  await sees(page, 'Data not available');
  await expect(page.getByRole('img', { name: '0/1' })).toBeVisible();
});

test('a question to other mothers leads into their part of the community, and says why when it can’t', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server);
  await openLearn(page);
  await sees(page, 'Ask a question');
  // The connection is cut after the page has loaded; offline, the navigation itself would fail.
  await context.setOffline(true);
  await button(page, 'Ask a question').click();
  await sees(page, /^No internet connection$/);
  await context.setOffline(false);
  await server.nextAnswer('getcommunitycategories', { body: { status: 200, categories: [] } });
  await button(page, 'Ask a question').click();
  await sees(page, 'Community section not found');
  // On a slow line she goes on to something else, and stays there.
  await server.nextAnswer('getcommunitycategories', { delay: 1500 });
  // Waiting begins before the press, otherwise a quick answer could pass unnoticed.
  const answered = page.waitForResponse(/user-subscribed-categories/);
  await button(page, 'Ask a question').click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await answered;
  // Gives a late jump to the community a second of page time to happen. Without it the checks
  // below could pass too early.
  await page.clock.runFor(1000);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('This is a place for sharing')).toBeHidden();
  // The answer she walked away from must not block the next press.
  await page.getByRole('tab', { name: 'Learn' }).click();
  await button(page, 'Ask a question').click();
  await sees(page, /This is a place for sharing/);
});

test('mothers’ stories stand with the houses that wrote about us, and go when none of them can be played', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await openLearn(page);
  await sees(page, 'Featured By');
  const logo = page.locator('img[src$="/brand/3.png"]').first();
  // A broken image still has its element on the page, but its naturalWidth is 0; a greater width
  // shows that the file was loaded and decoded.
  await comes(page, async () =>
    expect(await logo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0),
  );

  // A full page promises another one, but the server gives the same again.
  const data = Array(10).fill({
    review_media_type: 'video',
    app_user_media_url_reviews: [{ media_url_v1: 'https://films.test/a.mov' }],
  });
  await server.nextAnswer('app_user_media_review_api', { times: 99, body: { status: 200, data } });
  const asked = async () => (await server.calls('app_user_media_review_api')).length;
  // Counted after the first opening, which may have asked already, so that the sums below cover
  // the second opening alone.
  const before = await asked();
  await openLearn(page);
  await sees(page, 'Ask a question');
  await comes(page, () => expect(page.getByText('Moms Who Trusted Us')).toBeHidden({ timeout: 100 }));
  await comes(page, async () => expect(await asked()).toBeGreaterThan(before + 1));
  // Five steps of one second, not one of five, leave room in between for answers to arrive and
  // start further timers.
  for (let second = 0; second < 5; second++) await page.clock.runFor(1000);
  // Asking has to stop although each page is full: if before was 1, the count stands at 4 and
  // stays there.
  expect(await asked()).toBe(before + 3);

  // What can't be played fills no page: the next one is asked for.
  await server.usualAnswers();
  // One film for each page, with review keys 1, 2 and 3. The second playable film is on the third
  // page, so "Story 2" can appear only if the page with b.mov did not end the loading.
  const pages = [['a.mp4'], ['b.mov'], ['c.mp4']];
  for (const [review_key, films] of pages.entries()) {
    const app_user_media_url_reviews = films.map((film) => ({ media_url_v1: `https://films.test/${film}` }));
    const body = {
      status: 200,
      appMediaReviewCount: 30,
      data: [{ review_key: review_key + 1, review_media_type: 'video', app_user_media_url_reviews }],
    };
    await server.nextAnswer('app_user_media_review_api', { body });
  }
  await openLearn(page);
  await comes(page, () => expect(button(page, 'Story 2')).toBeAttached({ timeout: 100 }));
});

test('a book opened once is read again offline, in the language chosen for the books', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server);
  // With this in storage the start page leads straight to the books, without a press on the Learn
  // tab.
  await storeBefore(page, { ref_code: 'book' });
  await page.goto('/');
  await sees(page, 'First steps');
  await button(page, 'Change language').last().click();
  await page.getByRole('radio', { name: 'ગુજરાતી' }).click();
  await sees(page, 'પહેલાં પગલાં');
  await button(page, /પહેલાં પગલાં/).click();
  await sees(page, 'Next >');
  // Matching against a list of one also proves that the book was fetched a single time.
  expect(await server.calls('dodadorbookinfoapi')).toMatchObject([{ query: { lang: 'gujarati' } }]);
  // Two presses reach the end, so the book has three pages; one step back must bring the button up
  // again.
  await button(page, 'Next >').click();
  await button(page, 'Next >').click();
  await expect(button(page, 'Next >')).toBeHidden();
  await button(page, '< Prev').click();
  await expect(button(page, 'Next >')).toBeVisible();

  await button(page, 'Back').last().click();
  // From here the book can come only from what the phone kept at the first reading.
  await context.setOffline(true);
  await button(page, /પહેલાં પગલાં/).click();
  await sees(page, 'Next >');
});

test('the slides of the sample page open where she last was, and end at the last one', async ({ page }) => {
  await page.goto('/dev/widgets');
  const sample = page.getByRole('region', { name: 'Learning page' });
  await sample.getByRole('tab', { name: 'Slides (5)' }).click();
  await sample.getByRole('button', { name: 'View slides' }).click();
  const viewer = page.getByRole('dialog');
  const slides = [
    'Healthy Diet Habits',
    'Meditation Techniques',
    'Yoga Poses for Beginners',
    'Sleep Patterns',
  ];
  // Four titles for five slides: the first slide is showing when the viewer opens, so each press
  // leads to the next title and the fourth ends on slide 5.
  for (const slide of slides) {
    await viewer.getByRole('button', { name: 'Next' }).click();
    await expect(viewer.getByText(slide)).toBeVisible();
  }
  await expect(viewer.getByRole('button', { name: 'Next' })).toBeDisabled();
  await viewer.getByRole('button', { name: 'Close' }).click();
  // Lets timers started by the closing run before the viewer is opened again.
  await page.clock.runFor(1000);
  await sample.getByRole('button', { name: 'View slides' }).click();
  await expect(viewer.getByText('Sleep Patterns')).toBeVisible();
});
