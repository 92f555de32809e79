import { useEffect, useEffectEvent, useState } from 'react';

import { EventBus } from '@/core/events';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import { useWorkshopPage, type WorkshopPage } from '@/features/workshops/useWorkshopPage';
import { useWorkshopLanguage, useWorkshops } from '@/features/workshops/useWorkshops';

interface Page extends WorkshopPage {
  /** The language of the workshops, unless she has chosen one. */
  ownLanguage: Language;
}

/** The workshops to book, and all that a page of them does. */
export function useBooking({ ownLanguage, slotParams, ...page }: Page) {
  const [language, chooseLanguage] = useWorkshopLanguage(ownLanguage);
  const loaded = useWorkshops(language, { after: 700 });
  const [userLang, setUserLang] = useState(page.userLang);
  const changed = useEffectEvent(({ user_lang }: { user_lang?: string }) => {
    if (user_lang) setUserLang(asLanguage(user_lang));
    loaded.retry();
  });
  useEffect(() => {
    const stops = [AppKeys.userlang_schema, AppKeys.usertype_schema].map((name) =>
      EventBus.on<{ user_lang?: string }>(name, (change) => changed(change)),
    );
    return () => stops.forEach((stop) => stop());
  }, []);

  const actions = useWorkshopPage(loaded.workshops, {
    ...page,
    userLang,
    slotParams: { user_lang: language, ...slotParams },
  });
  return { userLang, language, chooseLanguage, ...loaded, ...actions };
}
