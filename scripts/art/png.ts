import { join } from 'node:path';
import { crc32, deflateSync } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';

const faces = [
  'roboto/700Bold/Roboto_700Bold.ttf',
  'noto-sans-devanagari/700Bold/NotoSansDevanagari_700Bold.ttf',
  'noto-sans-gujarati/700Bold/NotoSansGujarati_700Bold.ttf',
].map((file) => join(import.meta.dirname, '../../node_modules/@expo-google-fonts', file));

/** A colour with its alpha multiplied in, and how many pixels have it. */
type Tone = { rgba: number[]; count: number; entry: number };

/** Draws an SVG at `width` pixels as a PNG with a palette: flat art loses nothing and weighs a quarter. */
export function png(svg: string, width: number, colours = 256): Buffer {
  const image = new Resvg(svg, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false, fontFiles: svg.includes('<text') ? faces : [] },
  }).render();
  const { pixels } = image;
  const tones = new Map<number, Tone>();
  for (let i = 0; i < pixels.length; i += 4) {
    const key = pixels.readUInt32BE(i);
    const tone = tones.get(key);
    if (tone) tone.count++;
    else tones.set(key, { rgba: [...pixels.subarray(i, i + 4)], count: 1, entry: 0 });
  }
  const palette = choosePalette([...tones.values()], colours);
  const depth = palette.length <= 4 ? 2 : palette.length <= 16 ? 4 : 8;
  const rowBytes = Math.ceil((image.width * depth) / 8);
  const rows = Buffer.alloc((rowBytes + 1) * image.height);
  for (let y = 0, i = 0; y < image.height; y++) {
    for (let x = 0; x < image.width; x++, i += 4) {
      const bit = x * depth;
      const at = y * (rowBytes + 1) + 1 + (bit >> 3);
      const entry = tones.get(pixels.readUInt32BE(i))?.entry ?? 0;
      rows[at] = (rows[at] ?? 0) | (entry << (8 - depth - (bit & 7)));
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(image.width, 0);
  header.writeUInt32BE(image.height, 4);
  header.set([depth, 3], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((c) => c.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((c) => c[3] ?? 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

const mean = (tones: Tone[], channel: number) => {
  const total = tones.reduce((sum, t) => sum + t.count, 0);
  return tones.reduce((sum, t) => sum + (t.rgba[channel] ?? 0) * t.count, 0) / total;
};

/** Median cut: halves the box whose colours differ most, until there are enough; gives every tone its entry. */
function choosePalette(tones: Tone[], colours: number): number[][] {
  const box = (members: Tone[]) => {
    const spreads = [0, 1, 2, 3].map((c) => {
      const middle = mean(members, c);
      return members.reduce((sum, t) => sum + t.count * ((t.rgba[c] ?? 0) - middle) ** 2, 0);
    });
    const error = Math.max(...spreads);
    return { members, error, channel: spreads.indexOf(error) };
  };
  const boxes = [box(tones)];
  while (boxes.length < colours) {
    const at = boxes.reduce((worst, b, i) => (b.error > (boxes[worst]?.error ?? 0) ? i : worst), 0);
    const widest = boxes[at];
    if (!widest || widest.error === 0) break;
    const middle = mean(widest.members, widest.channel);
    const low = (t: Tone) => (t.rgba[widest.channel] ?? 0) <= middle;
    boxes.splice(at, 1, box(widest.members.filter(low)), box(widest.members.filter((t) => !low(t))));
  }
  return boxes.map(({ members }, entry) => {
    for (const tone of members) tone.entry = entry;
    const alpha = mean(members, 3);
    const plain = [0, 1, 2].map((c) =>
      alpha ? Math.min(255, Math.round((mean(members, c) * 255) / alpha)) : 0,
    );
    return [...plain, Math.round(alpha)];
  });
}
