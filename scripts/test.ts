/*
 * Runs all checks of the project and sums them up in one line. Five run side by side; the browser
 * journeys follow, because they need the build that one of the five makes. Jest and Playwright
 * leave JSON reports in a new temporary folder, and the totals are read from there rather than
 * from the printed output.
 */
import type { JSONReportSuite } from '@playwright/test/reporter';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { run } from './tools';

const reports = mkdtempSync(join(tmpdir(), 'tavomi-test-'));
const unitReport = join(reports, 'unit.json');
const phoneReport = join(reports, 'phone.json');
const journeyReport = join(reports, 'journeys.json');

/**
 * Null stands for a report that is missing or broken, which the exit code below tells apart from a
 * report without failures.
 */
const read = (file: string) => {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return null;
  }
};

/** The journeys that passed only when they were tried again. */
const retried = ({ specs = [], suites = [] }: Partial<JSONReportSuite>): string[] => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, line, title }) => `${file}:${line} ${title}`),
  ...suites.flatMap(retried),
];

/**
 * Turns any exit code into 0 or 1 and does not throw for a failed command, so the other checks
 * still run to their end.
 */
async function step(name: string, work: () => Promise<number>) {
  const start = Date.now();
  const failed = (await work()) !== 0;
  console.log(`${failed ? 'FAILED' : 'ok'}  ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  return failed ? 1 : 0;
}

const checks = await Promise.all([
  step('types', () => run('npx', ['tsc', '--noEmit'])),
  step('lint', () => run('npm', ['run', '--silent', 'lint'])),
  step('unit tests', () => run('npx', ['jest', '--maxWorkers=4', '--json', `--outputFile=${unitReport}`])),
  step('phone run', () =>
    run('npm', ['run', '--silent', 'phone', '--', '--maxWorkers=3', '--json', `--outputFile=${phoneReport}`]),
  ),
  step('build for the journeys', () => run('npx', ['tsx', 'scripts/build.ts', 'e2e'])),
]);
checks.push(
  await step('journeys', () =>
    run('npx', ['playwright', 'test'], { env: { PLAYWRIGHT_JSON_OUTPUT_NAME: journeyReport } }),
  ),
);

const jestRuns = [unitReport, phoneReport].map(read);
const inJest = (figure: string) => jestRuns.reduce((sum, report) => sum + (report?.[figure] ?? 0), 0);
const journeys = read(journeyReport)?.stats;
/**
 * A flaky journey passed in the end, so it counts here and is also named below.
 */
const passed = inJest('numPassedTests') + (journeys?.expected ?? 0) + (journeys?.flaky ?? 0);
/**
 * A suite that could not even start has no failed tests, so it is added by itself. With 3 failed
 * tests and 2 failed checks the total is 3, not 5.
 */
const failedTests =
  inJest('numFailedTests') + inJest('numRuntimeErrorTestSuites') + (journeys?.unexpected ?? 0);
// A check that failed without a failed test of its own (types, lint, a build) counts as one.
const failed = Math.max(failedTests, checks.filter(Boolean).length);
console.log();
for (const journey of retried(read(journeyReport) ?? {})) console.log(`Needed a second try: ${journey}`);
console.log(`${passed} passed, ${failed} failed`);
// A missing report fails the run even when nothing is counted as failed.
process.exitCode = failed > 0 || jestRuns.includes(null) || !journeys ? 1 : 0;
