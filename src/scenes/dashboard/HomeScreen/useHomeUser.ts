import { useEffect, useEffectEvent, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { EventBus } from '@/core/events';
import { setAllRequiredResponseMain, setIsCoursePdfAction } from '@/core/globalState';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { filled, isCourseOver, isGuest } from '@/domain/userInfo';
import { keepLanguage } from '@/lib/language';
import { useLater } from '@/lib/useLater';
import { isOnline, onConnectivity } from '@/platform/connectivity';
import { timeZone } from '@/platform/device';
import { LocalStore } from '@/platform/stores';

import { homeUser, type HomeUser } from './homeUser';
import { workshopLanguage } from './workshopLanguage';

interface Load {
  /** Hides the page under the busy overlay until the answer is applied. */
  overlay: boolean;
}

const read = (key: string) => LocalStore.get(key).catch(() => '');
/** The page appears this long after the answer. */
const settling = 600;

/** Hands what the other screens of the dashboard use to them. */
function share({ info, language }: HomeUser) {
  setAllRequiredResponseMain(info);
  const coursePdfUrl = filled(filled(info.shareCourcePdf)?.dodador)?.pdf_url;
  if (coursePdfUrl) setIsCoursePdfAction({ coursePdfUrl });
  void LocalStore.set(SharedKeys.info_for_pnbook, `${info.user_type ?? ''},${info.user_lang ?? ''}`).catch(
    () => undefined,
  );
  void keepLanguage(language);
  EventBus.emit(AppKeys.SELECTEDLANGUAGE, { name: language });
}

/** Loads the user information: on opening, after changes made elsewhere, and when she pulls the page down. */
export function useHomeUser() {
  const [user, setUser] = useState<HomeUser | null>(null);
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const [waitsForConnection, setWaiting] = useState(false);
  const later = useLater();

  async function load({ overlay }: Load) {
    if (overlay) setLoading(true);
    const islog = await read(AppKeys.ISLOG);
    const suffix = `?eventLang=${await workshopLanguage()}`;
    const answer = await loadUserInfo({ memory: 'no', endsOn: [302, 401], zone: timeZone(), suffix });
    setRefreshing(false);
    if (answer === 'ended') return;
    if (answer === 'offline' || answer.status !== 200 || !answer.data) {
      setLoading(false);
      // The first load has nothing to fall back on: it says what is wrong and is repeated with the connection.
      if (!user) setWaiting(true);
      if (!user && answer !== 'offline') fireSnackbar(messageOf(answer));
      return;
    }
    const next = homeUser(answer.data, isGuest(islog));
    setWaiting(false);
    setUser(next);
    share(next);
    later(isCourseOver(next.info) ? 0 : settling, () => setLoading(false));
  }
  const start = useEffectEvent((milliseconds: number, options: Load) =>
    later(milliseconds, () => load(options)),
  );

  useEffect(() => {
    start(700, { overlay: true });
    return EventBus.on(AppKeys.REFRESHDASH, ({ name }: { name?: string }) =>
      start(300, { overlay: name !== 'refresh_Dash_baby' }),
    );
  }, []);

  useEffect(() => {
    if (!waitsForConnection) return;
    let wasOnline = true;
    return onConnectivity((now) => {
      const online = isOnline(now);
      if (online && !wasOnline) start(0, { overlay: true });
      wasOnline = online;
    });
  }, [waitsForConnection]);

  const refresh = () => {
    setRefreshing(true);
    later(1500, () => load({ overlay: false }));
  };

  return { user, isLoading, isRefreshing, refresh, reload: load };
}
