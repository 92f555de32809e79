import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { EventBus } from '@/core/events';
import { setIsCoursePdfAction, useGlobal } from '@/core/globalState';
import { loadUserInfo } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import { filled, isGuest } from '@/domain/userInfo';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { LocalStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

/** Who she is and which programmes she follows; asked for anew whenever she comes back to the tab. */
export function useProgrammes() {
  const info = useGlobal('userInfo');
  const [isGuestUser, setGuestUser] = useState(true);
  const [isLoading, setLoading] = useState(true);
  const isOpened = useRef(false);

  const _getLandingInfo = async (memory: 'yes' | 'no') => {
    setGuestUser(isGuest(await LocalStore.get(AppKeys.ISLOG).catch(() => '')));
    const answer = await loadUserInfo({ memory, endsOn: [302, 401] });
    setLoading(false);
    if (answer === 'offline') return fireSnackbar(NO_INTERNET, AppColors.red_color);
    if (answer === 'ended' || answer.status !== 200) return;
    const coursePdfUrl = filled(filled(answer.data?.shareCourcePdf)?.dodador)?.pdf_url;
    if (coursePdfUrl) setIsCoursePdfAction({ coursePdfUrl });
  };

  useReloadOnFocus(() => {
    void _getLandingInfo(isOpened.current ? 'yes' : 'no');
    isOpened.current = true;
  });

  const handleUserLangData = useEffectEvent(() => void _getLandingInfo('no'));
  useEffect(() => EventBus.on(AppKeys.userlang_schema, () => handleUserLangData()), []);

  return { info, isGuestUser, isLoading, reload: () => void _getLandingInfo('no') };
}
