/*
 * These tests play the games and use the body tools reached through Smart Tools on the home page.
 * Chance and time are brought under control where a result depends on them: the board is dealt
 * from a fixed random number, and the clock is either run forward or set to a chosen date. Entries
 * are checked on screen and in localStorage, and for ovulation in the pending reminders too.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  button,
  expect,
  openHome,
  openRoute,
  pendingReminders,
  scrollingEnds,
  signedIn,
  storeBefore,
  test,
} from './support';

async function openTool(page: Page, name: string) {
  await openHome(page);
  await button(page, 'Smart Tools').click();
  // The page scrolls after Smart Tools is pressed, so the click on a tool waits until its tile
  // stands still.
  await scrollingEnds(page);
  await button(page, name).click();
}

test('a sudoku marks a digit that stands already, and shows its solution', async ({ page, server }) => {
  await signedIn(page, server);
  await openTool(page, 'Games');
  await button(page, 'Sudoku').click();
  await button(page, 'Very hard').click();
  await expect(page.getByRole('heading', { name: 'very hard' })).toBeVisible();

  const cell = (row: number, column: number) =>
    page.getByLabel(`Row ${row}, column ${column}`, { exact: true });
  // Both cells are emptied first, as the puzzle may have dealt digits there. Two sevens in one row
  // must then mark the later one.
  await cell(1, 1).fill('');
  await cell(1, 9).fill('');
  await cell(1, 1).fill('7');
  await cell(1, 9).fill('7');
  await expect(cell(1, 9)).toHaveAttribute('aria-invalid', 'true');
  await cell(1, 9).fill('');
  await expect(cell(1, 9)).not.toHaveAttribute('aria-invalid', 'true');
  await cell(1, 9).fill('7');
  await cell(1, 1).click();
  await expect(cell(1, 1)).toHaveValue('7');

  const row = () => Promise.all([1, 2, 3, 4, 5, 6, 7, 8, 9].map((column) => cell(9, column).inputValue()));
  await button(page, 'Check Answer').click();
  // The solution is random, but a solved row holds each digit once, so sorting it gives the same
  // string for any puzzle.
  await expect.poll(async () => (await row()).sort().join('')).toBe('123456789');
  await expect(cell(1, 9)).not.toHaveAttribute('aria-invalid', 'true');
  const solved = String(await row());
  await button(page, 'New Game').click();
  // Any one row of a new puzzle may be empty.
  const digits = page.getByLabel(/^Row /).and(page.locator('[value]:not([value=""])'));
  // Neither an empty board nor the old solved one may pass: 0 and 81 both leave 0. Only a partly
  // filled board gives a remainder.
  await expect.poll(async () => (await digits.count()) % 81).toBeGreaterThan(0);
  await button(page, 'Check Answer').click();
  await expect.poll(async () => (await row()).sort().join('')).toBe('123456789');
  expect(String(await row())).not.toBe(solved);
});

test('a sliding puzzle is won in time, or the time runs out', async ({ page, server }) => {
  await signedIn(page, server);
  await openTool(page, 'Games');
  await button(page, 'Imagesilder').click();
  // Deals a board that is two moves away from its order.
  await page.evaluate(() => void (Math.random = () => 0));
  // The clock is installed before Play, so that the countdown runs on it and runFor can move it.
  await page.clock.install();
  await button(page, 'Easy').click();
  await expect(page.getByText('Selected Difficulty: easy Time Limit: 02:00')).toBeVisible();
  await button(page, 'Play').click();
  await page.clock.runFor(3000);
  await button(page, 'Tile 8').click();
  await button(page, 'Tile 12').click();
  await expect(
    page.getByText(/^You have completed the puzzle in 2 moves and 01:5\d seconds!$/),
  ).toBeVisible();
  const results = await page.evaluate(() => JSON.parse(localStorage.getItem('puzzleResults')!) as object[]);
  expect(results).toEqual([{ moves: 2, time: expect.any(Number), date: expect.stringMatching(/Z$/) }]);

  await button(page, 'Return menu').click();
  await expect(page.getByText('Selected Difficulty: easy')).toBeVisible();
  await button(page, 'Hard').click();
  await button(page, 'Play').click();
  // Hard allows 30 seconds, so 31 carry the game past its end.
  await page.clock.runFor(31_000);
  await expect(page.getByText('Time Up!')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('Time Limit: 00:30')).toBeVisible();
});

test('belly size and weight stay for the next time', async ({ page, server }) => {
  await signedIn(page, server);
  await openTool(page, 'Belly Size');
  const card = page.getByRole('group', { name: 'MONTH 2' });
  const size = card.getByLabel('BELLY SIZE');
  // Typed key by key, so the field filters each stroke: the letter is dropped and the unit is put
  // in front.
  await size.pressSequentially('3a2');
  await expect(size).toHaveValue(' inch 32');
  await card.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Please fill all the data')).toBeVisible();
  await card.getByLabel('WEIGHT').pressSequentially('58.5');
  await card.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Data saved successfully')).toBeVisible();

  await button(page, 'Back').click();
  await button(page, 'Belly Size').click();
  // The locator searches anew on each use, so it finds the field of the reopened page.
  await expect(size).toHaveValue(' inch 32');
  await expect(card.getByLabel('WEIGHT')).toHaveValue(' KG 58.5');
});

test('the ovulation day is reckoned from her entry, announced, and kept in the history', async ({
  page,
  server,
}) => {
  await page.clock.setSystemTime(new Date('2027-03-12T10:00:00+05:30'));
  await signedIn(page, server, { type: 'planner' });
  await openTool(page, 'Ovulation');
  await button(page, 'Fill the details').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please select your LMP date')).toBeVisible();
  await button(page, 'LMP Date').click();
  // The pattern also fits the 11th, 21st and 31st; first() takes the 1st.
  await page
    .getByRole('button', { name: /1 March 2027/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'Submit' }).last().click();
  const length = page.getByLabel('Your average cycle length in days');
  await expect(length).toBeFocused();
  // Only 28 of these digits remains, as the result and the history below show.
  await length.pressSequentially('128');
  await button(page, 'Submit').click();

  // Ovulation falls 14 days before the next period: 1 March + 28 − 14 = 15 March, with the window
  // opening five days earlier. With 30 days it becomes 17 March.
  await expect(page.getByText('Mar-10 – Mar-15')).toBeVisible();
  expect(await page.evaluate(() => localStorage.selectedDate as string), 'noon').toBe(
    '2027-03-01T06:30:00.000Z',
  );
  await expect(page.getByText('Fertility Day')).toBeVisible();
  const number = (await page.getByText('15', { exact: true }).last().boundingBox())!;
  // Clicks the middle of the number by coordinates, so whatever lies on top there receives it.
  await page.mouse.click(number.x + number.width / 2, number.y + number.height / 2);
  await expect(page.getByText('Highest chance of pregnancy')).toBeVisible();
  await button(page, 'The day after').click();
  await expect(page.getByText('Mar 16')).toBeVisible();
  await expect(page.getByText('Normal Day')).toBeVisible();
  const announced = async () =>
    Object.keys(await pendingReminders(page)).filter((id) => /^ovulation/.test(id));
  // The id ends in the milliseconds of six in the evening on that day. The day must have two
  // digits for the date to parse.
  const evening = (day: number) => `ovulation-reminder-${Date.parse(`2027-03-${day}T18:00:00+05:30`)}`;
  await expect.poll(announced).toEqual([evening(15)]);

  await button(page, 'Edit').click();
  await length.fill('30');
  await button(page, 'Submit').click();
  await expect(page.getByText('Mar-12 – Mar-17')).toBeVisible();
  // The edit must replace the reminder: the one for the 15th may no longer be pending.
  await expect.poll(announced).toEqual([evening(17)]);
  await page.getByRole('button', { name: 'History' }).click();
  // An array demands the entries in this order, so the newest comes first and the earlier one is
  // kept.
  await expect(page.getByRole('group', { name: 'Ovulation Day' })).toContainText([
    /30 Days.*Mar-17/,
    /28 Days.*Mar-15/,
  ]);
});

test('an entry of another month marks no day of this one, and her calendar opens where she left it', async ({
  page,
  server,
}) => {
  // 19 January + 28 − 14 gives 2 February. Today is also a 2nd, but of March, so comparing the day
  // number alone would wrongly mark it.
  await page.clock.setSystemTime(new Date('2027-03-02T10:00:00+05:30'));
  await signedIn(page, server, { type: 'planner' });
  await storeBefore(page, { selectedDate: '2027-01-19T06:30:00.000Z', cycleDay: '28', isDataFilled: 'true' });
  await openTool(page, 'Ovulation');
  await expect(page.getByText('Feb-02', { exact: true })).toBeVisible();
  await expect(page.getByText('Normal Day')).toBeVisible();

  await button(page, 'Edit').click();
  await button(page, '19-01-2027').click();
  await expect(page.getByRole('heading', { name: 'January 2027' })).toBeVisible();
  await page.getByRole('button', { name: 'Submit' }).last().click();
  await expect(page.getByRole('heading', { name: 'January 2027' })).toBeHidden();
});

test('a damaged entry is asked for again; back from the form leads home', async ({ page, server }) => {
  await signedIn(page, server, { type: 'planner' });
  // The flag says the details are filled, but the length is the text "null". The tool must ask
  // again and show an empty field.
  await storeBefore(page, {
    selectedDate: '2027-01-19T06:30:00.000Z',
    cycleDay: 'null',
    isDataFilled: 'true',
  });
  await openTool(page, 'Ovulation');
  await button(page, 'Fill the details').click();
  await expect(page.getByLabel('Your average cycle length in days')).toHaveValue('');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByText('Tap to start').first()).toBeVisible();
});

test('back from the form leads home also where the landing pages have opened the tool', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { type: 'planner' });
  await openHome(page);
  // Here the tool is reached through nested route parameters and not from home, so going back
  // cannot rely on home having been opened just before it.
  await openRoute(page, 'LandingNavigator', {
    screen: 'Tabs',
    params: { screen: 'Home', params: { screen: 'SmartTools' } },
  });
  await expect(page.getByRole('heading', { name: 'Smart Tools' })).toBeVisible();
  await button(page, 'Ovulation').click();
  await button(page, 'Fill the details').click();
  await expect(page.getByText('When did your last period start')).toBeVisible();
  await button(page, 'Back').click();
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
});
