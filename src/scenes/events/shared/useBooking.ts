/*
 * Joins the choice of a language, the loading of its workshops and the actions on them into one
 * object. The language drives the load, the loaded workshops feed the actions, and two app events
 * load again.
 */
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
  // The prop only gives the first value; afterwards the event alone changes it.
  const [userLang, setUserLang] = useState(page.userLang);
  // Called without a language, as after a change of user type, it keeps the present one and just
  // loads again.
  const changed = useEffectEvent((user_lang?: string) => {
    if (user_lang) setUserLang(asLanguage(user_lang));
    loaded.retry();
  });
  useEffect(() => {
    const stops = [
      EventBus.on(AppKeys.userlang_schema, ({ user_lang }) => changed(user_lang)),
      EventBus.on(AppKeys.usertype_schema, () => changed()),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);

  // A `user_lang` within `slotParams` would win over the chosen language, as it is spread later.
  const actions = useWorkshopPage(loaded.workshops, {
    ...page,
    userLang,
    slotParams: { user_lang: language, ...slotParams },
  });
  return { userLang, language, chooseLanguage, ...loaded, ...actions };
}

export type Booking = ReturnType<typeof useBooking>;
