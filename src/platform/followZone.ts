import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';

import { timeZone } from './installation';
import { endOngoing } from './ongoing';
import { quietly } from './quietly';

const zone = timeZone();

/** Whether the script, once in front, is about to start anew. */
export const hasLeftZone = () => timeZone() !== zone;

/** Android may tell the press that has brought the app back half a second later, and never to a new script. */
const pressIsTold = 1000;

/** The phone's engine tells hours in the zone where it has started: back from a journey, the script starts anew. */
export function followZone() {
  const startAnew = () => void endOngoing().then(() => quietly(() => reloadAppAsync()));
  AppState.addEventListener('change', (now) => {
    if (now === 'active' && hasLeftZone()) setTimeout(startAnew, pressIsTold);
  });
}
