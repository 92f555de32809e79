import { Vibration } from 'react-native';

import { quietly } from './quietly';

/** The short vibration that goes with a press. */
export const vibrate = (milliseconds = 50) => void quietly(() => Vibration.vibrate(milliseconds));
