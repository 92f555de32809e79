/*
 * Supplies the colours and basic shapes as strings of SVG, which callers join and `svg` finally
 * wraps. Shapes such as petals, hearts and emojis are drawn around or from (0, 0), and `at` turns
 * them there before moving them into place. Emojis come from an icon set by name; the rest are
 * paths computed from a size. A module-wide counter keeps the ids inside emojis apart.
 */
import { icons } from '@iconify-json/fluent-emoji-flat';

/** The family's palette: the brand's pinks, and soft companions for grounds and clothes. */
export const tint = {
  ink: '#433C4A',
  plum: '#9B6D7A',
  rose: '#E44672',
  deep: '#C2185B',
  blush: '#FF8FAB',
  petal: '#FFC4D3',
  mist: '#FFE6ED',
  snow: '#FFF6F9',
  cream: '#FFF3D6',
  honey: '#FFD978',
  amber: '#F7A83C',
  leaf: '#72C295',
  mint: '#BFE8D0',
  dew: '#E6F7EE',
  sky: '#BFE3F8',
  air: '#E8F5FD',
  sea: '#35BFC7',
  lilac: '#D9C6F5',
  haze: '#F3ECFD',
  violet: '#9D6ED9',
  peach: '#FFD2B8',
  shell: '#FFEFE4',
  coral: '#F28C62',
  white: '#FFFFFF',
} as const;

/**
 * `turn` is in degrees. `at` reads only `turn` and `opacity`; `flip` and `swap` take effect in
 * `emoji` alone, so handing them to `heart` changes nothing.
 */
type Place = { turn?: number; flip?: boolean; opacity?: number; swap?: Record<string, string> };

/**
 * Grows with each emoji drawn and is never reset, so the same call made twice returns strings with
 * different ids. Don't compare or cache drawings by their text.
 */
let copies = 0;

/** An emoji in a square of `size` centred on (x, y); `swap` gives its colours others. */
export function emoji(name: string, x: number, y: number, size: number, place: Place = {}): string {
  // Tries the name itself first and then the icon that it is an alias of.
  const body = icons.icons[name]?.body ?? icons.icons[icons.aliases?.[name]?.parent ?? '']?.body;
  if (!body) throw new Error(`There is no emoji "${name}"`);
  const copy = ++copies;
  // Ids and the references to them get the same suffix: on the third copy `a` becomes `a_3`, and
  // so do `url(#a)` and `href="#a"`. Without it, two emojis in one picture could share an id, and
  // one would be painted with the other's gradient.
  let own = body
    .replace(/ id="([^"]+)"/g, ` id="$1_${copy}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1_${copy})`)
    .replace(/href="#([^"]+)"/g, `href="#$1_${copy}"`);
  // Each key is used as a pattern, in either letter case, and the swaps run one after another, so
  // a later one also changes colours that an earlier one put in.
  for (const [from, to] of Object.entries(place.swap ?? {})) own = own.replace(new RegExp(from, 'gi'), to);
  // The icons are treated as 32 by 32, so a size of 64 doubles them.
  const scale = size / 32;
  // The rightmost step acts first: the icon's middle moves to (0, 0) and is scaled afterwards.
  // This way a negative horizontal scale mirrors it on the spot instead of throwing it to the
  // other side.
  return at(
    x,
    y,
    `<g transform="scale(${place.flip ? -scale : scale} ${scale}) translate(-16 -16)">${own}</g>`,
    place,
  );
}

/** Moves a drawing made around (0, 0) to its place. */
export const at = (x: number, y: number, inner: string, { turn = 0, opacity = 1 }: Place = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" opacity="${opacity}">${inner}</g>`;

export const disc = (x: number, y: number, r: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" opacity="${opacity}"/>`;

/**
 * Unlike `disc`, which is placed by its centre, this is placed by its upper left corner.
 */
export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, opacity = 1) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" opacity="${opacity}"/>`;

/** A petal that stands on (0, 0) and ends in a tip. */
export const petal = (width: number, height: number, fill: string, turn = 0, opacity = 1) =>
  `<path transform="rotate(${turn})" fill="${fill}" opacity="${opacity}" d="M0 0C${-width * 0.7} ${-height * 0.22} ${-width * 0.62} ${-height * 0.62} 0 ${-height}` +
  `C${width * 0.62} ${-height * 0.62} ${width * 0.7} ${-height * 0.22} 0 0Z"/>`;

/** An open blossom of eight petals, seen from above. */
export const bloom = (x: number, y: number, r: number, fill: string, opacity = 1, turn = 0) =>
  at(x, y, [0, 45, 90, 135, 180, 225, 270, 315].map((a) => petal(r * 0.62, r, fill, a)).join(''), {
    turn,
    opacity,
  });

/**
 * The path spans 22 by 20.5 units on a grid of 24, so the heart comes out a little smaller than
 * `size`: 12 gives one 11 wide.
 */
export const heart = (x: number, y: number, size: number, fill: string, place: Place = {}) =>
  at(
    x,
    y,
    `<path transform="scale(${size / 24})" fill="${fill}" d="M0 10C-7 5 -11 1 -11 -4C-11 -8 -8 -10.5 -5 -10.5C-2.8 -10.5 -1 -9.3 0 -7.4C1 -9.3 2.8 -10.5 5 -10.5C8 -10.5 11 -8 11 -4C11 1 7 5 0 10Z"/>`,
    place,
  );

/** A four-pointed glint. */
export const glint = (x: number, y: number, r: number, fill: string, opacity = 1) =>
  at(
    x,
    y,
    `<path fill="${fill}" d="M0 ${-r}Q${r * 0.16} ${-r * 0.16} ${r} 0Q${r * 0.16} ${r * 0.16} 0 ${r}Q${-r * 0.16} ${r * 0.16} ${-r} 0Q${-r * 0.16} ${-r * 0.16} 0 ${-r}Z"/>`,
    { opacity },
  );

/** A line drawing on a 24 x 24 grid, as large as `size`, from (x, y). */
export const line = (
  d: string,
  colour: string,
  { size = 24, x = 0, y = 0, width = 1.8, fill = 'none' } = {},
) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})"><path d="${d}" fill="${fill}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/></g>`;

/**
 * The view box equals the stated size, so one unit is one pixel until something rescales the
 * picture. The `xlink` prefix is declared for markup inside that refers by `xlink:href`.
 */
export const svg = (width: number, height: number, inner: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inner}</svg>`;
