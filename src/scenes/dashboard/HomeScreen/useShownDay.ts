import { useState } from 'react';

import type { HomeUser } from './homeUser';

/** The day whose activities the page shows: her own until she picks another, and again with the next answer. */
export function useShownDay(user: HomeUser | null) {
  const [pick, setPick] = useState<{ user: HomeUser | null; day: number }>();
  const shownDay = pick?.user === user ? pick?.day : user?.day;
  return { shownDay: shownDay ?? 0, showDay: (day: number) => setPick({ user, day }) };
}
