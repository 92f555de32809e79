import { Resvg } from '@resvg/resvg-js';
import { join } from 'node:path';

const fonts = join(import.meta.dirname, '../../node_modules/@expo-google-fonts');
const font = {
  loadSystemFonts: false,
  fontFiles: [`${fonts}/raleway/900Black/Raleway_900Black.ttf`, `${fonts}/roboto/700Bold/Roboto_700Bold.ttf`],
};

/** Colours as red, green, blue and alpha, and for each frame the entry of every pixel. */
export type Raster = { width: number; height: number; palette: number[][]; frames: Uint8Array[] };

/** A colour with its alpha multiplied in, and how many pixels have it. */
type Tone = { rgba: number[]; count: number; entry: number };

/** Draws SVGs of one size at `width` pixels in at most `colours` colours, which flat art doesn't miss. */
export function raster(svgs: string[], width: number, colours = 256): Raster {
  const images = svgs.map((svg) => new Resvg(svg, { font, fitTo: { mode: 'width', value: width } }).render());
  const tones = new Map<number, Tone>();
  const keys = images.map(({ pixels }) =>
    Uint32Array.from({ length: pixels.length / 4 }, (_, i) => pixels.readUInt32BE(i * 4)),
  );
  for (const key of keys.flatMap((frame) => [...frame])) {
    const tone = tones.get(key);
    if (tone) tone.count++;
    else tones.set(key, { rgba: [24, 16, 8, 0].map((shift) => (key >>> shift) & 255), count: 1, entry: 0 });
  }
  return {
    width,
    height: images[0]?.height ?? 0,
    palette: choosePalette([...tones.values()], colours),
    frames: keys.map((frame) => Uint8Array.from(frame, (key) => tones.get(key)?.entry ?? 0)),
  };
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
