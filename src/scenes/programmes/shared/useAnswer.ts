/*
 * Puts off a screen's first question by 300 ms, then checks the connection, reads the user's token
 * and asks. Without a connection or a token nothing is asked, and the screen counts as failed. The
 * same request serves the opening, the return of the connection and the load handed to the screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { readUser } from '@/core/session/user';
import type { Answer } from '@/domain/records/envelope';
import { useReturnOnline } from '@/lib/useReturnOnline';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

/** The screen's own coming in goes first. */
const opening = 300;

/** What the server answers when a screen opens. After a failure it is asked anew once the connection returns. */
export function useAnswer<Result extends Answer>(ask: (token: string) => Promise<Result>) {
  type Success = Extract<Result, { status: number }>;
  const [answer, setAnswer] = useState<Success | null>(null);
  const [isLoading, setLoading] = useState(true);

  const request = async () => {
    const online = isOnline(await currentConnectivity());
    if (!online) fireSnackbar(NO_INTERNET, AppColors.red_color);
    const token = (await readUser())?.token;
    // A rejected call becomes null, so it ends like a missing token: loading stops and no message
    // is shown.
    const result = online && token ? await ask(token).catch(() => null) : null;
    setLoading(false);
    if (result?.status === 200) setAnswer(result as Success);
    else if (result && result.status === undefined) setTimeout(() => fireSnackbar(result.message), 200);
  };

  const load = () => {
    setLoading(true);
    void request();
  };

  const start = useEffectEvent(() => void request());
  useEffect(() => {
    const timer = setTimeout(() => start(), opening);
    return () => clearTimeout(timer);
  }, []);
  // An answer once received is kept, so a later load that fails does not turn this true.
  const hasFailed = !answer && !isLoading;
  useReturnOnline(hasFailed, load);

  return { answer, isLoading, hasFailed, load };
}
