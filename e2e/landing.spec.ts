/*
 * Browser tests of the landing screens: the next class or workshop, the tools, the problems and
 * the health hub, and the way from there to the dashboard. As no link leads there, `openLanding`
 * first loads the home screen and then swaps the navigation for the landing drawer through
 * `showLanding`. What the landing screen alone should find, in storage or in the server's answers,
 * is put in place between these two steps, because the home screen would use it up otherwise.
 * Dates are worked out from the real time, as no clock is installed here.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  asGuest,
  button,
  buttons,
  expect,
  leaving,
  openHome,
  pendingReminders,
  signedIn,
  signsIn,
  test,
} from './support';
import { REVIEWS } from '../server/content/programme';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Unlike `heading` this matches a part of the name, so a card is found by its title even if its
 * name holds more.
 */
const card = (page: Page, name: string) => page.getByRole('group', { name });
const noClassLive = { yoga: 200, weekly: 300 };

/** No link leads to these pages yet: the drawer takes the place of all else, as `goToLandingScreen` has it. */
function showLanding(page: Page, screen: string) {
  // Each `screen` with its `params` is passed on to the navigator nested one level deeper: the
  // drawer opens Tabs, Tabs opens Home, and Home opens the screen asked for.
  const params = { screen: 'Tabs', params: { screen: 'Home', params: { screen } } };
  // Sent as text because `navigationRef` is a global of the page and not of the test.
  // `JSON.stringify` turns the route into a literal that can stand in that text.
  return page.evaluate(
    `navigationRef.resetRoot(${JSON.stringify({ routes: [{ name: 'LandingNavigator', params }] })})`,
  );
}

/**
 * `before` runs when the home screen is up and the landing screen isn't yet. It is awaited, so the
 * swap can't overtake it.
 */
async function openLanding(page: Page, screen: string, before?: () => Promise<unknown>) {
  await openHome(page);
  await before?.();
  await showLanding(page, screen);
}

test('from the workshops she books a seat, and goes on to the tools and the problems', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await openLanding(page, 'LiveWorkshop');
  await expect(heading(page, 'Free Live Workshops')).toBeVisible();
  await expect(buttons(page, 'Book Now').first()).toBeVisible();
  // Counted before the booking, so the check holds however many free workshops the server offers:
  // one button fewer is one seat booked.
  const free = await buttons(page, 'Book Now').count();
  await buttons(page, 'Book Now').first().click();
  await expect(buttons(page, 'Book Now')).toHaveCount(free - 1);
  await expect(buttons(page, 'booked').first()).toBeVisible();

  await button(page, 'Smart Tools').click();
  await button(page, 'Water').last().click();
  await expect(heading(page, 'Smart Tools')).toBeHidden();
  // The tool was opened on top of the landing screen, so going back has to return to the tools and
  // not to the home screen.
  await page.goBack();
  await expect(heading(page, 'Smart Tools')).toBeVisible();

  await button(page, 'Problems & Solutions').last().click();
  await button(page, 'Back pain').last().click();
  await expect(heading(page, 'Quick Solutions')).toBeVisible();
});

test('the landing screen shows the next workshop, leads to the pages, and hands over to the dashboard', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { type: 'planner', startsIn: noClassLive });
  await openLanding(page, 'LandingScreen');
  await button(page, 'Change Time').click();
  await expect(heading(page, 'Free Live Workshops')).toBeVisible();
  await button(page, 'Back').click();

  await buttons(page, 'Smart Tools').first().click();
  // A planner is offered the ovulation tool and not the one about the bump.
  await expect(button(page, 'Ovulation').last()).toBeVisible();
  await expect(button(page, 'Baby Bumps')).toHaveCount(0);
  await button(page, 'Back').click();

  await button(page, "Let's Start").click();
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
});

test('each class has its card, the live one the large one, and the home screen’s reminders stay', async ({
  page,
  server,
  context,
}) => {
  // Granted before the load, because the home screen sets its reminders while it starts and this
  // test waits for them.
  await context.grantPermissions(['notifications']);
  await signedIn(page, server, { startsIn: noClassLive });
  // The Swedish locale writes a date as '2026-02-15 18:00:00', which is the form the server uses
  // for the start of a class.
  const at = (minutes: number) => new Date(Date.now() + minutes * 60_000).toLocaleString('sv');
  const weekly = (description: string, minutes: number) => ({
    class_status: 'Active',
    description,
    teacher_name: 'Dr. Rao',
    start_date: at(minutes),
    start_time: '07:00 PM',
    linkes: 'https://meet.example/class',
  });
  const left = await leaving(page);
  let before = {};
  await openLanding(page, 'LandingScreen', async () => {
    // The snapshot is assigned inside the poll, so `before` ends up as the first one that contains
    // reminder 11. Swapping the screen sooner could leave nothing to compare with at the end.
    await expect.poll(async () => Object.keys((before = await pendingReminders(page)))).toContain('11');
    const data = {
      liveYogaDetail: [],
      weeklyExpertDetail: [weekly('Sleeping well', 14), weekly('Eating well', 14)],
    };
    // Queued after the home screen has loaded, so its reminders come from the usual classes and
    // the landing screen gets two expert classes and no yoga.
    await server.nextAnswer('userinfo', { merge: { data }, times: 9 });
  });
  // Both classes start in 14 minutes, soon enough to be joined. The first in the list takes the
  // large card.
  await expect(card(page, 'Sleeping well').first()).toContainText(/By Dr. Rao.*\(IST\).*Click here to join/);
  await expect(card(page, 'Daily Live Yoga Class')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /By Tavomi.*Change Time/ })).toBeVisible();
  await expect(buttons(page, 'Join Now').first()).toBeVisible();

  const film = page.getByRole('button', { name: REVIEWS[1]!.name, exact: true });
  await film.click();
  await button(page, 'Full screen').click();
  // The box is null while the video isn't laid out, so the height is polled for.
  await expect
    .poll(async () => (await page.getByRole('dialog').locator('video').boundingBox())?.height)
    .toBe(720);
  expect(await pendingReminders(page)).toMatchObject(before);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await card(page, 'Eating well').getByRole('button', { name: 'View Class Schedule' }).click();
  await expect(button(page, "Let's Start")).toBeHidden();
  // `left` holds the addresses the page has tried to leave for. The button on the second card must
  // open the schedule within the app and not the meeting.
  expect(left, 'the class that is not live leads to the schedule').not.toContain(
    'https://meet.example/class',
  );
});

test('without an answer the landing screen and the health hub say so and can ask again', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  // The many repeats make later requests fail too, until `usualAnswers` brings the server back.
  // That has to happen before 'Try Again' is pressed.
  await server.nextAnswer('userinfo', { http: 500, times: 99 });
  await page.goto('/');
  await afterStart(button(page, 'Try Again')).toBeVisible();
  await page.evaluate(`navigationRef.resetRoot({ routes: [{ name: 'LandingNavigator' }] })`);
  await expect(button(page, "Let's Start")).toBeVisible();
  await server.usualAnswers();
  await button(page, 'Try Again').click();
  await expect(page.getByText('By Tavomi')).toBeVisible();

  // Fails once, so here the second try succeeds without the server being reset.
  await server.nextAnswer('get_health_hubs_api', { http: 500 });
  await buttons(page, 'Smart Tools').first().click();
  await button(page, 'Health Hub').click();
  await expect(button(page, 'Try Again')).toBeVisible();
  // A failed request must not look like an empty list of doctors.
  await expect(page.getByText('There is no doctor')).toBeHidden();
  await button(page, 'Try Again').click();
  await expect(page.getByText('Dr. Meera Shah').first()).toBeVisible();
});

test('a link to the sessions selects their tab; a problem without a description opens, a film of any kind plays', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  // The problem has a name but no description, and the film below is neither an mp4 nor a YouTube
  // address; both still have to open.
  const dailyProblem = [{ daily_problem: 'Body', daily_problem_data: [{ id: 1, problem_name: 'Hiccups' }] }];
  const film = 'https://films.test/asha.webm';
  const packageTestimonial = [
    { testimonials_type: 'video', testimonial_user_name: 'Asha from Pune', testimonial_video: film },
  ];
  await server.nextAnswer('userinfo', { merge: { data: { dailyProblem, packageTestimonial } }, times: 99 });
  await openLanding(page, 'LandingScreen', () =>
    page.evaluate(() => localStorage.setItem('ref_code', 'sessions')),
  );
  await expect(page.getByText('Mind and mood')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Session' })).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Asha from Pune').last().click();
  await expect(page.locator('video')).toHaveAttribute('src', film);
  await buttons(page, 'Problems & Solutions').first().click();
  await button(page, 'Hiccups').click();
  await expect(page.frameLocator('iframe').first().getByText('No Description')).toBeVisible();
});

test('the seat that a guest wanted is booked when she is back, signed in', async ({ page, server }) => {
  await asGuest(page, server);
  await openLanding(page, 'LandingScreen');
  await button(page, 'Book Now').click();
  await signsIn(page);
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
  // Signing in leads to the dashboard, and the seat must not have been booked from there.
  expect(await server.calls('bookseatapi')).toEqual([]);

  // The wish to book is kept over the login and carried out as soon as the landing screen is shown
  // again. The list below proves that it happened once.
  await showLanding(page, 'LandingScreen');
  await expect(heading(page, 'Free Live Workshops')).toBeVisible();
  await expect(button(page, 'booked')).toBeVisible();
  expect((await server.calls('bookseatapi')).map(({ body }) => body)).toEqual([
    { event_key: expect.any(String) },
  ]);
});

test('the link to an activity, its announcement, and what she had tapped on the dashboard are handed over to it', async ({
  page,
  context,
  server,
}) => {
  await context.grantPermissions(['notifications']);
  await asGuest(page, server);
  await openLanding(page, 'LandingScreen', async () => {
    // As a guest she taps a story and gets a dialog instead, which she closes. The tapped story is
    // remembered, and the landing screen opens it once `islog` says 'Yes'.
    await page
      .getByRole('button', { name: /^Story/ })
      .first()
      .click();
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await page.evaluate(() => localStorage.setItem('islog', 'Yes'));
  });
  await afterStart(heading(page, 'The cracked pot')).toBeVisible();

  await page.evaluate(() => localStorage.setItem('ref_code', 'biography'));
  // The screen is shown anew because it looks at the stored link when it opens. The activity then
  // asks the server for its content, which is how the test knows it was reached.
  await showLanding(page, 'LandingScreen');
  await afterStart.poll(async () => (await server.calls('biography_api')).length).toBe(1);
  expect(await page.evaluate(() => localStorage.getItem('ref_code'))).toBe('');

  // The target 'in_app' makes the button open a screen of the app, the one named in `app_screen`.
  const offer = { description: 'New', cta_text: 'Pray', cta_target: 'in_app', app_screen: 'prayer' };
  await server.nextAnswer('userinfo', { merge: { data: { inAppannouncement: [offer] } }, times: 99 });
  await showLanding(page, 'LandingScreen');
  await button(page, 'Pray').click();
  await afterStart.poll(async () => (await server.calls('prayer_api')).length).toBe(1);
});
