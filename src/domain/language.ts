export const LANGUAGES = ['english', 'hindi', 'gujarati', 'marathi'] as const;
export type Language = (typeof LANGUAGES)[number];

/** Stored or sent text as one of the app's languages; everything unknown reads English. */
export const asLanguage = (text: unknown): Language =>
  LANGUAGES.find((language) => language === text) ?? 'english';
