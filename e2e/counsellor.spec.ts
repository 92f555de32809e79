/*
 * Takes the counsellor dialog from a dragged round button to the handover to WhatsApp. The concern
 * is tried three times in one dialog: empty, refused by the server, then accepted. `leaving`
 * starts before any click and its list is compared near the end, so a link opened by one of the
 * earlier presses would show up as an extra entry.
 */
import { afterStart, button, expect, leaving, signedIn, test } from './support';

test('she writes her concern, keeps it through a refusal, and is connected with the counsellor', async ({
  page,
  server,
}) => {
  const left = await leaving(page);
  const { token } = await signedIn(page, server);
  await page.goto('/dev/unconnected');
  await afterStart(page.getByText('Signed in as Asha Patel')).toBeVisible();
  await button(page, 'Counsellor button').click();

  // The pill has gone and left the round button, which a drag cannot take out of the window.
  const round = page.getByLabel('Tavomi Counsellor');
  await round.hover();
  await page.mouse.down();
  // The grab is near the button's middle, so a drop at x = 0 would put half of it outside; its
  // left edge must still settle at 0.
  const { x, y } = (await round.boundingBox())!;
  await page.mouse.move(x + 10, y + 10, { steps: 5 });
  await page.mouse.move(0, 400, { steps: 10 });
  await page.mouse.up();
  await expect.poll(async () => (await round.boundingBox())?.x).toBe(0);
  // A click that follows the drop at once counts as the drag's end.
  await expect(async () => {
    await round.click();
    await expect(button(page, 'Connect on WhatsApp')).toBeVisible({ timeout: 2000 });
  }).toPass();

  await button(page, 'Connect on WhatsApp').click();
  await expect(page.getByText('Please write your concern before continuing.')).toBeVisible();
  await page.getByPlaceholder('Type your concern here...').fill(' Tea & coffee? ');
  await server.nextAnswer('connect_with_counselor_api', { status: 400, message: 'Not now' });
  await button(page, 'Connect on WhatsApp').click();
  await expect(page.getByText('Not now')).toBeVisible();

  await button(page, 'Connect on WhatsApp').click();
  await expect(page.getByText(/is online\.$/)).toBeVisible();
  // The box was not filled again, so the refusal must have kept the text. The outer spaces are
  // gone, and `&` becomes %26 so that it cannot begin a new parameter.
  const text = encodeURIComponent('Hi, I am Asha Patel, and I am pregnant.\nTea & coffee?');
  await expect.poll(() => left).toEqual([`whatsapp://send?text=${text}&phone=%2B919000000003`]);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Three presses but two calls: the empty concern is stopped before the server is asked.
  const calls = await server.calls('connect_with_counselor_api');
  expect(calls.map(({ headers }) => headers.authorization)).toEqual(Array(2).fill(`Bearer ${token}`));
});
