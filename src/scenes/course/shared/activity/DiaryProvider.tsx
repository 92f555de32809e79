/*
 * Shares with the screen below it whether the activity is answered and a way to open the diary.
 * The answer isn't state of its own but is read from the loaded content, so setting it rewrites
 * that content. It needs an ActivityProvider above it for the launch parameters.
 */
import { createContext, use, useState, type PropsWithChildren } from 'react';

import type { Loaded } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import type { WithDiary } from '@/domain/records/content';

import { useActivity } from './ActivityProvider';
import { DiaryModal } from './DiaryModal';

interface Diary {
  /** She has written about the day that the screen shows. */
  isAnswered: boolean;
  setAnswered(isAnswered: boolean): void;
  openDiary(): void;
}

const DiaryContext = createContext<Diary | null>(null);

export function useDiary(): Diary {
  const diary = use(DiaryContext);
  if (!diary) throw new Error('useDiary needs a DiaryProvider above it');
  return diary;
}

/** Holds whether she has answered the activity, and her diary, for the activities that invite her to write. */
export function DiaryProvider({
  content,
  children,
}: PropsWithChildren<{ content: Pick<Loaded<WithDiary>, 'value' | 'change'> }>) {
  const { launch } = useActivity();
  // Only the length of `diaryDetails` counts here, so one empty record stands for "has written".
  const setAnswered = (isAnswered: boolean) =>
    content.change((known) => ({ ...known, diaryDetails: isAnswered ? [{}] : [] }));
  const [isOpen, setOpen] = useState(false);

  const diary: Diary = {
    isAnswered: !!content.value?.diaryDetails?.length,
    setAnswered,
    openDiary: () => void whenOnline(() => setOpen(true)),
  };
  const removed = (day: number) => {
    setOpen(false);
    // An entry of another day leaves today's answer untouched.
    if (day === Number(launch.current_day)) setAnswered(false);
  };

  return (
    <DiaryContext value={diary}>
      {children}
      {isOpen && <DiaryModal launch={launch} onClose={() => setOpen(false)} onRemoved={removed} />}
    </DiaryContext>
  );
}
