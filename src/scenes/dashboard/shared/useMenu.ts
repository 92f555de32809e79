import { useEffect } from 'react';

import { useGlobal } from '@/core/globalState';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { askSignIn } from '@/core/session/guest';
import { loadUserInfo } from '@/core/session/session';
import { useIsGuest } from '@/core/session/useIsGuest';
import { whenOnline } from '@/core/whenOnline';

import type { MenuDialog, MenuEntry } from './entries';

interface Options {
  /** She can see the menu. Each time she does, it asks for the user information anew. */
  isShown: boolean;
  /** Of a menu that lies over the screen. */
  close?(): void;
  show(dialog: MenuDialog): void;
}

/** What the menus know of her, and what a press on one of their entries does. */
export function useMenu({ isShown, close, show }: Options) {
  const info = useGlobal('userInfo') ?? {};
  const isGuestUser = useIsGuest();

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => void loadUserInfo({ memory: 'no', endsOn: [] }), 500);
    return () => clearTimeout(timer);
  }, [isShown]);

  const press = (entry: MenuEntry) => {
    if (isGuestUser && !entry.forGuests) return void askSignIn(entry.intent);
    const act = () => {
      if (!entry.staysOpen) close?.();
      entry.press?.({ info, open: openOverDashboard, show });
    };
    if (entry.alsoOffline) act();
    else void whenOnline(act);
  };

  return { info, isGuestUser, press };
}
