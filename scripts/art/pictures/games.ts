/*
 * Composes six square pictures for a puzzle. `puzzle` lays a full ground and puts the given markup
 * on it; `scattered` turns a list of names, places and sizes into one string of emoji. Each
 * picture is built from back to front: scenery, then the main figure, then the small things around
 * it, because later markup covers earlier. The small things reach into the corners and edges,
 * which the main figure leaves bare.
 */
import { picture, type Pictures } from '../picture';
import { hills } from '../scenery';
import { bloom, box, disc, emoji, glint, heart, tint } from '../shapes';

/**
 * The canvas, the ground and the bird's hills follow this number, but the places of the emoji and
 * the paths of the lava are written for 300 and would not move with it. Cut four by four, a piece
 * is 75 on a side: the cloud at 236, 46 has its middle in the last piece of the top row.
 */
const side = 300;

/** A square picture that is cut into sixteen pieces: every piece has something of its own to be known by. */
const puzzle = (ground: string, inner: string) =>
  picture(side, side, box(0, 0, side, side, 0, ground) + inner, 2);

/**
 * x and y give the middle of a thing. The list's order is the painting order, so where two overlap
 * the later one is on top.
 */
const scattered = (things: [name: string, x: number, y: number, size: number][]) =>
  things.map(([name, x, y, size]) => emoji(name, x, y, size)).join('');

/**
 * The two streams in `puzzle_lava` come after the volcano and hide its foot, the yellow one over
 * the orange. Both run down to 300 and close there, so no ground shows below them. In
 * `puzzle_happy_baby` the mint disc has its centre on the lower edge, so just its upper half is
 * seen, as a mound that rises to y = 150.
 */
export const games: Pictures = {
  puzzle_bird: puzzle(
    tint.sky,
    disc(52, 50, 30, tint.honey) +
      scattered([
        ['cloud', 236, 46, 74],
        ['cloud', 140, 34, 40],
      ]) +
      hills(206, tint.mint, tint.leaf, side, side) +
      emoji('parrot', 152, 150, 200) +
      scattered([
        ['sunflower', 40, 236, 66],
        ['tulip', 262, 244, 62],
        ['cherry-blossom', 262, 150, 34],
        ['butterfly', 34, 138, 44],
        ['mushroom', 190, 276, 36],
      ]),
  ),
  puzzle_lava: puzzle(
    '#4A2C52',
    disc(238, 58, 30, tint.cream) +
      glint(40, 40, 12, tint.honey) +
      glint(110, 28, 7, tint.white) +
      glint(180, 92, 8, tint.honey) +
      glint(30, 112, 7, tint.white) +
      emoji('volcano', 150, 150, 230) +
      `<path fill="#F2622E" d="M0 240Q40 222 80 238T160 238T240 238T300 232V300H0Z"/>` +
      `<path fill="${tint.honey}" d="M0 268Q36 252 76 266T154 264T232 268T300 258V300H0Z"/>` +
      scattered([
        ['fire', 36, 220, 58],
        ['fire', 266, 214, 66],
        ['gem-stone', 110, 276, 34],
        ['rock', 204, 272, 44],
      ]),
  ),
  puzzle_baby: puzzle(
    tint.mist,
    bloom(150, 150, 190, tint.white, 0.6) +
      emoji('baby-medium', 150, 158, 190) +
      scattered([
        ['teddy-bear', 42, 246, 78],
        ['baby-bottle', 262, 244, 68],
        ['balloon', 44, 50, 70],
        ['rainbow', 252, 52, 78],
        ['ribbon', 150, 36, 40],
      ]) +
      heart(34, 146, 30, tint.rose) +
      heart(270, 146, 24, tint.coral),
  ),
  puzzle_cute_baby: puzzle(
    tint.haze,
    disc(150, 158, 122, tint.lilac) +
      emoji('baby-angel-medium', 150, 158, 200) +
      scattered([
        ['crescent-moon', 46, 50, 72],
        ['star', 252, 48, 58],
        ['cloud', 44, 252, 84],
        ['cloud', 258, 256, 76],
        ['bird', 270, 150, 44],
      ]) +
      glint(28, 146, 14, tint.violet) +
      glint(150, 26, 12, tint.amber),
  ),
  puzzle_happy_baby: puzzle(
    tint.cream,
    disc(150, 300, 150, tint.mint) +
      emoji('child-medium', 150, 154, 180) +
      scattered([
        ['kite', 46, 54, 76],
        ['sun', 252, 52, 74],
        ['elephant', 44, 244, 80],
        ['soccer-ball', 258, 250, 60],
        ['lollipop', 266, 154, 44],
        ['bubbles', 34, 150, 44],
        ['musical-note', 150, 32, 34],
      ]),
  ),
  puzzle_mother: puzzle(
    tint.shell,
    disc(150, 150, 126, tint.petal) +
      emoji('pregnant-woman-medium', 150, 162, 220) +
      scattered([
        ['lotus', 44, 250, 78],
        ['potted-plant', 260, 244, 76],
        ['hibiscus', 46, 50, 66],
        ['bird', 252, 52, 62],
        ['cherry-blossom', 30, 150, 34],
      ]) +
      heart(268, 148, 30, tint.rose) +
      glint(150, 24, 10, tint.amber),
  ),
};
