import { lazy, Suspense } from 'react';

import { useGlobal } from '../globalState';
import { patiently } from '../navigation/lazyScreen';

const HabitFlow = lazy(() => patiently(() => import('@/components/activity/HabitFlow')));

/** The app's one place for a planner's questions about her habit, wherever she has tapped it. */
export function HabitHost() {
  const request = useGlobal('habitRequest');
  return (
    request && (
      <Suspense fallback={null}>
        <HabitFlow request={request} />
      </Suspense>
    )
  );
}
