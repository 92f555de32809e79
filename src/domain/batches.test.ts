/*
 * Pins down when she is asked for a batch and what submitting does, using bare literals with just
 * the fields the checks read.
 */
import { lacksBatch, submitBatches } from './batches';

test('she lacks a batch when some have classes and none is hers', () => {
  // Both 0 and '' become 0 as numbers, so neither batch counts as hers; the single class in the
  // first puts it on offer.
  expect(lacksBatch([{ user_yoga_batch: 0, yogaList: [{}] }, { user_yoga_batch: '' }])).toBe(true);
  expect(lacksBatch([{ user_yoga_batch: 0 }, { user_yoga_batch: '' }])).toBe(false);
  expect(lacksBatch([{ user_weekly_batch: 0 }, { user_weekly_batch: '1' }])).toBe(false);
  // An omitted list counts as empty, so nothing is on offer.
  expect([lacksBatch([]), lacksBatch()]).toEqual([false, false]);
});

// Columns: onStart, what she lacks, the ticked keys, the outcome.
test.each([
  ['lacks both, weekly ticked', true, [true, true], ['', 'w'], { say: 'please select yoga batch first.' }],
  ['lacks both, yoga ticked', true, [true, true], ['y', ''], { say: 'please select weekly batch first.' }],
  ['lacks yoga, yoga ticked', true, [true, false], ['y', ''], 'send'],
  ['lacks none', true, [false, false], ['', ''], 'nothing'],
  ['opened by her, one ticked', false, [true, true], ['', 'w'], 'send'],
  ['opened by her, none ticked', false, [false, false], ['', ''], { say: 'please select batch first.' }],
] as const)('%s', (_, onStart, [yoga, weekly], [yogaKey, weeklyKey], result) => {
  expect(submitBatches(onStart, { yoga, weekly }, { yoga: yogaKey, weekly: weeklyKey })).toEqual(result);
});
