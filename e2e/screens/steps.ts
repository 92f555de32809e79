import type { NavigationContainerRef } from '@react-navigation/native';

import type { DashboardRoute, Routes, Told } from '@/core/navigation/routes';
import type { Token } from '@/domain/records/token';
import type { UserContextParams, UserInfo } from '@/domain/records/user';

import type { serverControl } from '../../server/testClient';

export type Server = ReturnType<typeof serverControl>;

/** A whole text or spoken label, or a pattern for one. */
export type Words = string | RegExp;

export const patternOf = (words: Words) =>
  typeof words === 'string' ? new RegExp(`^${words.replace(/[^\w ]/g, '\\$&')}$`) : words;

/** Her hands and eyes, in a browser or on the phone. Each waits for what it needs. */
export interface Driver {
  /** Starts the app on a phone that holds these values. */
  start(stored: Record<string, string>): Promise<void>;
  /** Presses the first control that is called so or shows these words. What is unfolded already stays so. */
  press(words: Words): Promise<void>;
  type(field: Words, text: string): Promise<void>;
  sees(words: Words): Promise<void>;
  /** Waits until a check no longer fails. */
  until(check: () => Promise<void>): Promise<void>;
  /** Runs inside the app, so `work` can use nothing but what it is given. */
  navigate<Given, Result>(
    work: (navigation: NavigationContainerRef<Routes>, given: Given) => Result,
    given: Given,
  ): Promise<Result>;
}

/** A signed-in user, as screens are told of her. */
export type Her = UserContextParams & { info: UserInfo; token?: Token };

export interface Visit {
  app: Driver;
  server: Server;
  her: Her;
}

/** Words stand for a press on them. */
export type Step = Words | ((visit: Visit) => Promise<void>);

export const type =
  (field: Words, text: string | ((server: Server) => Promise<string>)): Step =>
  async ({ app, server }) =>
    app.type(field, typeof text === 'string' ? text : await text(server));

/** For a screen to which no press leads: opens a route of the root by its name. */
export const openFlow =
  <Name extends keyof Routes>(name: Name, paramsFor?: (her: Her) => Routes[Name]): Step =>
  ({ app, her }) =>
    app.navigate((navigation, payload) => navigation.dispatch({ type: 'NAVIGATE', payload }), {
      name,
      params: paramsFor?.(her),
    });

/** The same for a screen of the dashboard. */
export const open = <Name extends DashboardRoute>(screen: Name, paramsFor?: (her: Her) => Told<Name>[0]) =>
  openFlow(
    'DashboardNavigatorNew',
    (her) => ({ screen, params: paramsFor?.(her) }) as Routes['DashboardNavigatorNew'],
  );
