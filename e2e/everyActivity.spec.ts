/*
 * One test is generated for each activity in the table below: its link is opened against a useless
 * answer, asked for again, read, and marked as done under the right name. The table supplies the
 * link, the endpoint, a piece of the content and the reported name. A last test covers a link that
 * opens on top of another activity, using a held request to force that order.
 */
import { afterStart, button, buttons, expect, signedIn, test } from './support';

/** Ways in which an answer is of no use; the activities meet them in turn. */
const badAnswers = [
  { status: 400, message: 'Not now' },
  { http: 500 },
  { body: '<html>Bad gateway</html>' },
  { body: { status: 200 } },
  { body: { status: 200, data: null } },
];

/**
 * Each row holds the path of the link, the endpoint, a text from its content and the module_name
 * reported when done. That name often differs from the path, and its spelling must stay as the app
 * sends it. The number of rows counts as well: the tests expect "1/12 today" and "1/7 today", so a
 * missing row fails its whole group.
 */
const activities = {
  pregnant: [
    ['dear_mom', 'dear_mom_api', 'Dear mom...!', 'dear_mom'],
    ['veduva_samvad', 'veduvasamvad_api', 'Good morning, little one', 'pregnant_veduvasamvad'],
    ['story', 'story_paid_api', 'The cracked pot', 'pregnant_story'],
    ['puzzle', 'brain_activity_api', 'View Answer', 'puzzle'],
    ['activity', 'activity_api', 'Draw a circle around a plate', 'pregnant_activty'],
    ['biography', 'biography_api', 'was married as a child', 'pregnant_biography'],
    ['yoga', 'yoga_api', 'Cat and cow', 'pregnant_yoga'],
    ['diet', 'diet_api', 'Soaked almonds', 'diet_plan'],
    ['prayer', 'prayer_api', 'me a quiet heart', 'pregnant_prayer'],
    ['shloka_duzir', 'slokasavia_api', 'Play now', 'shloka_screen'],
    ['video_audio', 'video_api', 'Breathing with the lotus', 'video'],
    ['veduva_satsang', 'veduvasatsang_api', 'and yet it arrives', 'pregnant_satsang'],
  ],
  planner: [
    ['couple_activity', 'couple_activity_api', 'both phones into a drawer', 'planner_coupal'],
    ['guided_meditation', 'guidedmeditation_api', 'The invitation', 'planner_guided'],
    ['reading', 'reading_api', 'need about three months to ripen', 'planner_reading'],
    ['habit', 'user_improvement_habit_data_api', 'when the light goes out', 'planner_habit'],
    ['yoga_planner', 'planner_yoga_api', 'Sun salutation', 'planner_yoga'],
    ['diet_planner', 'planner_diet_api', 'Soaked almonds', 'diet_plan'],
    ['music_video', 'planner_video_api', 'Breathing with the lotus', 'video'],
  ],
} as const;

for (const type of ['pregnant', 'planner'] as const) {
  activities[type].forEach(([code, endpoint, content, module_name], place) => {
    // Playwright refuses two tests with the same title in a file, so a code may appear only once
    // across both lists.
    test(`${code}: opens by its link, can be asked for again and is done under its name`, async ({
      page,
      server,
    }) => {
      await signedIn(page, server, { type, day: 1, ...(code === 'habit' && { habitDay: 1 }) });
      // The remainder keeps the index within the five answers: place 11 gives 11 % 5 = 1, the HTTP
      // 500. Moving a row changes which failure its activity meets.
      await server.nextAnswer(endpoint, badAnswers[place % badAnswers.length]!);
      await page.goto(`/${code}`);
      await afterStart(buttons(page, 'Try Again').first()).toBeVisible();
      await buttons(page, 'Try Again').first().click();
      await expect(page.getByText(content).first()).toBeVisible();

      await button(page, 'Mark as done').click();
      await expect(page.getByText(`1/${activities[type].length} today`)).toBeVisible();
      const sent = (await server.calls('complete_activity')).map(({ body }) => body);
      expect(sent).toMatchObject([{ module_name, is_done: '1', current_day: 1 }]);
    });
  });
}

test('a link that opens over another activity has a page of its own, whatever its texts are', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 1 });
  const odd = { key: 'odd', title: 108, description: null, duration: 0, OpinionDetail: '' };
  await server.nextAnswer('prayer_api', { merge: { data: [odd] } });
  // The link asks for the day first, and gets its answer only once she has opened the story.
  let opened = () => {};
  // The promise runs its function at once, so opened is the real release before the route can wait
  // on it.
  const story = new Promise<void>((done) => (opened = done));
  await page.route(
    '**/appmodule_api',
    async (route) => {
      await story;
      await route.continue();
    },
    { times: 1 },
  );
  await page.goto('/prayer');
  const card = page.getByRole('button', { name: /^Story/ }).first();
  await afterStart(card).toBeVisible();
  await card.click();
  await expect(page.getByRole('heading', { name: 'The cracked pot' })).toBeVisible();
  opened();

  await expect(page.getByRole('heading', { name: '108' })).toBeVisible();
  await button(page, 'Mark as done').click();
  // The key and the module name show that the button of the upper page was pressed, and not that
  // of the story beneath.
  await expect
    .poll(async () => (await server.calls('complete_activity')).map(({ body }) => body))
    .toMatchObject([{ key: 'odd', module_name: 'pregnant_prayer' }]);
  await button(page, 'Back').last().click();
  await expect(page.getByRole('heading', { name: 'The cracked pot' })).toBeVisible();
});
