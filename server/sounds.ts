/**
 * Computes 20 seconds of sound, one byte per sample, behind a 44-byte WAV header: 160,044 bytes in
 * all.
 */
const RATE = 8000;
const SECONDS = 20;

/** A soft drone of a few strings as a WAV file; each name has a pitch of its own. */
export function tone(name: string): Uint8Array {
  // One of twelve semitones from 110 Hz up: "a" has code 97, 97 % 12 is 1, so about 116.5 Hz.
  const pitch = 110 * 2 ** (([...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 12) / 12);
  const strings = [1, 1.5, 2, 2.005];
  const samples = RATE * SECONDS;
  const wav = Buffer.alloc(44 + samples);
  wav.write('RIFF', 0);
  wav.writeUInt32LE(36 + samples, 4);
  wav.write('WAVEfmt ', 8);
  wav.writeUInt32LE(16, 16);
  wav.writeUInt16LE(1, 20);
  wav.writeUInt16LE(1, 22);
  wav.writeUInt32LE(RATE, 24);
  wav.writeUInt32LE(RATE, 28);
  wav.writeUInt16LE(1, 32);
  wav.writeUInt16LE(8, 34);
  wav.write('data', 36);
  wav.writeUInt32LE(samples, 40);
  for (let i = 0; i < samples; i++) {
    const t = i / RATE;
    const sum = strings.reduce((all, ratio, n) => {
      const sincePlucked = (t + 3 - n * 0.75) % 3;
      return all + Math.sin(2 * Math.PI * pitch * ratio * t) * Math.exp(-sincePlucked * 1.2);
    }, 0);
    const edges = Math.min(1, t * 2, (SECONDS - t) * 2);
    // Four strings sum to at most 4, so samples stay within 128 ± 104 and fit a byte.
    wav[44 + i] = 128 + Math.round(sum * edges * 26);
  }
  return wav;
}
