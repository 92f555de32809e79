import { Accelerometer } from 'expo-sensors';

import type { Acceleration } from '@/domain/stepDetection';

const gravity = 9.81;
const sampleEvery = 100;

/** Ten samples a second, until the function that it gives is called. A phone without the sensor gives none. */
export function onAcceleration(listener: (acceleration: Acceleration) => void): () => void {
  Accelerometer.setUpdateInterval(sampleEvery);
  // The sensor speaks in multiples of the earth's gravity.
  const subscription = Accelerometer.addListener(({ x, y, z }) =>
    listener({ x: x * gravity, y: y * gravity, z: z * gravity }),
  );
  return () => subscription.remove();
}
