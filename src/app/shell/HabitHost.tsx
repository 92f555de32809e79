import { useGlobal } from '@/core/globalState';

import { lazyComponent } from '../navigation/lazyScreen';

const HabitFlow = lazyComponent(() => import('@/features/activities/HabitFlow'));

/** The app's one place for a planner's questions about her habit, wherever she has tapped it. */
export function HabitHost() {
  const request = useGlobal('habitRequest');
  return request && <HabitFlow request={request} />;
}
