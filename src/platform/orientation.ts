import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import { quietly } from './quietly';

/** Turns the app; where that can't be done it stays as it is. */
export const turnTo = (side: 'portrait' | 'landscape') =>
  quietly(() =>
    lockAsync(side === 'landscape' ? OrientationLock.LANDSCAPE_LEFT : OrientationLock.PORTRAIT_UP),
  );
