/*
 * Loads her details and guest state and keeps both current. The first request asks for a fresh
 * answer; once a value has come, later ones may use the remembered answer until reload forbids it
 * again. Her details are read from global state, not from the answer itself.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { EventBus } from '@/core/events';
import { setIsCoursePdfAction, useGlobal } from '@/core/globalState';
import { askUserInfo } from '@/core/session/session';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import { isGuest } from '@/domain/userInfo';
import { kept } from '@/lib/kept';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

/** Who she is and which programmes she follows; asked for anew whenever she comes back to the tab. */
export function useProgrammes() {
  const info = useGlobal('userInfo');
  // She counts as a guest until the stored login flag has been read, so the dashboard button does
  // not appear too early.
  const [isGuestUser, setGuestUser] = useState(true);
  /** Whether the answer of a moment ago will do. */
  const memory = useRef<'yes' | 'no'>('no');

  useReloadOnFocus(() => void kept(AppKeys.ISLOG).then((islog) => setGuestUser(isGuest(islog))));
  const asked = useAnswer(
    () => askUserInfo({ memory: memory.current, endsOn: [302, 401] }),
    ({ data }) => data,
    {
      onFocus: true,
      say: whenOffline,
      onValue: ({ shareCourcePdf }) => {
        memory.current = 'yes';
        const coursePdfUrl = shareCourcePdf?.dodador?.pdf_url;
        if (coursePdfUrl) setIsCoursePdfAction({ coursePdfUrl });
      },
    },
  );
  // The flag must be reset before the retry, since the request reads it when it starts.
  const reload = () => {
    memory.current = 'no';
    void asked.retry();
  };

  // Lets the subscription, made once, call the newest reload. What EventBus.on returns serves as
  // the effect's cleanup.
  const handleUserLangData = useEffectEvent(reload);
  useEffect(() => EventBus.on(AppKeys.userlang_schema, () => handleUserLangData()), []);

  return { info, isGuestUser, asked, reload };
}
