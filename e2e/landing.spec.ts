import type { Page } from '@playwright/test';

import { afterStart, expect, openHome, signedIn, test } from './support';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** No link leads to these pages yet: goes there by the app's own navigation. */
async function openLanding(page: Page, screen: string) {
  await openHome(page);
  await page.evaluate((name) => {
    interface Fiber {
      child: Fiber | null;
      sibling: Fiber | null;
      memoizedProps?: { navigation?: { navigate?(route: string, params: object): void } };
    }
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const open: (Fiber | null)[] = [
      root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!]!,
    ];
    while (open.length > 0) {
      const fiber = open.pop();
      if (!fiber) continue;
      const { navigation } = fiber.memoizedProps ?? {};
      if (navigation?.navigate)
        return navigation.navigate('LandingNavigator', {
          screen: 'Tabs',
          params: { screen: 'Home', params: { screen: name } },
        });
      open.push(fiber.sibling, fiber.child);
    }
    throw new Error('No navigation');
  }, screen);
}

test('from the workshops she books a seat, and goes on to the tools and the problems', async ({
  page,
  server,
}) => {
  await signedIn(page, server);
  await openLanding(page, 'LiveWorkshop');
  await expect(heading(page, 'Free Live Workshops')).toBeVisible();
  await expect(button(page, 'Book Now').first()).toBeVisible();
  const free = await button(page, 'Book Now').count();
  await button(page, 'Book Now').first().click();
  await expect(button(page, 'Book Now')).toHaveCount(free - 1);
  await expect(button(page, 'booked').first()).toBeVisible();

  await button(page, 'Smart Tools').click();
  await button(page, 'Water').last().click();
  await expect(heading(page, 'Smart Tools')).toBeHidden();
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
  await signedIn(page, server, { type: 'planner' });
  await openLanding(page, 'LandingScreen');
  await page.getByRole('link', { name: 'View Details' }).click();
  await expect(heading(page, 'Free Live Workshops')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Smart Tools').last().click();
  await expect(button(page, 'Ovulation').last()).toBeVisible();
  await expect(button(page, 'Baby Bumps')).toHaveCount(0);
  await button(page, 'Back').click();

  await button(page, "Let's Start").click();
  await afterStart(page.getByText('Tap to start').first()).toBeVisible();
});
