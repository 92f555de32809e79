/*
 * Takes a newly registered user through the story to the dashboard, and checks where a user
 * without its flags lands. The tests fill the app's store and install the page's clock before they
 * open the app. Page time is then moved on by `pass`, `until` repeats that while it waits for a
 * screen, and `goOn` uses both to get from slide to slide. What the app has recorded by the end is
 * read from localStorage through `flags`.
 */
import type { Page } from '@playwright/test';

import { expect, reports, seenBefore, storeBefore, test } from './support';
import type { serverControl } from '../server/testClient';
import { LANGUAGES, type Language } from '../src/domain/language';

type Server = ReturnType<typeof serverControl>;

/**
 * Hindi and Marathi share the Devanagari range, so these patterns can't tell one from the other.
 * Digits, spaces and emoji may stand before the first Indian letter, but no Latin one; what
 * follows is not looked at. English must be printable ASCII from end to end.
 */
const scripts: Record<Language, RegExp> = {
  english: /^[\x20-\x7e]+$/,
  hindi: /^[^A-Za-z]*[\u0900-\u097f]/,
  gujarati: /^[^A-Za-z]*[\u0a80-\u0aff]/,
  marathi: /^[^A-Za-z]*[\u0900-\u097f]/,
};

/** A new registration whose code has just been checked. */
async function registered(page: Page, server: Server, type: 'pregnant' | 'planner', language: Language) {
  const user = await server.createUser({ type, language, day: 80 });
  await storeBefore(page, {
    ...seenBefore,
    islog: 'Yes',
    onboardnew_register: 'yes',
    selected_language: language,
    register_response: JSON.stringify(user),
  });
  await page.clock.install();
  await page.goto('/');
}

const heading = (page: Page) => page.getByRole('heading').first();
const lastButton = (page: Page) => page.getByRole('button').last();
const wishes = (page: Page) => page.getByRole('checkbox');
const flags = (page: Page) =>
  page.evaluate(() =>
    ['onboardnew_register', 'intermidiatenew', 'onboardingchoose_option', '@onboarding_selected_icons'].map(
      (key) => localStorage.getItem(key),
    ),
  );

/** Lets time pass in strides: what moves arrives all the same. */
async function pass(page: Page, seconds: number) {
  // One long jump fires a due timer at most once, so a repeating one would fall behind; strides of
  // 250 ms let it run again each time. 0.75 seconds make three strides, 11 seconds 44.
  for (let i = 0; i < seconds * 4; i++) await page.clock.fastForward(250);
}

/** Time passes until the page shows what is waited for. */
async function until(page: Page, ready: () => Promise<boolean>) {
  // Half a second of page time passes before each look, even if the page is ready already. `ready`
  // answers for the moment only; the waiting lies in the retries.
  await expect(async () => {
    await pass(page, 0.5);
    expect(await ready()).toBe(true);
  }).toPass({ intervals: [20], timeout: 20_000 });
}

const welcomed = (page: Page) => until(page, () => lastButton(page).isVisible());
const atDashboard = (page: Page) => until(page, () => page.getByRole('tab', { name: 'Home' }).isVisible());

/** Presses the slide's button and waits for the next slide. */
async function goOn(page: Page) {
  const before = await heading(page).textContent();
  await lastButton(page).click();
  // This works only while neighbouring slides differ in their first heading.
  await until(page, async () => (await heading(page).textContent()) !== before);
  await pass(page, 1.5);
}

for (const type of ['pregnant', 'planner'] as const) {
  for (const language of LANGUAGES) {
    test(`a new ${type} user is told her story in ${language}, up to the dashboard`, async ({
      page,
      server,
    }) => {
      const speaks = async () => {
        await expect(heading(page)).toHaveText(scripts[language]);
        await expect(lastButton(page)).toHaveText(scripts[language]);
        await expect(lastButton(page)).toBeInViewport({ ratio: 1 });
      };
      await registered(page, server, type, language);
      await welcomed(page);
      await speaks();
      await goOn(page);
      await speaks();
      // Day 80 falls in the twelfth week, as 80 / 7 is 11.4. The 196 days further down are the 28
      // weeks between 12 and 40.
      if (type === 'pregnant') await expect(page.getByText('12/40 WEEKS')).toBeVisible();
      await goOn(page);
      await speaks();
      await wishes(page).nth(3).click();
      await wishes(page).nth(0).click();
      await goOn(page);
      await expect(page.getByText(type === 'pregnant' ? '196 Days to go' : '90 Days to go')).toBeVisible();
      await expect(lastButton(page)).toBeHidden();
      await pass(page, 11);
      await speaks();
      await lastButton(page).click();
      await atDashboard(page);
      expect(await flags(page)).toEqual(['no', 'yes', 'yes', '["💪","🧠"]']);
    });
  }
}

test('the story asks for a wish, stays when she goes back, and waits for a connection at its end', async ({
  page,
  server,
  context,
}) => {
  await registered(page, server, 'planner', 'english');
  await welcomed(page);
  await goOn(page);
  await goOn(page);
  // Two presses on the same wish choose it and take it back, so none is chosen when the button is
  // pressed.
  await wishes(page).first().click();
  await wishes(page).first().click();
  await lastButton(page).click();
  await expect(lastButton(page)).toHaveText('Please select at least one');
  await pass(page, 1.5);
  await lastButton(page).click();
  // Three seconds after the first press the hint still stands, since the second press came only
  // 1.5 seconds ago and started its time anew. Another 0.75 make 2.25, and the usual label is
  // back.
  await pass(page, 1.5);
  await expect(lastButton(page)).toHaveText('Please select at least one');
  await pass(page, 0.75);
  await expect(lastButton(page)).toHaveText('Make our plan');
  await page.goBack();
  await wishes(page).nth(1).click();
  await goOn(page);
  await pass(page, 11);

  const finish = page.getByRole('button', { name: 'Start our journey' });
  await context.setOffline(true);
  await finish.click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  // Offline, the last button may write none of the flags: the story does not count as finished,
  // and the same button has to work later.
  expect(await flags(page)).toEqual(['yes', null, null, null]);
  await context.setOffline(false);
  await finish.click();
  await atDashboard(page);
  // The list must match exactly: it has no step 3, and neither the refused presses on the wishes
  // nor the offline press at the end may add a report with this prefix.
  const logged = (await reports(page))
    .map(({ name }) => name)
    .filter((name) => name.startsWith('onboarding_'));
  expect(logged).toEqual([
    'onboarding_plan_started',
    ...[1, 2, 4, 5].map((n) => `onboarding_plan_step_${n}`),
    'onboarding_step_completed',
  ]);
});

test('an interrupted story begins again, a finished one does not', async ({ page, server }) => {
  await registered(page, server, 'pregnant', 'english');
  await welcomed(page);
  const welcome = (await heading(page).textContent())!;
  await goOn(page);
  // `storeBefore` remembers in sessionStorage that it has run, so a reload keeps what the app has
  // written since. Left at its second slide, the story must still start from the welcome.
  await page.reload();
  await welcomed(page);
  await expect(heading(page)).toHaveText(welcome);
  await goOn(page);
  await goOn(page);
  await wishes(page).first().click();
  await goOn(page);
  await pass(page, 11);
  await lastButton(page).click();
  await atDashboard(page);
  await page.reload();
  await atDashboard(page);
});

test.describe('the plan of a user who has not been set up', () => {
  const unset = async (page: Page, server: Server) => {
    const user = await server.createUser({ type: 'planner', language: 'gujarati' });
    await storeBefore(page, { ...seenBefore, islog: 'Yes', register_response: JSON.stringify(user) });
    await page.clock.install();
  };

  test('leads to the start chooser, and from there to a workshop or to the dashboard', async ({
    page,
    server,
  }) => {
    await unset(page, server);
    await page.goto('/');
    await until(page, () => page.getByText('તમારા બંને માટે').isVisible());
    await until(page, () => page.getByText('51 moms joining today').isVisible());
    await expect(page.getByText('આવતા 90 દિવસ')).toBeVisible();
    await lastButton(page).click();
    await expect(page.getByText('51 moms joining today')).toBeHidden();
    await page.goBack();
    await page.getByRole('link', { name: 'skip' }).click();
    await atDashboard(page);
    expect((await flags(page)).slice(1, 3)).toEqual(['yes', 'yes']);
  });

  test('leads to the dashboard when she has a seat in a workshop', async ({ page, server }) => {
    await unset(page, server);
    // One seat has `is_notify` as text, the other as a number. The answer must be set before the
    // page opens and asks for it.
    await server.nextAnswer('userinfo', {
      body: {
        status: 200,
        data: { user_type: 'planner', eventDetail: [{ is_notify: '1' }, { is_notify: 1 }] },
      },
    });
    await page.goto('/');
    await atDashboard(page);
    expect((await flags(page)).slice(1, 3)).toEqual(['yes', 'yes']);
  });
});
