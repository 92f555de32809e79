/*
 * Tries the shared widgets on a gallery page of their own, and the choice of language on the
 * dashboard. A test usually presses a button of the gallery to open a widget, closes it or lets it
 * close, and looks at what is left. Some of these buttons carry a count in their name, so the name
 * itself tells how often a widget has reported to its owner. Tests that need answers from the
 * server sign in first, while the others load the gallery directly.
 */
import type { Page } from '@playwright/test';

import { expectNoBarriers } from './screens/barriers';
import { button, expect, signedIn, test } from './support';

const gallery = '/dev/widgets';

test('no shared widget bars a screen reader, a keyboard or a pointer', async ({ page }) => {
  await page.goto(gallery);
  // The pictures are opened first, so that the check runs with a dialog on the page.
  await button(page, 'Pictures').click();
  await expect(page.getByRole('dialog', { name: 'Stories' })).toBeVisible();
  await expectNoBarriers(page);
});

test('the busy overlay lets every touch through', async ({ page }) => {
  await page.goto(gallery);
  // Playwright clicks only where the target would receive the pointer, so an overlay that caught
  // touches would let this step time out.
  await button(page, 'Pressed 0 times').click();
  await expect(button(page, 'Pressed 1 times')).toBeVisible();
});

test.describe('a bottom sheet', () => {
  const sheet = (page: Page) => page.getByRole('dialog');

  test('closes a moment after the press and tells its owner once', async ({ page }) => {
    await page.goto(gallery);
    await button(page, 'Sheet with a close mark').click();
    // The second press falls in the time that the sheet takes to close, hence visible first and
    // hidden after. The count of 1 at the end shows that it was not reported twice.
    await button(page, 'Close').dblclick();
    await expect(sheet(page)).toBeVisible();
    await expect(sheet(page)).toBeHidden();
    await expect(button(page, 'Sheet with a close mark, closed 1')).toBeVisible();
  });

  test('heeds the back button and a press beside it only where its owner wants that', async ({ page }) => {
    await page.clock.install();
    await page.goto(gallery);
    await button(page, 'Sheet with a handle').click();
    await page.goBack();
    await expect(sheet(page)).toBeHidden();

    await button(page, 'Sheet that only its own button closes').click();
    await page.goBack();
    await page.mouse.click(180, 60);
    // Closing takes a moment, so a sheet that had wrongly begun to close would still be visible
    // right after the press. Running 800 ms gives it time to disappear before the check.
    await page.clock.runFor(800);
    const stubborn = page.getByLabel('Sheet that only its own');
    await expect(stubborn).toBeVisible();
    await stubborn.getByRole('button', { name: 'Done' }).click();
    await expect(sheet(page)).toBeHidden();
  });
});

test('a celebration leaves by itself, and at once when she presses beside it', async ({ page }) => {
  const layer = page.getByRole('dialog');
  await page.goto(gallery);
  await button(page, 'Celebration, seen 0').click();
  await expect(layer).toBeVisible();
  await expect(layer).toBeHidden();
  await button(page, 'Celebration, seen 1').click();
  await expect(layer.locator('svg')).toBeInViewport();
  await page.mouse.click(180, 60);
  // The limit of 2 seconds is shorter than the usual wait, so that a celebration leaving by itself
  // later does not pass for one closed by the press.
  await expect(layer).toBeHidden({ timeout: 2000 });
  // The first celebration raised the count from 0 to 1; the one that she pressed away leaves it
  // there.
  await expect(button(page, 'Celebration, seen 1')).toBeVisible();
});

test('server HTML shows whole, runs no script and opens its links outside', async ({ page, context }) => {
  // Set on the context, as a route of the page would not catch the first request of the popup.
  await context.route('https://example.com/**', (route) => route.fulfill({ body: 'Outside' }));
  await page.goto(gallery);
  const place = page.getByTitle('Text');
  const content = place.contentFrame();
  await content.getByRole('heading', { name: 'A calm evening' }).waitFor();
  await expect(content.getByText('A script ran')).toHaveCount(0);
  // A difference of 0 means that the frame neither cuts off its content nor leaves a gap below. It
  // is polled, since the height can be set only once the content is there.
  await expect
    .poll(() =>
      place.evaluate(
        (frame: HTMLIFrameElement) => frame.clientHeight - frame.contentDocument!.body.offsetHeight,
      ),
    )
    .toBe(0);

  // Listening starts before the click; a popup that opened earlier than the listener would be
  // missed.
  const outside = page.waitForEvent('popup');
  await content.getByRole('link', { name: 'Read more' }).click();
  expect((await outside).url()).toBe('https://example.com/more');
  // The gallery is still in place, so the link did not replace the page that it was pressed on.
  await expect(button(page, 'Open a web page')).toBeVisible();
});

test('missing content is reported once', async ({ page, server }) => {
  await signedIn(page, server);
  await page.goto(gallery);
  await server.nextAnswer('data_not_found_request_api', {
    body: { status: 500, message: 'Please try later' },
  });
  await button(page, 'REPORT US').click();
  await expect(page.getByText('Please try later')).toBeVisible();
  await button(page, 'REPORT US').click();
  await expect(page.getByText('Thank you for reporting. We will look in to this.')).toBeVisible();
  await button(page, 'REPORTED').click();
  await expect(page.getByText('It is already reported')).toBeVisible();
  // Three presses, two requests: the refused one and the accepted one. The third is answered by
  // the page itself.
  expect(await server.calls('data_not_found_request_api')).toHaveLength(2);
});

test('pictures are paged by swipe, arrow and dot; an enlarged one stays until she moves on', async ({
  page,
}) => {
  await page.goto(gallery);
  await button(page, 'Pictures').click();
  const pager = page.getByRole('dialog');
  const picture = (place: number) => pager.getByRole('img', { name: `Picture ${place}` });
  // A picture without a box counts as 0 wide, so that polling goes on instead of failing.
  const width = async (place: number) => (await picture(place).boundingBox())?.width ?? 0;
  await expect(button(page, 'Previous')).toBeDisabled();
  await expect(picture(1)).toBeVisible();
  // Finds the list by its behaviour: the first element whose content is more than 9 pixels wider
  // than itself. Scrolling by one clientWidth is one picture, the place where a swipe would end.
  await pager.evaluate((dialog) => {
    const list = Array.from(dialog.querySelectorAll('*')).find(
      (each) => each.scrollWidth > each.clientWidth + 9,
    );
    list!.scrollLeft = list!.clientWidth;
  });
  await expect(pager.getByText('2/3')).toBeVisible();

  await picture(2).dblclick();
  // The usual width is 360, as checked below, so more than 500 means enlarged.
  await expect.poll(() => width(2)).toBeGreaterThan(500);
  await button(page, 'Next').click();
  await expect(pager.getByText('3/3')).toBeVisible();
  await expect(picture(3)).toBeInViewport();
  await expect(button(page, 'Next')).toBeDisabled();
  await button(page, 'Picture 2').click();
  await expect(pager.getByText('2/3')).toBeVisible();
  await expect.poll(() => width(2), 'it has its size again').toBe(360);
  await page.goBack();
  await expect(pager).toBeHidden();
});

test('a swipe down closes the pictures, but only moves an enlarged one', async ({ page, context }) => {
  // Touches are sent through the browser's own protocol, because Playwright's touchscreen can tap
  // but not drag. Such a session exists in Chromium only.
  const browser = await context.newCDPSession(page);
  const swipeDown = async () => {
    const finger = (type: 'touchStart' | 'touchMove', y: number) =>
      browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 180, y }] });
    await finger('touchStart', 300);
    // Ten moves of 20 pixels, from 320 to 500, take the finger 200 pixels down from where it
    // started.
    for (let y = 320; y <= 500; y += 20) await finger('touchMove', y);
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  await page.goto(gallery);
  await button(page, 'Pictures').click();
  const pager = page.getByRole('dialog');
  const picture = pager.getByRole('img', { name: 'Picture 1' });
  const width = async () => (await picture.boundingBox())?.width ?? 0;

  await picture.dblclick();
  await expect.poll(width).toBeGreaterThan(500);
  // The picture is enlarged now, so this swipe must not close the pager; the double press after it
  // needs the picture still there. The same swipe at the usual width of 360 does close it.
  await swipeDown();
  await page.mouse.dblclick(180, 400);
  await expect.poll(width).toBe(360);
  await swipeDown();
  await expect(pager).toBeHidden();
});

test('a screen reader hears the labels in her language, and is told which that is', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { language: 'gujarati' });
  await page.goto('/');
  await expect(page.locator('html')).toHaveAttribute('lang', 'gu');
  await button(page, 'ભાષા').click();
  await page.getByRole('radio', { name: 'मराठी' }).click();
  // Picking a language changes nothing yet: the button for closing keeps its Gujarati name. The
  // labels and the lang attribute turn to Marathi only with Apply & Change.
  await expect(page.getByRole('dialog', { name: 'SELECT YOUR LANGUAGE' })).toBeVisible();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'બંધ કરો' })).toBeVisible();
  await button(page, 'Apply & Change').click();
  await expect(button(page, 'भाषा')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'mr');
});
