/*
 * Browser tests of the pages that inform her: daily problems and their solutions, the introduction
 * with its films and pictures, the page about the parenting app, and the stories of other mothers.
 * They open a page by its address, through the app's own buttons or with `openRoute`, and follow
 * what is shown as she moves from one item to the next. Films, pictures and outside pages are
 * answered by routes in the test, so nothing depends on the network. Where paging or timing is the
 * point, the test also answers the list request itself and controls what it returns and when.
 */
import { afterStart, button, expect, openHome, openRoute, scrollingEnds, signedIn, test } from './support';

test('a daily problem shows what helps, a film, and the solutions beside it', async ({ page, server }) => {
  await signedIn(page, server);
  await page.route(/youtube/, (route) => route.fulfill({ contentType: 'text/html', body: 'The film' }));
  await page.goto('/problem_solution');
  await afterStart(button(page, 'Morning sickness')).toBeInViewport();
  // The list may still be moving when the button is first in view, and a press on a moving target
  // can miss.
  await scrollingEnds(page);
  await button(page, 'Morning sickness').click();
  // The description is shown in a frame of its own, so its text has to be looked for inside it.
  await expect(page.frameLocator('iframe').getByText('Ginger tea')).toBeVisible();
  await expect(button(page, 'Morning sickness').last()).toHaveAttribute('aria-pressed', 'true');

  await button(page, 'Play video 1').click();
  // The title tells the player's frame from the one with the description.
  await expect(page.frameLocator('iframe[title="Video"]').getByText('The film')).toBeVisible();
  await button(page, 'Close').click();

  await button(page, 'Back pain').last().click();
  await expect(page.getByRole('heading', { name: 'Back pain' })).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('Sit with a cushion')).toBeVisible();
  await expect(button(page, 'Play video 1'), 'the film was about morning sickness').toBeHidden();

  await button(page, 'Back').click();
  await button(page, 'Mood swings').click();
  await button(page, 'Fear of birth').last().click();
  await expect(page.getByRole('heading', { name: 'Fear of birth' })).toBeVisible();
});

test('the introduction: its films play above their list, its pictures follow their order', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  // `order` goes into the file's name too, so the address of an image tells which picture is
  // shown.
  const picture = (order: number) => ({ data_types: 'image', order, media_file: `/picture-${order}.png` });
  const film = (title: string, video_url: string) => ({ data_types: 'video', title, video_url });
  // Pictures are given as 3, 1, 2 with films between them, so the order in the answer can't pass
  // for the sorted one. The first film has an ending that the player doesn't support.
  const data = [picture(3), film('Our first film', '/no.txt'), picture(1), picture(2)];
  data.push(film('Our second film', 'https://films.test/a.mp4'));
  await server.nextAnswer('getaboutdodadorapi', { times: 2, merge: { data } });
  // One real image from the project serves for the three addresses, since the slides need
  // something that loads.
  await page.route('**/picture-*.png', (route) =>
    route.fulfill({ path: 'src/assets/images/common/logo_pn.png' }),
  );
  await page.goto('/pn_info');
  // The film that works goes first. The unsupported one then has to leave it in the player and
  // show just a message.
  await button(page, 'Play Our second film').click();
  await expect(page.locator('video')).toHaveAttribute('src', /a\.mp4/);
  await button(page, 'Play Our first film').click();
  await expect(page.getByText('Unsupported video type')).toBeVisible();
  await expect(page.locator('video')).toHaveAttribute('src', /a\.mp4/);

  await page.getByRole('tab', { name: 'Image Journey' }).click();
  const slide = button(page, 'Show over the whole screen');
  const shown = (order: number) =>
    expect(slide.locator('img')).toHaveAttribute('src', `/picture-${order}.png`);
  await shown(1);
  await expect(button(page, 'Previous')).toBeDisabled();

  // A swipe goes round, an arrow doesn't. The hover waits for the page, which is still sliding in.
  await slide.hover();
  // `boundingBox` would be null for a slide that isn't visible; the hover before it has made sure
  // that it is.
  const { x, y, width } = (await slide.boundingBox())!;
  await page.mouse.move(x + width * 0.3, y + 90);
  await page.mouse.down();
  // The pointer goes from 30% to 70% of the width, a swipe to the right, which means backwards:
  // from picture 1 round to picture 3. The steps in between make it a movement rather than a jump.
  await page.mouse.move(x + width * 0.7, y + 90, { steps: 5 });
  await page.mouse.up();
  await shown(3);
  await expect(button(page, 'Next')).toBeDisabled();

  // Opens the picture over the whole screen. Going back there from 3 to 2 has to move the slide
  // beneath as well, which shows once the large view is closed.
  await slide.click({ position: { x: 150, y: 60 } });
  await button(page, 'Previous').last().click();
  await button(page, 'Close').click();
  await shown(2);
});

test('the page about our parenting app speaks her language, unfolds and leads to the download', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, server, { language: 'gujarati' });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Programs' }).click();
  await page.getByRole('heading', { name: 'Kindora પેરેન્ટિંગ' }).click();
  const section = (name: string) => page.getByRole('button', { name });
  await section('Kindoraમાં તમને શું મળશે').click();
  await section('તમારા બાળકને શું મળશે').click();
  await expect(page.getByText('બાળકને લાભ:').first()).toHaveCSS('color', 'rgb(0, 0, 0)');
  // A press on the heading folds away the part it belongs to, and the text checked after it has to
  // stay.
  await page.getByText('જીવન કૌશલ્ય:').click();
  await expect(page.getByText('જીવન કૌશલ્ય:')).toBeHidden();
  await expect(page.getByText('આજની રમત', { exact: true })).toBeVisible();

  // The shop opens in a new page, so the route is set on the context.
  await context.route(/kindora\.example/, (route) => route.fulfill({ body: 'The shop' }));
  // The wait begins before the press, without `await`; started afterwards, it could miss the page.
  const opening = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Download Now' }).click();
  await expect((await opening).getByText('The shop')).toBeVisible();
});

test('mothers’ films go on page by page and play large one after the other; their pictures open', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.route(/films\.test/, (route) => route.fulfill({ path: 'server/media/breathing.mp4' }));
  const asked: number[] = [];
  // Answers just the requests for videos that aren't featured and passes the others on. Offset 0
  // returns ten films, 0.mp4 to 9.mp4, and offset 10 the last two, 10.mp4 and 11.mp4, which makes
  // the twelve that the count promises.
  await page.route(/app_user_media_review_api/, (route) => {
    const { offset, review_media_type, is_fetured } = route.request().postDataJSON();
    if (review_media_type !== 'video' || is_fetured) return route.fallback();
    asked.push(offset);
    const data = Array.from({ length: offset ? 2 : 10 }, (_, place) => ({
      review_media_type,
      app_user_media_url_reviews: [{ media_url_v1: `https://films.test/${offset + place}.mp4` }],
    }));
    return route.fulfill({ json: { appMediaReviewCount: 12, data } });
  });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Learn' }).click();
  await button(page, 'See 1000+ Reviews').click();

  await expect(page.locator('video')).toHaveAttribute('src', /0\.mp4/);
  // Reaching the end of the first ten makes the page ask for more. Story 11 is the first of the
  // second answer, 10.mp4, because the files count from 0.
  await button(page, 'Story 10').scrollIntoViewIfNeeded();
  await button(page, 'Story 11').click();
  await expect(page.locator('video')).toHaveAttribute('src', /10\.mp4/);
  await button(page, 'Next').click();
  await expect(page.locator('video')).toHaveAttribute('src', /11\.mp4/);
  await button(page, 'Next').click();
  await expect(button(page, 'Next')).toBeHidden();
  // Two requests and no more: the count of twelve was reached, so neither playing to the end nor
  // scrolling asked again.
  expect(asked).toEqual([0, 10]);

  await page.getByRole('tab', { name: 'Images' }).click();
  await page.getByRole('button', { name: 'Ritu: “I slept better' }).click();
  await expect(page.getByText('1/3')).toBeVisible();
  await button(page, 'Next').click();
  await expect(page.getByText('2/3')).toBeVisible();
});

test('the pictures that the opener knows stand only until the server has answered', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await openHome(page);
  let answer = () => {};
  // The function given to a promise runs at once, so `answer` is already the real `resolve` when
  // the route is set.
  const isDue = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/app_user_media_review_api/, (route) =>
    isDue.then(() => route.fulfill({ json: { status: 400, data: [] } })),
  );
  await openRoute(page, 'StoriesExplore', {
    images: [{ package_banner_image: '/a.png', testimonial_user_name: 'Known' }],
  });
  await page.getByRole('tab', { name: 'Images' }).click();
  await expect(page.getByRole('button', { name: 'Known' })).toBeVisible();
  // Up to here the request hangs and the opener's picture is shown. The empty answer then has to
  // replace it, not leave it standing.
  answer();
  await expect(page.getByText('No images found')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByRole('heading', { name: 'Explore Stories' })).toBeHidden();
});

test('under the dashboard’s header the introduction follows a change of language', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.goto('/dev/unconnected');
  const row = page.getByRole('button', { name: 'Introduction as a tab' });
  await afterStart(row).toBeVisible();
  await row.click();
  await page
    .getByRole('button', { name: /^Play / })
    .first()
    .click();
  await expect(page.locator('video')).toHaveCount(1);
  // As a tab the introduction has the dashboard's header above it and must not bring a back button
  // of its own.
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toHaveCount(0);

  await page.getByRole('button', { name: /language/i }).click();
  await page.getByRole('radio', { name: /ગુજરાતી/ }).click();
  await page.getByRole('button', { name: 'Apply & Change' }).click();
  // The change of language closes the player, since the film that was open belongs to the old
  // list.
  await expect(page.locator('video')).toHaveCount(0);
  await expect
    .poll(async () => (await server.calls('getaboutdodadorapi')).length, 'only the films are asked for anew')
    .toBe(3);
});
