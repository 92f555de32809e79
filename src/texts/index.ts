import type { Language } from '@/domain/language';

export type Values = Record<string, string | number>;

/** Fills each {{name}} whose value is given; the others stay as they are. */
export const fill = (text: string, values: Values) =>
  Object.entries(values).reduce((done, [name, value]) => done.replaceAll(`{{${name}}}`, String(value)), text);

/**
 * A table of texts in the four languages and its readers. A key that one language lacks is a type error;
 * an empty text, like an unknown language, reads as English.
 */
export function defineTexts<Key extends string>(table: Record<Language, Record<Key, string>>) {
  const getString = (language: string | undefined, key: Key): string =>
    (table as Partial<Record<string, Record<Key, string>>>)[language ?? '']?.[key] ||
    table.english[key] ||
    '';
  const getLangString = (language: string | undefined, key: Key, values: Values = {}) =>
    fill(getString(language, key), values);
  return { getString, getLangString };
}
