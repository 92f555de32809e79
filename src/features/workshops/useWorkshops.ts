/*
 * Fetches the workshops of one language and holds them with their loading state; a second hook
 * settles which language that is. A request starts after a timer, on a return to the screen, on
 * `retry`, or when the phone is online again after a failure. All of these go through `load`,
 * which numbers its requests so that only the newest one's outcome counts. The source decides
 * which call is made, and its answer has to come in the schedule's shape.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { allScheduledClassesAndEvent, eventBannerAPI, type MemoFlag } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { request, type Failure, type LoadState } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import type { ClassSchedule, MaybeRecordedEvent, WorkshopEvent } from '@/domain/records/classes';
import type { Answer, Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { remindOfWorkshops } from '@/features/reminders/reminders';
import { keep, kept } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { useReturnOnline } from '@/lib/useReturnOnline';

import { renewWorkshops } from './workshopLanguage';

/** The language that she has chosen for workshops, else her own; null until the phone has told. */
export function useWorkshopLanguage(own: string) {
  const [language, setLanguage] = useState<string | null>(null);
  useEffect(() => {
    // `last ??` lets a choice made while the phone is still reading win over the stored one. Once
    // a language is set, a later change of `own` no longer alters it.
    void kept(AppKeys.specific_workshop_language).then((chosen) =>
      setLanguage((last) => last ?? (chosen || own)),
    );
  }, [own]);

  const choose = (next: string) => {
    setLanguage(next);
    // Stored first, because `renewWorkshops` reads the language back from this key.
    void keep(AppKeys.specific_workshop_language, next).then(renewWorkshops);
  };
  return [language, choose] as const;
}

export interface Workshops {
  events: WorkshopEvent[];
  recorded?: MaybeRecordedEvent;
  redirectWebinarUrl?: Num;
  /** In which they are held; she may have chosen another one since. */
  language?: string;
}

type Schedule = Answer<Pick<ClassSchedule, 'liveEvent' | 'recodedEvent'>, { redirect_webinar_url?: Num }>;
type Ask = (token: Token, language: string, memory: MemoFlag) => Promise<Schedule>;

const askSchedule: Ask = (token, language) =>
  allScheduledClassesAndEvent(
    { is_paid: 'paid', list_type: 'event', timester: 0, required_fetch_data: ['event'] },
    token,
    'no',
    `?eventLang=${language}`,
  );

/** The banner's answer, told like the schedule's. */
export const askBanner: Ask = async (token, _language, memory) => {
  const answer = await eventBannerAPI(token, 'paid', memory);
  if (answer.status === undefined) return answer;
  // Without data the field stays falsy; an object around nothing would pass the `data ?` test in
  // `load` as a schedule.
  return { ...answer, data: answer.data && { liveEvent: answer.data, recodedEvent: answer.recordedEvent } };
};

interface Source {
  ask?: Ask;
  /** The snackbar's text for a failure. */
  say?(failure: Failure): string | false;
  /** Each answer renews the reminders of the workshops. */
  reminds?: boolean;
  /** Milliseconds before the first request, and before that in another language. */
  after?: number;
}

const unlessOffline = ({ why, message }: Failure) => why !== 'offline' && message;

/** The workshops in a language, asked for anew at each visit. What the server can't tell leaves them as they are. */
export function useWorkshops(
  language: string | null,
  { ask = askSchedule, say = unlessOffline, reminds = true, after = 0 }: Source = {},
) {
  const [workshops, setWorkshops] = useState<Workshops | null>(null);
  const [failure, setFailure] = useState<Failure | null>(null);
  const newest = useRef(0);
  const later = useLater();

  const load = async (memory: MemoFlag = 'no') => {
    if (language === null) return;
    const own = ++newest.current;
    setFailure(null);
    const outcome = await request(
      (token) => ask(token, language, memory),
      ({ data, redirect_webinar_url }) => (data ? { ...data, redirect_webinar_url } : undefined),
    );
    // With requests 1 and 2 under way the ref stands at 2, so when 1 comes in it is dropped,
    // whether it failed or not.
    if (own !== newest.current) return;
    if (outcome.failure) {
      const text = say(outcome.failure);
      if (text) later(200, () => fireSnackbar(text));
      // `workshops` is left alone, so after an earlier success `state` stays 'ready' with
      // `failure` beside it.
      return setFailure(outcome.failure);
    }
    const { liveEvent = [], recodedEvent, redirect_webinar_url } = outcome.value ?? {};
    // An answer that leaves `recodedEvent` out keeps the recorded workshop from before, while null
    // replaces it.
    setWorkshops((last) => ({
      events: liveEvent.filter(({ main_type }) => main_type === 'event'),
      recorded: recodedEvent === undefined ? last?.recorded : recodedEvent,
      redirectWebinarUrl: redirect_webinar_url,
      language,
    }));
    // Passes on the list as it came, before the filter by `main_type`.
    if (reminds) void remindOfWorkshops({ liveEvent, recodedEvent });
  };
  const retry = () => void load();

  const inLanguage = useEffectEvent(retry);
  useEffect(() => {
    const timer = setTimeout(() => inLanguage(), after);
    return () => clearTimeout(timer);
  }, [language, after]);
  // The focus at opening still finds 0, as the timer above hasn't fired, so the first request is
  // left to it. A null language isn't counted either.
  useReloadOnFocus(() => void (newest.current > 0 && load('yes')));
  useReturnOnline(failure !== null, retry);

  const state: LoadState = workshops ? 'ready' : failure ? 'failed' : 'loading';
  return { workshops, state, failure, retry };
}
