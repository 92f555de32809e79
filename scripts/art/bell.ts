/**
 * Strikes the small bell that celebrates her wishes, and writes it beside the app's other sounds.
 *   npx tsx scripts/art/bell.ts
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

const rate = 16_000;
const samples = rate * 1.4;

/** Overtones of a bell: pitch over the lowest, loudness, and how fast each dies away. */
const overtones = [
  [1, 1, 2.2],
  [2.01, 0.5, 3.4],
  [2.98, 0.35, 5],
  [5.4, 0.2, 9],
] as const;

const strike = (hertz: number, age: number) =>
  age < 0
    ? 0
    : overtones.reduce(
        (sum, [pitch, loudness, fading]) =>
          sum + Math.sin(2 * Math.PI * hertz * pitch * age) * loudness * Math.exp(-age * fading),
        0,
      ) * Math.min(1, age / 0.004);

const sound = Buffer.alloc(44 + samples * 2);
sound.write('RIFF', 0);
sound.writeUInt32LE(36 + samples * 2, 4);
sound.write('WAVEfmt ', 8);
sound.writeUInt32LE(16, 16);
sound.writeUInt16LE(1, 20);
sound.writeUInt16LE(1, 22);
sound.writeUInt32LE(rate, 24);
sound.writeUInt32LE(rate * 2, 28);
sound.writeUInt16LE(2, 32);
sound.writeUInt16LE(16, 34);
sound.write('data', 36);
sound.writeUInt32LE(samples * 2, 40);
for (let i = 0; i < samples; i++) {
  const time = i / rate;
  const end = Math.min(1, (samples - i) / (rate * 0.2));
  const value = (strike(1046.5, time) + 0.8 * strike(1568, time - 0.14)) * 7500 * end;
  sound.writeInt16LE(Math.max(-32768, Math.min(32767, Math.round(value))), 44 + i * 2);
}
writeFileSync(join(import.meta.dirname, '../../src/assets/sounds/bell_sound_quality.wav'), sound);
