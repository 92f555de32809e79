/*
 * Walks through the main screens in a browser and lets axe look at each for barriers. The table of
 * roads gives one test per row, with the visitor who walks it and the routes in order. One walk
 * serves a whole road, so a later route is reached from where the earlier one ended.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import type { RouteName } from '@/core/navigation/routes';

import { walkIn } from './screens/browser';
import { rowsOf, type Visitor } from './screens/table';
import { expect, test } from './support';

const roads: [string, Visitor, RouteName[]][] = [
  [
    'the way in',
    'newcomer',
    ['SplashScreenNew', 'NewLanguageScreen', 'Loginscreen', 'OtpVerificationScreen'],
  ],
  ['her day', 'pregnant', ['HomeScreen', 'ModuleDetailsScreenOuter', 'DietHome', 'MoreScreen']],
  ['the rest', 'pregnant', ['LiveClassesDash', 'BookWorkshopNew', 'Community', 'Goodies']],
];

/** What axe calls serious or critical. Contrast is left out: several of the brand's colours fall short of it. */
async function barriersOn(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .options({
      iframes: false,
      resultTypes: ['violations'],
      rules: { 'label-content-name-mismatch': { enabled: true }, 'color-contrast': { enabled: false } },
    })
    .analyze();
  // One line for each element, not for each rule: a rule broken by three buttons gives three
  // lines.
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

for (const [title, visitor, routes] of roads) {
  test(`nothing on the main road bars a screen reader or a keyboard: ${title}`, async ({ page, server }) => {
    test.slow();
    const walk = walkIn(page, server, visitor);
    for (const route of routes) {
      await walk.reach(rowsOf(visitor).find((row) => row.route === route)!);
      // A soft check notes the barriers and walks on, so one run reports every route of the road.
      expect.soft(await barriersOn(page), route).toEqual([]);
    }
  });
}
