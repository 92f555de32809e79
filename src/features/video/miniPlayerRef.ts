import { getGlobal, setGlobal, type HandedStream } from '@/core/globalState';
import { onSessionEnd } from '@/core/session/forget';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

export const MINI_PLAYER_STATE = 'MINI_PLAYER_STATE';

/** Ends her part in the chat. */
export function closeChat(socket: HandedStream['socket']) {
  socket?.removeAllListeners();
  socket?.disconnect();
}

/** The app's one small window for a stream, which stands in the app's root. */
export const miniPlayerRef = {
  current: {
    showMiniPlayer(stream: HandedStream) {
      setGlobal({ miniPlayer: stream });
    },
    hideMiniPlayer() {
      closeChat(getGlobal('miniPlayer')?.socket ?? null);
      setGlobal({ miniPlayer: null });
      void quietly(() => LocalStore.remove(MINI_PLAYER_STATE));
    },
  },
};

onSessionEnd(() => miniPlayerRef.current.hideMiniPlayer());
