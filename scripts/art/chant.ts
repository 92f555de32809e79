/**
 * Sings the Om of the chanting tool at its three speeds, and writes it beside the app's other sounds.
 *   npx tsx scripts/art/chant.ts
 */
import { rate, writeSound } from './mp3';

/** Seconds from one Om to the next: each begins with a ring of the tool. */
const chants = { small_om_chant: 8, medium_om_chant: 5.8, long_om_chant: 4 };

/** How a mouth colours a voice: [hertz, width, strength] of its resonances. */
type Mouth = [hertz: number, width: number, strength: number][];
const open: Mouth = [
  [430, 110, 1],
  [800, 130, 0.55],
  [2500, 300, 0.06],
];
const closed: Mouth = [
  [240, 90, 0.9],
  [1050, 220, 0.05],
  [2200, 300, 0.015],
];

const colour = (mouth: Mouth, hertz: number) =>
  mouth.reduce(
    (sum, [at, width, strength]) => sum + strength * Math.exp(-(((hertz - at) / width) ** 2)),
    0.004,
  );

const smooth = (x: number) => {
  const t = Math.min(1, Math.max(0, x));
  return t * t * (3 - 2 * t);
};

/** A few men who sing the same note, none quite like the others, and one an octave above them. */
const singers = [
  { hertz: 110, loudness: 1, late: 0 },
  { hertz: 110.7, loudness: 0.8, late: 0.05 },
  { hertz: 109.5, loudness: 0.8, late: 0.09 },
  { hertz: 220.4, loudness: 0.35, late: 0.12 },
];

function sing(seconds: number): Int16Array {
  const sound = new Float32Array(Math.round(seconds * rate));
  for (const { hertz, loudness, late } of singers) {
    const harmonics = Array.from({ length: Math.floor(3000 / hertz) }, (_, i) => ({
      n: i + 1,
      o: colour(open, hertz * (i + 1)),
      m: colour(closed, hertz * (i + 1)),
    }));
    let phase = late * 40;
    for (let i = 0; i < sound.length; i++) {
      const age = i / rate - late;
      const part = age / seconds;
      const trill = 1 + 0.004 * Math.sin(2 * Math.PI * 4.6 * age + late * 30) * smooth(age - 0.5);
      phase += (2 * Math.PI * hertz * trill) / rate;
      if (age < 0) continue;
      const hum = smooth((part - 0.42) / 0.2);
      const breath = smooth(age / 0.45) * smooth((0.97 - part) / 0.3);
      let voice = 0;
      for (const { n, o, m } of harmonics) voice += Math.sin(phase * n) * (o + (m - o) * hum);
      sound[i]! += voice * breath * loudness;
    }
  }
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return Int16Array.from(sound, (value) => (value / loudest) * 22000);
}

for (const [name, seconds] of Object.entries(chants)) writeSound(name, sing(seconds));
