import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { goToDashboardDrawer } from '@/core/navigation/navHelpers';

const shownFor = 2000;

/**
 * Congratulates when the last activity of the day is done while she looks on, then leaves the screen. Where the day was
 * complete before, it takes a call of `congratulate`.
 */
export function useCongratulation({ done, total }: { done: number; total: number }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isComplete = total > 0 && done >= total;
  const isOpen = total > 0 && done < total;
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [shown, setShown] = useState<{ leaves: 'ifPossible' | 'always' } | null>(null);

  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    if (isComplete && isFocused) setShown({ leaves: 'ifPossible' });
  }

  const leave = useEffectEvent((leaves: 'ifPossible' | 'always') => {
    setShown(null);
    // She may have gone on to another page.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else if (leaves === 'always') goToDashboardDrawer(navigation);
  });
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => leave(shown.leaves), shownFor);
    return () => clearTimeout(timer);
  }, [shown]);

  return { isComplete, isShown: !!shown, congratulate: () => setShown({ leaves: 'always' }) };
}
