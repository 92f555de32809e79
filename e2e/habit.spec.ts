/*
 * Drives the habit of the week in a browser against a test server: the choice, its questions, the
 * feedback after the week, and its absence from other pages. Each test signs a planner in, then
 * openHabit stores the link's code and loads the app. Refusals are queued with server.nextAnswer
 * just before the press that is to meet them, and the next press then gets the usual answer. The
 * calls recorded by the server show at the end what was really sent.
 */
import type { Page } from '@playwright/test';

import { button, expect, goesOn, signedIn, storeBefore, test, holdBack, openRoute } from './support';

/** The app opens with a link to the planner's habit. */
async function openHabit(page: Page) {
  // The code has to be stored ahead of goto, so that it is already there when the app starts.
  await storeBefore(page, { ref_code: 'habit' });
  await page.goto('/');
}

test('a planner chooses the habit of the week, answers its questions and starts its course', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server, { type: 'planner', day: 10 });
  await openHabit(page);

  await button(page, 'Submit').click();
  await expect(page.getByText('Please select at least one option')).toBeVisible();
  await page.getByRole('radio', { name: 'Eight glasses of water' }).click();
  // Pressing a second radio replaces the first, so the body checked below must carry habit_sleep
  // and nothing of the water habit.
  await page.getByRole('radio', { name: 'Sleep before eleven' }).click();
  await context.setOffline(true);
  await button(page, 'Submit').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  // Offline mode belongs to the whole browser context and stays on until it is switched off, so
  // without this line the next press would fail as well.
  await context.setOffline(false);
  await button(page, 'Submit').click();

  await button(page, 'Next').click();
  await expect(page.getByText('Please select your answer')).toBeVisible();
  await page.getByRole('radio', { name: 'Later' }).click();
  await button(page, 'Next').click();
  await page.getByRole('radio', { name: 'In another room' }).click();
  await button(page, 'Previous').click();
  // Stepping back must keep the answer already given. It is then changed, and the body below has
  // to hold the later choice, option_2, for the first question.
  await expect(page.getByRole('radio', { name: 'Later' })).toBeChecked();
  await page.getByRole('radio', { name: 'Around midnight' }).click();
  await button(page, 'Next').click();
  await server.nextAnswer('select_user_improvement_habit_api', { status: 400, message: 'Not now' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'In another room' })).toBeChecked();
  await button(page, 'Submit').click();

  await expect(page.getByText(/Sleep before eleven is ready to go/)).toBeVisible();
  // The first recorded call is the one refused with 400, so it is skipped and the accepted second
  // one is checked. The text awaited above makes sure that it has been recorded by now.
  const [, choice] = await server.calls('select_user_improvement_habit_api');
  expect(choice!.body).toMatchObject({
    key: 'habit_sleep',
    assessment_detail: [
      { assessment_key: 'habit_sleep_1', option_name: 'option_2' },
      { assessment_key: 'habit_sleep_2', option_name: 'option_1' },
    ],
  });
  await button(page, 'Click here to start').click();
  await expect(page.getByText('Choose your hour').first()).toBeVisible();
});

test('a habit without questions is sent at once, and its course opens', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 10 });
  await openHabit(page);
  await page.getByRole('radio', { name: 'A daily walk' }).click();
  await server.nextAnswer('select_user_improvement_habit_api', { status: 400, message: 'Not now' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now')).toBeVisible();
  const loads = async () => (await server.calls('appmoduleapi')).length;
  // Both earlier loads must be in before the next press. Otherwise a late one could raise the
  // count to 3 and pass for the load that the choice causes.
  await expect.poll(loads, 'the link and the home screen behind the question have asked').toBe(2);
  await button(page, 'Submit').click();

  await expect(page.getByRole('heading', { name: 'Ten minutes' })).toBeVisible();
  await expect.poll(loads, 'the day learns of her choice while its tab is hidden').toBe(3);
  const sent = (await server.calls('select_user_improvement_habit_api')).map(({ body }) => body);
  // An array matches only at equal length, so this also proves that there were exactly two calls,
  // the refused and the accepted one, both with day 10 from the sign-in.
  expect(sent).toMatchObject(Array(2).fill({ key: 'habit_walk', current_day: 10 }));
});

test('after the week she tells how the habit went, and only what she has written is sent', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { type: 'planner', day: 20, habitDay: 8 });
  await openHabit(page);

  const answers = page.getByRole('textbox');
  // Spaces alone count as nothing written, so this Submit is turned down with a message.
  await answers.first().fill('   ');
  await button(page, 'Submit').click();
  await expect(page.getByText('please write your valuable feedback')).toBeVisible();
  await answers.last().fill(' I sleep well ');
  await server.nextAnswer('user_habit_feedback_api', { status: 400, message: 'Not skipped' });
  await page.getByRole('link', { name: 'skip for now' }).click();
  await expect(page.getByText('Not skipped')).toBeVisible();
  // This failure is told by the status inside the body, unlike the refusal above, which is given
  // as the status of the answer. Both must leave her on the form with her text.
  await server.nextAnswer('user_habit_feedback_api', { body: { status: 500, message: 'Try again later' } });
  await button(page, 'Submit').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  await expect(answers.last()).toHaveValue(' I sleep well ');
  await server.nextAnswer('user_habit_feedback_api', { delay: 2000 });
  await button(page, 'Submit').click();
  await goesOn(page, 'We value your feedback');
  await expect(page.getByRole('tab', { name: /Activities/ })).toBeVisible();

  const sent = (await server.calls('user_habit_feedback_api')).map(({ body }) => body);
  const key = 'habit_sleep';
  // Exact equality: a skip sends the key alone, although text stands in the last field at that
  // moment.
  expect(sent[0], 'skipped').toEqual({ key });
  // Index 1 is the failed attempt, index 2 the accepted one. The list holds a single answer, so
  // the field with only spaces is left out, and the outer spaces that the form still showed are
  // trimmed.
  expect(sent[2]).toMatchObject({ key, feedback_detail: [{ answer_text: 'I sleep well' }] });
});

test('her habit is asked for only on the page where she wanted it', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner', day: 10 });
  // The hold must be in place before the app loads, or the list could arrive before she has left
  // the page.
  const choices = holdBack(page, /habit_improvement_list_api/);
  await openHabit(page);
  await choices.given;
  await openRoute(page, 'GameHome');
  await expect(page.getByRole('heading', { name: 'Choose Your Level' })).toBeVisible();
  choices.arrive();
  // A count of zero passes at once, so the late answer first gets a second in which it could
  // wrongly open the dialog.
  await page.waitForTimeout(1000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
