import { expect, type Page } from '@playwright/test';

import { patternOf, type Driver, type Server, type Words } from './steps';
import { rows, rowsOf, type Row, type Visitor } from './table';
import { Walk } from './walk';
import { storeBefore } from '../support';

type Kind = 'anything' | 'control' | 'field';

/** Runs in the page: the first thing of a kind before her that says the words. */
function search({ kind, pattern }: { kind: Kind; pattern: RegExp }) {
  const controls = 'button, a, [tabindex="0"], [role=button], [role=tab], [role=radio], [role=checkbox]';
  /** Its text and its spoken label; of a field, what it holds; of a frame or a film, what it plays. */
  const saidBy = (each: Element) => [
    each.getAttribute('aria-label'),
    each.matches('[dir=auto]') && each.textContent,
    each.matches('input, textarea') && ((each as HTMLInputElement).value || each.getAttribute('placeholder')),
    each.matches('iframe, video') && (each.getAttribute('srcdoc') ?? each.getAttribute('src')),
  ];
  const front = Array.from(document.querySelectorAll('[aria-modal=true]')).at(-1) ?? document.body;
  for (const each of Array.from(front.querySelectorAll(kind === 'field' ? 'input, textarea' : '*'))) {
    if (!saidBy(each).some((said) => said && pattern.test(said.replace(/\s+/g, ' ').trim()))) continue;
    const found = kind === 'control' ? each.closest(controls) : each;
    if (!found?.checkVisibility() || found.closest('[aria-hidden=true]')) continue;
    if (kind !== 'control' || !found.matches('[aria-disabled=true]')) return found;
  }
  return null;
}

function driverOf(page: Page): Driver {
  async function find(kind: Kind, words: Words) {
    const pattern = patternOf(words);
    const found = await page
      .waitForFunction(search, { kind, pattern }, { polling: 100, timeout: 40_000 })
      .catch(() => null);
    if (!found) throw new Error(`No ${kind === 'anything' ? 'text' : kind} says ${words}`);
    return found.asElement()!;
  }
  /** What is drawn anew between the look and the touch is looked for again. */
  const patiently = (work: () => Promise<void>) => expect(work).toPass({ timeout: 45_000 });

  return {
    async start(stored) {
      await storeBefore(page, stored);
      await page.goto('/');
    },
    press: (words) =>
      patiently(async () => {
        const control = await find('control', words);
        if ((await control.getAttribute('aria-expanded')) !== 'true')
          await control.click({ timeout: 10_000 });
      }),
    type: (field, text) => patiently(async () => (await find('field', field)).fill(text)),
    sees: async (words) => void (await find('anything', words)),
    until: (check) => expect(check).toPass({ timeout: 40_000, intervals: [100] }),
    navigate: (work, given) => page.evaluate(`(${work})(navigationRef, ${JSON.stringify(given)})`),
  };
}

/** Starts the app in a page for one visitor, as soon as she is sent to her first row: `await walk.reach(row)`. */
export const walkIn = (page: Page, server: Server, visitor: Visitor) =>
  new Walk(driverOf(page), server, visitor);

const ROWS_A_START = 16;

/** Every row once, in legs that each take one start of the app and can be walked side by side. */
export const legs: { title: string; visitor: Visitor; rows: Row[] }[] = (
  [
    ['newcomer', rowsOf('newcomer')],
    ['pregnant', rowsOf('pregnant')],
    ['planner', rows.filter(({ who }) => who === 'planner')],
  ] as const
).flatMap(([visitor, hers]) =>
  Array.from({ length: Math.ceil(hers.length / ROWS_A_START) }, (_, leg) => {
    const rows = hers.slice(leg * ROWS_A_START, (leg + 1) * ROWS_A_START);
    return { title: `${visitor}, from ${rows[0]!.title} to ${rows.at(-1)!.title}`, visitor, rows };
  }),
);
