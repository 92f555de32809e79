import { defineTexts } from '.';

/** The baby's daily letter. */
export const { getString } = defineTexts({
  english: { dear_mom: 'Dear mom...!' },
  hindi: { dear_mom: 'प्यारी माँ...!' },
  gujarati: { dear_mom: 'વ્હાલી માં....!' },
  marathi: { dear_mom: 'प्रेमळ आई...!' },
});
