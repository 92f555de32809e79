/*
 * Follows the activities of a day in a browser: liking, rating, answering and ticking them off.
 * The tests sign her in, some with activities already done or one chosen in the store, and then
 * compare the day's count with what was sent. Refusals, slow answers and a late list are set up on
 * the way, to show that they lose neither her words nor her ticks.
 */
import type { Page } from '@playwright/test';

import type { CompleteBody } from '@/domain/records/activities';

import { afterStart, button, expect, holdBack, openHome, signedIn, storeBefore, test } from './support';

const dashboard = (page: Page) => page.getByRole('tab', { name: /Activities/ });

test('each press keeps what came before it; the last activity of the day ends with a congratulation', async ({
  page,
  server,
}) => {
  // These eight and the three added below make 11 of 12 done. Only the story is left, so ticking
  // it off completes the day.
  const others = ['dear_mom', 'samvad', 'puzzle', 'activity', 'biography', 'yoga', 'diet', 'prayer'];
  await signedIn(page, server, { done: [...others, 'shloka', 'video', 'satsang'] });
  await storeBefore(page, { ref_code: 'story' });
  await page.goto('/');
  await afterStart(page.getByText('11/12 today')).toBeVisible();

  await page.getByRole('switch', { name: 'Like' }).click();
  await expect(page.getByRole('switch', { name: 'Like' })).toBeChecked();
  await page.getByRole('radio', { name: 'It was nice' }).click();

  const sent = async () => (await server.calls('complete_activity')).map(({ body }) => body as CompleteBody);
  // The like and the opinion are both sent before the next answer is set; otherwise the refusal
  // could fall to one of them instead of to 'Mark as done'.
  await expect.poll(async () => (await sent()).length).toBe(2);
  await server.nextAnswer('complete_activity', { body: { status: 400, message: 'Try again later' } });
  await button(page, 'Mark as done').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  await expect(page.getByText('11/12 today')).toBeVisible();

  await button(page, 'Mark as done').click();
  await expect(page.getByText('All activities are done for today')).toBeVisible();
  await expect(dashboard(page)).toBeVisible();
  // Four calls in the order of her presses. Each carries the state so far: the like has no answer
  // yet, the opinion still holds the like, and both come again with the tick. After the refusal
  // the same body is sent once more.
  const [like, opinion, refused, done] = await sent();
  expect(like).toMatchObject({ isLoveIt: '1', answerId: 0, is_done: '0' });
  expect(opinion).toMatchObject({ isLoveIt: '1', is_done: '0' });
  expect(opinion!.answerId).toBeTruthy();
  expect(done).toEqual(refused);
  expect(done).toMatchObject({ isLoveIt: '1', answerId: opinion!.answerId, is_done: '1' });
});

test('an answer to the letter goes into the diary and ticks it off; the next activity takes its place', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await storeBefore(page, { ref_code: 'dear_mom' });
  await page.goto('/');

  await server.nextAnswer('save_user_module_diary_api', {
    body: { status: 500, message: 'Try again later' },
  });
  const answer = page.getByRole('textbox', { name: 'Mumma’s reply to baby' });
  await answer.fill('Hello little one');
  await button(page, 'Send to Razi Rirad').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  await expect(answer).toHaveValue('Hello little one');
  await button(page, 'Send to Razi Rirad').click();
  await expect(page.getByText('1/12 today')).toBeVisible();
  await button(page, 'Done for today').click();
  await expect(page.getByText('You have already completed this activity')).toBeVisible();
  // The sent letter has ticked the activity off by itself; pressing 'Done for today' only shows a
  // message and sends nothing.
  expect(await server.calls('complete_activity')).toHaveLength(1);

  await page.getByRole('link', { name: 'View diary' }).click();
  await button(page, 'Edit entry').click();
  const note = page.getByRole('textbox', { name: 'Write your note…' });
  await note.fill('Hello, my love');
  // This refusal brings no message, so the app has to show its own words.
  await server.nextAnswer('update_user_module_diary_api', { body: { status: 400 } });
  await button(page, 'Update').click();
  await expect(page.getByText('Failed to update diary. Please try again.')).toBeVisible();
  await server.nextAnswer('update_user_module_diary_api', { delay: 1000 });
  await button(page, 'Update').click();
  // Written while the first update is still on its way. Its answer must neither close the entry
  // nor put the older text back, and the second update has to carry the longer one.
  await note.fill('Hello, my love. Sleep well');
  await expect(button(page, 'Update')).toBeEnabled();
  await button(page, 'Update').click();
  await expect(button(page, 'Edit entry')).toBeVisible();
  await button(page, 'Close diary').click();
  await page.getByRole('link', { name: 'View diary' }).click();
  await expect(page.getByText('Hello, my love. Sleep well')).toBeVisible();
  await button(page, 'Close diary').click();

  await button(page, 'Pick next activity').click();
  await expect(button(page, 'Dear Mom, done')).toBeVisible();
  await button(page, 'Story').click();
  await expect(page.getByRole('heading', { name: 'Story' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(dashboard(page)).toBeVisible();
});

test('an older list of the day takes no tick away', async ({ page, server }) => {
  await signedIn(page, server);
  await openHome(page);
  // Starts from the list of the day and ends on the activity's own page, so the caller has to go
  // back before the next one.
  const activity = async (name: RegExp) => {
    await page.getByRole('button', { name }).click();
    await button(page, 'Mark as done').click();
    await expect(button(page, 'Done for today')).toBeVisible();
  };
  await activity(/^Story/);
  // Set before going back, since that step asks for the list. The held answer knows one tick; the
  // second is made before it arrives.
  const older = holdBack(page, /appmodule_api/);
  await page.goBack();
  await older.given;
  await activity(/^Biography/);
  await expect(page.getByText('2/12 today')).toBeVisible();
  older.arrive();
  // A plain wait, because a list that is rightly passed over leaves nothing to wait for: the check
  // would succeed at once, before the old list could do harm.
  await page.waitForTimeout(1000);
  await expect(page.getByText('2/12 today')).toBeVisible();
});
