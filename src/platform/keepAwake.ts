import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import { quietly } from './quietly';

let holders = 0;

/** Keeps the screen from dimming until the function that it gives is called. */
export function keepAwake(): () => void {
  const tag = `screen ${++holders}`;
  const held = quietly(() => activateKeepAwakeAsync(tag));
  return () => void held.then(() => quietly(() => deactivateKeepAwake(tag)));
}
