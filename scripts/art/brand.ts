import { at, disc, petal, tint } from './shapes';

/** A sleeping baby, curled up, about 40 high around (0, 0). */
export const cradled = (fill: string) =>
  disc(4.5, -10, 8.6, fill) +
  `<path fill="${fill}" d="M-3.2 -5.5C-12.5 -2 -15.5 8 -9.5 14.5C-3.5 21 8 19.5 12 13C14.6 8.6 12.4 4.4 8.6 4.2C4.9 4 4.4 7.4 1.2 7.2C-2.6 7 -1.2 1.4 -3.2 -5.5Z"/>`;

const side = (turn: number, width: number, height: number, fill: string) =>
  [-turn, turn].map((a) => petal(width, height, fill, a)).join('');

/** The brand's mark: a lotus that carries a sleeping baby. `size` wide, its middle at (x, y). */
export const mark = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `<g transform="scale(${size / 111}) translate(0 38)">` +
      side(74, 30, 58, '#FFBDCD') +
      side(40, 38, 72, '#FF86A4') +
      petal(56, 84, tint.rose) +
      at(0, -36, cradled('#fff')) +
      '</g>',
  );
