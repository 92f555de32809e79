import type { Language } from '@/domain/language';

/** The phone's screen reader tells the language by the letters. */
export function setPageLanguage(_language: Language) {}
