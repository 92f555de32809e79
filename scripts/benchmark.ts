// npm run benchmark -- <build> [<another build> …]: what a start costs a signed-in user, and what the app costs at rest.
// The builds are those that `npm test` makes (dist/e2e). Times are the processor's, so a busy machine changes them little.
import { chromium, type Browser } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';

import { findChromium } from './chromium.cjs';
import { openPhone, serve } from './visit';

/**
 * Odd, so that the median is the figure of a round that was run: index 3 >> 1 = 1 of the three
 * sorted values.
 */
const ROUNDS = 3;
/**
 * In milliseconds. 50 ms of work within these 5000 ms make 1 %.
 */
const REST = 5000;
/** What blinks to draw her eye has ended by then. */
const SETTLING = 16_000;

async function measure(browser: Browser, build: string) {
  // A new context and a new user for each round, so no round profits from what another has cached.
  const page = await openPhone(browser, { startsIn: { yoga: -5 } });
  const context = page.context();
  const scripts = new Set<string>();
  // Has to listen before the page is opened, or the first scripts are missed. The set counts a
  // path once, however often it is asked for.
  page.on('request', (request) => scripts.add(new URL(request.url()).pathname));
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  // The browser adds up its task time in seconds; times 1000 gives milliseconds. The sum only
  // grows, so a stretch of time is the difference of two readings.
  const spent = async () =>
    (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')!
      .value * 1000;
  const atRest = async () => {
    const before = await spent();
    await wait(REST);
    return (((await spent()) - before) / REST) * 100;
  };

  await page.goto('/');
  // Looks ten times a second rather than at every frame, because the looking itself runs on the
  // measured thread. No timeout: a slow build is still measured.
  await page.waitForFunction(() => document.body.textContent.includes('Tap to start'), null, {
    polling: 100,
    timeout: 0,
  });
  // Read before the waiting below, whose work would otherwise count as part of the start.
  const start = await spent();
  // Sizes come from the files of the build, compressed here, so they do not depend on how the
  // server sends them.
  const bytes = [...scripts]
    .filter((file) => file.startsWith('/_expo/') && file.endsWith('.js'))
    .reduce((sum, file) => sum + gzipSync(readFileSync(join(build, file))).length, 0);
  await wait(SETTLING);
  const home = await atRest();
  await page.getByRole('tab', { name: 'More' }).click();
  await wait(SETTLING);
  const more = await atRest();
  await context.close();
  return {
    'script until the cards stand (KB)': bytes / 1024,
    'script thread until then (ms)': start,
    'at rest on Home (%)': home,
    'at rest on More (%)': more,
  };
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1]!;

const browser = await chromium.launch({ executablePath: findChromium() });
const table: Record<string, Record<string, number>> = {};
for (const build of process.argv.length > 2 ? process.argv.slice(2) : ['dist/e2e']) {
  const stop = await serve(build);
  const rounds: Record<string, number>[] = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measure(browser, build));
  await stop();
  for (const figure of Object.keys(rounds[0]!)) {
    // One row for each figure and one column for each build, so that builds stand side by side.
    (table[figure] ??= {})[build] = Number(median(rounds.map((round) => round[figure]!)).toFixed(1));
  }
}
await browser.close();
console.table(table);
