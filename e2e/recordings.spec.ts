/*
 * Checks how the screen of recordings handles the list that the server returns. Each test signs
 * in, arranges the answer and only then opens the screen by its route.
 */
import { expect, openHome, openRoute, signedIn, test } from './support';

test('one recording is marked: the one that a message names, even without a video, then the one that she chooses', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  const url = 'https://films.test/a.mp4';
  const data = [
    { key: 1, title: 'First', url },
    { key: 2, title: 'Second', url },
    { key: 3, title: 'Locked', url: '' },
  ];
  await server.nextAnswer('sessiosndetailapi', { body: { status: 200, data } });
  await openHome(page);
  // The key comes as text, '3', while the list holds the number 3, and they still have to match.
  await openRoute(page, 'SessionHomeDetails', { sessions_category_key: 'any', sessions_detail_key: '3' });
  const marked = page.getByRole('button', { pressed: true });
  await expect(marked).toHaveText(['Locked']);
  await expect(page.locator('video')).toHaveCount(0);
  await page.getByRole('button', { name: 'Second' }).click();
  await expect(marked).toHaveText(['Second']);
  // First and Second share one address, so only the mark tells which was chosen; this proves that
  // a film now plays.
  await expect(page.locator('video')).toHaveAttribute('src', url);
});

test('recordings that the server does not list are none, not a failure', async ({ page, server }) => {
  await signedIn(page, server);
  await server.nextAnswer('sessiosndetailapi', { body: { status: 200 } });
  await openHome(page);
  await openRoute(page, 'SessionHomeDetails', { sessions_category_key: 'any' });
  await expect(page.getByText('Data Not Available')).toBeVisible();
});
