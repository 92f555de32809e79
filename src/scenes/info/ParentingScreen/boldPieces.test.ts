/*
 * Tests the cutting on small samples, then holds the real phrases against the texts of each
 * language.
 */
import { LANGUAGES } from '@/domain/language';
import { getString } from '@/texts/parenting';

import { boldPieces } from './boldPieces';
import { features, phrasesOf } from './content';

/**
 * Writes bold pieces in angle brackets, so one string shows both the cuts and what is bold.
 */
const marked = (text: string, phrases: string[]) =>
  boldPieces(text, phrases)
    .map((piece) => (piece.isBold ? `<${piece.text}>` : piece.text))
    .join('');

// Covers case, order of phrases, pattern signs taken literally, and an empty phrase.
test.each([
  ['tea, more tea', ['tea'], '<tea>, more <tea>'],
  ['a teapot', ['tea'], 'a <tea>pot'],
  ['a teapot', ['Tea'], 'a teapot'],
  ['a teapot', ['tea', 'teapot'], 'a <tea>pot'],
  ['a teapot', ['teapot', 'tea'], 'a <teapot>'],
  ['300+ (new)?', ['300+', '(new)?'], '<300+> <(new)?>'],
  ['plain', [''], 'plain'],
])('"%s" with %j', (text, phrases, expected) => expect(marked(text, phrases)).toBe(expected));

test.each(LANGUAGES)('every phrase that should stand out is there in %s', (language) => {
  // A phrase missing from its text would simply not turn bold, without any error.
  const keys = ['parenting_head_4', ...features.flatMap(({ points }) => points)] as const;
  for (const key of keys)
    for (const phrase of phrasesOf(language, key)) expect(getString(language, key)).toContain(phrase);
});
