/*
 * Checks the two folding cards on the home page, the problems with their solutions and the smart
 * tools, for pregnant users, planners and guests. A test opens the home page, unfolds a card with
 * unfold and presses an entry once scrolling has ended, because a press on a moving page can miss.
 * The last tests reach the cards by link and through signing in.
 */
import type { Locator, Page } from '@playwright/test';

import { afterStart, asGuest, expect, openHome, scrollingEnds, signedIn, signsIn, test } from './support';

const problems = (page: Page) => page.getByRole('button', { name: 'Problems & Solutions' });
const tools = (page: Page) => page.getByRole('button', { name: 'Smart Tools' });
const tool = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const opened = (page: Page, screen: string) =>
  expect(page.getByRole('heading', { name: screen, exact: true })).toBeVisible();

/** The class cards above grow when the schedule comes, and a press that the page moves away from is none. */
const unfold = (card: Locator) =>
  expect(async () => {
    // The state is read before every click because a second click on an open card would close it
    // again, and the retries could then go on for ever.
    if ((await card.getAttribute('aria-expanded')) !== 'true') await card.click();
    await expect(card).toHaveAttribute('aria-expanded', 'true', { timeout: 2000 });
  }).toPass();

const offered = {
  pregnant: [
    ...['Pregnancy Tracker', 'Baby Size', 'Steps', 'Water', 'Baby Bumps', 'Om Chanter'],
    ...['Games', 'Belly Size', 'Health Hub'],
  ],
  planner: ['Steps', 'Water', 'Om Chanter', 'Ovulation', 'Games', 'Health Hub'],
};
for (const type of ['pregnant', 'planner'] as const) {
  test(`one card at a time is open; the tools are those of a ${type} user`, async ({ page, server }) => {
    await signedIn(page, server, { type });
    await openHome(page);
    await unfold(problems(page));
    const group = page.getByRole('heading', { name: 'Emotional challenges' });
    await expect(group).toBeVisible();

    await tools(page).click();
    await expect(group).toBeHidden();
    // Both lists together make ten names: the nine for pregnant users, and Ovulation. Searching
    // for all of them also finds a tool shown to the wrong type of user.
    const names = [...new Set(Object.values(offered).flat())];
    const shown = page.getByRole('button', { name: new RegExp(`^(${names.join('|')})$`) });
    // Given a list, this compares number, texts and order, so the order in offered is part of what
    // is checked.
    await expect(shown).toHaveText(offered[type]);
    await tool(page, 'Health Hub').scrollIntoViewIfNeeded();
    await scrollingEnds(page);
    await tool(page, 'Health Hub').click();
    await expect(page.getByText('Will be available soon.')).toBeVisible();

    await tools(page).click();
    await expect(shown).toHaveCount(0);
  });
}

test('a problem opens its solutions, unless there are none', async ({ page, server }) => {
  await signedIn(page, server);
  // The empty description is what makes Hiccups a problem without solutions: pressing it brings a
  // message and opens no page, so the next entry can be pressed right after.
  const daily_problem_data = [
    { id: 1, problem_name: 'Hiccups', problem_description: '' },
    { id: 2, problem_name: 'Back pain', problem_description: '<p>Sit upright.</p>' },
  ];
  const dailyProblem = [{ title: 'BODY', daily_problem: 'Body', daily_problem_data }];
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { dailyProblem } } });
  await openHome(page);
  await unfold(problems(page));
  await scrollingEnds(page);
  await tool(page, 'Hiccups').click();
  await expect(page.getByText('No information found')).toBeVisible();
  await tool(page, 'Back pain').click();
  await opened(page, 'Quick Solutions');
});

test('a link leads to a card and opens it', async ({ page, server }) => {
  // The strip of a live class would come up late, over the card's last line.
  await signedIn(page, server, { startsIn: { yoga: 300, weekly: 300 } });
  // A ratio of 1 asks for the whole button to be in view, so a card that is open but partly
  // outside the screen fails.
  const showsWhole = (name: string) => afterStart(tool(page, name)).toBeInViewport({ ratio: 1 });
  await page.goto('/tools');
  await showsWhole('Baby Size');
  await page.goto('/problem_solution');
  await showsWhole('Fear of birth');
});

test.describe('what a guest taps opens once she has signed in', () => {
  // card is a function and not a locator, because the page it needs exists only once a test runs.
  const cases = [
    { card: tools, name: 'Water', screen: 'Water' },
    { card: problems, name: 'Back pain', screen: 'Quick Solutions' },
  ];
  for (const { card, name, screen } of cases) {
    test(name, async ({ page, server }) => {
      await asGuest(page, server);
      await openHome(page);
      await unfold(card(page));
      await tool(page, name).scrollIntoViewIfNeeded();
      await scrollingEnds(page);
      await tool(page, name).click();
      // After the sign-in there is no second tap: the page she wanted must have been remembered
      // and open by itself.
      await signsIn(page);
      await opened(page, screen);
    });
  }
});
