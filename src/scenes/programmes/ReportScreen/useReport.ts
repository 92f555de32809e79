import { useEffect, useEffectEvent, useState } from 'react';

import { plannerActivityReport, pregnantActivityReport } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { endSession } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import type { ActivityReport } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { useReturnOnline } from '@/lib/useReturnOnline';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

import type { ReportDays } from './filter';

/** What she has done today, and in the days chosen: at first all since she joined. */
export function useReport(user_key: Num | undefined, isPregnant: boolean, { entry, current }: ReportDays) {
  const [today, setToday] = useState<ActivityReport | null>(null);
  const [overall, setOverall] = useState<ActivityReport | null>(null);
  const [isLoading, setLoading] = useState(true);
  const [isLoadingFilter, setLoadingFilter] = useState(false);

  async function ask(from: Num, to: Num): Promise<ActivityReport | null> {
    const token = (await readUser())?.token ?? '';
    const call = isPregnant ? pregnantActivityReport : plannerActivityReport;
    const answer = await call(user_key, from, to, token);
    if (answer.status === 302) void endSession('expired');
    return answer.status === 200 ? (answer.data ?? null) : null;
  }
  const online = async () => {
    const isThere = isOnline(await currentConnectivity());
    if (!isThere) fireSnackbar(NO_INTERNET, AppColors.red_color);
    return isThere;
  };

  const load = async () => {
    if (await online()) {
      void ask(current, current).then(setToday);
      setOverall(await ask(entry, current));
    }
    setLoading(false);
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => {
    const timer = setTimeout(() => start(), 500);
    return () => clearTimeout(timer);
  }, []);
  useReturnOnline(!isLoading && !overall, () => void load());

  /** Tells whether the days that she chose are shown now. */
  async function filter(from: string, to: string) {
    if (isLoadingFilter || !(await online())) return false;
    setLoadingFilter(true);
    const report = await ask(from, to);
    setLoadingFilter(false);
    if (report) setOverall(report);
    return !!report;
  }

  return { today, overall, isLoading, isLoadingFilter, filter };
}
