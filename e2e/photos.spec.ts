/*
 * Plays a user of the photo screens, with the browser's fake camera in place of a real one. Each
 * test signs in first, then reaches the screens through `openPhotos`; fingers are imitated by
 * `drag`. Results are checked in two places: the pixels of the finished picture, through
 * `whereIs`, and the list under `PHOTO_MEMORY_ARRAY` in local storage, through `stored`.
 * `storeIsFull` makes writing that list fail and then work again, so a test can show that a failed
 * save or deletion loses nothing.
 */
import type { Locator, Page } from '@playwright/test';

import { button, buttons, expect, openHome, scrollingEnds, signedIn, storeBefore, test } from './support';

test.use({
  permissions: ['camera'],
  // Chromium takes these switches only when it starts, so they belong to the launch options and
  // not to a page. Arguments that are already set are kept in front.
  launchOptions: async ({ launchOptions }, provide) => {
    const camera = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
    await provide({ ...launchOptions, args: [...(launchOptions.args ?? []), ...camera] });
  },
});

async function openPhotos(page: Page) {
  await openHome(page);
  await button(page, 'Smart Tools').click();
  await scrollingEnds(page);
  await button(page, 'Baby Bumps').click();
}

/** A finger takes hold of the middle and goes that far. */
async function drag(page: Page, what: Locator, dx: number, dy: number) {
  const frame = await what.boundingBox();
  // `boundingBox` gives null for an element that isn't visible, and without a frame there is no
  // middle to take hold of.
  if (!frame) throw new Error('Nothing to drag');
  const x = frame.x + frame.width / 2;
  const y = frame.y + frame.height / 2;
  // Touches go through Chromium's DevTools protocol, so this works in no other browser engine.
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: x + dx * part, y: y + dy * part }],
    });
  // Parts of the whole way: with dx = 60 the finger is at 15, 30, 45 and 60 to the right of the
  // middle. It lifts at part 1, where the last move left it.
  const moves = [0.25, 0.5, 0.75, 1].map((part) => ['touchMove', part] as const);
  // A quick one doesn't wait until a movement is drawn.
  await Promise.all(
    ([['touchStart', 0], ...moves, ['touchEnd', 1]] as const).map(([type, part]) => touch(type, part)),
  );
}

const stored = (page: Page): Promise<{ image: string; shareImageUri: string }[]> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('PHOTO_MEMORY_ARRAY') ?? '{"images":[]}').images);

/** Where this colour lies in the shown photo, as parts of its width and height. */
const whereIs = (page: Page, colour: number[]) =>
  page.getByRole('img', { name: 'Photo' }).evaluate(async (frame, wanted) => {
    const picture = new Image();
    picture.src = frame.querySelector('img')?.src ?? '';
    // The size and the pixels can be read only once the picture is decoded.
    await picture.decode();
    const { naturalWidth: width, naturalHeight: height } = picture;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(picture, 0, 0);
    const { data } = context.getImageData(0, 0, width, height);
    const found = { count: 0, x: 0, y: 0 };
    for (let at = 0; at < data.length; at += 4) {
      // A pixel counts if each wanted channel is at most 12 away, which lets through slight
      // changes from scaling or compression. `wanted` has three values here, so the fourth
      // channel, alpha, is never compared.
      if (wanted.some((value, channel) => Math.abs(value - (data[at + channel] ?? 0)) > 12)) continue;
      found.count++;
      // `at / 4` is the pixel's number, row by row. In a picture 100 wide, pixel 250 lies in
      // column 50 of row 2, so x grows by 0.5.
      found.x += ((at / 4) % width) / width;
      found.y += Math.floor(at / 4 / width) / height;
    }
    // The mean place of all matches. Without a match both are 0 / 0, which is NaN and fails the
    // comparisons in the tests.
    return { count: found.count, x: found.x / found.count, y: found.y / found.count };
  }, colour);

/** From here on the store refuses the list of photos, or takes it again. */
const storeIsFull = (page: Page, isFull: boolean) =>
  page.evaluate((refuses) => {
    const store = Storage.prototype as Storage & { usual?: Storage['setItem'] };
    // The real `setItem` is remembered at the first call only. A second call would otherwise wrap
    // the refusing version, and the store could never take the list again.
    const usual = (store.usual ??= store.setItem);
    store.setItem = function (key, value) {
      if (refuses && key === 'PHOTO_MEMORY_ARRAY') throw new Error('The store is full');
      usual.call(this, key, value);
    };
  }, isFull);

test('she takes a photo, writes on it, adds a sticker, and finds it saved among her memories', async ({
  page,
  server,
}) => {
  // Runs before the page's own scripts, so the app meets the refusing `add` from its start. The
  // photo has to be saved although IndexedDB takes no blob through it.
  await page.addInitScript(() => {
    const { add } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.add = function (value, key) {
      if (value instanceof Blob) throw new Error('A private window of Safari keeps no blob');
      return add.call(this, value, key);
    };
  });
  await signedIn(page, server);
  await openPhotos(page);
  await expect(page.getByText('No photos yet')).toBeVisible();
  await button(page, 'Take a photo').click();
  await button(page, 'Take photo').click();

  await button(page, 'Stickers').click();
  await button(page, 'Sticker T2').click();
  await drag(page, page.getByLabel('Placed sticker T2'), 60, 200);
  // Going back in the history leaves the stickers but not the photo: the placed sticker still has
  // to be found in the saved picture below.
  await page.goBack();
  await expect(button(page, 'Done')).toBeHidden();
  await button(page, 'Stickers').click();
  await button(page, 'Done').click();
  await button(page, 'Text').click();
  await page.getByRole('textbox', { name: 'Text on the photo' }).fill('Hello');
  await button(page, 'Pink').click();
  await drag(page, page.getByRole('textbox', { name: 'Text on the photo' }), 30, -80);
  // The first save fails, and the text must still be there to edit, so that a second press on Save
  // is enough.
  await storeIsFull(page, true);
  await button(page, 'Save').click();
  await expect(page.getByText('Error saving image.')).toBeVisible();
  await expect(button(page, 'Edit text: Hello')).toBeVisible();
  await storeIsFull(page, false);
  await button(page, 'Save').click();

  await button(page, 'Photo 1').click();
  await expect(page.getByRole('img', { name: 'Photo' }).locator('img')).toBeAttached();
  const text = await whereIs(page, [255, 0, 255]);
  const sticker = await whereIs(page, [255, 217, 120]);
  expect(text.count).toBeGreaterThan(500);
  expect(text.y).toBeLessThan(0.4);
  expect(sticker.count).toBeGreaterThan(5000);
  // One decimal means less than 0.05 away: 0.5 + 60 / 360 is about 0.667, so x may lie between
  // about 0.617 and 0.717.
  expect(sticker.x).toBeCloseTo(0.5 + 60 / 360, 1);
  expect(sticker.y).toBeGreaterThan(0.7);
  await button(page, 'Close').click();
  const [photo, ...others] = await stored(page);
  expect(photo?.shareImageUri).toMatch(/\.png$/);
  // The refused save has left no second entry behind.
  expect(others).toEqual([]);

  // Back from the memories she finds the same photo without its text. Saving again has to add an
  // entry after the first, not replace it.
  await button(page, 'Back').last().click();
  await expect(button(page, 'Save')).toBeVisible();
  await expect(button(page, 'Edit text: Hello')).toBeHidden();
  await button(page, 'Save').click();
  await expect.poll(() => stored(page), 'the first one stays').toEqual([photo, expect.anything()]);
});

test('stickers go onto what her crop has left', async ({ page, server }) => {
  await signedIn(page, server);
  await openPhotos(page);
  await button(page, 'Take a photo').click();
  await button(page, 'Take photo').click();
  const widths = () =>
    page
      .locator('img[src^="data:image/"], img[src^="blob:"]')
      .evaluateAll((all) => all.map((each) => (each as HTMLImageElement).naturalWidth));

  await button(page, 'Crop').click();
  await drag(page, page.getByLabel('Crop corner top left'), 160, 0);
  // Measured before Done, while the picture still has its full width. From a width of 1000, the
  // cropped one has to come out below 700.
  const [whole = 0] = await widths();
  await button(page, 'Done').click();
  await expect.poll(async () => Math.max(...(await widths()))).toBeLessThan(whole * 0.7);
  // While no picture is shown, `Math.max` of nothing is -Infinity and passes the check above. This
  // one waits for exactly one picture, with a real width.
  await expect.poll(widths).toEqual([expect.not.closeTo(0)]);
  const [cropped] = await widths();
  await button(page, 'Stickers').click();
  await expect.poll(widths).toEqual([cropped, cropped]);
});

test('the first photos stand in a row; one that she deletes leaves the others in their order', async ({
  page,
  server,
}) => {
  const images = Array.from({ length: 12 }, (_, index) => ({
    image: '/favicon.ico',
    shareImageUri: `file://${index + 1}.png`,
  }));
  await signedIn(page, server);
  // The list has to be in the store before the app opens and reads it.
  await storeBefore(page, { PHOTO_MEMORY_ARRAY: JSON.stringify({ images }) });
  await openPhotos(page);
  const photos = page.getByRole('button', { name: /^Photo \d+$/ });
  await expect(photos).toHaveCount(8);
  await button(page, 'View more').click();
  // A deletion that can't be written must leave all 12 photos on the screen.
  await storeIsFull(page, true);
  await buttons(page, 'Delete photo').first().click();
  await expect(page.getByText('Error saving data')).toBeVisible();
  await expect(photos).toHaveCount(12);
  await storeIsFull(page, false);
  await buttons(page, 'Delete photo').nth(2).click();
  await expect(page.getByText('Image Deleted Successfully')).toBeVisible();
  await expect(photos).toHaveCount(11);
  expect(await stored(page)).toEqual(images.filter((_, index) => index !== 2));
});
