/*
 * Plays what she does around her account in a browser: her profile, notifications, appointments,
 * support, sharing and password. The tests sign in first and then press what she would press.
 * Where a refusal or a slow answer matters, `server.nextAnswer` sets it just before the press that
 * asks for it. Afterwards the page is checked, and often also the bodies that `server.calls` has
 * recorded. Refused calls are recorded as well, so counts and places in those lists include them.
 */
import type { Page } from '@playwright/test';

import {
  afterStart,
  button,
  buttons,
  everything,
  expect,
  leaving,
  openHome,
  pendingReminders,
  reports,
  signedIn,
  test,
} from './support';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Unlike `page.goBack`, this waits for no navigation, so the step that follows has to wait for
 * what it needs.
 */
const back = (page: Page) => page.evaluate(() => history.back());

/**
 * The menu counts as open once its heading stands right of the window's left edge. The heading
 * holds her first name and surname as they are at sign-in, so this can't be used after she has
 * changed them.
 */
async function openMenu(page: Page) {
  await button(page, 'Menu').click();
  // It keeps the place to which it was scrolled.
  await expect.poll(async () => (await heading(page, 'Hey, Asha Patel').boundingBox())?.x).toBeGreaterThan(0);
}

test('she changes her name and, in the end, deletes her account', async ({ page, server }) => {
  const { token, user_key } = await signedIn(page, server);
  await page.goto('/');
  await openMenu(page);
  // Reminders have to exist first, or their absence at the end would prove nothing.
  await expect.poll(async () => Object.keys(await pendingReminders(page)).length).toBeGreaterThan(0);
  await button(page, 'Account').click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await expect(name).toHaveValue('Asha Patel');
  await expect(page.getByRole('textbox', { name: 'Mobile Number' })).not.toBeEditable();

  await name.fill('Asha 2');
  await button(page, 'Save').click();
  await expect(page.getByText('Name should be allowed only alphabetic')).toBeVisible();
  await name.fill('Asha Mehta');
  await server.nextAnswer('updateprofile', { status: 400, message: 'Not now' });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(name, 'what she wrote is still there').toHaveValue('Asha Mehta');
  await server.nextAnswer('updateprofile', { delay: 1000 });
  // The answer takes a second, so the second press falls while the first save is still under way.
  // It must send nothing: the refused call and this one make 2.
  await button(page, 'Save').dblclick();
  await expect.poll(async () => (await server.calls('updateprofile')).length).toBe(2);
  // She goes on writing after that save was sent, and the new name has to reach the server in a
  // call of its own.
  await name.fill('Asha Joshi');
  await button(page, 'Save').click();
  // The list must match in length too, so this also shows that the double press sent one call:
  // refused, saved, saved again.
  await expect
    .poll(async () => (await server.calls('updateprofile')).map(({ body }) => body))
    .toMatchObject([{ full_name: 'Asha Mehta' }, { full_name: 'Asha Mehta' }, { full_name: 'Asha Joshi' }]);
  await button(page, 'Close').click();
  await button(page, 'Menu').click();
  await expect(heading(page, 'Hey, Asha Joshi')).toBeInViewport();

  await button(page, 'Account').click();
  await button(page, 'Delete Account').click();
  await expect(page.getByText(/photos .* stay on this phone/)).toBeVisible();
  await server.nextAnswer('delete_user_profile', { status: 400, message: 'Please try again' });
  // The page and the dialog above it both have a button of this name; the last one is the
  // dialog's, which confirms.
  await button(page, 'Delete Account').last().click();
  await expect(page.getByText('Please try again')).toBeVisible();
  await expect(page.getByRole('dialog'), 'a refusal deletes nothing').toBeVisible();
  await button(page, 'Delete Account').last().click();
  await expect(heading(page, 'Welcome to Tavomi')).toBeVisible();
  expect((await server.calls('delete_user_profile')).at(-1)?.body).toEqual({ user_key });
  expect(await page.evaluate(() => localStorage.getItem('islog'))).toBe('No');
  // The token from the start of the test is looked for in all that `everything` gathers, so a copy
  // left behind there fails the test.
  expect(await everything(page)).not.toContain(token);
  await expect
    .poll(async () => Object.keys(await pendingReminders(page)), 'no news of a baby for nobody')
    .toEqual([]);
});

test('a notification is read once it has been opened', async ({ page, server }) => {
  await signedIn(page, server, { agent: true });
  await page.goto('/');
  await button(page, 'Notifications, 4 unread').click();
  await page.getByRole('tab', { name: 'Dr. Sunita Desai' }).click();
  await expect(button(page, /^Clinic hours/)).toBeVisible();
  await page.getByRole('tab', { name: 'Tavomi' }).click();

  const welcome = button(page, /^Welcome to Tavomi/);
  await expect(welcome.getByLabel('Unread')).toBeVisible();
  await welcome.click();
  await expect(
    page
      .frameLocator('iframe')
      .last()
      .getByText(/^Begin with the letter/),
  ).toBeVisible();
  await expect(page.getByRole('img', { name: 'Welcome to Tavomi' })).toBeVisible();
  // The id is the last part of the path. As the whole list is compared, a notification reported
  // twice would fail as well.
  const read = async () =>
    (await server.calls('read_notification_api')).map(({ path }) => path.split('/').at(-1));
  await expect.poll(read).toEqual(['1']);
  await back(page);
  await expect(welcome.getByLabel('Unread')).toHaveCount(0);
  await back(page);
  await expect(button(page, 'Notifications, 3 unread')).toBeVisible();

  // A server may send no notifications as an empty list or as an empty object, and both have to
  // show the same text. The count stays at 3, so the button keeps its name for the next round.
  for (const data of [[], {}]) {
    await server.nextAnswer('notification_list_api', { body: { status: 200, data } });
    await button(page, 'Notifications, 3 unread').click();
    await expect(page.getByText('your notification will apear here'), 'none is no failure').toBeVisible();
    await back(page);
  }

  const addresses = await leaving(page);
  const link = { id: 9, type: 'url', title: 'Our films', description: 'https://films.test/' };
  await server.nextAnswer('notification_list_api', {
    body: { status: 200, data: { userAnnouncement: [link] } },
  });
  await button(page, 'Notifications, 3 unread').click();
  await button(page, /^Our films/).click();
  // `addresses` is one array that fills as the page tries to leave, so it is read anew until the
  // link is in it.
  await expect.poll(() => addresses).toEqual([link.description]);
  // A notification that only leads out of the app is reported as read too, after the first one.
  await expect.poll(read).toEqual(['1', '9']);
});

test('she books an appointment, moves it and cancels it', async ({ page, server }) => {
  await signedIn(page, server, { agent: true });
  await page.goto('/');
  await openMenu(page);
  await button(page, /^Book appoin/i).click();
  await button(page, /^book appoinment$/).click();
  await button(page, 'Book now').click();
  await expect(page.getByText('please select booking date first')).toBeVisible();

  // The day is picked after a step to the next month, so the test doesn't hang on today's date;
  // the checks below leave month and year open for the same reason. The word boundaries keep 16
  // from matching inside a longer number.
  const pick = async (day: number) => {
    await button(page, /^select date/).click();
    await button(page, 'Next month').click();
    await button(page, new RegExp(`\\b${day}\\b`))
      .last()
      .click();
  };
  const time = (name: string) => page.getByRole('radio', { name });
  await pick(15);
  await time('10:30 AM').click();
  // The same time of another day stays chosen.
  await pick(16);
  await expect(time('10:30 AM')).toBeChecked();
  // The first booking is refused, and the time has to go from the page although she had chosen it.
  await server.nextAnswer('user_book_appointment_api', { status: 400, message: 'Just taken' });
  await server.nextAnswer('get_book_appointment_list_api', { body: { status: 200, data: [] } });
  await button(page, 'Book now').click();
  await expect(page.getByText('Just taken')).toBeVisible();
  await expect(time('10:30 AM'), 'what is taken is offered no more').toBeHidden();
  // Picking the day again brings the time back, still chosen, so she can book without choosing
  // anew.
  await pick(16);
  await expect(time('10:30 AM')).toBeChecked();
  await button(page, 'Book now').click();
  await expect(page.getByText('Your appointment is booked')).toBeVisible();

  await openMenu(page);
  await button(page, /^Book appoin/i).click();
  await button(page, /^view appoinments$/).click();
  await expect(page.getByText(/^16\/\d\d\/\d{4}$/)).toBeVisible();
  await button(page, 'Re-schedule').click();
  // Her booking already holds 10:30 on the 16th. When she moves it, that time must still be
  // offered to her.
  await pick(16);
  await expect(time('10:30 AM'), 'her own time is not taken for her').toBeVisible();
  await pick(17);
  await time('04:00 PM').click();
  // She is back on her list before the answer.
  await server.nextAnswer('user_book_appointment_api', { delay: 1500 });
  await button(page, 'Re-schedule now').click();
  // Three calls by now: the refused one, the booking and the move. Waiting for the third makes
  // sure that the move was sent before she goes back.
  await expect.poll(async () => (await server.calls('user_book_appointment_api')).length).toBe(3);
  await back(page);
  await expect(page.getByText(/^17\/\d\d\/\d{4}$/)).toBeVisible();
  await expect(buttons(page, 'Cancel'), 'it was moved, not booked a second time').toHaveCount(1);
  await server.nextAnswer('cancel_book_appointment_api', { status: 400, message: 'Too late' });
  await button(page, 'Cancel').click();
  await expect(page.getByText('Too late')).toBeVisible();
  // Looked at once: a new list would bring it back.
  expect(await button(page, 'Re-schedule').isVisible(), 'a refusal cancels nothing').toBe(true);
  await button(page, 'Cancel').click();
  await expect(page.getByText('cancelled', { exact: true })).toBeVisible();
  await expect(button(page, 'Re-schedule')).toHaveCount(0);
  // The first body belongs to the refused booking and is skipped.
  const [, booked, moved] = (await server.calls('user_book_appointment_api')).map(({ body }) => body);
  expect(booked).toMatchObject({
    agent_key: 'agent_1',
    appointment_date: expect.stringMatching(/-16$/),
    appointment_key: '10:30 AM',
    user_appointment_key: '',
  });
  expect(moved).toMatchObject({
    appointment_date: expect.stringMatching(/-17$/),
    appointment_key: '04:00 PM',
  });
  // The names differ between the two calls: in a booking `appointment_key` is the time, such as
  // '04:00 PM', while in a cancellation it is the key that the move sent as
  // `user_appointment_key`. The refused cancellation is the one looked at here.
  expect((await server.calls('cancel_book_appointment_api'))[0]?.body).toEqual({
    appointment_key: (moved as { user_appointment_key: string }).user_appointment_key,
  });
});

test('support is a chat, a mail or a call away, her first lines written; her agent presents herself', async ({
  page,
  server,
}) => {
  await signedIn(page, server, { agent: true });
  const addresses = await leaving(page);
  await openHome(page);
  await openMenu(page);
  await page.getByText('connect with us').click();
  await expect(page.frameLocator('iframe').last().locator('p').first()).toBeVisible();
  expect((await server.calls('agent_about_us_api'))[0]?.path).toMatch(/\/agent_1$/);
  await back(page);

  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, 'Support').click();
  await expect(heading(page, 'Hello Asha Patel')).toBeVisible();
  // A browser that has been sent to another app takes no more real presses.
  for (const way of ['Chat via WhatsApp', 'Email us', 'Call us']) {
    // Each way has to add one address before the next is pressed, which also fixes the order of
    // the list compared below.
    const before = addresses.length;
    await button(page, way).dispatchEvent('click');
    await expect.poll(() => addresses.length).toBe(before + 1);
  }
  // Her name and the plus sign have to arrive encoded, as `%20` and `%2B`; a bare space or plus
  // could be read otherwise by the app that opens the address.
  expect(addresses).toEqual([
    expect.stringMatching(/^whatsapp:\/\/send\?text=.*Asha%20Patel.*&phone=%2B91\d{10}$/),
    expect.stringMatching(/^mailto:care@tavomi\.example\?subject=Tavomi%20Support&body=.*Asha%20Patel/),
    expect.stringMatching(/^tel:\+?\d{10,}$/),
  ]);
});

test('she suggests the app in words that suit whom she tells, and is not counted for it', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  const shared: string[] = [];
  // The page's own `share` is replaced by one that hands the text to this test. Both steps come
  // before `openHome`, because an init script only works on pages loaded after it.
  await page.exposeFunction('told', (text: string) => void shared.push(text));
  await page.addInitScript(() => {
    navigator.share = (data) =>
      (window as unknown as { told(text?: string): Promise<void> }).told(data?.text);
  });
  await openHome(page);
  await page.getByRole('tab', { name: 'More' }).click();
  await button(page, /^Suggest This App$/i).click();
  await button(page, /DOCTORS/).click();
  await button(page, /FAMILY/).click();
  // Doctors are told first and family second, so the two greetings also prove the order. `[^]*`
  // runs across line breaks, which a dot would not.
  await expect
    .poll(() => shared)
    .toEqual([expect.stringMatching(/^Namastey[^]*\/download$/), expect.stringMatching(/^Hi /)]);
  expect((await reports(page)).filter(({ name }) => name.includes('suggest'))).toEqual([]);
});

test('the sheet for a new password checks it, keeps it after a refusal and closes after a success', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await page.goto('/dev/unconnected');
  await afterStart(button(page, 'Change password')).toBeVisible();
  await button(page, 'Change password').click();
  await button(page, 'Open the sheet').click();
  const field = (name: string) => page.getByPlaceholder(name, { exact: true });
  // Each round submits before it fills the field, so the complaint has to name the first field
  // still empty. The last word, 'too', differs from 'two' on purpose, for the check that follows.
  for (const [name, typed] of [
    ['old password', 'one'],
    ['new password', 'two'],
    ['confirm new password', 'too'],
  ] as const) {
    await button(page, 'Submit').click();
    await expect(page.getByText(`please enter ${name}`)).toBeVisible();
    await field(name).fill(typed);
  }
  await button(page, 'Submit').click();
  await expect(page.getByText('password does not match')).toBeVisible();
  await button(page, 'Show password').last().click();
  // Three fields were hidden, and showing one must leave the other two hidden.
  await expect(page.locator('input[type=password]')).toHaveCount(2);
  await field('confirm new password').fill('two');

  await server.nextAnswer('change_password_api', { status: 400, message: 'Not now' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(field('old password')).toBeHidden();
  const sent = { old_password: 'one', new_password: 'two', confirm_password: 'two' };
  // Nothing was typed between the two presses, so two equal bodies show that the refusal left all
  // three fields as they were.
  expect((await server.calls('change_password_api')).map(({ body }) => body)).toEqual([sent, sent]);
  await button(page, 'Open the sheet').click();
  await expect(field('old password')).toHaveValue('');
});
