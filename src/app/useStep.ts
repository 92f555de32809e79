import { useRef, useState } from 'react';

import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { AppColors } from '@/theme';

import { messageOf } from './session';
import { fireSnackbar } from './snackbar';
import { NO_INTERNET } from './texts/messages';

/** Why a step led nowhere, in words for her. */
export interface Refused {
  refused: string;
  /** Missing when the server could not be asked. */
  status?: number;
}

export const refusal = (answer: { message?: string; status?: number }): Refused => ({
  refused: messageOf(answer),
  status: answer.status,
});

export const isRefused = (result: unknown): result is Refused =>
  typeof result === 'object' && result !== null && 'refused' in result;

/**
 * One step of signing in after a press: not offline, not twice at once, under the busy overlay. Gives what the step
 * gave, or tells her why it was refused and gives nothing.
 */
export function useStep() {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);

  async function run<Result>(step: () => Promise<Result>): Promise<Exclude<Result, Refused> | undefined> {
    if (running.current) return undefined;
    running.current = true;
    try {
      if (!isOnline(await currentConnectivity())) {
        fireSnackbar(NO_INTERNET);
        return undefined;
      }
      setBusy(true);
      const result = await step().catch(() => refusal({}));
      if (!isRefused(result)) return result as Exclude<Result, Refused>;
      setTimeout(() => fireSnackbar(result.refused, AppColors.red_color), 100);
      return undefined;
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  return { busy, run };
}
