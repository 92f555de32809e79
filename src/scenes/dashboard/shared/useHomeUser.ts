import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { EventBus } from '@/core/events';
import { getGlobal, setAllRequiredResponseMain, setIsCoursePdfAction, useGlobal } from '@/core/globalState';
import { loadUserInfo, messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { localDay } from '@/domain/day';
import { wholeNumber } from '@/domain/records/values';
import { isCourseOver, isGuest } from '@/domain/userInfo';
import { workshopLanguage } from '@/features/workshops/workshopLanguage';
import { keep, kept } from '@/lib/kept';
import { keepLanguage } from '@/lib/language';
import { useLater } from '@/lib/useLater';
import { useNow } from '@/lib/useNow';
import { useReturnOnline } from '@/lib/useReturnOnline';
import { timeZone } from '@/platform/device';
import { NO_INTERNET, SOMETHING_WENT_WRONG } from '@/texts/messages';

import { homeUser, type HomeUser } from './homeUser';

/** How a home screen loads her; the times are milliseconds. */
export interface HomeLoads {
  /** Before the first request. */
  opening: number;
  /** The busy overlay stays this long after an answer. */
  settling: number;
  /** When she pulls the page down. */
  pull: { after: number; overlay: boolean };
  /** The request names the language of her workshops. */
  withWorkshops: boolean;
  /** While the page stands, every load that fails is told; otherwise only one that she has pulled for. */
  tellsFailures: boolean;
}

/** Hands what the other screens of the dashboard use to them. */
function share({ info, language }: HomeUser) {
  // Her record as it is shared already: its workshops are those in her language.
  setAllRequiredResponseMain(getGlobal('userInfo') ?? info);
  const coursePdfUrl = info.shareCourcePdf?.dodador?.pdf_url;
  if (coursePdfUrl) setIsCoursePdfAction({ coursePdfUrl });
  void keep(SharedKeys.info_for_pnbook, `${info.user_type ?? ''},${info.user_lang ?? ''}`);
  void keepLanguage(language);
  EventBus.emit(AppKeys.SELECTEDLANGUAGE, { name: language });
}

/** A guest of whom the server knows nothing: the phone has only her first choices. */
async function strangerOf(islog: string): Promise<HomeUser | null> {
  if (!isGuest(islog) || (await readUser())) return null;
  const [user_type, user_lang] = await Promise.all(
    [AppKeys.selected_pregnancy_status, AppKeys.SELECTED_LANGUAGE].map(kept),
  );
  return homeUser({ user_type, user_lang }, true);
}

/** An answer holds for one day, and for the time zone in which its hours were told. */
const dayAndZone = () => `${localDay(new Date())} ${timeZone()}`;

/** Loads the user information: on opening, on another day, after changes made elsewhere, and when she pulls the page down. */
export function useHomeUser({ opening, settling, pull, withWorkshops, tellsFailures }: HomeLoads) {
  const [answered, setAnswered] = useState<HomeUser | null>(null);
  const [stranger, setStranger] = useState<HomeUser | null>(null);
  const [failure, setFailure] = useState('');
  const [isLoading, setLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const newest = useGlobal('userInfo');
  const toldFor = useRef('');
  const asking = useRef(0);
  const now = useNow(60_000);
  const later = useLater();

  async function load(overlay: boolean, tells = tellsFailures && answered !== null) {
    if (overlay) setLoading(true);
    const present = dayAndZone();
    asking.current += 1;
    const islog = await kept(AppKeys.ISLOG);
    const suffix = withWorkshops ? `?eventLang=${await workshopLanguage()}` : undefined;
    const answer = await loadUserInfo({ memory: 'no', endsOn: [302, 401], zone: timeZone(), suffix });
    asking.current -= 1;
    setRefreshing(false);
    if (answer === 'ended') return;
    if (answer !== 'offline' && answer.status === 200 && answer.data) {
      const next = homeUser(answer.data, isGuest(islog));
      setFailure('');
      toldFor.current = `${present} ${next.day}`;
      setAnswered(next);
      share(next);
      return later(isCourseOver(next.info) ? 0 : settling, () => setLoading(false));
    }
    // A "Success" without its data is none.
    const message =
      answer === 'offline' ? NO_INTERNET : answer.status === 200 ? SOMETHING_WENT_WRONG : messageOf(answer);
    setStranger(await strangerOf(islog));
    setFailure(message);
    setLoading(false);
    if (tells) fireSnackbar(message);
  }

  const start = useEffectEvent((milliseconds: number, overlay: boolean) =>
    later(milliseconds, () => load(overlay)),
  );
  useEffect(() => {
    start(opening, true);
    return EventBus.on(AppKeys.REFRESHDASH, ({ name }) => start(300, name !== 'refresh_Dash_baby'));
  }, [opening]);

  /** Quietly, as nobody has asked for it. */
  const renew = useEffectEvent(() => {
    if (asking.current > 0 || !toldFor.current || !newest) return;
    if (toldFor.current !== `${dayAndZone()} ${wholeNumber(newest.current_day)}`) void load(false, false);
  });
  useEffect(() => renew(), [now, newest?.current_day]);

  const reload = () => void load(true);
  const hasFailed = !answered && !stranger && failure !== '';
  useReturnOnline(hasFailed, reload);

  return {
    /** As this screen's own last request told her: what follows from an answer follows from this one. */
    answered,
    /** As she was last told, whoever asked: what the page shows. */
    user: answered && newest ? homeUser(newest, answered.isGuest) : answered,
    stranger,
    /** Why there is no page; "" while there is one, or one is on its way. */
    failure: hasFailed && !isLoading ? failure : '',
    isLoading,
    isRefreshing,
    /** Asks anew, under the busy overlay. */
    reload,
    refresh() {
      setRefreshing(true);
      later(pull.after, () => load(pull.overlay, true));
    },
  };
}
