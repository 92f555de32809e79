/*
 * Checks what a session leaves in the browser's storage once it ends, be it by her own log-out or
 * by the server's refusal. The first test fills the storage as one user, logs out, signs a second
 * user in and compares what is gone with what stays. The other runs once for each refusing status.
 * Both search the whole storage for the token, so a copy under an unexpected key is found too.
 */
import type { Page } from '@playwright/test';

import { afterStart, everything, expect, openHome, reports, signedIn, storeBefore, test } from './support';

/**
 * A key that is not stored comes back as null.
 */
const stored = (page: Page, keys: string[]) =>
  page.evaluate((wanted) => Object.fromEntries(wanted.map((key) => [key, localStorage.getItem(key)])), keys);

const atLogin = (page: Page) => afterStart(page.getByRole('button', { name: 'Login' })).toBeVisible();

test('the next user of the phone finds nothing of the last one but her photos and logs', async ({
  page,
  server,
}) => {
  const first = await signedIn(page, server, { name: 'Meera Shah' });
  const second = await server.createUser({ mobile: '919812345681', device: 'this-phone' });
  const record = JSON.stringify({ token: first.token, full_name: first.full_name });
  const hers = {
    quiz_data: '{"score":7}',
    edd_date: '01-08-2027',
    chatMessagesBackup: '[{"text":"Hello"}]',
    timer: '95',
    steps: '140',
    reminderSwitchState: 'true',
    WATER_NOTIFICATION_STATUS: 'true',
    ovulationNotificationScheduled: '1800000000000',
    selectedReminder: '2040-01-01T12:30:00.000Z',
  };
  const staying = { PHOTO_MEMORY_ARRAY: '{"images":[]}', monthsData: '[]', cycleDay: '30' };
  await storeBefore(page, {
    ...hers,
    ...staying,
    ...{ yoga_live: record, weekly_live: record, yoga_community: record, module_detail: record },
    last_user_key: String(first.user_key),
    '@pn_device_id': 'this-phone',
  });
  await openHome(page);
  // Proves that the token was in the storage, without which its absence after the log-out would
  // say nothing.
  expect(await everything(page)).toContain(first.token);

  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await atLogin(page);
  expect(await everything(page)).not.toMatch(new RegExp(`${first.token}|Meera|${first.mobile_number}`));

  await page.getByRole('textbox').fill('9812345681');
  await page.getByRole('button', { name: 'Login' }).click();
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
  // Keeps the entries that still hold something, so a failure names the keys that survived.
  expect(Object.entries(await stored(page, Object.keys(hers))).filter(([, value]) => value)).toEqual([]);
  expect(await stored(page, Object.keys(staying))).toEqual(staying);
  await expect(page.getByText('Meera')).toHaveCount(0);
  const counted = (await reports(page)).filter(
    ({ kind, name }) => kind === 'user' || name === 'dashboard_viewed',
  );
  // The order matters: each user is named before her dashboard is counted, so no view goes to the
  // other one.
  expect(counted.map(({ name }) => name)).toEqual([
    ...[String(first.user_key), 'dashboard_viewed', ''],
    ...[String(second.user_key), 'dashboard_viewed'],
  ]);
  expect(JSON.stringify(await reports(page))).not.toContain(first.token);
});

for (const status of [401, 302]) {
  test(`status ${status} of her information ends the sign-in`, async ({ page, server }) => {
    const { token } = await signedIn(page, server);
    await server.nextAnswer('userinfo', { status, times: 5 });
    await page.goto('/');
    await atLogin(page);
    expect(await stored(page, ['islog'])).toEqual({ islog: 'No' });
    expect(await everything(page)).not.toContain(token);
  });
}
