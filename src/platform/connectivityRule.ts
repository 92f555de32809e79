/** `null` stands for what the phone doesn't know yet. */
export interface Connectivity {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export const isOnline = ({ isConnected, isInternetReachable }: Connectivity): boolean =>
  isConnected !== false && isInternetReachable !== false;
