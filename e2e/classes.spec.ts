import type { Locator, Page } from '@playwright/test';

import { comes, expect, signedIn, storeBefore, test } from './support';
import type { YogaClassItem } from '../src/domain/records/classes';

/** Forty minutes before the yoga class at half past six. */
const now = new Date('2026-02-15T17:50:00+05:30');
const held = { is_holiday: 0, is_day_holiday: 0 };
const yogaList: YogaClassItem[] = [
  {
    ...held,
    class_key: 'a',
    starttime: '2026-02-15 18:30:00',
    link: ' /joined/yoga ',
    teacher_name: 'Kavita',
  },
  { class_key: 'b', starttime: '2026-02-16 07:00:00', is_holiday: 1, holiday_tag: 'Festival' },
  { class_key: 'c', starttime: '2026-02-17 07:00:00', is_holiday: 1, is_day_holiday: 1 },
];

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const sees = (page: Page, text: string | RegExp) =>
  comes(page, () => expect(page.getByText(text).last()).toBeVisible({ timeout: 100 }));
async function press(page: Page, target: Locator) {
  await comes(page, () => expect(target).toBeVisible({ timeout: 100 }));
  await target.click();
}

test.beforeEach(({ page }) => page.clock.install({ time: now }));

test('she declares her health, waits for the yoga class and joins it; a recording stops when she leaves it', async ({
  page,
  context,
  server,
  baseURL,
}) => {
  await signedIn(page, server);
  await context.route('**/joined/*', (meeting) => meeting.fulfill({ body: 'The class' }));
  yogaList[0]!.link = ` ${baseURL}/joined/yoga `;
  await server.nextAnswer('live_class_schedule_api', {
    times: 9,
    merge: { data: { yogaClassSchedule: { yogaSchedule: [{ yogaList, user_trimester: '2' }] } } },
  });
  await page.goto('/live_yoga_class');

  const agree = button(page, 'I agree');
  await server.nextAnswer('updateprofile', { status: 400, message: 'Not now' });
  await press(page, agree);
  await sees(page, 'Not now');
  await press(page, agree);
  await comes(page, () => expect(agree).toBeHidden({ timeout: 100 }));
  expect((await server.calls('updateprofile')).at(-1)?.body).toMatchObject({
    full_name: '',
    is_declaration_accept: 1,
    declaration_accept_details: { today_datetime: expect.stringMatching(/^2026-02-15 17:5\d:\d\d$/) },
  });

  await sees(page, /Live in 0 day : 0 hours : 2\d min : \d+ sec/);
  await expect(page.getByText('yoga for trimester two')).toHaveCount(2);
  await expect(page.getByText('Reason for holiday : Festival')).toBeVisible();
  await expect(page.getByRole('group', { name: 'Weekly Break' })).toContainText('17/02/2026');
  await page.clock.fastForward('25:00');
  const meeting = page.waitForEvent('popup');
  await press(page, button(page, 'Click to Join'));
  expect((await meeting).url()).toBe(`${baseURL}/joined/yoga`);

  await page.getByRole('tab', { name: 'Recording' }).click();
  const recordings = button(page, /Kavita Joshi|Farhan Shaikh/);
  await comes(page, () => expect(recordings).toHaveCount(3, { timeout: 100 }));
  await page.getByPlaceholder('Search').fill('BACK far');
  await expect(recordings).toHaveCount(1);
  await recordings.click();
  await expect(page.locator('video')).toBeVisible();
  await page.getByRole('tab', { name: 'Yoga Schedule' }).click();
  await comes(page, () => expect(page.locator('video')).toHaveCount(0, { timeout: 100 }));
});

test('she asks a yoga teacher, with a picture, and writes on under her question', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await server.nextAnswer('live_class_schedule_api', {
    times: 9,
    merge: { data: { yogaClassSchedule: { declaration: '' } } },
  });
  await page.goto('/live_yoga_class');
  await press(page, button(page, 'Ask the yoga teachers'));
  await press(page, button(page, 'Write your question'));
  await press(page, button(page, 'Post'));
  await sees(page, 'Please select instructor first');
  await press(page, button(page, 'Select yoga instructor'));
  await press(page, page.getByRole('radio', { name: 'Farhan Shaikh' }));
  await page.getByPlaceholder('Add Question...').fill('May I do headstands?');
  const chooser = page.waitForEvent('filechooser');
  await press(page, button(page, /Choose Image/));
  await (await chooser).setFiles({ name: 'pose.png', mimeType: 'image/png', buffer: Buffer.from('a pose') });
  await sees(page, 'pose.png');
  await press(page, button(page, 'Post'));

  await press(page, page.getByRole('tab', { name: 'Asked By Me' }));
  await press(page, button(page, /\(privately\).*Q : May I do headstands\?.*REPLY/));
  await sees(page, 'No comments found');
  await page.getByPlaceholder('Enter your comment').fill('I am in week 12');
  await press(page, button(page, 'Send'));
  await sees(page, 'I am in week 12');
  await expect(page.getByPlaceholder('Enter your comment')).toHaveValue('');
});

test('who has no batch can choose the only one there is', async ({ page, server }) => {
  const classes = [{ id: 1, start_time: '07:00 AM', end_time: '07:45 AM', day_name: 'Monday' }];
  await signedIn(page, server, { onboarded: false });
  await server.nextAnswer('userinfo', { times: 9, merge: { data: { yogaBatchDetails: [] } } });
  await server.nextAnswer('get_schedule_batch', {
    times: 9,
    body: {
      status: 200,
      data: { yoga_schedule: [{ id: 1, key: 'yoga_morning', batch_name: 'Morning', yogaList: classes }] },
    },
  });
  await page.goto('/');
  const batch = page.getByRole('radio', { name: 'MORNING (07:00 AM - 07:45 AM)' });
  await comes(page, () => expect(batch).toBeVisible({ timeout: 100 }));
  await press(page, button(page, 'Submit'));
  await sees(page, 'please select yoga batch first.');
  await batch.click();
  await press(page, button(page, 'Submit'));
  await comes(page, () => expect(batch).toBeHidden({ timeout: 100 }));
  expect((await server.calls('change_batch'))[0]?.body).toMatchObject({
    yoga_batch_key: 'yoga_morning',
    weekly_batch_key: '',
  });
});

test('the server hears how long she has watched a recorded workshop', async ({ page, server, baseURL }) => {
  await signedIn(page, server);
  const data = { type: 'recorded_join_free', event_link: `${baseURL}/videos/workshop.mp4` };
  await storeBefore(page, { notifee_initial_notification: JSON.stringify({ id: '1', data }) });
  await page.goto('/');
  await comes(page, () => expect(page.locator('video')).toBeVisible({ timeout: 100 }));
  await page.clock.fastForward('01:02:00');
  await press(page, button(page, 'Back'));
  await comes(page, async () => expect(await server.calls('track_recorded_event')).toHaveLength(1));
  expect((await server.calls('track_recorded_event'))[0]?.body).toEqual({
    watched_time: expect.stringMatching(/^01:02:\d\d$/),
  });
});
