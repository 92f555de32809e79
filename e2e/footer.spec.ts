/*
 * The course page is tested with a PDF to pass on and without one. Downloads, the share sheet and
 * outgoing addresses are caught in the browser, and each catcher is set up before the click that
 * needs it.
 */
import { readFileSync } from 'node:fs';

import { expect, leaving, openHome, openRoute, signedIn, test } from './support';

test('the programme’s page passes its PDF on: to the share sheet, or as a file where there is none', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await openHome(page);
  await openRoute(page, 'DodadorCourse', { user_type: 'planner', user_lang: 'english' });
  const tile = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await expect(page.getByRole('heading', { name: 'SHARE THIS DETAILS' })).toBeVisible();
  await expect(tile('Call')).toBeHidden();

  await page.route(/\.pdf$/, (route) => route.fulfill({ status: 404 }), { times: 1 });
  await tile('WhatsApp').click();
  await expect(page.getByText('Download failed. Please try again.')).toBeVisible();
  // Left without await until after the click: awaiting it here would block, and starting it later
  // could miss the download.
  const saving = page.waitForEvent('download');
  await tile('WhatsApp').click();
  expect(readFileSync(await (await saving).path(), 'latin1')).toMatch(/^%PDF/);

  const sharing = page.evaluate(
    () =>
      new Promise((resolve) => {
        // The replaced share settles the promise with the texts and the file's name, since a File
        // itself cannot be returned from evaluate.
        navigator.canShare = () => true;
        navigator.share = async ({ files, ...about } = {}) => resolve({ ...about, name: files?.[0]?.name });
      }),
  );
  await tile('Email').click();
  expect(await sharing).toEqual({
    title: 'Dodador Course',
    name: 'shared-pdf.pdf',
    text: expect.stringMatching(/planning a baby.* https:\S+\/download\n\nThe attached PDF/),
  });
});

test('without a PDF it offers our help, also offline', async ({ page, context, server }) => {
  await signedIn(page, server);
  // The empty PDF is repeated because userinfo may be fetched more than once.
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { shareCourcePdf: '' } } });
  const addresses = await leaving(page);
  await openHome(page);
  await openRoute(page, 'DodadorCourse', { full_name: 'Asha', chat_number: '919000000001' });
  await expect(page.getByRole('heading', { name: 'STILL UNSURE?' })).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'WhatsApp', exact: true }).last().click();
  await expect
    .poll(() => addresses)
    .toEqual([expect.stringMatching(/^whatsapp:.*Asha.*phone=%2B919000000001$/)]);
});
