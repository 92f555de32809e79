import { useIsGuest } from '@/app/useIsGuest';
import { useWorkshopActions, useWorkshopReplay } from '@/app/useWorkshopActions';
import { useWorkshopLanguage, useWorkshops } from '@/components/workshops/useWorkshops';
import type { Language } from '@/domain/language';
import type { WorkshopEvent } from '@/domain/records/classes';

interface Page {
  userLang: Language;
  /** The language of the workshops, unless she has chosen one. */
  ownLanguage: Language;
  /** Live workshops may play in the app, and guests join them. */
  opensToAll?: boolean;
  /** For the page on which she books a time for the recorded workshop. */
  slotParams?: object;
  onBooked(event: WorkshopEvent): void;
}

/** The workshops to book, and all that a page of them does. */
export function useBooking({ userLang, ownLanguage, opensToAll = false, slotParams, onBooked }: Page) {
  const isGuest = useIsGuest();
  const [language, chooseLanguage] = useWorkshopLanguage(ownLanguage);
  const { workshops, isLoading, reload } = useWorkshops(language);
  const { busy, watch, openDetails, ...actions } = useWorkshopActions({
    isGuest: isGuest !== false,
    userLang,
    redirectWebinarUrl: opensToAll ? workshops?.redirectWebinarUrl : undefined,
  });

  const book = async (event: WorkshopEvent) => {
    if (await actions.book(event)) onBooked(event);
  };
  const join = (event: WorkshopEvent) => void actions.join(event, { guests: opensToAll ? 'join' : 'ask' });
  const openSlots = (isFromUpdate: 'Yes' | 'No') =>
    void actions.openSlots(workshops?.recorded, isFromUpdate, { user_lang: language, ...slotParams });

  const isReady = workshops !== null && isGuest === false;
  useWorkshopReplay({ events: isReady ? workshops.events : null, book, join, openDetails, openSlots });

  return { language, chooseLanguage, workshops, isLoading, reload, busy, book, join, openSlots, watch };
}
