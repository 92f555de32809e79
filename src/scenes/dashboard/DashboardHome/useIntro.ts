import { useState } from 'react';

import { fruitsImageAPi } from '@/api';
import { useGlobal } from '@/core/globalState';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { useDayList } from '@/features/activities/dayList';

import type { HomeUser } from '../shared/homeUser';

/** What there is to tell about the shown day. It is fetched at each opening, and closes when the day loads anew. */
export function useIntro({ info }: HomeUser, day: number) {
  const { answer: list } = useDayList(day);
  const answers = useGlobal('homeAnswers');
  const [opened, setOpened] = useState<{ list: unknown; answers: number } | null>(null);
  const { value, isAsking, retry } = useAnswer(
    (token) => fruitsImageAPi(info.user_key, day, token),
    ({ data }) => data && (data[0] ?? null),
    { isWanted: false, about: day, say: itsMessage, onValue: () => setOpened({ list, answers }) },
  );

  return {
    /** Null while the card is closed. */
    item: opened?.list === list && opened.answers === answers ? value : null,
    isLoaded: value !== null,
    isAsking,
    open: () => void retry(),
    close: () => void whenOnline(() => setOpened(null)),
  };
}

export type Intro = ReturnType<typeof useIntro>;
