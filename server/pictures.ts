import icons from '@iconify-json/fluent-emoji-flat/icons.json';
import { Resvg } from '@resvg/resvg-js';

type IconSet = { icons: Record<string, { body: string }>; aliases: Record<string, { parent: string }> };
const set: IconSet = icons;

const GLOWS = [
  ['#FFF6F9', '#FFD9E4'],
  ['#FFFDF5', '#FFE7C2'],
  ['#FBF3FF', '#E9D7FB'],
  ['#F3FBF6', '#CDEBD9'],
  ['#F2F8FE', '#CFE3F6'],
] as const;

const bodyOf = (icon: string) => (set.icons[icon] ?? set.icons[set.aliases[icon]?.parent ?? ''])?.body;

/** An icon as SVG; ids are made unique so that several can stand in one picture. */
function place(icon: string, x: number, y: number, size: number, copy: number) {
  const body = (bodyOf(icon) ?? '')
    .replace(/id="([^"]+)"/g, `id="$1_${copy}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1_${copy})`);
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 32})">${body}</g>`;
}

const petals = (x: number, y: number, r: number, opacity: number) =>
  [0, 45, 90, 135, 180, 225, 270, 315]
    .map(
      (angle) =>
        `<path d="M0 0C${r * 0.55} ${-r * 0.35} ${r * 0.55} ${-r * 0.95} 0 ${-r * 1.25}C${-r * 0.55} ${-r * 0.95} ${-r * 0.55} ${-r * 0.35} 0 0Z"` +
        ` transform="translate(${x} ${y}) rotate(${angle})" fill="#fff" opacity="${opacity}"/>`,
    )
    .join('');

const AROUND = [
  [0.18, 0.24, 0.15],
  [0.83, 0.74, 0.17],
  [0.82, 0.24, 0.13],
  [0.17, 0.76, 0.16],
] as const;

const drawn = new Map<string, Uint8Array>();

/** A picture of the icons in `names`, the first one large in the middle; null when one isn't known. */
export function picture(names: string, square: boolean): Uint8Array | null {
  const key = `${names}/${square}`;
  const kept = drawn.get(key);
  if (kept) return kept;
  const [main = '', ...others] = names.split(',');
  if (![main, ...others].every(bodyOf)) return null;

  const height = square ? 240 : 400;
  const width = square ? 240 : 720;
  const glow = GLOWS[[...names].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % GLOWS.length]!;
  const [x, y] = [width / 2, height / 2];
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
    `<defs><radialGradient id="glow" cx="50%" cy="42%" r="70%"><stop offset="0" stop-color="${glow[0]}"/>` +
    `<stop offset="1" stop-color="${glow[1]}"/></radialGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#glow)"/>` +
    petals(x, y, height * 0.38, 0.35) +
    `<circle cx="${x}" cy="${y}" r="${height * 0.32}" fill="#fff" opacity=".8"/>` +
    place(main, x, y, height * 0.46, 0) +
    others
      .slice(0, AROUND.length)
      .map((icon, i) =>
        place(icon, AROUND[i]![0] * width, AROUND[i]![1] * height, AROUND[i]![2] * height, i + 1),
      )
      .join('') +
    '</svg>';
  const png = new Resvg(svg).render().asPng();
  drawn.set(key, png);
  return png;
}
