import { currentConnectivity, isOnline, onConnectivity } from '@/platform/connectivity';

/** Waits for the first report that says online. */
export async function untilOnline() {
  let stop: (() => void) | undefined;
  await new Promise<void>((resolve) => {
    stop = onConnectivity((now) => isOnline(now) && resolve());
    void currentConnectivity().then((now) => isOnline(now) && resolve());
  });
  stop?.();
}
