import type { Language } from '@/domain/language';

export type Words = Record<Language, string>;
/** English alone, or one text for each language. */
export type Text = string | Words;

export const words = (english: string, hindi: string, gujarati: string, marathi: string): Words => ({
  english,
  hindi,
  gujarati,
  marathi,
});

export const read = (text: Text, language: Language) => (typeof text === 'string' ? text : text[language]);

/** Paragraphs as the HTML that the app shows. */
export const html = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => (line.startsWith('- ') ? `<li>${line.slice(2)}</li>` : `<p>${line}</p>`))
    .join('')
    .replace(/(<li>.*?<\/li>)(?!<li>)/g, '$1</ul>')
    .replace(/(^|<\/p>|<\/ul>)<li>/g, '$1<ul><li>');

/** The same for each language. */
export const page = (english: string, hindi: string, gujarati: string, marathi: string) =>
  words(html(english), html(hindi), html(gujarati), html(marathi));

/** The entry of a list whose turn it is on a day; the list starts again when it has ended. */
export const turn = <T>(list: readonly T[], day: number): T => list[(day - 1) % list.length]!;
