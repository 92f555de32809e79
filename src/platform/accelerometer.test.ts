/*
 * Calls the listener that was handed to the mocked sensor with one reading: 0.6 × 9.81 gives
 * 5.886, and -0.8 × 9.81 gives -7.848.
 */
import { Accelerometer } from 'expo-sensors';

import { onAcceleration } from './accelerometer';

jest.mock('expo-sensors', () => ({
  Accelerometer: { setUpdateInterval: jest.fn(), addListener: jest.fn() },
}));

test('the sensor is heard in m/s²', () => {
  const hear = jest.fn();
  onAcceleration(hear);
  const [tell] = jest.mocked(Accelerometer.addListener).mock.calls[0]!;
  // The earth's pull, as the sensor tells it.
  tell({ x: 0, y: 0.6, z: -0.8, timestamp: 0 });
  expect(hear).toHaveBeenCalledWith({ x: 0, y: expect.closeTo(5.886), z: expect.closeTo(-7.848) });
});
