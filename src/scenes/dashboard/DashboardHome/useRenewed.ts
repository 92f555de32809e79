import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useLater } from '@/lib/useLater';

import type { HomeUser } from '../shared/homeUser';
import { useAfterAnswer } from '../shared/useAfterAnswer';

/** Loads so many milliseconds after each answer about her, and a moment after she has come back to the page. */
export function useRenewed(answered: HomeUser, milliseconds: number, load: () => unknown) {
  const navigation = useNavigation();
  const later = useLater();
  const returned = useEffectEvent(() => later(300, load));
  useAfterAnswer(answered, milliseconds, load, { alsoBehind: true });
  useEffect(() => navigation.addListener('focus', () => returned()), [navigation]);
}
