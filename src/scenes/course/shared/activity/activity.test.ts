/*
 * Checks the pure helpers for tutorial links and for text lines without drawing a component.
 */
import { spansOf } from './SpannableText';
import { tutorialLink, tutorialProblem } from './tutorial';

test.each([
  [' https://youtu.be/abcdefghijk?t=3 ', null],
  [{ video_url: ' ', url: 'https://www.youtube.com/watch?v=abcdefghijk&t=3' }, null],
  [{ link: 'https://play.gumlet.io/embed/64a1' }, null],
  ['https://www.youtube.com/about', 'Could not extract YouTube video id.'],
  ['https://vimeo.com/123456', 'Only YouTube and Gumlet URLs are supported.'],
])('tutorial %j', (video, problem) => {
  // The raw value goes through both helpers in turn, so one row covers the trimming, the step past
  // a blank video_url to url or link, and the verdict on the address that is left.
  expect(tutorialProblem(tutorialLink(video))).toBe(problem);
});

test('a tip card without a usable address has no tutorial', () => {
  expect([undefined, null, '', ' ', [], { url: '' }].map((video) => tutorialLink(video as never))).toEqual(
    Array(6).fill(''),
  );
});

test('the first word of every line is set off, and empty lines fall away', () => {
  expect(spansOf('\n Step 1 breathe in \r\n\r\nRest\n later ')).toEqual([
    ['Step', ' 1 breathe in '],
    ['Rest', ''],
    ['', ' later'],
  ]);
});
