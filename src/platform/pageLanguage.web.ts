import type { Language } from '@/domain/language';

const codes: Record<Language, string> = { english: 'en', hindi: 'hi', gujarati: 'gu', marathi: 'mr' };

/** A browser's screen reader picks its voice by it. */
export function setPageLanguage(language: Language) {
  document.documentElement.lang = codes[language];
}
