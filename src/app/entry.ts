/*
 * Installs the handlers the app needs from its first moment: errors, push messages, notification
 * presses and code loading. It returns without waiting for the asynchronous steps.
 */
import { LogBox } from 'react-native';

import { createChannels, entryChannels } from '@/core/channels';
import { followZone } from '@/platform/followZone';
import { onBackgroundPress, onForegroundPress } from '@/platform/notifications';
import { onPushMessage } from '@/platform/push';
import { quietly } from '@/platform/quietly';
import { catchErrors } from '@/platform/reporting';
import { loadSharedCodeOnDemand } from '@/platform/sharedCode';

import { LastNotification } from './lastNotification';
import { storePress, storeUnheard } from './start/storedPress';

/** What holds for the whole app, also when its script starts only to show a message. Runs before anything is drawn. */
export function prepareApp() {
  loadSharedCodeOnDemand();
  if (!__DEV__) silenceConsole();
  LogBox.ignoreAllLogs();
  catchErrors();
  onPushMessage(LastNotification.setNotification);
  void createChannels(entryChannels);
  onBackgroundPress(storePress);
  void quietly(() => onForegroundPress(storeUnheard));
  followZone();
}

function silenceConsole() {
  const nothing = () => undefined;
  // This overwrites the methods of the global console, so libraries fall silent too, and nothing
  // here restores them. A method missing from the list keeps working.
  for (const method of ['info', 'log', 'assert', 'warn', 'debug', 'error', 'time', 'timeEnd'] as const) {
    console[method] = nothing;
  }
}
