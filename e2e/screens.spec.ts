/*
 * Walks each leg of the table of screens as its own test, reaching a row and checking it for
 * barriers before the next.
 */
import { expectNoBarriers } from './screens/barriers';
import { legs, walkIn } from './screens/browser';
import { expect, reports, test } from './support';

test.use({ permissions: ['camera', 'notifications'] });

for (const { title, visitor, rows } of legs) {
  test(`the screens show what they are for, and bar nobody: ${title}`, async ({ page, server }) => {
    // One start of the app serves many rows, so a leg gets five minutes.
    test.setTimeout(300_000);
    const walk = walkIn(page, server, visitor);
    for (const row of rows) {
      await test.step(row.title, async () => {
        await walk.reach(row);
        await expectNoBarriers(page);
      });
    }
    expect((await reports(page)).filter(({ kind }) => /error/i.test(kind))).toEqual([]);
  });
}
