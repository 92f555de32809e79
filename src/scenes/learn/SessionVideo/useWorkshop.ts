/*
 * Loads the workshop of a category and tells whether its session has ended. The answer is
 * flattened into one record with the defaults filled in, and the end is checked when a value
 * arrives and again through useForeground.
 */
import { useState } from 'react';

import { getWorkshopData } from '@/api';
import { byContent, useAnswer } from '@/core/useAnswer';
import type { WorkshopData } from '@/domain/records/workshopStream';
import { useForeground } from '@/lib/useForeground';

import { isOver } from './workshopRules';

export interface Workshop extends WorkshopData {
  default_count: number;
  clip: string;
  /** When the answer came. */
  joinedAt: number;
}

/** The workshop, and how it ended: by the clock, or because its stream has played to the end. */
export function useWorkshop(category = '') {
  const [ended, setEnded] = useState<'clock' | 'stream' | null>(null);
  // An end by the stream is final. An end by the clock is worked out anew at each check, so a
  // later answer with a later end time sets it back to null.
  const checkIfSessionEnded = (data?: Workshop) =>
    setEnded((last) => (last === 'stream' ? last : isOver(data, Date.now()) ? 'clock' : null));

  const { value, state, failure, retry } = useAnswer(
    async () => byContent(await getWorkshopData(category), ({ data }) => data),
    ({ data, default_count = 0, lirona_baby }): Workshop | undefined =>
      data && { ...data, default_count, clip: lirona_baby?.url ?? '', joinedAt: Date.now() },
    { about: category, onValue: checkIfSessionEnded },
  );
  const workshop = value ?? undefined;
  useForeground(() => checkIfSessionEnded(workshop));

  return {
    workshop,
    failure: state === 'failed' ? failure?.message : undefined,
    load: () => void retry(),
    ended,
    streamEnded: () => setEnded('stream'),
  };
}
