/*
 * Passes the browser's motion events on, thinned to about ten a second, until the returned
 * function is called.
 */
import type { Acceleration } from '@/domain/stepDetection';

const sampleEvery = 100;
/** Browsers report at a pace of their own, some a moment early. */
const tolerance = 10;

export function onAcceleration(listener: (acceleration: Acceleration) => void): () => void {
  let last = 0;
  const move = ({ accelerationIncludingGravity: felt }: DeviceMotionEvent) => {
    const now = Date.now();
    // 90 ms after the last reading is enough, 89 is not.
    if (!felt || felt.x === null || now - last < sampleEvery - tolerance) return;
    last = now;
    listener({ x: felt.x, y: felt.y ?? 0, z: felt.z ?? 0 });
  };
  window.addEventListener('devicemotion', move);
  return () => window.removeEventListener('devicemotion', move);
}
