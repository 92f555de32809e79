import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

import { isBrandPair } from './brandColours';

const POINTER = 24;

/** Runs in the page: the controls before her that are smaller than a pointer needs. */
function smallControls(least: number) {
  const controls =
    'button, a, input, [role=button], [role=link], [role=tab], [role=radio], [role=checkbox], [role=switch]';
  return Array.from(document.querySelectorAll(controls)).flatMap((control) => {
    const { width, height } = control.getBoundingClientRect();
    const side = Math.round(Math.min(width, height));
    if (!side || side >= least || control.closest('[aria-hidden=true]')) return [];
    return `only ${side} to hit: ${control.getAttribute('aria-label') ?? control.textContent}`;
  });
}

/** Runs in the page: what fades in has arrived, and what blinks without end stands still. */
function comeToRest() {
  for (const motion of document.getAnimations()) {
    if (motion.effect?.getComputedTiming().endTime === Infinity) motion.cancel();
    else motion.finish();
  }
}

const withoutLooks = (html: string) => html.replace(/ (class|style|dir)="[^"]*"/g, '').slice(0, 200);

/** What axe calls serious or critical on the page as it stands, and what is too small to hit. */
async function barriersOn(page: Page) {
  await page.evaluate(comeToRest);
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .options({
      iframes: false,
      resultTypes: ['violations'],
      rules: { 'label-content-name-mismatch': { enabled: true } },
    })
    .analyze();
  const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  return [
    ...grave.flatMap(({ id, nodes }) =>
      nodes.flatMap(({ html, any: [check] }) => {
        if (id !== 'color-contrast') return `${id}: ${withoutLooks(html)}`;
        const { fgColor, bgColor } = check!.data;
        return isBrandPair(fgColor, bgColor) ? [] : `${fgColor} on ${bgColor}: ${withoutLooks(html)}`;
      }),
    ),
    ...(await page.evaluate(smallControls, POINTER)),
  ];
}

/** Fails on a barrier anywhere on the page, also below the window's edge. A text that is just fading is looked at again. */
export async function expectNoBarriers(page: Page) {
  const size = page.viewportSize()!;
  await page.setViewportSize({ ...size, height: 3600 });
  await expect.poll(() => barriersOn(page), { timeout: 30_000 }).toEqual([]);
  await page.setViewportSize(size);
}
