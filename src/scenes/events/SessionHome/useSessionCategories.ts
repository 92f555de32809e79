import { useEffect, useEffectEvent, useState } from 'react';

import { sessionCategoryAPI } from '@/api';
import { EventBus } from '@/core/events';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import { useLater } from '@/lib/useLater';

/** The categories of recorded sessions, anew at each visit and in a new language; a failed load leaves them. */
export function useSessionCategories() {
  const categories = useAnswer(sessionCategoryAPI, ({ data }) => data, {
    opening: 800,
    onFocus: 300,
    say: whenOffline,
  });
  const [isChangingLanguage, setChangingLanguage] = useState(false);
  const later = useLater();

  const inNewLanguage = useEffectEvent(() => {
    setChangingLanguage(true);
    // The server has to know the new language first.
    later(800, () => categories.retry().then(() => setChangingLanguage(false)));
  });
  useEffect(() => EventBus.on(AppKeys.userlang_schema, () => inNewLanguage()), []);

  return { ...categories, isChangingLanguage };
}
