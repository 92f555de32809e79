import { useEffect, useEffectEvent } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { isGuest } from '@/domain/userInfo';
import { keep, kept } from '@/lib/kept';

import { getGlobal, noIntents, setGlobal, useGlobal, type GuestIntents } from '../globalState';
import { goToLoginscreen } from '../navigation/navHelpers';
import { navigationRef } from '../navigation/navigationRef';
import { whenOnline } from '../whenOnline';

type IntentSlot = keyof GuestIntents;

/** A sign-in ends at home, which goes on with these wherever they were tapped. */
const atHome = [
  'isFromActivityModuleAction',
  'isFromClassesAction',
  'isFromCommunityAction',
  'isFromProblemAction',
  'isFromToolsAction',
];

const opensByItself = (intents: Partial<GuestIntents> = {}) =>
  Object.entries(intents).some(
    ([slot, { parentScreen }]) => parentScreen === 'HomeScreen' || atHome.includes(slot),
  );

/** Keeps what a guest tapped in the place of anything older, without asking her to sign in. */
export const keepIntent = (intent: Partial<GuestIntents>) => setGlobal({ ...noIntents, ...intent });

/**
 * Asks a guest to sign in, and keeps what she tapped until then: `inviteToSignIn({ isFromToolsAction: { … } })`.
 * `about` "report": she wants to see the result of her quiz.
 */
export const inviteToSignIn = (
  intent?: Partial<GuestIntents>,
  about: 'account' | 'choice' | 'report' = opensByItself(intent) ? 'choice' : 'account',
) => setGlobal({ ...noIntents, ...intent, guestDialog: { open: true, about } });

/** The same for a tap that needs a connection, as nearly all do. */
export const askSignIn = (...invitation: Parameters<typeof inviteToSignIn>) =>
  whenOnline(() => inviteToSignIn(...invitation));

/** A guest leaves the dashboard to sign in. */
export async function openLogin() {
  await keep(AppKeys.purpose_screen, 'no');
  goToLoginscreen(navigationRef);
}

/**
 * Does once what a guest had tapped, when she has signed in and the screen is `ready` for it. With `screen`, only what
 * was tapped there.
 */
export function useIntentReplay<Slot extends IntentSlot>(
  slot: Slot,
  ready: boolean,
  replay: (intent: GuestIntents[Slot]) => unknown,
  screen?: string,
) {
  const intent = useGlobal(slot) as GuestIntents[Slot] | null;
  const run = useEffectEvent(replay);

  useEffect(() => {
    if (!ready || !intent || (screen && intent.parentScreen !== screen)) return;
    let isCurrent = true;
    void kept(AppKeys.ISLOG).then((islog) => {
      if (!isCurrent || isGuest(islog) || getGlobal(slot) !== intent) return;
      setGlobal({ [slot]: null });
      void run(intent);
    });
    return () => {
      isCurrent = false;
    };
  }, [slot, ready, intent, screen]);
}
