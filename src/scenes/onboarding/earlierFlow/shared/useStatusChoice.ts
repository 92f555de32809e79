import { useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { localDay, type Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { LMP_MISSING, type PickedLmp } from '@/features/programme/LmpSheet';
import { getString } from '@/texts/earlierOnboarding';

export interface Answers {
  user_type: Status;
  /** A planner's is today. */
  lmp_date: Day;
}

/** Her answers once they are complete; else she is told what is missing. */
export function completeAnswers(language: Language, status: Status | null, lmp: Day): Answers | null {
  if (status === 'planner') return { user_type: status, lmp_date: localDay(new Date()) };
  if (status && lmp) return { user_type: status, lmp_date: lmp };
  fireSnackbar(status ? LMP_MISSING : getString(language, 'toast_val_msg'));
  return null;
}

interface Options {
  /** Counts until she taps a card. */
  preset?: string;
  onStatus?(status: Status): unknown;
  /** A card or the calendar has changed her LMP: to today for a planner, to "" while it is still to be picked. */
  onLmp?(lmp: Day): unknown;
}

/** Pregnant or planning, and the LMP: first picked on the calendar, then confirmed. */
export function useStatusChoice({ preset, onStatus, onLmp }: Options) {
  const [tapped, setTapped] = useState<Status | null>(null);
  const [picked, setPicked] = useState<PickedLmp | null>(null);
  const [lmp, setLmp] = useState<Day>('');
  const status: Status | null = tapped ?? (preset === 'pregnant' || preset === 'planner' ? preset : null);

  /** A refused day takes the confirmed one with it. */
  const pick = (day: PickedLmp | null) => {
    setPicked(day);
    if (!day) setLmp('');
  };

  const choose = (next: Status) => {
    setTapped(next);
    onStatus?.(next);
    if (next === 'pregnant' && picked) return;
    pick(null);
    onLmp?.(next === 'planner' ? localDay(new Date()) : '');
  };

  const confirm = (day: Day) => {
    setLmp(day);
    onLmp?.(day);
  };

  return { status, picked, lmp, choose, pick, confirm };
}

export type StatusChoice = ReturnType<typeof useStatusChoice>;
