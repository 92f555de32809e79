/*
 * Handles a press on a tool once whenOnline lets it run: a guest is asked to sign in, a tool not
 * yet on this platform gives a message, and any other opens with the params it names.
 */
import { fireSnackbar } from '@/components/overlays/snackbar';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { askSignIn } from '@/core/session/guest';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { UserContextParams } from '@/domain/records/user';
import { osName } from '@/platform/device';

import type { Tool } from './tools';

export interface Opener {
  her: UserContextParams;
  /** The screen that offers it. */
  parentScreen: 'HomeScreen' | 'LandingScreen';
}

/** Opens a tool; a guest signs in first. */
export const pressTool = (tool: Tool, { her, parentScreen }: Opener) =>
  whenOnline(async () => {
    // Comes before the platform check, so a guest is asked to sign in even for a tool that her
    // phone cannot open yet.
    if (her.isGuestUser) {
      const intent = { parentScreen, screenName: 'SmartTools', item: tool, itemId: tool.id };
      return askSignIn({ isFromToolsAction: intent });
    }
    if (tool.notYetOn === osName) return fireSnackbar('Will be available soon.');
    // The token is read from the stored user at each press and replaces any that her details might
    // carry.
    const known = { ...her, token: (await readUser())?.token };
    // A tool lists only names, and the values are picked here: ['user_lang', 'token'] becomes an
    // object with those two fields. A tool without a list opens with undefined params.
    const params = tool.params?.map((name) => [name, known[name]]);
    openOverDashboard(tool.route, params && Object.fromEntries(params));
  });
