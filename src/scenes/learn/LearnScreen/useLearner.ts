import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { allScheduledClassesAndEvent } from '@/api';
import { EventBus } from '@/core/events';
import { useGlobal } from '@/core/globalState';
import { loadUserInfo } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import type { WorkshopEvent } from '@/domain/records/classes';
import type { UserInfo } from '@/domain/records/user';
import { isGuest } from '@/domain/userInfo';
import { bookedMasterclass } from '@/domain/workshops';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { LocalStore } from '@/platform/stores';

/** The masterclass in which she holds a seat, null without one; undefined when nobody can tell. */
async function fetchMasterclass({ current_trimesters }: UserInfo, language: Language) {
  const user = await readUser();
  if (!user) return undefined;
  const eventLanguage = language === 'marathi' ? 'hindi' : language;
  const { status, data } = await allScheduledClassesAndEvent(
    user.token,
    'paid',
    'event',
    current_trimesters ?? '',
    ['event'],
    'no',
    `?eventLang=${eventLanguage}`,
  );
  return status === 200 && Array.isArray(data?.liveEvent)
    ? bookedMasterclass(data.liveEvent, new Date())
    : undefined;
}

/** Who looks at the Learn tab, and her booked masterclass; asked for anew on every visit, without a word on failures. */
export function useLearner() {
  const info = useGlobal('userInfo') ?? {};
  const [isGuestUser, setGuestUser] = useState(true);
  const [language, setLanguage] = useState<Language>(asLanguage(info.user_lang));
  const [masterclass, setMasterclass] = useState<WorkshopEvent | null>(null);
  /** The sections are built anew with each edition. */
  const [edition, setEdition] = useState(0);
  const loads = useRef(0);

  const load = async () => {
    const current = ++loads.current;
    const [user, islog, selected] = await Promise.all([
      readUser(),
      LocalStore.get(AppKeys.ISLOG),
      LocalStore.get(AppKeys.SELECTED_LANGUAGE),
    ]);
    setGuestUser(!user || isGuest(islog));
    if (selected) setLanguage(asLanguage(selected));
    const answer = user && (await loadUserInfo({ memory: 'yes', endsOn: [] }));
    if (!answer || typeof answer === 'string' || answer.status !== 200) return;
    const learner = answer.data ?? {};
    const spoken = asLanguage(selected || learner.user_lang);
    if (current === loads.current) setLanguage(spoken);
    const booked = await fetchMasterclass(learner, spoken);
    if (current === loads.current && booked !== undefined) setMasterclass(booked);
  };
  const quietly = () => load().catch(() => undefined);
  useReloadOnFocus(() => void quietly());

  const handleUserLangSchema = useEffectEvent(({ user_lang }: { user_lang?: string }) => {
    if (!user_lang || asLanguage(user_lang) === language) return;
    setLanguage(asLanguage(user_lang));
    setEdition(edition + 1);
  });
  useEffect(
    () =>
      EventBus.on<{ user_lang?: string }>(AppKeys.userlang_schema, (change) => handleUserLangSchema(change)),
    [],
  );

  const reload = async () => {
    await quietly();
    setEdition((last) => last + 1);
  };
  return { info, isGuestUser, language, masterclass, edition, reload };
}
