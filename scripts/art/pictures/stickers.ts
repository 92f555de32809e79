/*
 * Builds the set of stickers on a shared 120 by 120 canvas while the module loads. `T` keys hold
 * sayings and then single emojis, `W` keys the weeks and `M` keys the months. A number picks its
 * colours, and for weeks also its shape, by remainder, so short lists serve long series. The keys
 * aren't plain integers, so the object keeps them in the order written, and that order is the one
 * offered.
 */
import { picture, type Pictures } from '../picture';
import { lotus } from '../scenery';
import { at, bloom, box, disc, emoji, glint, heart, tint } from '../shapes';

/**
 * Coordinates in the shapes and texts below assume this size, with the middle at 60; another size
 * means moving them too.
 */
const sticker = (inner: string) => picture(120, 120, inner);

/**
 * `y` is the baseline of the text, not its middle, while `x` is its centre. The words go into the
 * markup as they are, so they must not hold `&` or `<`. The rasteriser loads only Raleway at 900
 * and Roboto at 700 and no system fonts, so a new family or weight needs its font file added
 * there.
 */
const letters = (words: string, y: number, size: number, fill: string, x = 60) =>
  `<text x="${x}" y="${y}" font-family="Raleway" font-weight="900" font-size="${size}" text-anchor="middle" fill="${fill}">${words}</text>`;

/** Figures that stand in one row, which the typeface's own don't. */
const figure = (value: number, y: number, size: number, fill: string) =>
  `<text x="60" y="${y}" font-family="Roboto" font-weight="700" font-size="${size}" text-anchor="middle" fill="${fill}">${value}</text>`;

/**
 * Each ground comes with the ink that reads on it: white on the stronger colours, deep pink on the
 * pale ones. Changing the order or number of pairs recolours weeks, months and sayings alike.
 */
const grounds: [ground: string, ink: string][] = [
  [tint.rose, tint.white],
  [tint.honey, tint.deep],
  [tint.violet, tint.white],
  [tint.mint, tint.deep],
  [tint.coral, tint.white],
  [tint.sky, tint.deep],
];
/**
 * The remainder wraps the index, so 6 gives the first pair again. For whole numbers from 0 up it
 * always hits the list, and the fallback is never used.
 */
const pick = (index: number) => grounds[index % grounds.length] ?? [tint.rose, tint.white];

/**
 * Outlined shapes are drawn twice, first in white and then slightly smaller in the fill, which
 * leaves a white rim of 4 around the bloom, the disc and the box. The middle must stay clear for
 * the word and the figure.
 */
const shapes: ((fill: string) => string)[] = [
  (fill) => bloom(60, 60, 58, tint.white) + bloom(60, 60, 54, fill) + disc(60, 60, 38, fill),
  (fill) =>
    disc(60, 60, 52, tint.white) + disc(60, 60, 48, fill) + heart(96, 26, 30, tint.blush, { turn: 14 }),
  (fill) => heart(60, 62, 118, tint.white) + heart(60, 62, 108, fill),
  (fill) =>
    box(10, 14, 100, 92, 30, tint.white) +
    box(14, 18, 92, 84, 26, fill) +
    glint(100, 22, 13, tint.amber) +
    glint(20, 98, 9, tint.amber),
];

/**
 * Week 7 takes ground 7 % 6 = 1, honey with deep ink, and shape 7 % 4 = 3, the box. Both cycles
 * meet again after 12, so week 13 has the colours and shape of week 1 and differs only in its
 * figure.
 */
function week(value: number) {
  const [fill, ink] = pick(value);
  const shape = shapes[value % shapes.length];
  return sticker((shape?.(fill) ?? '') + letters('WEEK', 45, 14, ink) + figure(value, 82, 40, ink));
}

/**
 * The shift by 2 starts the months elsewhere in the colours than the weeks: month 1 takes pair 3,
 * mint, and month 4 wraps to pair 0, rose. The lotus has its foot at y 104 and its middle petal
 * rises 68 * 0.44, about 30, to y 74, just below the figure's baseline at 70.
 */
function month(value: number) {
  const [fill, ink] = pick(value + 2);
  return sticker(
    disc(60, 52, 50, tint.white) +
      disc(60, 52, 46, fill) +
      letters('MONTH', 36, 13, ink) +
      figure(value, 70, 38, ink) +
      at(60, 104, lotus(0, 0, 44)),
  );
}

/** Two short lines on a cloud of colour, with a sign beside them. */
const saying = (index: number, one: string, two: string, sign: string) => {
  const [fill, ink] = pick(index);
  // The sign comes last so that it overlaps the box's upper right corner. At 38 wide around (98,
  // 24) it reaches x 117 and y 5, still inside the canvas.
  return sticker(
    box(2, 24, 116, 74, 36, tint.white) +
      box(6, 28, 108, 66, 32, fill) +
      letters(one, 58, 18, ink) +
      letters(two, 79, 18, ink) +
      emoji(sign, 98, 24, 38),
  );
};

/**
 * These follow the eight sayings, so the first becomes `T9` and the last `T18`. The offset of 9 is
 * written out in the table: with a ninth saying it must grow too, or the spread would replace that
 * saying under the same key.
 */
const things = [
  'baby-medium',
  'footprints',
  'baby-bottle',
  'teddy-bear',
  'heart-with-ribbon',
  'rainbow',
  'balloon',
  'crown',
  'butterfly',
  'cherry-blossom',
];

/**
 * Keys count positions from 1, while `draw` gets the value itself. The two agree for `upTo`, where
 * `W12` shows week 12, but wouldn't for a list that starts elsewhere.
 */
const numbered = <T>(prefix: string, values: T[], draw: (value: T) => Pictures[string]): Pictures =>
  Object.fromEntries(values.map((value, index) => [`${prefix}${index + 1}`, draw(value)]));

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/** What she puts on her photos, in the order in which they are offered. */
export const stickers: Pictures = {
  T1: saying(0, 'Hello', 'baby', 'waving-hand-medium'),
  T2: saying(1, 'Mom', 'to be', 'pregnant-woman-medium'),
  T3: saying(2, 'Little', 'miracle', 'glowing-star'),
  T4: saying(3, 'Made', 'of love', 'red-heart'),
  T5: saying(4, 'First', 'kick', 'foot-medium'),
  T6: saying(5, 'We are', 'three', 'two-hearts'),
  T7: saying(0, 'Baby', 'shower', 'wrapped-gift'),
  T8: saying(2, 'Coming', 'soon', 'baby-medium'),
  ...Object.fromEntries(things.map((name, index) => [`T${index + 9}`, sticker(emoji(name, 60, 60, 112))])),
  ...numbered('W', upTo(40), week),
  ...numbered('M', upTo(9), month),
};
