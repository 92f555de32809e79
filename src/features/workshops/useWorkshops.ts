import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { allScheduledClassesAndEvent, eventBannerAPI, type MemoFlag } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import type { ClassSchedule, MaybeRecordedEvent, WorkshopEvent } from '@/domain/records/classes';
import type { Answer, Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { remindOfWorkshops } from '@/features/reminders/reminders';
import { useLater } from '@/lib/useLater';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { LocalStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';

/** The language that she has chosen for workshops, else her own; null until the phone has told. */
export function useWorkshopLanguage(own: string) {
  const [language, setLanguage] = useState<string | null>(null);
  useEffect(() => {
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

export interface Workshops {
  events: WorkshopEvent[];
  recorded?: MaybeRecordedEvent;
  redirectWebinarUrl?: Num;
}

type Schedule = Answer<Pick<ClassSchedule, 'liveEvent' | 'recodedEvent'>, { redirect_webinar_url?: Num }>;
type Ask = (token: string, language: string, memory: MemoFlag) => Promise<Schedule>;

const askSchedule: Ask = (token, language) =>
  allScheduledClassesAndEvent(token, 'paid', 'event', 0, ['event'], 'no', `?eventLang=${language}`);

/** The banner's answer, told like the schedule's. */
export const askBanner: Ask = async (token, _language, memory) => {
  const answer = await eventBannerAPI(token, 'paid', memory);
  if (answer.status === undefined) return answer;
  return { ...answer, data: answer.data && { liveEvent: answer.data, recodedEvent: answer.recordedEvent } };
};

interface Source {
  tellsOffline?: boolean;
  ask?: Ask;
}

/** The workshops in a language, asked for anew at each visit. What the server can't tell leaves them as they are. */
export function useWorkshops(
  language: string | null,
  { tellsOffline = false, ask = askSchedule }: Source = {},
) {
  const [workshops, setWorkshops] = useState<Workshops | null>(null);
  const [isLoading, setLoading] = useState(true);
  const newest = useRef(0);
  const loadedIn = useRef<string | null>(null);
  const later = useLater();

  /** The server's answer; null offline. */
  const answerIn = async (language: string, memory: MemoFlag) => {
    const user = await readUser();
    if (isOnline(await currentConnectivity())) return user && ask(user.token, language, memory);
    if (tellsOffline) fireSnackbar(NO_INTERNET);
    return null;
  };

  const load = (memory: MemoFlag = 'no') => {
    if (language === null) return;
    loadedIn.current = language;
    const own = ++newest.current;
    void answerIn(language, memory).then((answer) => {
      if (own !== newest.current) return;
      setLoading(false);
      if (!answer) return;
      if (answer.status !== 200 || !answer.data) return later(200, () => fireSnackbar(messageOf(answer)));

      const { liveEvent, recodedEvent } = answer.data;
      setWorkshops((last) => ({
        events: listOf(liveEvent).filter(({ main_type }) => main_type === 'event'),
        recorded: recodedEvent === undefined ? last?.recorded : recodedEvent,
        redirectWebinarUrl: answer.redirect_webinar_url,
      }));
      void remindOfWorkshops(answer.data);
    });
  };

  useReloadOnFocus(() => load(loadedIn.current === null ? 'no' : 'yes'));
  const inLanguage = useEffectEvent(() => loadedIn.current === language || load());
  useEffect(() => void inLanguage(), [language]);

  return { workshops, isLoading, reload: () => load() };
}
