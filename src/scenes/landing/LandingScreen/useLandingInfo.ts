/*
 * Loads the user information for the landing page and reports how far it is. Focus, pulling down,
 * events from elsewhere, a retry and the return of the connection all end in `load`, which clears
 * the flags, tells of failures and shares a good answer with other pages. The user returned isn't
 * taken from that answer but read through useDashboardUser.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { MemoFlag } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { EventBus } from '@/core/events';
import { setAllRequiredResponseMain, setIsCoursePdfAction, setIsFromAction } from '@/core/globalState';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { useDashboardUser } from '@/core/session/useDashboardUser';
import { AppKeys } from '@/domain/appKeys';
import type { UserInfo } from '@/domain/records/user';
import { remindOfWorkshops } from '@/features/reminders/reminders';
import { keep } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { useReturnOnline } from '@/lib/useReturnOnline';
import { NO_INTERNET } from '@/texts/messages';

/** Hands what the other pages use to them. */
function share(info: UserInfo) {
  // The course address is replaced only when the answer has one, whereas status and date are kept
  // even when missing, as ''.
  setAllRequiredResponseMain(info);
  const coursePdfUrl = info.shareCourcePdf?.dodador?.pdf_url;
  if (coursePdfUrl) setIsCoursePdfAction({ coursePdfUrl });
  void keep(AppKeys.selected_pregnancy_status, info.user_type ?? '');
  void keep(AppKeys.lmpDate, info.lmp_date ?? '');
}

/** Whom the landing screen is about: loaded at each visit, after changes made elsewhere and when she pulls it down. */
export function useLandingInfo() {
  const user = useDashboardUser();
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  // A ref, since no rendering depends on it. It turns true only after a good answer, so visits
  // following a failure still load with memory 'no'.
  const hasLoaded = useRef(false);
  const later = useLater();

  const load = async (memory: MemoFlag) => {
    const answer = await loadUserInfo({ memory, endsOn: [302, 401] });
    // Comes before the early returns so that the pull-down sign goes away whatever the answer is.
    setRefreshing(false);
    // Leaves isLoading as it is, so a first load that ends this way keeps the loader up.
    if (answer === 'ended') return;
    setLoading(false);
    if (answer === 'offline') return fireSnackbar(NO_INTERNET);
    // No status means that no proper reply came; the message waits 200 ms, after the loader has
    // been told to go.
    if (answer.status === undefined) return later(200, () => fireSnackbar(messageOf(answer)));
    if (answer.status !== 200 || !answer.data) return;
    hasLoaded.current = true;
    share(answer.data);
    // Reminders are a side matter: their failure is swallowed and doesn't disturb the page.
    void remindOfWorkshops({ liveEvent: answer.data.eventDetail }).catch(() => undefined);
  };
  useReloadOnFocus(() => {
    setIsFromAction('');
    void load(hasLoaded.current ? 'yes' : 'no');
  });

  const refresh = () => {
    setRefreshing(true);
    later(2000, () => load('no'));
  };
  // An effect event sees the latest render, so the subscriptions below can be made once. Only a
  // new language brings the loader up; other changes reload quietly.
  const changed = useEffectEvent((inNewLanguage: boolean) => {
    if (inNewLanguage) setLoading(true);
    later(300, () => load('no'));
  });
  const expired = useEffectEvent(refresh);
  useEffect(() => {
    const stop = [
      EventBus.on(AppKeys.REFRESHDASH, ({ name }) =>
        changed(name === 'changelanguage' || name === 'change_language'),
      ),
      EventBus.on(AppKeys.live_indicator, ({ event }) => event === 'expired' && expired()),
    ];
    // Releases both subscriptions, or a page that is gone would go on loading at each event.
    return () => stop.forEach((release) => release());
  }, []);

  const retry = () => {
    setLoading(true);
    return load('no');
  };
  // Waits for the connection only when there is no user and no load under way.
  useReturnOnline(!user && !isLoading, retry);

  return { user, isLoading, isRefreshing, refresh, retry };
}
