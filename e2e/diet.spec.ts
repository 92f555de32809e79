import type { Page } from '@playwright/test';

import { expect, signedIn, storeBefore, test } from './support';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('what to eat, how it was, and what to cook for lunch', async ({ page, server }) => {
  await page.clock.install({ time: new Date('2026-02-15T12:30:00+05:30') });
  await signedIn(page, server);
  await storeBefore(page, { ref_code: 'diet' });
  await page.goto('/');

  await button(page, 'Like Lunch').click();
  await expect(button(page, 'Unlike Lunch')).toBeVisible();

  const answer = page.getByRole('textbox', { name: 'How did today’s meals feel?' });
  await answer.fill('Light and fresh');
  await button(page, 'Save to Razi Rirad').click();
  await expect(page.getByText('Response already submitted')).toBeVisible();
  await expect(button(page, 'Done for today')).toBeVisible();

  const sent = async () => (await server.calls('complete_activity')).map(({ body }) => body);
  await expect.poll(sent).toMatchObject([
    { key: 'diet_57_3', isLoveIt: '1', is_done: '0', type: 'diet' },
    { key: 'diet_57_1', isLoveIt: '0', is_done: '1', type: 'diet', module_name: 'diet_plan' },
  ]);

  await button(page, 'Razi Rirad').click();
  await button(page, 'Remove entry').click();
  await expect(answer).toBeVisible();

  await tab(page, 'Recipe').click();
  await expect(page.getByRole('radio', { name: 'Lunch' })).toBeChecked();
  await page.getByRole('textbox', { name: 'search' }).fill('laddu');
  await expect(page.getByText('Recipe Not Available')).toBeVisible();
  await page.getByRole('radio', { name: 'Snacks' }).click();
  await expect(button(page, 'Date and nut laddu')).toBeVisible();
  await page.getByRole('radio', { name: 'Lunch' }).click();
  await button(page, 'Spinach dal').click();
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
  await button(page, 'Like Iron for the blood').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  await button(page, 'Like Iron for the blood').click();
  await expect(button(page, 'Unlike Iron for the blood')).toBeVisible();
  const likes = (await server.calls('complete_activity')).map(({ body }) => body);
  expect(likes).toMatchObject(Array(2).fill({ isLoveIt: '1', type: 'nutrition' }));
  expect(await server.calls('planner_nutrition_api')).toHaveLength(1);
});
