/**
 * Plays the quiet music that goes with a practice, and writes it beside the app's other assets.
 *   npx tsx scripts/art/music.ts
 */
import { rate, writeSound } from './mp3';

const seconds = 48;
const samples = rate * seconds;
/** Each piece comes and goes softly, so that its end leads into its beginning. */
const swell = 3 * rate;

interface Piece {
  /** Of the deepest string, in hertz. */
  ground: number;
  /** Steps over the ground, in semitones. */
  scale: number[];
  /** Seconds from note to note. */
  pace: number;
  seed: number;
}

const pieces: Record<string, Piece> = {
  pm1: { ground: 130.8, scale: [0, 2, 4, 7, 9], pace: 1.5, seed: 3 },
  pm2: { ground: 146.8, scale: [0, 2, 5, 7, 9], pace: 2, seed: 11 },
  pm3: { ground: 110, scale: [0, 3, 5, 7, 10], pace: 1.6, seed: 23 },
  pm4: { ground: 123.5, scale: [0, 2, 4, 7, 11], pace: 2.4, seed: 31 },
  pm5: { ground: 138.6, scale: [0, 4, 5, 7, 11], pace: 1.92, seed: 47 },
  pm6: { ground: 116.5, scale: [0, 2, 3, 7, 8], pace: 2.4, seed: 59 },
};

/** The same numbers at every run. */
function numbers(seed: number) {
  let state = seed;
  return () => (state = (state * 16807) % 2147483647) / 2147483647;
}

type Voice = (phase: number, age: number) => number;

/** A string that is plucked and dies away. */
const string: Voice = (phase, age) =>
  [1, 2, 3, 4, 5].reduce(
    (sum, n) => sum + (Math.sin(phase * n) / n ** 1.4) * Math.exp(-age * (0.5 + n * 0.3)),
    0,
  );

/** A flute with a little breath in its tone. */
const flute: Voice = (phase, age) =>
  (Math.sin(phase) + 0.18 * Math.sin(2 * phase) + 0.06 * Math.sin(3 * phase)) *
  Math.min(1, age / 0.18) *
  Math.exp(-Math.max(0, age - 0.5) * 1.5);

function play({ ground, scale, pace, seed }: Piece): Int16Array {
  const sound = new Float32Array(samples);
  const add = (voice: Voice, hertz: number, start: number, length: number, loudness: number) => {
    const from = Math.round(start * rate);
    for (let i = 0; i < length * rate && from + i < samples; i++) {
      const age = i / rate;
      sound[from + i]! += voice(2 * Math.PI * hertz * age, age) * loudness;
    }
  };

  for (let start = 0, turn = 0; start < seconds; start += 0.9, turn++)
    add(string, ground * [1.5, 2, 2.004, 1][turn % 4]!, start, 5, 0.16);

  const next = numbers(seed);
  let place = scale.length;
  for (let start = 3; start < seconds - 5; start += pace) {
    place = Math.max(2, Math.min(2 * scale.length, place + Math.round(next() * 4 - 2)));
    if (next() < 0.22) continue;
    const octave = 1 + Math.floor(place / scale.length);
    const hertz = ground * 2 ** (octave + scale[place % scale.length]! / 12);
    add(flute, hertz, start, 4, 0.2);
    add(flute, hertz, start + 0.42, 4, 0.06);
  }

  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return Int16Array.from(sound, (value, i) => {
    const edge = Math.min(1, i / swell, (samples - i) / swell);
    return (value / loudest) * edge * 20000;
  });
}

for (const [name, piece] of Object.entries(pieces)) writeSound(name, play(piece));
