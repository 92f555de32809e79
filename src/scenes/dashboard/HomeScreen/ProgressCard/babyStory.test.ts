/*
 * Pins down which pictures and messages babyStory makes of a week's picture and a story, including
 * an empty and a missing one.
 */
import { pictures } from '@/assets/pictures';

import { babyStory } from './babyStory';

/**
 * Spaces around a path are to be cut, and blank or absent values left out.
 */
const entries = [
  { fruits_image: ' /lime.png ', top_message: 'I can hear you', bottom_message: ' ' },
  { fruits_image: '', bottom_message: 'Sing to me' },
];
const uris = (...paths: string[]) => paths.map((uri) => ({ uri }));

test.each([
  [
    'her week, then each entry',
    '/week.png',
    entries,
    uris('/week.png', '/lime.png'),
    ['I can hear you', 'Sing to me'],
  ],
  ['an empty story', '/week.png', [], uris('/week.png'), []],
  ['no story yet', '/week.png', undefined, [pictures.baby_one, pictures.ic_write_quest], []],
])('%s', (_, week, story, images, messages) => {
  expect(babyStory(week, story)).toEqual({ images, messages });
});
