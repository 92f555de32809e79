/*
 * Encodes 16-bit mono samples as MP3 and writes them to the app's sounds folder, replacing a file
 * of the same name.
 */
import { Mp3Encoder } from '@breezystack/lamejs';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Samples a second of everything that the app plays itself. */
export const rate = 22050;

const folder = join(import.meta.dirname, '../../src/assets/sounds');

export function writeSound(name: string, sound: Int16Array) {
  const encoder = new Mp3Encoder(1, rate, 32);
  // The flush has to come second, as it hands over what the encoder still holds back.
  const parts = [encoder.encodeBuffer(sound), encoder.flush()];
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, `${name}.mp3`), Buffer.concat(parts.map((part) => Buffer.from(part))));
}
