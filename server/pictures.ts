/*
 * Draws pictures as SVG and renders them to PNG. `drawing` composes named icons on a ground from
 * `sheet`; `pictureOf`, `logoOf` and `textCard` turn their SVG into bytes through `png`, which
 * keeps each result in `drawn`. Text comes from `lettering` as outlines, so no font is needed for
 * it here. Equal input gives an equal picture, since colours and names are computed from it.
 */
import icons from '@iconify-json/fluent-emoji-flat/icons.json';
import { Resvg } from '@resvg/resvg-js';

import { FOOD_DRAWINGS } from './foodDrawings';
import { lettering, type Row } from './lettering';

type IconSet = { icons: Record<string, { body: string }>; aliases: Record<string, { parent: string }> };
const set: IconSet = icons;

const GLOWS = [
  ['#FFF6F9', '#FFD9E4'],
  ['#FFFDF5', '#FFE7C2'],
  ['#FBF3FF', '#E9D7FB'],
  ['#F3FBF6', '#CDEBD9'],
  ['#F2F8FE', '#CFE3F6'],
] as const;
const SIZES = { wide: [720, 400], square: [480, 480], upright: [440, 660], page: [600, 840] } as const;
type Shape = keyof typeof SIZES;

/**
 * Own drawings win over the icon set, and a name missing there is tried once more through its
 * alias.
 */
const iconOf = (name: string) =>
  FOOD_DRAWINGS[name] ?? (set.icons[name] ?? set.icons[set.aliases[name]?.parent ?? ''])?.body;

/** An icon around a point; ids are made unique so that several can stand in one picture. */
function place(icon: string, x: number, y: number, size: number, copy: number) {
  // Definitions and references get the same ending: `a` becomes `a_2` in both, so copies don't
  // share gradients. An unknown icon leaves an empty group.
  const body = (iconOf(icon) ?? '')
    .replace(/id="([^"]+)"/g, `id="$1_${copy}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1_${copy})`);
  // Icons measure 32 units: size 96 scales by 3 and moves the corner 48 up and left of the point.
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 32})">${body}</g>`;
}

function flower(x: number, y: number, r: number, opacity: number) {
  const petal = `M0 0C${r * 0.55} ${-r * 0.35} ${r * 0.55} ${-r * 0.95} 0 ${-r * 1.25}C${-r * 0.55} ${-r * 0.95} ${-r * 0.55} ${-r * 0.35} 0 0Z`;
  return [0, 45, 90, 135, 180, 225, 270, 315]
    .map((angle) => `<path d="${petal}" transform="translate(${x} ${y}) rotate(${angle})"/>`)
    .join('')
    .replace(/^/, `<g fill="#fff" opacity="${opacity}">`)
    .concat('</g>');
}

/** A ground whose colours belong to `name`. */
function sheet(name: string, shape: Shape, inner: string) {
  const [width, height] = SIZES[shape];
  // The letters' codes add up to 567 for `lotus`; 567 % 5 = 2 picks the third pair of colours.
  const sum = [...name].reduce((all, letter) => all + letter.charCodeAt(0), 0);
  const [from, to] = GLOWS[sum % GLOWS.length]!;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">` +
    `<defs><radialGradient id="glow" cx="50%" cy="42%" r="70%"><stop offset="0" stop-color="${from}"/>` +
    `<stop offset="1" stop-color="${to}"/></radialGradient></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#glow)"/>${inner}</svg>`
  );
}

/**
 * Centre as shares of width and height, then size as a share of the shorter side.
 */
const AROUND = [
  [0.18, 0.24, 0.15],
  [0.83, 0.74, 0.17],
  [0.82, 0.24, 0.13],
  [0.17, 0.76, 0.16],
] as const;

/** The icons in `names` as SVG, the first one large in the middle; null when one isn't known. */
export function drawing(names: string, shape: Shape): string | null {
  const [main = '', ...others] = names.split(',');
  // One unknown name refuses the whole drawing, even a name past the fifth, which would not be
  // drawn.
  if (![main, ...others].every(iconOf)) return null;
  const [width, height] = SIZES[shape];
  const side = Math.min(width, height);
  const around = AROUND.slice(0, others.length).map(([x, y, size], i) =>
    place(others[i]!, x * width, y * height, size * side, i + 1),
  );
  return sheet(
    names,
    shape,
    flower(width / 2, height / 2, side * 0.38, 0.35) +
      `<circle cx="${width / 2}" cy="${height / 2}" r="${side * 0.32}" fill="#fff" opacity=".8"/>` +
      place(main, width / 2, height / 2, side * 0.46, 0) +
      around.join(''),
  );
}

const drawn = new Map<string, Uint8Array>();

/**
 * The key has to name everything the picture depends on, as a known key returns the old bytes
 * whatever `svg` holds.
 */
function png(key: string, svg: string): Uint8Array {
  const bytes = drawn.get(key) ?? new Resvg(svg).render().asPng();
  drawn.set(key, bytes);
  return bytes;
}

export function pictureOf(names: string, shape: Shape): Uint8Array | null {
  const svg = drawing(names, shape);
  return svg ? png(`${shape}/${names}`, svg) : null;
}

const PLACES = ['Morning', 'City', 'Parent', 'Health', 'Family', 'Evening', 'Lotus'];
const KINDS = ['Post', 'Radio', 'Weekly', 'Desk', 'Journal'];
const INKS = ['#B4233F', '#1F4E8C', '#1E6B52', '#6B3FA0', '#9A5B00', '#433C4A', '#0E6E84'];

/** The logo of an invented media house; its number chooses name and colour. */
export async function logoOf(number: number): Promise<Uint8Array> {
  // Number 12 gives 12 % 7 = 5 and 12 % 5 = 2: EVENING over Weekly on the sixth ink. Names repeat
  // after 35 numbers.
  const color = INKS[number % INKS.length]!;
  const [first, second] = [PLACES[number % PLACES.length]!, KINDS[number % KINDS.length]!];
  const lines = await Promise.all([
    lettering({ line: first.toUpperCase(), size: 38, color: '#fff' }, 130, 48),
    lettering({ line: second, size: 28, color: '#fff' }, 130, 84),
  ]);
  const box = `<rect width="260" height="102" rx="18" fill="${color}"/>`;
  return png(
    `logo/${number}`,
    `<svg xmlns="http://www.w3.org/2000/svg" width="260" height="102">${box}${lines.join('')}</svg>`,
  );
}

/**
 * Fills each line before starting the next. A word longer than `letters` stays whole on its own
 * line, and an empty line gives one empty row, which keeps the gap.
 */
function wrapped(line: string, letters: number): string[] {
  const lines = [''];
  for (const word of line.split(' ')) {
    const last = lines[lines.length - 1]!;
    // `>=` leaves room for the space: 15 + 6 letters fit into 22, 15 + 7 don't.
    if (last && last.length + word.length >= letters) lines.push(word);
    else lines[lines.length - 1] = last ? `${last} ${word}` : word;
  }
  return lines;
}

/** A page to read: the first line is its heading. */
export async function textCard(text: string): Promise<Uint8Array> {
  const [heading = '', ...lines] = text.split('\n');
  const rows: Row[] = [
    ...wrapped(heading, 22).map((line) => ({ line, size: 44, color: '#E44672' })),
    { line: '', size: 20, color: '#fff' },
    ...lines.flatMap((line) => wrapped(line, 28)).map((line) => ({ line, size: 34, color: '#433C4A' })),
  ];
  const height = (some: Row[]) => some.reduce((sum, { size }) => sum + size * 1.6, 0);
  const top = 400 - height(rows) / 2;
  // A row's baseline lies at the bottom of its own band. One heading and one line take 70.4 + 32 +
  // 54.4 = 156.8, so `top` is 321.6 and the baselines are 392, 424 and 478.4.
  const written = await Promise.all(
    rows.map((row, i) => lettering(row, 300, top + height(rows.slice(0, i + 1)))),
  );
  const svg = sheet(
    text,
    'page',
    flower(300, 420, 250, 0.3) +
      '<rect x="30" y="40" width="540" height="760" rx="28" fill="#fff" opacity=".82"/>' +
      place('lotus', 300, 790, 90, 0) +
      written.join(''),
  );
  return png(`card/${text}`, svg);
}
