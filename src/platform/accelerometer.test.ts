import { Accelerometer } from 'expo-sensors';

import { feel, newPeriod } from '@/domain/stepDetection';

import { onAcceleration } from './accelerometer';

jest.mock('expo-sensors', () => ({
  Accelerometer: { setUpdateInterval: jest.fn(), addListener: jest.fn() },
}));

test('a phone that lies still is at rest for the step counter', () => {
  let period = newPeriod(0);
  onAcceleration((felt) => (period = feel(period, felt, 0, 'android')));
  const [tell] = jest.mocked(Accelerometer.addListener).mock.calls[0]!;
  // The earth's pull, as the sensor tells it.
  tell({ x: 0, y: 0.6, z: -0.8, timestamp: 0 });
  expect(period.deviation).toBeCloseTo(0);
});
