import type { Language } from '@/domain/language';
import { useWorkshopPage, type WorkshopPage } from '@/features/workshops/useWorkshopPage';
import { useWorkshopLanguage, useWorkshops } from '@/features/workshops/useWorkshops';

interface Page extends WorkshopPage {
  /** The language of the workshops, unless she has chosen one. */
  ownLanguage: Language;
}

/** The workshops to book, and all that a page of them does. */
export function useBooking({ ownLanguage, slotParams, ...page }: Page) {
  const [language, chooseLanguage] = useWorkshopLanguage(ownLanguage);
  const loaded = useWorkshops(language);
  const actions = useWorkshopPage(loaded.workshops, {
    ...page,
    slotParams: { user_lang: language, ...slotParams },
  });
  return { language, chooseLanguage, ...loaded, ...actions };
}
