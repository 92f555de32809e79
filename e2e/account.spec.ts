import type { Page } from '@playwright/test';

import { expect, pendingReminders, signedIn, test } from './support';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const back = (page: Page) => page.evaluate(() => history.back());

async function openMenu(page: Page) {
  await button(page, 'Menu').click();
  await expect(heading(page, 'Hey, Asha Patel')).toBeInViewport();
}

test('she changes her name and, in the end, deletes her account', async ({ page, server }) => {
  await signedIn(page, server);
  await page.goto('/');
  await openMenu(page);
  await expect.poll(async () => Object.keys(await pendingReminders(page)).length).toBeGreaterThan(0);
  await button(page, 'Account').click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await expect(name).toHaveValue('Asha Patel');
  await expect(page.getByRole('textbox', { name: 'Mobile Number' })).not.toBeEditable();

  await name.fill('Asha 2');
  await button(page, 'Save').click();
  await expect(page.getByText('Name should be allowed only alphabetic')).toBeVisible();
  await name.fill('Asha Mehta');
  await server.nextAnswer('updateprofile', { status: 400, message: 'Not now' });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(name, 'what she wrote is still there').toHaveValue('Asha Mehta');
  await button(page, 'Save').click();
  await expect.poll(async () => (await server.calls('updateprofile')).length).toBe(2);
  await button(page, 'Close').click();
  await button(page, 'Menu').click();
  await expect(heading(page, 'Hey, Asha Mehta')).toBeInViewport();

  await button(page, 'Account').click();
  await button(page, 'Delete Account').click();
  await server.nextAnswer('delete_user_profile', { status: 400, message: 'Please try again' });
  await button(page, 'Delete Account').click();
  await expect(page.getByText('Please try again')).toBeVisible();
  await expect(page.getByRole('dialog'), 'a refusal deletes nothing').toBeVisible();
  await button(page, 'Delete Account').click();
  await expect(heading(page, 'Welcome to Tavomi')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('islog'))).toBe('No');
  await expect
    .poll(async () => Object.keys(await pendingReminders(page)), 'no news of a baby for nobody')
    .toEqual([]);
});

test('a notification is read once it has been opened', async ({ page, server }) => {
  await signedIn(page, server, { agent: true });
  await page.goto('/');
  await button(page, 'Notifications, 4 unread').click();
  await page.getByRole('tab', { name: 'Dr. Sunita Desai' }).click();
  await expect(button(page, /^Clinic hours/)).toBeVisible();
  await page.getByRole('tab', { name: 'Tavomi' }).click();

  const welcome = button(page, /^Welcome to Tavomi/);
  await expect(welcome.getByLabel('Unread')).toBeVisible();
  await welcome.click();
  await expect(
    page
      .frameLocator('iframe')
      .last()
      .getByText(/^Begin with the letter/),
  ).toBeVisible();
  await expect(page.getByRole('img', { name: 'Welcome to Tavomi' })).toBeVisible();
  await expect.poll(async () => (await server.calls('read_notification_api')).length).toBe(1);
  await back(page);
  await expect(welcome.getByLabel('Unread')).toHaveCount(0);
  await back(page);
  await expect(button(page, 'Notifications, 3 unread')).toBeVisible();
});

test('she books an appointment, moves it and cancels it', async ({ page, server }) => {
  await signedIn(page, server, { agent: true });
  await page.goto('/');
  await openMenu(page);
  await button(page, /^Book appoin/i).click();
  await button(page, /^book appoinment$/).click();
  await button(page, 'Book now').click();
  await expect(page.getByText('please select booking date first')).toBeVisible();

  const pick = async (day: number) => {
    await button(page, /^select date/).click();
    await button(page, 'Next month').click();
    await button(page, new RegExp(`\\b${day}\\b`)).click();
  };
  const time = (name: string) => page.getByRole('radio', { name });
  await pick(15);
  await time('10:30 AM').click();
  // The same time of another day stays chosen.
  await pick(16);
  await expect(time('10:30 AM')).toBeChecked();
  await server.nextAnswer('user_book_appointment_api', { status: 400, message: 'Just taken' });
  await button(page, 'Book now').click();
  await expect(page.getByText('Just taken')).toBeVisible();
  await button(page, 'Book now').click();
  await expect(page.getByText('Your appointment is booked')).toBeVisible();

  await openMenu(page);
  await button(page, /^Book appoin/i).click();
  await button(page, /^view appoinments$/).click();
  await expect(page.getByText(/^16\/\d\d\/\d{4}$/)).toBeVisible();
  await button(page, 'Re-schedule').click();
  await pick(17);
  await time('04:00 PM').click();
  await button(page, 'Re-schedule now').click();
  await expect(page.getByText(/^17\/\d\d\/\d{4}$/)).toBeVisible();
  await expect(button(page, 'Cancel'), 'it was moved, not booked a second time').toHaveCount(1);
  await button(page, 'Cancel').click();
  await expect(page.getByText('cancelled', { exact: true })).toBeVisible();
  await expect(button(page, 'Re-schedule')).toHaveCount(0);
});
