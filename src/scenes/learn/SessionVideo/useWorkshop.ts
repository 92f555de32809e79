import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { getWorkshopData } from '@/api';
import type { WorkshopData } from '@/domain/records/workshopStream';

import { isOver } from './workshopRules';

export interface Workshop extends WorkshopData {
  default_count: number;
  clip: string;
  /** When the answer came. */
  joinedAt: number;
}

/** The workshop, and how it ended: by the clock, or because its stream has played to the end. */
export function useWorkshop(category = '') {
  const [workshop, setWorkshop] = useState<Workshop>();
  const [failure, setFailure] = useState<string>();
  const [ended, setEnded] = useState<'clock' | 'stream' | null>(null);

  const checkIfSessionEnded = (data = workshop) =>
    setEnded((last) => (last === 'stream' ? last : isOver(data, Date.now()) ? 'clock' : null));

  const answered = useEffectEvent((answer: Awaited<ReturnType<typeof getWorkshopData>>) => {
    if (!answer.data) return setFailure(answer.message || 'Playback error');
    const { data, default_count = 0, lirona_baby } = answer;
    const known = { ...data, default_count, clip: lirona_baby?.url ?? '', joinedAt: Date.now() };
    setWorkshop(known);
    checkIfSessionEnded(known);
  });
  const [tries, setTries] = useState(0);
  const load = () => {
    setFailure(undefined);
    setTries(tries + 1);
  };
  useEffect(() => void getWorkshopData(category).then((answer) => answered(answer)), [category, tries]);

  const returned = useEffectEvent(() => checkIfSessionEnded());
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (now) => now === 'active' && returned());
    return () => subscription.remove();
  }, []);

  return { workshop, failure, load, ended, streamEnded: () => setEnded('stream') };
}
