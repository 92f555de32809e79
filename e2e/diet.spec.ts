/*
 * Follows the diet screen through its tabs for a pregnant user and a planner: liking, completing,
 * writing an answer, choosing recipes and recovering from refusals. Most tests reach the screen by
 * a code or record stored before the page opens; one goes by its link. Likes and completions share
 * the `complete_activity` endpoint, so the tests read its calls as a single list in the order of
 * the presses. The meal and the record's day come from the clock and the signed-in user, and both
 * must be set first.
 */
import type { Locator, Page } from '@playwright/test';

import { afterStart, button, expect, openHome, openRoute, signedIn, storeBefore, test } from './support';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * Each meal, food and recipe has its own switch, told apart by the name after "Like".
 */
const heart = (page: Page, of: string) => page.getByRole('switch', { name: `Like ${of}` });

test('what to eat, how it was, and what to cook for lunch', async ({ page, server }) => {
  await page.clock.install({ time: new Date('2026-02-15T12:30:00+05:30') });
  await signedIn(page, server);
  await storeBefore(page, { ref_code: 'diet' });
  await page.goto('/');

  await heart(page, 'Lunch').click();
  await expect(heart(page, 'Lunch')).toBeChecked();

  const answer = page.getByRole('textbox', { name: 'How did today’s meals feel?' });
  await answer.fill('Light and fresh');
  await button(page, 'Save to Razi Rirad').click();
  await expect(page.getByText('Response already submitted')).toBeVisible();
  await expect(button(page, 'Done for today')).toBeVisible();

  const sent = async () => (await server.calls('complete_activity')).map(({ body }) => body);
  // A like and a completion are separate: the like leaves `is_done` at 0, and saving the answer
  // completes the day with `isLoveIt` at 0. Her day, 57, is part of both keys.
  await expect.poll(sent).toMatchObject([
    { key: 'diet_57_3', isLoveIt: '1', is_done: '0', type: 'diet' },
    { key: 'diet_57_1', isLoveIt: '0', is_done: '1', type: 'diet', module_name: 'diet_plan' },
  ]);

  // The name must match exactly, since a looser match would also accept "Save to Razi Rirad".
  await page.getByRole('button', { name: 'Razi Rirad', exact: true }).click();
  // The first removal is refused and the entry stays, so the second press can try again. The empty
  // text box comes back after that one.
  await server.nextAnswer('delete_user_module_diary_api', { status: 400, message: 'It stays' });
  await button(page, 'Remove entry').click();
  await expect(page.getByText('It stays')).toBeVisible();
  await button(page, 'Remove entry').click();
  await expect(answer).toBeVisible();
  expect(await server.calls('delete_user_module_diary_api')).toHaveLength(2);

  await tab(page, 'Recipe').click();
  await expect(page.getByRole('radio', { name: 'Lunch' })).toBeChecked();
  await page.clock.setSystemTime(new Date('2026-02-15T20:30:00+05:30'));
  // Setting the clock fires no timers, so the page is told by hand that its visibility changed. It
  // then looks at the time again and moves from Lunch at 12:30 to Dinner at 20:30.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByRole('radio', { name: 'Dinner' })).toBeChecked();
  await page.getByRole('textbox', { name: 'search' }).fill('laddu');
  await expect(page.getByText('Recipe Not Available')).toBeVisible();
  await page.getByRole('radio', { name: 'Snacks' }).click();
  await expect(button(page, /^Date and nut laddu/)).toBeVisible();
  await page.getByRole('radio', { name: 'Lunch' }).click();
  // The search box was not cleared by the test, yet this dish can be pressed, so the word typed
  // under Dinner no longer filters Lunch.
  await heart(page, 'Spinach dal').click();
  // Index 2, as the two calls from the diet tab came before it.
  await expect.poll(async () => (await sent())[2]).toMatchObject({ isLoveIt: '1', type: 'recipe' });
  await button(page, /^Spinach dal/).click();
  await expect(page.frameLocator('iframe').getByText('Cook the dal with turmeric')).toBeVisible();
});

test('a planner whose plan fails to load still has the rest; a refused like is taken back', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { type: 'planner', day: 20 });
  await server.nextAnswer('planner_diet_api', { body: { status: 500, message: 'Out of order' } });
  await storeBefore(page, { ref_code: 'diet_planner' });
  await page.goto('/');
  await tab(page, 'Nutrition').waitFor();
  await expect(page.getByRole('heading', { name: /Something went wrong/ })).toBeVisible();

  await tab(page, 'Nutrition').click();
  await server.nextAnswer('complete_activity', { body: { status: 500, message: 'Try again later' } });
  await heart(page, 'Iron for the blood').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  // This press proves that the refused like was undone: had the switch stayed on, it would now be
  // turned off and send 0. Both calls carry 1 instead.
  await heart(page, 'Iron for the blood').click();
  await expect(heart(page, 'Iron for the blood')).toBeChecked();
  const likes = async () => (await server.calls('complete_activity')).map(({ body }) => body);
  await expect.poll(likes).toMatchObject(Array(2).fill({ isLoveIt: '1', type: 'nutrition' }));
  // Neither the refusal nor the second like loads the nutrition list again.
  expect(await server.calls('planner_nutrition_api')).toHaveLength(1);
  await tab(page, 'Recipe').click();
  await expect.poll(() => server.calls('planner_recipe_api')).toHaveLength(1);

  await tab(page, 'Diet Plan').click();
  // The failure was queued for one answer, so this request gets the usual plan.
  await button(page, 'Try Again').click();
  await expect(heart(page, 'Lunch')).toBeVisible();
});

test('a finger that begins on the foods scrolls them; beside them it turns the tab', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.goto('/diet');
  // Touches are sent through the browser's own protocol because mouse moves would not scroll the
  // strip as a finger does. This session exists in Chromium browsers alone.
  const phone = await page.context().newCDPSession(page);
  const swipeLeft = async (over: Locator) => {
    await over.scrollIntoViewIfNeeded();
    const box = (await over.boundingBox())!;
    const y = box.y + box.height / 2;
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 250, y }] });
    // The finger goes down at 250 and then moves from 230 to 30 in steps of 20, at one height, so
    // the browser sees a steady sideways swipe and not a jump.
    for (let x = 230; x > 20; x -= 20) {
      await phone.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y }] });
    }
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };

  const foods = page.getByRole('group', { name: 'Breakfast' });
  await afterStart(foods).toBeVisible();
  await swipeLeft(foods);
  // The strip may still be moving after the finger lifts, so its position is polled. The tab is
  // checked afterwards, to show that the same swipe did not turn it as well.
  await expect.poll(() => foods.evaluate((strip) => strip.scrollLeft)).toBeGreaterThan(0);
  await heart(page, 'Breakfast').click();
  await expect(tab(page, 'Diet Plan')).toHaveAttribute('aria-selected', 'true');

  await swipeLeft(page.getByRole('heading', { name: 'Breakfast' }));
  await expect(tab(page, 'Recipe')).toHaveAttribute('aria-selected', 'true');
  // One step back must leave the whole screen, which means that turning the tab added no step of
  // its own to the history.
  await page.evaluate(() => history.back());
  await expect(tab(page, 'Recipe'), 'back leaves the screen from any tab').toBeHidden();
});

test('the diet without its home finds its record in the protected store, and is done from any tab', async ({
  page,
  server,
}) => {
  // The key of the signed-in user goes into the record below, so that the record belongs to her
  // and to her day 20.
  const { user_key } = await signedIn(page, server, { day: 20 });
  const record = {
    user_key,
    user_type: 'pregnant',
    module_key: 'diet',
    screenPosition: 7,
    current_day: 20,
    list_day: 20,
    caching_key: 'diet',
  };
  // Stored before the first page opens. The route is then opened by name, without the home of the
  // diet that would otherwise lead to it.
  await storeBefore(page, { module_detail: JSON.stringify(record) });
  await openHome(page);
  await openRoute(page, 'TabStackDiet');

  await tab(page, 'Tips').click();
  await expect(page.getByRole('heading', { name: 'Tip of the day' })).toBeVisible();
  const done = page.getByRole('checkbox', { name: 'Mark as done' });
  await done.click();
  await expect(done).toBeChecked();
  // Pressed on Tips, the box still completes the diet as a whole, with day 20 in the key. The
  // record's `module_key` is "diet", but the module is sent as "diet_plan", as it is from the diet
  // tab.
  await expect
    .poll(async () => (await server.calls('complete_activity')).map(({ body }) => body))
    .toMatchObject([{ key: 'diet_20_1', is_done: '1', type: 'diet', module_name: 'diet_plan' }]);
  await page.evaluate(() => history.back());
  await expect(tab(page, 'Tips')).toBeHidden();
});
