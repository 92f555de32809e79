import NetInfo from '@react-native-community/netinfo';

import type { Connectivity } from './connectivityRule';

export { isOnline, type Connectivity } from './connectivityRule';

export const currentConnectivity = (): Promise<Connectivity> => NetInfo.refresh();

/** Reports the present state too, as soon as it is known. */
export const onConnectivity = (listener: (state: Connectivity) => void): (() => void) =>
  NetInfo.addEventListener(listener);
