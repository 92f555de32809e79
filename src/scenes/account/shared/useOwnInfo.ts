import { useEffect, useEffectEvent, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { loadUserInfo } from '@/core/session/session';
import type { UserInfo } from '@/domain/records/user';
import { useLater } from '@/lib/useLater';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

const settling = 500;

/** The user information as the server has it now, asked for once; empty where it can't be had. */
export function useOwnInfo(endsOn: number[] = []) {
  const [info, setInfo] = useState<UserInfo>({});
  const [isLoading, setLoading] = useState(true);
  const later = useLater();

  const load = useEffectEvent(async () => {
    const answer = await loadUserInfo({ memory: 'no', endsOn });
    if (answer === 'ended') return;
    if (answer === 'offline') fireSnackbar(NO_INTERNET, AppColors.red_color);
    else if (answer.status === 200) {
      setInfo(answer.data ?? {});
      return later(settling, () => setLoading(false));
    }
    setLoading(false);
  });
  useEffect(() => later(settling, () => load()), [later]);

  return { info, isLoading };
}
