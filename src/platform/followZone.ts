import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';

import { timeZone } from './installation';
import { endOngoing } from './ongoing';
import { quietly } from './quietly';

/** The phone's engine tells hours in the zone where it has started: back from a journey, the script starts anew. */
export function followZone() {
  const zone = timeZone();
  AppState.addEventListener('change', (now) => {
    if (now === 'active' && timeZone() !== zone)
      void endOngoing().then(() => quietly(() => reloadAppAsync()));
  });
}
