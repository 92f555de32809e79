import { endpoints, type EndpointName } from '@/api/endpoints';

import { member, ok, type Handler } from '../call';
import { accountRoutes } from './account';
import { signInRoutes } from './signIn';

const rest = Object.fromEntries(Object.keys(endpoints).map((name) => [name, member(() => ok([]))])) as Record<
  EndpointName,
  Handler
>;

/** An answer for every address that the app calls. */
export const routes: Record<EndpointName, Handler> = { ...rest, ...signInRoutes, ...accountRoutes };
