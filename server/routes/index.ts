import type { EndpointName } from '@/api/endpoints';

import type { Handler } from '../call';
import { accountRoutes } from './account';
import { classRoutes } from './classes';
import { communityRoutes } from './community';
import { contentRoutes } from './content';
import { dayRoutes } from './day';
import { diaryRoutes } from './diary';
import { foodRoutes } from './food';
import { habitRoutes } from './habits';
import { healthHubRoutes } from './healthHub';
import { partnerRoutes } from './partner';
import { signInRoutes } from './signIn';
import { stepRoutes } from './steps';
import { supportRoutes } from './support';
import { waterRoutes } from './water';
import { workshopStreamRoutes } from './workshopStream';

/** An answer for every address that the app calls. */
export const routes: Record<EndpointName, Handler> = {
  ...signInRoutes,
  ...accountRoutes,
  ...partnerRoutes,
  ...dayRoutes,
  ...contentRoutes,
  ...foodRoutes,
  ...diaryRoutes,
  ...habitRoutes,
  ...classRoutes,
  ...supportRoutes,
  ...waterRoutes,
  ...stepRoutes,
  ...healthHubRoutes,
  ...communityRoutes,
  ...workshopStreamRoutes,
};
