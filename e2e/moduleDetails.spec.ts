/*
 * Drives the activity pages in a browser against a test server and checks both what the screen
 * shows and what the server was sent. Each test sets the server and storage up first, opens an
 * activity by its link or its address, acts, and then polls the recorded calls, because requests
 * arrive some time after the click. Pages opened on top of each other can be in the document
 * together, so first() means the page below and last() the one in front. An answer that is
 * prepared or held must be set up before the action that asks for it.
 */
import type { Page, Route } from '@playwright/test';

import { afterStart, button, expect, signedIn, storeBefore, test } from './support';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** The app opens with a link to the activity. */
async function open(page: Page, code: string) {
  await storeBefore(page, { ref_code: code });
  await page.goto('/');
}

test('a story is liked, judged and answered; the story of another day is a page of its own', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 20 });
  await open(page, 'story');

  const like = page.getByRole('switch', { name: 'Like' });
  await like.click();
  await expect(heading(page, 'The king’s garden')).toBeVisible();
  await page.getByRole('radio', { name: 'Loved it' }).click();
  await page.getByRole('textbox', { name: 'What did this story give you?' }).fill('Be what you are');
  await button(page, 'Save to Razi Rirad').click();
  await expect(page.getByText('Response already submitted')).toBeVisible();
  await expect(page.getByText('1/12 today')).toBeVisible();
  const sent = async () => (await server.calls('complete_activity')).map(({ body }) => body);
  // Matching an array also compares its length, so exactly three requests in this order pass.
  // Those that follow the like repeat isLoveIt, and is_done turns to 1 in the last one alone.
  await expect.poll(sent).toMatchObject([
    { isLoveIt: '1', answerId: 0, is_done: '0' },
    { isLoveIt: '1', answerId: 1, is_done: '0' },
    { isLoveIt: '1', answerId: 1, is_done: '1', module_name: 'pregnant_story' },
  ]);

  // Day 21 lies ahead of her day 20, so a message appears and the story stays; day 17 is past and
  // opens.
  await button(page, /\(Day 21\)/).click();
  await expect(page.getByText('Will be unlocked on the respective day of pregnancy')).toBeVisible();
  await button(page, /\(Day 17\)/).click();
  await expect(heading(page, 'The cracked pot')).toBeVisible();
  await expect(page.getByText('Pregnancy Day: 17')).toBeVisible();
  await button(page, 'Mark as done').click();
  // Index 3 is the fourth request, after the three above. It has to carry the day of the story
  // shown, 17, and not her own day, 20.
  await expect.poll(async () => (await sent())[3]).toMatchObject({ current_day: 17, is_done: '1' });
  await button(page, 'Back').last().click();
  await expect(heading(page, 'The king’s garden')).toBeVisible();
  await expect(like).toBeChecked();
  // Finishing day 17 adds nothing to today's count, which stays at 1.
  await expect(page.getByText('1/12 today').first()).toBeVisible();
});

test('what she has done on another page of a kept prayer is what its first page shows and sends', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 20 });
  await open(page, 'prayer');
  const like = page.getByRole('switch', { name: 'Like' });
  const sent = async () => (await server.calls('complete_activity')).map(({ body }) => body);
  await like.click();
  await expect.poll(sent).toHaveLength(1);

  await button(page, /\(Day 20\)/).click();
  // The second request shows that the other page has loaded. Without this wait the check of the
  // switch could pass on the page she came from.
  await expect.poll(() => server.calls('prayer_api')).toHaveLength(2);
  await expect(like).toBeChecked();
  await like.click();
  await expect.poll(sent).toHaveLength(2);
  await button(page, 'Back').last().click();
  // Going back asks for the content a third time, and the first page must then show the like as
  // withdrawn on the other page.
  await expect.poll(() => server.calls('prayer_api')).toHaveLength(3);
  await expect(like).not.toBeChecked();
  await button(page, 'Mark as done').click();
  await expect.poll(async () => (await sent())[2]).toMatchObject({ isLoveIt: '0', is_done: '1' });

  await expect(page.getByText('1/12 today')).toBeVisible();
  // A full load drops what the page held in memory, so the finished state has to come from what
  // was kept or from the server.
  await page.goto('/prayer');
  await afterStart(button(page, 'Done for today')).toBeVisible();
});

test('what she does while older content is on its way stays done', async ({ page, server }) => {
  await signedIn(page, server, { day: 20 });
  await open(page, 'prayer');
  await button(page, /\(Day 20\)/).click();
  await page.getByRole('switch', { name: 'Like' }).click();
  await expect.poll(() => server.calls('complete_activity')).toHaveLength(1);
  // Resolves with the held route once the app asks. It is registered before the click on Back, or
  // that request would slip past, and times: 1 lets later ones through.
  const asked = new Promise<Route>((held) => void page.route('**/prayer_api', held, { times: 1 }));
  await button(page, 'Back').last().click();
  const route = await asked;
  // Fetches the real answer now, before the prayer is marked as done, so its content is older than
  // what she does next.
  const older = await (await route.fetch()).json();

  await button(page, 'Mark as done').click();
  await expect(page.getByText('1/12 today')).toBeVisible();
  // The changed title is a marker: once it is on screen, the late answer has been applied, and the
  // check for the finished state means something.
  older.data[0].title = 'An older prayer';
  await route.fulfill({ json: older });
  await expect(heading(page, 'An older prayer')).toBeVisible();
  const done = button(page, 'Done for today');
  await expect(done).toBeVisible();
  await page.goto('/prayer');
  await afterStart(done).toBeVisible();
});

test('a like that she takes back on the piece, while it is still on its way, stays taken back', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 20 });
  await open(page, 'yoga');
  const like = page.getByRole('switch', { name: 'Like' });
  // Keeps the answer to the first like away for three seconds, so that she can open the piece and
  // take the like back in the meantime.
  await server.nextAnswer('complete_activity', { delay: 3000 });
  await like.first().click();
  await button(page, /Mountain pose/).click();
  await expect(heading(page, 'Mountain pose').last()).toBeVisible();
  // The piece shows the like at once, although its answer is still due.
  await expect(like.last()).toBeChecked();
  await like.last().click();
  await button(page, 'Back').last().click();
  await expect.poll(() => server.calls('yoga_api')).toHaveLength(2);
  await expect(like.first()).not.toBeChecked();
  await button(page, 'Mark as done').click();
  const sent = async () => (await server.calls('complete_activity')).map(({ body }) => body);
  await expect
    .poll(sent)
    .toMatchObject([{ isLoveIt: '1' }, { isLoveIt: '0' }, { isLoveIt: '0', is_done: '1' }]);
});

test('what the phone has kept for more than a month marks nothing as done', async ({ page, server }) => {
  await signedIn(page, server, { day: 20 });
  await open(page, 'prayer');
  await afterStart(button(page, 'Mark as done')).toBeVisible();
  await page.evaluate(() => {
    // If nothing was kept under such a key, the parsed value is null and taking it apart throws,
    // so the test cannot pass without an entry to age.
    const key = Object.keys(localStorage).find((name) => name.includes('prayer_api'))!;
    const { data, kept_at, ...rest } = JSON.parse(localStorage.getItem(key)!);
    // A day has 86,400,000 milliseconds, so the entry becomes 40 days older, beyond a month, while
    // it claims that the prayer is done.
    const earlier = { ...rest, data: [{ ...data[0], is_done: 1 }], kept_at: kept_at - 40 * 86_400_000 };
    localStorage.setItem(key, JSON.stringify(earlier));
  });
  await page.goto('/prayer');
  await afterStart(button(page, 'Mark as done')).toBeVisible();
  await button(page, 'Mark as done').click();
  await expect(page.getByText('1/12 today')).toBeVisible();
  // One call in all: the aged entry neither blocked the button nor caused a request of its own.
  expect(await server.calls('complete_activity')).toHaveLength(1);
});

test('the club’s card opens nothing while there is no club, and the club once there is one', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  const asked = () => server.calls('getcommunitycategories');
  // Two answers without categories, one for the start and one for the first click on the card. The
  // next click gets the server's usual answer.
  await server.nextAnswer('getcommunitycategories', { merge: { categories: [] }, times: 2 });
  await open(page, 'activity');
  const card = button(page, /^LUMENI CLUB/);
  await afterStart(card).toBeVisible();
  await expect.poll(asked).toHaveLength(1);
  await card.click();
  await expect.poll(asked).toHaveLength(2);
  // The card must have finished asking before it is clicked again.
  await expect(card.getByRole('progressbar')).toBeHidden();

  await card.click();
  await expect(button(page, 'New post')).toBeVisible();
});

test('a couple’s task invites the partner by number and name, and takes the invitation back', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { type: 'planner', day: 20 });
  await open(page, 'couple_activity');

  await button(page, 'Invite partner to join').click();
  const number = page.getByRole('textbox', { name: 'Partner’s mobile number' });
  await number.fill('98765');
  await button(page, 'Send request').click();
  await expect(page.getByText('Enter the valid mobile number')).toBeVisible();
  await number.fill('9876500001');
  await button(page, 'Send request').click();
  const name = page.getByRole('textbox', { name: 'full name' });
  await name.fill('Rohan Patel');
  // Refuses one request. The name has to survive the refusal, so that the same button can send it
  // again.
  await server.nextAnswer('save_partner_api', { status: 400, message: 'Not now' });
  await button(page, 'Send request').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(name).toHaveValue('Rohan Patel');
  await button(page, 'Send request').click();

  // The ten digits typed are shown with 91 in front of them.
  await expect(page.getByText('Sent to Rohan Patel | 919876500001', { exact: true })).toBeVisible();
  await button(page, 'Cancel partner request').click();
  await expect(button(page, 'Invite partner to join')).toBeVisible();
  expect((await server.calls('cancel_request')).length).toBe(1);
});

test('a practice counts up to its length, also after a pause', async ({ page, server }) => {
  // Installed before the app loads, so that its timers run on the clock that the test moves.
  await page.clock.install();
  await signedIn(page, server, { day: 20 });
  await open(page, 'yoga');

  // The handler just reports that the like was sent and never answers it, so the practice is
  // opened and run while that request is pending.
  const like = new Promise((sent) => void page.route('**/complete_activity', sent));
  await page.getByRole('switch', { name: 'Like Mountain pose' }).click();
  await like;
  await button(page, /^Mountain pose/).click();
  const counter = page.getByRole('timer');
  await expect(counter).toHaveText('00 : 00');
  await button(page, 'start').click();
  await page.clock.runFor(70_000);
  await expect(counter).toHaveText('01 : 10');
  await button(page, 'pause').click();
  // These 30 seconds pass during the pause and must not count.
  await page.clock.runFor(30_000);
  await button(page, 'start').click();
  // 70 + 169 = 239 seconds, shown as 03 : 59. One more second makes the full four minutes, and the
  // counter returns to zero with the start button back.
  await page.clock.runFor(169_000);
  await expect(counter).toHaveText('03 : 59');
  await page.clock.runFor(1_000);
  await expect(counter).toHaveText('00 : 00');
  await expect(button(page, 'start')).toBeVisible();
});

test('a day without a number is neither offered nor named in the diary', async ({ page, server }) => {
  await signedIn(page, server, { day: 20 });
  const days = [
    { title: 'Lost', pregnancy_day: null },
    { title: 'Found', pregnancy_day: 19 },
  ];
  await server.nextAnswer('story_explorer_list', { merge: { data: days } });
  const entry = { user_diary_key: 1, diary_text: 'You kicked', created_at: '2025-01-05T13:05:00' };
  await server.nextAnswer('get_user_module_diary_api', { merge: { data: [entry] } });
  await page.goto('/story');

  await afterStart(button(page, /^Found/)).toBeVisible();
  // Checked after the other day is visible, since a list that has not loaded would also hold no
  // such button.
  await expect(button(page, /^Lost/)).toHaveCount(0);
  await button(page, 'Diary').click();
  // The entry has no day, so the exact match demands the time alone, 13:05 as 1:05 PM, with
  // nothing added to it.
  await expect(page.getByText('1:05 PM', { exact: true })).toBeVisible();
});
