/*
 * Checks the letter page, its diary and its sound, and the like switch of the yoga list, mainly
 * where the connection or the server fails. Failures are staged in three ways: the browser goes
 * offline, the server is told to answer with an error, or the request for the sound is aborted.
 * After each failure the test repeats the action or restores the connection and expects the page
 * to recover without a reload.
 */
import type { Page } from '@playwright/test';

import { afterStart, expect, signedIn, test } from './support';

/**
 * The same text is typed, searched for in storage and looked up in the diary, so it must be one
 * that the page does not show by itself.
 */
const reply = 'આજે મેં તારા માટે ગીત ગાયું.';

/** Her answer to the letter, sent or not. */
const box = (page: Page) => page.getByRole('textbox', { name: 'મમ્મીનો જવાબ, બાળકના નામે' });
const send = (page: Page) => page.getByRole('button', { name: 'Razi Rirad માં મોકલો' });

test('what she writes to her baby outlives a failed sending, and is stored nowhere on the phone', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server, { language: 'gujarati' });
  await page.goto('/dear_mom');
  await afterStart(page.getByRole('heading', { name: 'વ્હાલી માં....!' })).toBeVisible();
  await box(page).fill(reply);

  await context.setOffline(true);
  await send(page).click();
  await expect(page.getByText('No internet connection.', { exact: true })).toBeVisible();
  await context.setOffline(false);
  await server.nextAnswer('save_user_module_diary_api', { http: 503 });
  await send(page).click();
  // Two presses but one call: the offline press must not have reached the server, nor been sent
  // later when the connection returned.
  await expect.poll(() => server.calls('save_user_module_diary_api')).toHaveLength(1);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(box(page)).toHaveValue(reply);
  // The whole storage is searched as one string, so the text is found under whatever key it might
  // lie. JSON leaves Gujarati letters unescaped, so a plain comparison works.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(reply);

  await send(page).click();
  await expect(page.getByText('Response already submitted')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Done for today' })).toBeVisible();
  await expect(page.getByText('1/12 today')).toBeVisible();

  await page.getByRole('link', { name: 'View diary' }).click();
  await expect(page.getByText(reply)).toBeVisible();
  await page.getByRole('button', { name: 'Remove entry' }).click();
  // Removing the entry also has to empty the box, which would otherwise still hold the sent
  // answer.
  await expect(box(page)).toHaveValue('');
  await page.getByRole('button', { name: /Diary|ડાયરી/ }).click();
  await expect(page.getByText('No diary entries yet')).toBeVisible();
});

test('the letter comes with the connection, and its sound with the next press', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server);
  await server.nextAnswer('dear_mom_api', { http: 503 });
  const sounds = '**/*.wav';
  await context.route(sounds, (request) => request.abort());
  await page.goto('/dear_mom');
  await afterStart(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible();
  const lost = page.waitForEvent('requestfailed', (request) => request.url().endsWith('.wav'));
  // Going offline and back makes the browser report a new connection; that alone, with no press,
  // must fetch the letter again.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: 'Dear mom...!' })).toBeVisible();

  // The first load of the sound must really have failed before the route is lifted. Otherwise it
  // could still succeed, and the press below would prove nothing.
  await lost;
  await context.unroute(sounds);
  await page.getByRole('button', { name: 'Listen to the letter' }).click();
  await expect(page.getByRole('button', { name: 'Pause the letter' })).toBeVisible();
  await expect(page.getByText('0:02', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Pause the letter' }).click();
  await page.getByRole('button', { name: 'Listen to the letter' }).click();
  await expect(page.getByText('0:03', { exact: true })).toBeVisible();
});

test('the heart of a practice is the same in the list and on its page', async ({ page, server }) => {
  await signedIn(page, server);
  await page.goto('/yoga');
  // A locator is looked up anew at each use, so it also finds the heart after the list has been
  // left and opened again.
  const heart = page.getByRole('switch', { name: 'Like Butterfly' });
  await heart.click();
  await expect(heart).toBeChecked();
  await expect.poll(() => server.calls('complete_activity')).toHaveLength(1);

  await page.getByRole('button', { name: /^Butterfly/ }).click();
  // Needs the exact name, because "Like" alone would match "Like Butterfly" as well.
  await page.getByRole('switch', { name: 'Like', exact: true }).click();
  await expect.poll(() => server.calls('complete_activity')).toHaveLength(2);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(heart).not.toBeChecked();
});
