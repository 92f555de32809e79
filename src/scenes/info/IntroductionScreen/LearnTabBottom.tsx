import type { Navigation } from '@/core/navigation/routes';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';

import { Journeys } from './Journeys';

/** The introduction under the dashboard's own header. The route of this name shows the Learn tab, not this. */
export default function LearnTabBottom({ navigation }: { navigation: Navigation }) {
  return <Journeys header={<TopNavigationNew navigation={navigation} />} />;
}
