import type { Connectivity } from './connectivityRule';

export { isOnline, type Connectivity } from './connectivityRule';

/**
 * With `null` here, `isOnline` rests on the browser's flag alone.
 */
const current = (): Connectivity => ({ isConnected: navigator.onLine, isInternetReachable: null });

export const currentConnectivity = async (): Promise<Connectivity> => current();

/** Reports the present state too. */
export function onConnectivity(listener: (state: Connectivity) => void): () => void {
  const report = () => listener(current());
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  // Runs before the function returns: the listener hears its first state while its caller has no
  // way to stop it yet.
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
