import { useState } from 'react';

import { fruitsImageAPi } from '@/api';
import { getGlobal, useGlobal } from '@/core/globalState';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';

import type { HomeUser } from '../shared/homeUser';

/** What there is to tell about the shown day. It is fetched at each opening, and closes when the day loads anew. */
export function useIntro({ info }: HomeUser, day: number) {
  // The day loads anew with each answer about her and each activity that she has done.
  const answers = useGlobal('homeAnswers');
  const completion = useGlobal('loadActivityModuleFromDetail');
  const [opened, setOpened] = useState<{ answers: number; completion: unknown } | null>(null);
  const { value, isAsking, retry } = useAnswer(
    (token) => fruitsImageAPi(info.user_key, day, token),
    ({ data }) => data && (data[0] ?? null),
    { isWanted: false, about: day, say: itsMessage },
  );
  const open = async () => {
    if (!(await retry())) return;
    setOpened({
      answers: getGlobal('homeAnswers'),
      completion: getGlobal('loadActivityModuleFromDetail'),
    });
  };

  return {
    /** Null while the card is closed. */
    item: opened?.answers === answers && opened.completion === completion ? value : null,
    isLoaded: value !== null,
    isAsking,
    open: () => void open(),
    close: () => void whenOnline(() => setOpened(null)),
  };
}

export type Intro = ReturnType<typeof useIntro>;
