/*
 * Reads the chosen language and its spoken texts through hooks, hands the texts down by context,
 * and sets the page's language again whenever the choice changes.
 */
import { useEffect, type ReactNode } from 'react';

import { recallLanguage, useLanguage } from '@/lib/language';
import { setPageLanguage } from '@/platform/pageLanguage';
import { SpokenContext } from '@/platform/spoken';
import { useSpoken } from '@/texts/spoken';

/** Tells the page and the widgets which language she reads. */
export function InHerLanguage({ children }: { children: ReactNode }) {
  const language = useLanguage();
  const spoken = useSpoken();
  // Runs once on mount; void drops the result, since an effect may return nothing but a cleanup.
  useEffect(() => void recallLanguage(), []);
  useEffect(() => setPageLanguage(language), [language]);
  return <SpokenContext value={spoken}>{children}</SpokenContext>;
}
