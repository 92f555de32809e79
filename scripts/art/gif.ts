/*
 * Turns SVGs into the bytes of one animated GIF. The frames come from raster as palette indexes;
 * gif then replaces what equals the frame before with a see-through index, compress packs the
 * result, and blocks cuts the packed bytes into the length-led pieces that GIF asks for.
 */
import { raster } from './raster';

/**
 * Low byte first, as GIF stores its 16-bit numbers: 320 becomes 64, 1.
 */
const short = (value: number) => [value & 255, value >> 8];

/** Draws SVGs as an endless GIF; each frame holds only what has changed, and stays `pause` hundredths of a second. */
export function gif(svgs: string[], width: number, pause: number): Buffer {
  const { height, palette, frames } = raster(svgs, width, 127);
  // This index must stay free of colour, since a pixel that holds it lets the frame beneath show
  // through.
  const unchanged = 127;
  const colours = Array.from({ length: 128 }, (_, i) => (palette[i] ?? [0, 0, 0]).slice(0, 3)).flat();
  const drawn = frames.map((frame, i) => {
    const before = frames[i - 1];
    return before ? frame.map((entry, at) => (entry === before[at] ? unchanged : entry)) : frame;
  });
  return Buffer.concat([
    Buffer.from('GIF89a', 'latin1'),
    Buffer.from([...short(width), ...short(height), 0xf6, 0, 0, ...colours]),
    Buffer.from([0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0', 'latin1'), 3, 1, 0, 0, 0]),
    ...drawn.flatMap((frame) => [
      Buffer.from([0x21, 0xf9, 4, 0b101, ...short(pause), unchanged, 0]),
      Buffer.from([0x2c, 0, 0, 0, 0, ...short(width), ...short(height), 0, 7]),
      blocks(compress(frame, 7)),
    ]),
    Buffer.from([0x3b]),
  ]);
}

/** LZW as GIF wants it: codes grow from `bits` + 1 to 12 bits, lowest bit first. */
function compress(entries: Uint8Array, bits: number): number[] {
  const clear = 1 << bits;
  const bytes: number[] = [];
  let known = new Map<number, number>();
  // The two codes from `clear` on mean reset and end, so with 7 bits the first run learnt gets
  // 130.
  let next = clear + 2;
  let size = bits + 1;
  let pending = 0;
  let filled = 0;
  const emit = (code: number) => {
    pending |= code << filled;
    for (filled += size; filled >= 8; filled -= 8) {
      bytes.push(pending & 255);
      pending >>>= 8;
    }
  };
  emit(clear);
  let run = entries[0] ?? 0;
  for (const entry of entries.subarray(1)) {
    const longer = known.get((run << 8) | entry);
    if (longer !== undefined) {
      run = longer;
      continue;
    }
    emit(run);
    if (next === 4096) {
      emit(clear);
      known = new Map();
      next = clear + 2;
      size = bits + 1;
    } else {
      // Widens as soon as the code about to be given out no longer fits, such as 256 in 8 bits.
      if (next === 1 << size) size++;
      known.set((run << 8) | entry, next++);
    }
    run = entry;
  }
  emit(run);
  emit(clear + 1);
  if (filled) bytes.push(pending & 255);
  return bytes;
}

function blocks(bytes: number[]): Buffer {
  const parts: number[] = [];
  // 300 bytes become pieces of 255 and 45, each led by its length; the final 0 ends the data.
  for (let i = 0; i < bytes.length; i += 255) {
    const part = bytes.slice(i, i + 255);
    parts.push(part.length, ...part);
  }
  return Buffer.from([...parts, 0]);
}
