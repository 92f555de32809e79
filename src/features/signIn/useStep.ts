import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import { AppColors } from '@/theme';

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

/** One step of signing in after a press. Gives what the step gave, or tells her why it was refused and gives nothing. */
export function useStep() {
  const { busy, press } = usePress();

  const run = <Result>(step: () => Promise<Result>) =>
    press(async () => {
      const result = await step().catch(() => refusal({}));
      if (!isRefused(result)) return result as Exclude<Result, Refused>;
      setTimeout(() => fireSnackbar(result.refused, AppColors.red_color), 100);
      return undefined;
    });

  return { busy, run };
}
