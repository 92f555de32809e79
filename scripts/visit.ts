import type { Browser } from '@playwright/test';
import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';

import { onboarded } from '../e2e/stored';
import { serverControl, type WantedUser } from '../server/testClient';

const port = '8190';
const baseURL = `http://localhost:${port}`;

/** Starts the local server with a build beside it; gives what stops it. */
export async function serve(build: string) {
  const server = spawn(process.execPath, [
    '--import',
    'tsx',
    'server/main.ts',
    '--port',
    port,
    '--static',
    build,
  ]);
  while (!(await fetch(baseURL).catch(() => null))) await wait(200);
  return () => new Promise((resolve) => server.on('exit', resolve).kill());
}

/** A page of a phone's size on which a new user is signed in; with null, nobody is. */
export async function openPhone(browser: Browser, wanted: WantedUser | null) {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 360, height: 800 },
    isMobile: true,
    hasTouch: true,
    timezoneId: 'Asia/Kolkata',
    permissions: ['notifications'],
  });
  if (wanted) {
    const user = await serverControl(baseURL, '').createUser(wanted);
    await context.addInitScript((values) => Object.assign(localStorage, values), {
      ...onboarded,
      selected_language: wanted.language ?? 'english',
      register_response: JSON.stringify(user),
    });
  }
  return context.newPage();
}
