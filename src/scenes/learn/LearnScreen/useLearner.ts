/*
 * Finds out who the learner is, which language she reads and whether she has a booked masterclass.
 * A load runs askEvents, which reports the language through a callback before it asks for the
 * events. `edition` rises after a reload and when the EventBus brings a different language, and
 * whoever keys a view by it gets that view rebuilt.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { allScheduledClassesAndEvent } from '@/api';
import { EventBus } from '@/core/events';
import { useGlobal } from '@/core/globalState';
import { askUserInfo } from '@/core/session/session';
import { useIsGuest } from '@/core/session/useIsGuest';
import { useAnswer } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import type { Token } from '@/domain/records/token';
import { bookedMasterclass } from '@/domain/workshops';
import { kept } from '@/lib/kept';

/** The workshops that are open to her; on the way it learns her language. */
async function askEvents(token: Token, onLanguage: (language: Language) => void) {
  const selected = await kept(AppKeys.SELECTED_LANGUAGE);
  if (selected) onLanguage(asLanguage(selected));
  const { data: learner } = await askUserInfo({ memory: 'yes', endsOn: [] });
  // Without a learner no events are requested; an answer with no `data` leaves the masterclass
  // unset.
  if (!learner) return { message: '' };
  // The kept choice wins over her record. With nothing kept and 'marathi' in the record, the
  // callback gets 'marathi' while the query asks for 'hindi'.
  const language = asLanguage(selected || learner.user_lang);
  if (!selected) onLanguage(language);
  const query = `?eventLang=${language === 'marathi' ? 'hindi' : language}`;
  return allScheduledClassesAndEvent(
    {
      is_paid: 'paid',
      list_type: 'event',
      timester: learner.current_trimesters ?? '',
      required_fetch_data: ['event'],
    },
    token,
    'no',
    query,
  );
}

/** Who looks at the Learn tab, and her booked masterclass; asked for anew on every visit, without a word on failures. */
export function useLearner() {
  const info = useGlobal('userInfo') ?? {};
  // Until it is known, she counts as a guest.
  const isGuestUser = useIsGuest() ?? true;
  const [language, setLanguage] = useState<Language>(asLanguage(info.user_lang));
  /** The sections are built anew with each edition. */
  const [edition, setEdition] = useState(0);
  const masterclass = useAnswer(
    (token) => askEvents(token, setLanguage),
    ({ data }) => data?.liveEvent && bookedMasterclass(data.liveEvent, new Date()),
    { onFocus: true, alsoOffline: true },
  );

  // An effect event reads the current `language` and `edition`, so the subscription below can be
  // made once without going stale.
  const handleUserLangSchema = useEffectEvent((user_lang: string) => {
    if (!user_lang || asLanguage(user_lang) === language) return;
    setLanguage(asLanguage(user_lang));
    setEdition(edition + 1);
  });
  useEffect(
    () => EventBus.on(AppKeys.userlang_schema, ({ user_lang }) => handleUserLangSchema(user_lang)),
    [],
  );

  const reload = async () => {
    await masterclass.retry();
    // Raised after the retry; the updater form keeps a rise that came during the wait.
    setEdition((last) => last + 1);
  };
  return { info, isGuestUser, language, masterclass: masterclass.value, edition, reload };
}
