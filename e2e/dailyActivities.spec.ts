/*
 * Checks the puzzle, shloka and video/audio activities, each opened by its own link against a
 * server whose next answers are queued beforehand. An answer has to be queued before the step that
 * asks for it, and several for one endpoint are used up in order. Pages of outside video services
 * are replaced through `page.route`, so a test decides whether a video plays, refuses or is still
 * loading. What she did is then read back from the calls that the server received.
 */
import type { Page } from '@playwright/test';

import { afterStart, button, buttons, expect, reports, scrollingEnds, signedIn, test } from './support';

/** Opens an activity by its link. */
async function opens(page: Page, code: string) {
  await page.goto(`/${code}`);
  await afterStart(button(page, 'Mark as done')).toBeVisible();
}
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * A player is either an element labelled exactly "Video" or a frame with that title, so both kinds
 * are covered by one locator.
 */
const videos = (page: Page) => page.getByLabel('Video', { exact: true }).or(page.getByTitle('Video'));

/** Stands for YouTube's page: once it is listened to, it tells what became of the video. */
const youtubePage = (refuses: boolean) => `<script>
  addEventListener('message', ({ data }) => {
    const { func, args } = JSON.parse(data);
    const tell = (event, info) => parent.postMessage(JSON.stringify({ event, info }), '*');
    if (func === 'addEventListener' && args[0] === 'onError' && ${refuses}) tell('onError', 150);
  });
</script>`;

test('one answer of the puzzles shows at a time, and only after a second thought', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  const data = [
    {
      key: 'p1',
      questions: 'First?',
      answers: 'One.',
      extraBrainActivity: [{ key: 'p3', questions: 'Third?' }],
    },
    { key: 'p2', questions: 'Second?', answers: 'Two.', data_categories: 'IQ' },
  ];
  await server.nextAnswer('brain_activity_api', { merge: { data } });
  await opens(page, 'puzzle');
  const view = buttons(page, 'View Answer');
  // Two entries in the list make three buttons, because the puzzle nested in `extraBrainActivity`
  // counts as one of its own, even without an answer.
  await expect(view).toHaveCount(3);

  await view.first().click();
  await button(page, 'Think again').click();
  await expect(page.getByText('One.')).toBeHidden();
  await view.first().click();
  await button(page, 'Show answer').click();
  await expect(page.getByText('One.')).toBeVisible();
  // The locator is looked up anew on each use. The first puzzle shows its answer and no longer has
  // this button, so `first()` is now the second puzzle's.
  await view.first().click();
  await button(page, 'Show answer').click();
  await expect(page.getByText('Two.')).toBeVisible();
  await expect(page.getByText('One.')).toBeHidden();

  await button(page, 'Mark as done').click();
  await expect(page.getByText('1/12 today')).toBeVisible();
  const [sent] = await server.calls('complete_activity');
  // The activity is completed under the key of the first puzzle, although the second one's answer
  // is showing.
  expect(sent?.body).toMatchObject({ key: 'p1', module_name: 'puzzle', is_done: '1' });
});

test('the video of the shloka ends when the other tab comes to the front', async ({ page, server }) => {
  await signedIn(page, server);
  await server.nextAnswer('slokasavia_api', { http: 500 });
  await opens(page, 'shloka_duzir');
  await expect(buttons(page, 'Try Again').first()).toBeVisible();
  // Turning the reports into one JSON string escapes line breaks, so `.*` can reach from one tab's
  // report to the other's. Both tabs must have reported the failure, in this order.
  expect(JSON.stringify(await reports(page))).toMatch(/shlokatab.*saviatab/);
  await buttons(page, 'Try Again').first().click();
  await buttons(page, 'Play now').first().click();
  await expect(videos(page)).toBeInViewport({ ratio: 0.9 });
  await expect(page.getByLabel('Shloka 1')).toBeVisible();

  await tab(page, 'Duzir').click();
  const duzir = page.getByLabel('Duzir 1');
  await expect(duzir).toBeInViewport();
  await expect(duzir.locator('img')).toHaveAttribute('src', /Say%20it%20for%20your%20baby/);
  // A count of 0 asks for the player to be removed; a merely hidden one could go on sounding.
  await expect(videos(page)).toHaveCount(0);
});

test('a video that its service refuses makes room for another, and says so when that fails too', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  // Each film's page refuses as soon as it is listened to, except film2's.
  await page.route('https://www.youtube.com/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: youtubePage(!route.request().url().includes('film2')) }),
  );
  const film = (number: number) => ({
    data: [{ key: `film-${number}`, title: `Film ${number}`, file_url: `https://youtu.be/film${number}` }],
  });
  await server.nextAnswer('video_api', { merge: film(0) });
  // Film 0 is refused and the first request for another fails, which brings up Try Again. The
  // press gets film 1, refused as well, and then film 2, which stays: three requests in all.
  await server.nextAnswer('random_video_api', { http: 500 });
  for (const number of [1, 2]) await server.nextAnswer('random_video_api', { merge: film(number) });
  await opens(page, 'video_audio');
  await button(page, 'Try Again').click();
  await expect(page.getByRole('heading', { name: 'Film 2' })).toBeVisible();

  await page.getByRole('switch', { name: 'Like' }).click();
  await expect.poll(() => server.calls('complete_activity')).toHaveLength(1);
  const [liked] = await server.calls('complete_activity');
  expect(liked?.body).toMatchObject({ key: 'film-2', isLoveIt: '1' });
  expect(await server.calls('random_video_api')).toHaveLength(3);

  await server.nextAnswer('video_api', { merge: film(0) });
  // This time all the replacements are refused too. Films 3, 4 and 5 raise the count from 3 to 6,
  // and then the button appears instead of a further request.
  for (const number of [3, 4, 5]) await server.nextAnswer('random_video_api', { merge: film(number) });
  await opens(page, 'video_audio');
  await expect(button(page, 'Try Again')).toBeVisible();
  expect(await server.calls('random_video_api')).toHaveLength(6);
});

test('music plays above its list, whatever service it is on', async ({ page, server }) => {
  await signedIn(page, server);
  let arrived = () => {};
  // The promise runs its function at once, so `arrived` is already the real release when the route
  // waits on it. Holding the frame's page back keeps the progress bar up long enough to be seen.
  const wait = new Promise<void>((done) => (arrived = done));
  await page.route('https://play.gumlet.io/**', async (route) => {
    await wait;
    await route.fulfill({ contentType: 'text/html', body: 'playing' });
  });
  const track = (title: string, music_file: string, type = 'url') => ({ title, music_file, type });
  const musicDetail = [
    track('Song', 'https://play.gumlet.io/embed/6a1'),
    track('Letter', 'https://example.org/letter.pdf'),
    track('Ring tone', 'https://example.org/tone.mp4', 'file'),
  ];
  const data = [
    { category_name: 'Evening', musicDetail },
    ...['Rain', 'Rest', 'Sleep'].map((category_name) => ({ category_name, musicDetail })),
    { category_name: 'Empty', musicDetail: [] },
    { category_name: 'Morning', musicDetail },
  ];
  await server.nextAnswer('audio_list_api', { times: 9, merge: { data } });
  await opens(page, 'video_audio');
  await tab(page, 'Audio').click();
  // The pattern picks out two of the six categories. Morning is last in the data and Evening
  // first, yet Morning must be shown above Evening.
  await expect(page.getByRole('heading', { name: /ning$/ })).toHaveText(['Morning', 'Evening']);

  // The last "Song" is far down the page, so the check that follows also proves that the player is
  // brought into view.
  await button(page, 'Song').last().click();
  await expect(page.getByTitle('Video')).toBeInViewport({ ratio: 0.9 });
  const cover = page.getByRole('progressbar');
  await expect(cover).toBeVisible();
  arrived();
  await expect(cover).toBeHidden();

  await buttons(page, 'Ring tone').first().click();
  await buttons(page, 'Letter').first().click();
  await expect(page.getByText('Unsupported video type')).toBeVisible();
  // The word "playing" comes from the held page alone, so the song's frame must have outlasted the
  // presses on the other two tracks.
  await expect(page.frameLocator('iframe[title=Video]').getByText('playing')).toBeVisible();

  await tab(page, 'Video').scrollIntoViewIfNeeded();
  // A click during the scroll could land where the tab no longer is.
  await scrollingEnds(page);
  await tab(page, 'Video').click();
  await expect(tab(page, 'Video')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Audio').click();
  // The list is awaited first, since a check for something hidden would pass at once on a tab that
  // has not been drawn yet.
  await expect(buttons(page, 'Song').first()).toBeVisible();
  await expect(page.frameLocator('iframe[title=Video]').getByText('playing')).toBeHidden();
});
