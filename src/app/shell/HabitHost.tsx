import { lazy, Suspense } from 'react';

import { useGlobal } from '@/core/globalState';

import { patiently } from '../navigation/lazyScreen';

const HabitFlow = lazy(() => patiently(() => import('@/features/activities/HabitFlow')));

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
