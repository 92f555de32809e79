import { askUserInfo } from '@/core/session/session';
import { itsMessage, useAnswer } from '@/core/useAnswer';

/** What troubles many women in her programme, in her language. */
export const useDailyProblems = (language?: string, programme?: string) =>
  useAnswer(
    () => askUserInfo({ memory: 'no', endsOn: [] }),
    ({ data }) => data && (data.dailyProblem ?? []),
    { about: `${language} ${programme}`, say: itsMessage },
  );
