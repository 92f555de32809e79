/*
 * Checks the grouping of results by status, and that stored sections survive being read again.
 */
import { readSections, sectionsOf } from './sections';

test('results stand under their status, in the order in which each first occurs', () => {
  const items = ['good', 'low', 'good', 'bad'].map((type, at) => ({ type, quiz_keyword: String(at) }));
  const sections = sectionsOf(items);
  expect(
    sections.map(({ title, listdata }) => [title, listdata.map((each) => each.quiz_keyword).join()]),
  ).toEqual([
    ['good', '0,2'],
    ['low', '1'],
    ['bad', '3'],
  ]);
  // Reading flattens the sections and groups them anew, which must give back the same order.
  expect(readSections(JSON.stringify(sections))).toEqual(sections);
  // Empty, wrongly shaped and missing text must all give no sections.
  expect([readSections(''), readSections('{}'), readSections(undefined)]).toEqual([[], [], []]);
});
