/*
 * Provides two hooks: one settles the workshop language from the stored choice or a fallback, the
 * other loads the workshops in that language. The second waits while the language is null, then
 * asks on each change of language, on focus and through `reload`. Requests may overlap, so they
 * are numbered and only the newest may change the state. A good answer is also passed on to the
 * reminders.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { allScheduledClassesAndEvent } from '@/api';
import { remindOfWorkshops } from '@/app/reminders';
import { messageOf } from '@/app/session';
import { fireSnackbar } from '@/app/snackbar';
import { NO_INTERNET } from '@/app/texts/messages';
import { useLater } from '@/app/useLater';
import { useReloadOnFocus } from '@/app/useReloadOnFocus';
import { readUser } from '@/app/user';
import { AppKeys } from '@/domain/appKeys';
import type { MaybeRecordedEvent, WorkshopEvent } from '@/domain/records/classes';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { LocalStore } from '@/platform/stores';

/** The language that she has chosen for workshops, else her own; null until the phone has told. */
export function useWorkshopLanguage(own: string) {
  const [language, setLanguage] = useState<string | null>(null);
  useEffect(() => {
    // A failed read counts as no choice and gives `own`. A language already set wins over the
    // stored one, so a choice made while the read is under way isn't overwritten.
    LocalStore.get(AppKeys.specific_workshop_language)
      .catch(() => '')
      .then((chosen) => setLanguage((last) => last ?? (chosen || own)));
  }, [own]);

  const choose = (next: string) => {
    setLanguage(next);
    void LocalStore.set(AppKeys.specific_workshop_language, next).catch(() => undefined);
  };
  return [language, choose] as const;
}

interface Workshops {
  events: WorkshopEvent[];
  recorded?: MaybeRecordedEvent;
  redirectWebinarUrl?: Num;
}

/** The server's answer; null offline. */
async function ask(language: string, tellsOffline: boolean) {
  const user = await readUser();
  if (!isOnline(await currentConnectivity())) {
    if (tellsOffline) fireSnackbar(NO_INTERNET);
    return null;
  }
  // Without a user there is no token to ask with; the caller treats this like being offline and
  // keeps what it has.
  if (!user) return null;
  const suffix = `?eventLang=${language}`;
  return allScheduledClassesAndEvent(user.token, 'paid', 'event', 0, ['event'], 'no', suffix);
}

/** The workshops in a language, asked for anew at each visit. What the server can't tell leaves them as they are. */
export function useWorkshops(language: string | null, { tellsOffline = false } = {}) {
  const [workshops, setWorkshops] = useState<Workshops | null>(null);
  const [isLoading, setLoading] = useState(true);
  // The number of the latest request. If 1 is still out when 2 starts, the answer to 1 is dropped,
  // even if it comes last.
  const newest = useRef(0);
  const later = useLater();

  const load = () => {
    // `isLoading` stays true meanwhile, as nothing has been asked yet.
    if (language === null) return;
    const own = ++newest.current;
    void ask(language, tellsOffline).then((answer) => {
      if (own !== newest.current) return;
      setLoading(false);
      if (!answer) return;
      if (answer.status !== 200 || !answer.data) return later(200, () => fireSnackbar(messageOf(answer)));

      // A `recodedEvent` that is left out keeps the last recording; a null replaces it. The events
      // and the address are always taken from the new answer.
      const { liveEvent, recodedEvent } = answer.data;
      setWorkshops((last) => ({
        events: listOf(liveEvent).filter(({ main_type }) => main_type === 'event'),
        recorded: recodedEvent === undefined ? last?.recorded : recodedEvent,
        redirectWebinarUrl: answer.redirect_webinar_url,
      }));
      void remindOfWorkshops(answer.data);
    });
  };

  // `load` is a new function at each render. The effect event calls the latest one without making
  // it a dependency, so the effect runs again only for a new language.
  const inLanguage = useEffectEvent(load);
  useEffect(() => inLanguage(), [language]);
  useReloadOnFocus(load);

  return { workshops, isLoading, reload: load };
}
