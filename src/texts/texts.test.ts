/*
 * Checks getString's fallbacks and getLangString's filling on a small table.
 */
import { defineTexts } from '.';

/**
 * Hindi's empty 'late' must stay empty: it tests the fallback to English.
 */
const { getString, getLangString } = defineTexts({
  english: { day: 'Day {{day}}, week {{week}}, day {{day}}', late: 'Late' },
  hindi: { day: 'दिन {{day}}', late: '' },
  gujarati: { day: 'દિવસ {{day}}', late: 'મોડું' },
  marathi: { day: 'दिवस {{day}}', late: 'उशीर' },
});

// The cast lets through a key that even English lacks, which reads as ''.
test.each([
  ['marathi', 'late', 'उशीर'],
  ['hindi', 'late', 'Late'],
  ['french', 'late', 'Late'],
  [undefined, 'late', 'Late'],
  ['english', 'missing' as 'late', ''],
])('%s "%s" reads "%s"', (language, key, text) => expect(getString(language, key as 'late')).toBe(text));

test('placeholders are filled everywhere, and stay where no value is given', () => {
  expect(getLangString('english', 'day', { day: 12, name: 'x' })).toBe('Day 12, week {{week}}, day 12');
});
