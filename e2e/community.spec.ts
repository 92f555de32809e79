/*
 * Takes a member through the community: joining, liking, commenting, posting a picture, deleting,
 * and reading on through long lists. Much of it is about timing, since answers are refused, held
 * back, or lost after the server has acted, and the page must neither undo something newer nor
 * send a comment twice. The tests enter through a stored notification and compare the counts and
 * lists on the page with the calls the server has kept. Rules and one-time routes have to be set
 * before the action that uses them.
 */
import type { Page, Route } from '@playwright/test';

import { afterStart, button, expect, signedIn, storeBefore, test } from './support';

/**
 * Takes the first match, because a post of her own can be in the list of all posts and in her own
 * list.
 */
const post = (page: Page, author: string) => page.getByRole('article', { name: author }).first();

/** The next answer from an address is as old as the moment in which it was asked for, and waits for `until`. */
const heldBack = (page: Page, address: string, until: Promise<unknown>) =>
  page.route(
    address,
    async (route) => {
      const response = await route.fetch();
      await until;
      await route.fulfill({ response });
    },
    { times: 1 },
  );

/** A pressed notification about a post leads to its category. */
const pressed = (category_key: string) => ({ communityPost: JSON.stringify({ data: { category_key } }) });

test('she joins the community, likes a post and comments on it; a lost comment can be sent again', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { name: 'Asha' });
  await storeBefore(page, pressed('category_moms'));
  await page.goto('/');
  const kick = post(page, 'Pooja Nair');
  await afterStart(kick).toContainText('Felt the first kick');
  expect((await server.calls('AuthLogin'))[0]?.body).toMatchObject({ country_code: '91', name: 'Asha' });
  expect(await page.evaluate(() => localStorage.getItem('communityPost'))).toBe('');

  const like = kick.getByRole('button', { name: 'Like' });
  // The count follows what the server accepts: it stays at 18 after the refusal and becomes 19
  // with the next press.
  await server.nextAnswer('addReactions', { body: { status: 500, message: 'Not now' } });
  await like.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(like).toHaveText('18');
  await like.click();
  await expect(like).toHaveText('19');
  let arrives = () => {};
  const answered = page.waitForResponse('**/posts/category/**');
  // The promise runs its function at once, so `arrives` is the real release by the time the route
  // is set.
  await heldBack(page, '**/posts/category/**', new Promise<void>((resolve) => (arrives = resolve)));
  await page.getByRole('tab', { name: 'Your Post' }).click();
  const asked = page.waitForRequest('**/posts/category/**');
  await page.getByRole('tab', { name: 'All Post' }).click();
  await asked;
  // Takes the like back while a list requested before this press is still on its way.
  await like.click();
  await expect(like).toHaveText('18');
  arrives();
  // Waits until the whole late answer has reached the browser, otherwise the check after it could
  // pass before the old list is there.
  await (await answered).finished();
  await expect(like, 'an older list takes nothing back').toHaveText('18');
  await like.click();
  await expect(like).toHaveText('19');

  // The server receives and handles the request, but the page sees a broken connection and cannot
  // know whether it worked.
  const lost = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/community-reactions', lost, { times: 1 });
  await like.click();
  await expect(page.getByText(/Could not connect/)).toBeVisible();
  await expect(like, 'the server has taken it').toHaveText('18');

  await kick.getByRole('button', { name: 'Comments' }).click();
  await expect(kick.getByText('Mine answers to the pressure cooker')).toBeVisible();
  const comment = kick.getByPlaceholder('Write a comment');
  await comment.fill('So happy for you!');
  await server.nextAnswer('addcomment', { http: 503 });
  await kick.getByRole('button', { name: 'Send' }).click();
  await expect.poll(async () => (await server.calls('addcomment')).length).toBe(1);
  await expect(comment).toHaveValue('So happy for you!');
  expect(
    await page.evaluate(() => JSON.stringify(localStorage)),
    'the next user finds no draft',
  ).not.toContain('So happy');
  // The comment itself is accepted this time and only the list after it fails, so Try Again has to
  // fetch the list without sending the comment again.
  await server.nextAnswer('showcommet', { http: 500, times: 2 });
  await kick.getByRole('button', { name: 'Send' }).click();
  await kick.getByRole('button', { name: 'Try Again' }).click();
  await expect(kick.getByText('Asha')).toBeVisible();
  await expect(comment).toHaveValue('');
  await expect(kick.getByRole('button', { name: 'Comments' })).toHaveText('3');

  await comment.fill('Tell him so!');
  await page.route('**/community-comments', lost, { times: 1 });
  // With the answer lost and the list failing as well, the page cannot find out whether the
  // comment arrived, so the text must stay in the field.
  await server.nextAnswer('showcommet', { http: 500 });
  await kick.getByRole('button', { name: 'Send' }).click();
  await expect(kick.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(comment).toHaveValue('Tell him so!');
  await kick.getByRole('button', { name: 'Send' }).click();
  await expect(comment, 'the server has taken it').toHaveValue('');
  await expect(kick.getByText('Tell him so!')).toHaveCount(1);
  // Send was pressed four times but only three comments were sent: one refused with 503, one
  // accepted and one whose answer was lost. The last press has to discover that the comment is
  // already there.
  expect(await server.calls('addcomment')).toHaveLength(3);
  await kick.getByRole('button', { name: 'Like' }).last().click();
  await expect.poll(async () => (await server.calls('addReactions')).length).toBe(6);
  // Five presses on the post: one refused, then on, off, on, and the off whose answer was lost.
  // All have the same body, so the server decides from its own state whether a press gives or
  // takes a like.
  expect((await server.calls('addReactions')).map(({ body }) => body)).toEqual([
    ...Array(5).fill({ reactable_key: 'post_1', reactable_type: 'post', type: 'like' }),
    { reactable_key: expect.stringContaining('comment_'), reactable_type: 'comment', type: 'like' },
  ]);

  // A success without a list inside its data has to read as a category with no posts, not as a
  // failure.
  await server.nextAnswer('getpostcatagories', { body: { status: 200, data: {} } });
  await page.getByRole('radio', { name: 'Healthy kitchen' }).click();
  await expect(page.getByText('There is no post available right now').first()).toBeInViewport();
  await page.getByRole('radio', { name: 'Yoga questions' }).click();
  await expect(kick).toBeHidden();
  await button(page, 'New post').click();
  await expect(page.getByRole('heading', { name: 'Ask your question' })).toBeVisible();
});

test('her post with a picture appears among all and her own, where she deletes it', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { name: 'Asha' });
  await storeBefore(page, {
    notifee_initial_notification: JSON.stringify({ id: '1', title: 'T', data: { type: 'community' } }),
  });
  await page.goto('/');
  await afterStart(post(page, 'Pooja Nair')).toBeVisible();
  await button(page, 'New post').click();
  await page.getByPlaceholder('Write your caption').fill('Our garden');
  await button(page, 'Post').click();
  await expect(page.getByText('Please select a tag')).toBeVisible();
  // The same name is also a category on the list page beneath, so the last match is the one in the
  // form.
  await page.getByRole('radio', { name: 'Healthy kitchen' }).last().click();

  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose a picture' }).click();
  // Draws a real picture of 1600 by 400 in the browser, as its size has to survive decoding and
  // scaling.
  const picture = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 1600, height: 400 });
    canvas.getContext('2d')!.fillRect(0, 0, 1600, 400);
    return canvas.toDataURL('image/png').split(',')[1]!;
  });
  await (
    await chooser
  ).setFiles({ name: 'garden.png', mimeType: 'image/png', buffer: Buffer.from(picture, 'base64') });
  await expect(button(page, 'Remove the picture')).toBeVisible();
  await server.nextAnswer('addpost', { body: { status: 500, message: 'Not now' } });
  await button(page, 'Post').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(page.getByPlaceholder('Write your caption')).toHaveValue('Our garden');
  await button(page, 'Post').click();

  const own = post(page, 'Asha');
  await expect(own).toContainText('Our garden');
  await expect(own).toContainText('Healthy kitchen');
  const shown = own.locator('img').first();
  // The width of 1600 has to come back as 800, so the picture is scaled down on its way. An image
  // has no natural width until it has loaded, hence the poll.
  await expect.poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(800);

  await page.getByRole('tab', { name: 'Your Post' }).click();
  await server.nextAnswer('getyourpostdelete', { body: { status: 500, message: 'Not yet' } });
  await button(page, 'Delete').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await button(page, 'Delete').click();
  await expect(page.getByText('There is no post available right now')).toBeVisible();
  await page.getByRole('tab', { name: 'All Post' }).click();
  await expect(page.getByText('Our garden'), 'it has left the server’s list too').toHaveCount(0);

  await button(page, 'New post').click();
  await page.getByRole('radio', { name: 'Healthy kitchen' }).last().click();
  await page.getByPlaceholder('Write your caption').fill('Our kitchen');
  await server.nextAnswer('addpost', { delay: 2000 });
  await button(page, 'Post').click();
  // The third call, after the refused and the accepted garden post. It has to be under way before
  // she goes back, or there would be no late answer to test.
  await expect.poll(async () => (await server.calls('addpost')).length).toBe(3);
  await button(page, 'Back').last().click();
  await expect(page.getByText('Post added successfully!')).toBeVisible();
  await expect(
    page.getByRole('tab', { name: 'All Post' }),
    'a late answer closes no other page',
  ).toBeInViewport();
});

test('comments go on when she reaches their end, and a page that fails is asked for by her', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await storeBefore(page, pressed('category_moms'));
  // `comments(11, 2)` gives "Comment 11." and "Comment 12.".
  const comments = (from: number, length: number) => ({
    body: {
      status: 200,
      data: Array.from({ length }, (_, i) => ({ comment_key: from + i, content: `Comment ${from + i}.` })),
    },
  });
  // The post counts as liked by her already, so the first press has to lower the count from 5 to
  // 4.
  const liked = { is_reacted: 'like', total_reactions: 5 };
  const data = [{ post_key: 'long', user_name: 'Meera', total_comments: 10, ...liked }];
  await server.nextAnswer('getpostcatagories', { times: 9, body: { status: 200, data: { data } } });
  const end = comments(11, 2);
  // Five answers for five requests: page 1, a failure on page 2, page 2 again with comments 11 and
  // 12, then the same two for pages 3 and 4. After those repeats the page has to stop asking by
  // itself.
  for (const rule of [comments(1, 10), { http: 500 }, end, end, end])
    await server.nextAnswer('showcommet', rule);
  const asked = async () => (await server.calls('showcommet')).map(({ query }) => query.page);
  await page.goto('/');
  await afterStart(post(page, 'Meera')).toBeVisible();
  await server.nextAnswer('addReactions', { body: { status: 202 } });
  await button(page, 'Like 5').click();
  await expect(button(page, 'Like 4')).toBeVisible();
  await button(page, 'Comments 10').click();
  await expect(page.getByText('Comment 1.')).toBeVisible();
  await page.getByText('Comment 10.').evaluate((last) => last.scrollIntoView());
  await button(page, 'Try Again').click();
  await page.getByText('Comment 12.').evaluate((last) => last.scrollIntoView());
  await expect.poll(asked, 'a server may repeat its last page for ever').toEqual(['1', '2', '2', '3', '4']);

  // The server puts the newest first, or last.
  await server.nextAnswer('addcomment', { body: { status: 200 } });
  for (const rule of [comments(0, 10), comments(11, 3)]) await server.nextAnswer('showcommet', rule);
  await page.getByPlaceholder('Write a comment').fill('Mine');
  await button(page, 'Send').click();
  await expect(page.getByText('Comment 0.')).toBeVisible();
  await expect(page.getByText('Comment 13.')).toBeVisible();
  // The first five requests belong to the reading above. After the new comment the page asks for
  // the first page, which brings comment 0, and for the last one, which brings comment 13.
  expect((await asked()).slice(5)).toEqual(['1', '4']);
});

test('her own posts keep up with what she deletes, and her comment outlives a look at the other tab', async ({
  page,
  server,
}) => {
  const user = await signedIn(page, server, { name: 'Asha' });
  // Talks to the community server directly, so that her posts exist before the app is opened.
  const send = async (path: string, data: object, token = '') => {
    const headers = { authorization: `Bearer ${token}` };
    return (await page.request.post(`/community/v1/${path}`, { data, headers })).json();
  };
  const { token } = await send('community-mobile-app-login', { phone: user.mobile_number, name: 'Asha' });
  // Counts down, so "Post 1." is the newest and "Post 12." the oldest, which she reaches only by
  // scrolling.
  for (let number = 12; number > 0; number--)
    await send('community-posts', { category_key: 'category_moms', content: `Post ${number}.` }, token);
  await storeBefore(page, pressed('category_moms'));
  await page.goto('/');
  // The full stop after the number keeps "Post 1." from matching "Post 11." and "Post 12.".
  const own = (number: number) =>
    page
      .getByRole('article')
      .filter({ hasText: `Post ${number}.` })
      .last();
  // Scrolling to the last article can load more of them, so it is repeated until the wanted post
  // has come.
  const scrollTo = (number: number) =>
    expect(async () => {
      await page.getByRole('article').last().scrollIntoViewIfNeeded();
      await expect(own(number)).toBeInViewport({ timeout: 500 });
    }).toPass();
  await afterStart(own(1)).toBeVisible();

  let arrives = () => {};
  await heldBack(page, '**/community-user/**', new Promise<void>((resolve) => (arrives = resolve)));
  // A look right after the opening belongs to it, and asks for nothing.
  await expect(async () => {
    // The short limit lets a round without a request fail quickly, so that the tabs are switched
    // once more.
    const asked = page.waitForRequest('**/community-user/**', { timeout: 1500 });
    await page.getByRole('tab', { name: 'All Post' }).click();
    await page.getByRole('tab', { name: 'Your Post' }).click();
    await asked;
  }).toPass();
  await own(1).getByRole('button', { name: 'Delete' }).click();
  await expect(own(1)).toBeHidden();
  // Releases the list that was requested before the deletion and may still contain the deleted
  // post.
  arrives();
  // A deletion moves the later posts up by one on the server. With pages of ten, for example, the
  // second would then begin at post 12 and post 11 would be missed, so both are looked for.
  await scrollTo(11);
  await expect(own(1), 'an older list brings nothing back').toBeHidden();
  await scrollTo(12);

  await own(12).getByRole('button', { name: 'Comments' }).click();
  await page.getByPlaceholder('Write a comment').fill('Half a thought');
  await page.getByRole('tab', { name: 'All Post' }).click();
  // Makes sure that the other tab is really in front, or the draft would not have been put to the
  // test.
  await expect(own(12)).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Your Post' }).click();
  await scrollTo(12);
  await expect(page.getByPlaceholder('Write a comment')).toHaveValue('Half a thought');
});
