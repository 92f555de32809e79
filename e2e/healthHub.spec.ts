/*
 * Checks the health hub, with its doctors, appointment and phone reminder, and the tip of the day.
 * Both tests load the home page first and go on by route from there. The steps of the first test
 * build on each other: the doctor removed early is missing from the later choice, and the same
 * appointment is booked, noted and moved. After each refusal the test looks at what has been kept,
 * then repeats the press.
 */
import type { Page } from '@playwright/test';

import { button, expect, openRoute, pendingReminders, signedIn, test } from './support';

/**
 * Only the times of the hub's own reminders are kept. Comparing the whole list therefore also
 * shows that no older reminder was left behind.
 */
const hubReminders = async (page: Page) =>
  Object.entries(await pendingReminders(page))
    .filter(([id]) => id.startsWith('health-hub-reminder-'))
    .map(([, { at }]) => at);

async function opens(page: Page, route: string) {
  // The home page must have come up before the route is opened on top of it.
  await page.getByText('Based on').first().waitFor();
  await openRoute(page, route);
}

test('an appointment is booked, moved and noted, with one reminder; doctors come and go', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.goto('/');
  // The doctors must be listed even when the answer carries null as its status.
  await server.nextAnswer('get_health_hubs_api', { merge: { status: null } });
  await opens(page, 'HealthHubdashborad');

  const doctors = page.getByRole('group', { name: /^Dr\./ });
  await expect(doctors).toHaveCount(1);
  // Each press shows up to two more: 1 becomes 3, then the one left over makes 4 and the button
  // goes away.
  await button(page, 'Show more doctors').click();
  await expect(doctors).toHaveCount(3);
  await button(page, 'Show more doctors').click();
  await expect(doctors).toHaveCount(4);
  await expect(button(page, 'Show more doctors')).toBeHidden();
  // A status of 200 isn't enough: with success false the removal counts as failed and the doctor
  // must stay in the list.
  await server.nextAnswer('delete_health_hub_api', { body: { status: 200, success: false } });
  await button(page, 'Remove Dr. Rahul Kulkarni').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(doctors).toHaveCount(4);
  await button(page, 'Remove Dr. Rahul Kulkarni').click();
  await expect(doctors).toHaveCount(3);

  await button(page, 'Book an appointment').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Please choose a doctor, a date and a time.')).toBeVisible();
  await button(page, 'Choose a doctor').click();
  await expect(page.getByRole('radio')).toHaveCount(3);
  await page.getByRole('radio', { name: 'Dr. Kavita Joshi' }).click();
  // A date far ahead keeps the appointment in the future whenever the test runs. It is filled in
  // year first but shown day first, as 05-03-2040.
  await page.getByLabel('Date', { exact: true }).fill('2040-03-05');
  await page.getByLabel('Time', { exact: true }).selectOption('09:30');
  await server.nextAnswer('add_health_hub_appointment_api', { body: { status: 400, message: 'No' } });
  await button(page, 'Save').click();
  await expect(page.getByText('Failed to submit data. Please try again.')).toBeVisible();
  // A booking that failed must not leave a reminder for an appointment that doesn't exist.
  expect(await hubReminders(page)).toEqual([]);

  // What she chose is still there.
  await expect(button(page, 'Save')).toBeHidden();
  await button(page, 'Book an appointment').click();
  await button(page, 'Save').click();
  await expect(page.getByText('05-03-2040, 09:30')).toBeVisible();
  await expect.poll(() => hubReminders(page)).toEqual(['09:30:00']);
  await expect(button(page, 'Save')).toBeHidden();

  await button(page, 'Note').click();
  const note = page.getByRole('textbox', { name: 'Note for the appointment' });
  await note.fill('Ask about iron');
  await server.nextAnswer('add_health_hub_appointment_api', { status: 500 });
  await button(page, 'Save').click();
  await expect(page.getByText('Failed to update data. Please try again.')).toBeVisible();
  // Unlike a failed booking, a failed note leaves its form open with the text in it, so Save can
  // be pressed again straight away.
  await expect(note).toHaveValue('Ask about iron');
  await button(page, 'Save').click();
  await expect(page.getByText('Ask about iron', { exact: true })).toBeVisible();
  await expect(button(page, 'Save')).toBeHidden();

  await button(page, 'Change').click();
  await page.getByLabel('Time', { exact: true }).selectOption('16:00');
  // A status of 201 must be taken as success just like the usual one.
  await server.nextAnswer('add_health_hub_appointment_api', { merge: { status: 201 } });
  await button(page, 'Save').click();
  await expect(page.getByText('05-03-2040, 16:00')).toBeVisible();
  await expect(page.getByText('Ask about iron', { exact: true })).toBeVisible();
  // The list holds one time, so the reminder for 09:30 was replaced and not joined by a second.
  await expect.poll(() => hubReminders(page)).toEqual(['16:00:00']);
  // Only the time was changed, yet doctor and note go along in the same call. The equality is
  // exact, so a lost note or an extra field would fail here.
  expect((await server.calls('add_health_hub_appointment_api')).at(-1)?.body).toEqual({
    health_hub_appointment_key: expect.stringMatching(/^appointment_/),
    health_hub_key: 'doctor-2',
    appointment_date_time: '2040-03-05 16:00:00',
    appointment_notes: 'Ask about iron',
  });

  // Without knowing with whom and when, a note alone can't be sent.
  const upcommingAppointment = { health_hub_appointment_key: 'silent', appointment_date_time: '' };
  await server.nextAnswer('get_health_hubs_api', { times: 9, merge: { upcommingAppointment } });
  // The hub is left and opened again because the changed answer is read only when it loads.
  await button(page, 'Back').click();
  await opens(page, 'HealthHubdashborad');
  await button(page, 'Note').click();
  await expect(page.getByRole('heading', { name: 'Change the appointment' })).toBeVisible();
});

test('the tip of the day comes as a text, a picture or a film; without one she is told', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { day: 58 });
  await page.goto('/');
  await page.getByText('Based on').first().waitFor();
  const openTip = (current_day: number) =>
    openRoute(page, 'TodayTipsScreen', { current_day, user_lang: 'english' });

  // This tip is shown inside an iframe, where a plain page locator wouldn't find its text.
  await openTip(58);
  await expect(page.frameLocator('iframe').getByText('Eat little and often.')).toBeVisible();
  // Pages opened earlier can still be in the document with a Back button of their own; the last
  // one belongs to the page on top.
  await button(page, 'Back').last().click();
  await openTip(56);
  await expect(page.getByText('Five quiet minutes')).toBeVisible();
  await button(page, 'Back').last().click();
  await openTip(57);
  await expect(page.locator('video').last()).toBeVisible();
  await button(page, 'Back').last().click();

  // An answer that succeeds but holds no tip must offer another try. Day 58 worked above, so the
  // empty list alone makes the difference.
  await server.nextAnswer('paid_tips_api', { body: { status: 200, data: [] } });
  await openTip(58);
  await expect(button(page, 'Try Again')).toBeVisible();
});
