/*
 * Asks for activity counts over a span of days and serves them as two sets, one for the current
 * day and one overall. Both go through ask and are sifted by figuresOf. A span chosen through
 * filter is kept apart in state and laid over the overall set, so today's figures do not change
 * with it.
 */
import { useState } from 'react';

import { plannerActivityReport, pregnantActivityReport } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { expire } from '@/core/session/session';
import { request, useAnswer, type Loaded } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import type { ActivityReport } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';

import type { ReportDays } from './filter';

export type Figures = Pick<Loaded<ActivityReport>, 'state' | 'value' | 'failure' | 'retry'>;

/**
 * Unless both counts are there, the whole report is dropped. The test is against undefined, so a
 * count of 0 still passes.
 */
const figuresOf = ({ data }: { data?: ActivityReport }) =>
  data?.totalActivityCount === undefined || data.userTotalDoneActivityCount === undefined ? undefined : data;

/** What she has done today, and in the days chosen: at first all since she joined. */
export function useReport(user_key: Num | undefined, isPregnant: boolean, { entry, current }: ReportDays) {
  const ask = (from: Num, to: Num) => async (token: Token) => {
    const answer = await (isPregnant ? pregnantActivityReport : plannerActivityReport)(
      user_key,
      from,
      to,
      token,
    );
    // Not awaited: the answer goes on to the caller while the session is being expired.
    if (answer.status === 302) void expire(token);
    return answer;
  };
  const today: Figures = useAnswer(ask(current, current), figuresOf, { opening: 500, about: current });
  const soFar = useAnswer(ask(entry, current), figuresOf, { opening: 500, about: current });
  const [filtered, setFiltered] = useState<ActivityReport>();
  const { busy, press } = usePress();

  /** Tells whether the days that she chose are shown now. */
  const filter = (from: string, to: string) =>
    press(async () => {
      const outcome = await request(ask(from, to), figuresOf);
      if (outcome.failure) fireSnackbar(outcome.failure.message);
      else if (outcome.value) setFiltered(outcome.value);
      return !outcome.failure;
    });

  // Chosen figures count as ready even while soFar is loading or has failed. A failed filter sets
  // nothing, so the figures shown before it stay.
  const overall: Figures = filtered ? { ...soFar, state: 'ready', value: filtered } : soFar;
  return { today, overall, isLoadingFilter: busy, filter };
}
