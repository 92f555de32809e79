import type { Page } from '@playwright/test';

import { afterStart, expect, signedIn, storeBefore, test } from './support';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const post = (page: Page, author: string) => page.getByRole('article', { name: author }).first();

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
  await server.nextAnswer('addReactions', { body: { status: 500, message: 'Not now' } });
  await like.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(like).toHaveText('18');
  await like.click();
  await expect(like).toHaveText('19');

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
  await server.nextAnswer('showcommet', { http: 500 });
  await kick.getByRole('button', { name: 'Send' }).click();
  await kick.getByRole('button', { name: 'Try Again' }).click();
  await expect(kick.getByText('Asha')).toBeVisible();
  await expect(comment).toHaveValue('');
  await expect(kick.getByRole('button', { name: 'Comments' })).toHaveText('3');
  await kick.getByRole('button', { name: 'Like' }).last().click();
  await expect.poll(async () => (await server.calls('addReactions')).length).toBe(3);
  expect((await server.calls('addReactions')).map(({ body }) => body)).toEqual([
    { reactable_key: 'post_1', reactable_type: 'post', type: 'like' },
    { reactable_key: 'post_1', reactable_type: 'post', type: 'like' },
    { reactable_key: expect.stringContaining('comment_'), reactable_type: 'comment', type: 'like' },
  ]);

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
  await page.getByRole('radio', { name: 'Healthy kitchen' }).last().click();

  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose a picture' }).click();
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
  await expect.poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(800);

  await page.getByRole('tab', { name: 'Your Post' }).click();
  await server.nextAnswer('getyourpostdelete', { body: { status: 500, message: 'Not yet' } });
  await button(page, 'Delete').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await button(page, 'Delete').click();
  await expect(page.getByText('There is no post available right now')).toBeVisible();
  await page.getByRole('tab', { name: 'All Post' }).click();
  await expect(page.getByText('Our garden'), 'it has left the server’s list too').toHaveCount(0);
});

test('comments go on when she reaches their end, and a page that fails is asked for by her', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await storeBefore(page, pressed('category_moms'));
  const comments = (from: number, length: number) => ({
    body: {
      status: 200,
      data: Array.from({ length }, (_, i) => ({ comment_key: from + i, content: `Comment ${from + i}.` })),
    },
  });
  const liked = { is_reacted: 'like', total_reactions: 5 };
  const data = [{ post_key: 'long', user_name: 'Meera', total_comments: 12, ...liked }];
  await server.nextAnswer('getpostcatagories', { times: 9, body: { status: 200, data: { data } } });
  for (const rule of [comments(1, 10), { http: 500 }, comments(11, 2)])
    await server.nextAnswer('showcommet', rule);
  const asked = async () => (await server.calls('showcommet')).map(({ query }) => query.page);
  await page.goto('/');
  await afterStart(post(page, 'Meera')).toBeVisible();
  await server.nextAnswer('addReactions', { body: { status: 202 } });
  await button(page, 'Like 5').click();
  await expect(button(page, 'Like 4')).toBeVisible();
  await button(page, 'Comments 12').click();
  await expect(page.getByText('Comment 1.')).toBeVisible();
  await page.getByText('Comment 10.').evaluate((last) => last.scrollIntoView());
  await button(page, 'Try Again').click();
  await expect(page.getByText('Comment 12.')).toBeVisible();
  expect(await asked()).toEqual(['1', '2', '2']);

  // The server puts the newest first, or last.
  await server.nextAnswer('addcomment', { body: { status: 200 } });
  for (const rule of [comments(0, 10), comments(11, 3)]) await server.nextAnswer('showcommet', rule);
  await page.getByPlaceholder('Write a comment').fill('Mine');
  await button(page, 'Send').click();
  await expect(page.getByText('Comment 0.')).toBeVisible();
  await expect(page.getByText('Comment 13.')).toBeVisible();
  expect((await asked()).slice(3)).toEqual(['1', '2']);
});
