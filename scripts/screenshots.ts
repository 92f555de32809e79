// npm run screenshots: draws the README's strip from the build that `npm test` leaves in dist/e2e.
import { chromium, type Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';

import { findChromium } from './chromium.cjs';
import { openPhone, serve } from './visit';
import type { WantedUser } from '../server/testClient';

const user = { startsIn: { yoga: 300, weekly: 400 } };
/**
 * Gives a function that waits for its page: the page exists only once the loop below has opened
 * it.
 */
const activity = (name: RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();

/**
 * With null nobody is signed in, and the welcome screen is drawn. The function, where there is
 * one, opens a further screen before the picture is taken.
 */
const shots: [user: WantedUser | null, open?: (page: Page) => Promise<void>][] = [
  [null],
  [user],
  [user, activity(/^Dear Mom/)],
  [user, activity(/^Diet/)],
  [{ ...user, language: 'gujarati' }],
];

const stop = await serve('dist/e2e');
const browser = await chromium.launch({ executablePath: findChromium() });
const images: string[] = [];
for (const [wanted, open] of shots) {
  const page = await openPhone(browser, wanted);
  await page.goto('/');
  // The two kinds of visit begin on different screens, so each waits for a text of its own.
  await page
    .getByText(wanted ? 'Tap to start' : 'Begin Your Journey')
    .first()
    .waitFor();
  await open?.(page);
  // Pictures come, and what slides in comes to rest.
  await wait(wanted ? 4000 : 1000);
  // The picture travels inside the address, so the strip needs neither files nor the server.
  images.push(`<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`);
  await page.context().close();
}

/**
 * Five pictures of 234 take 1170 of the 1300 in width. A screen of 360 by 800 shrinks to 234 by
 * 520, which fits into 560.
 */
const strip = await browser.newPage({ viewport: { width: 1300, height: 560 } });
await strip.setContent(`<style>
  body { display: flex; justify-content: space-evenly; align-items: center; height: 100vh; margin: 0; background: #FFF1F4 }
  img { width: 234px; border-radius: 18px; box-shadow: 0 2px 12px #0002 }
</style>${images.join('')}`);
await strip.screenshot({ path: 'docs/screens.png' });
await browser.close();
await stop();
