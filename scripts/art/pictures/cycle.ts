/*
 * Draws the nine month pictures and the icons and welcome picture of the cycle pages. A row's
 * place in `fruits` gives its key: the first becomes `Month_1` and the ninth `Month_9`, so a row
 * put in between renames all that follow. The sizes never fall from one row to the next. In
 * `cycle_welcome` all parts stand inside one group clipped to rounded corners, so anything added
 * must come before the closing tag, and later parts cover earlier ones.
 */
import { picture, type Pictures } from '../picture';
import { hills, lotus } from '../scenery';
import { at, bloom, box, disc, emoji, glint, heart, tint } from '../shapes';

/** About as large as the baby is in each month. */
const fruits: [ground: string, name: string, size: number][] = [
  [tint.dew, 'seedling', 34],
  [tint.haze, 'blueberries', 34],
  [tint.cream, 'lemon', 38],
  [tint.dew, 'avocado', 44],
  [tint.shell, 'mango', 48],
  [tint.cream, 'ear-of-corn', 52],
  [tint.haze, 'eggplant', 54],
  [tint.cream, 'pineapple', 58],
  [tint.mist, 'watermelon', 60],
];

/**
 * The middle is 20, 20. An emoji of 36 leaves a margin of 2 on each side, one of 34 leaves 3.
 */
const icon = (inner: string) => picture(40, 40, inner, 3);

/** The belly log, and the ovulation calculator. */
export const cycle: Pictures = {
  ...Object.fromEntries(
    fruits.map(([ground, name, size], index) => [
      `Month_${index + 1}`,
      picture(80, 80, disc(40, 40, 39, ground) + emoji(name, 40, 40, size), 3),
    ]),
  ),
  belly_size: icon(emoji('straight-ruler', 20, 20, 36)),
  belly_weight: icon(emoji('balance-scale', 20, 20, 36)),
  cycle_menstruation: icon(emoji('droplet', 20, 20, 34, { swap: { '#26c9fc': tint.rose } })),
  cycle_ovulation: icon(
    bloom(20, 20, 18, tint.blush) + disc(20, 20, 7, tint.honey) + disc(18, 18, 2, tint.white, 0.8),
  ),
  cycle_fertility: icon(emoji('seedling', 20, 20, 34)),
  cycle_history: icon(emoji('spiral-calendar', 20, 20, 34)),
  cycle_welcome: picture(
    150,
    300,
    `<defs><clipPath id="tall"><rect width="150" height="300" rx="24"/></clipPath></defs><g clip-path="url(#tall)">` +
      box(0, 0, 150, 300, 0, tint.mist) +
      disc(75, 128, 66, tint.white, 0.8) +
      bloom(75, 128, 56, tint.petal, 0.5) +
      hills(226, tint.petal, tint.blush, 150, 300) +
      emoji('woman-medium', 75, 128, 112) +
      at(75, 262, lotus(0, 0, 74)) +
      emoji('spiral-calendar', 34, 42, 38) +
      heart(114, 40, 24, tint.rose, { turn: 10 }) +
      glint(122, 78, 7, tint.amber) +
      '</g>',
    3,
  ),
};
