import { legs, walkIn } from './screens/browser';
import { expect, reports, test } from './support';

test.use({ permissions: ['camera', 'notifications'] });

for (const { title, visitor, rows } of legs) {
  test(`the screens show what they are for: ${title}`, async ({ page, server }) => {
    test.slow();
    const walk = walkIn(page, server, visitor);
    for (const row of rows) await test.step(row.title, () => walk.reach(row));
    expect((await reports(page)).filter(({ kind }) => /error/i.test(kind))).toEqual([]);
  });
}
