import { defineConfig } from '@playwright/test';

import { findChromium } from './scripts/chromium.cjs';

// The journeys count their days, and the server its own, in the browser's zone.
const zone = 'Asia/Kolkata';
process.env.TZ = zone;

const port = Number(process.env.E2E_PORT ?? 8200);
const app = process.env.E2E_APP ?? 'dist/e2e';

const switchedOff = [
  // The address bar's own pages would cost every journey three seconds of processor time.
  ...['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup', 'PreloadTopChromeWebUI'],
  // This list takes the place of Playwright's, so what matters of that one stands here again.
  ...['AimEnabled', 'DestroyProfileOnBrowserClose', 'HttpsUpgrades', 'LensOverlay', 'MediaRouter'],
  ...['NetworkTimeServiceQuerying', 'OptimizationHints', 'PaintHolding', 'PreconnectToSearch'],
  ...['ThirdPartyStoragePartitioning', 'AvoidUnnecessaryBeforeUnloadCheckSync'],
];

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: '50%',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  retries: process.env.CI ? 2 : 0,
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME ? [['list'], ['json']] : 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 360, height: 800 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-IN',
    timezoneId: zone,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--disable-quic',
        '--no-first-run',
        '--use-fake-device-for-media-stream',
        `--disable-features=${switchedOff.join()}`,
      ],
    },
  },
  webServer: {
    command: `npx tsx server/main.ts --port ${port} --static ${app}`,
    url: `http://localhost:${port}/`,
    reuseExistingServer: !process.env.CI,
  },
});
