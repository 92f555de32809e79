import { picture } from './picture';
import { at, box, disc, emoji, heart, petal, tint } from './shapes';

/** An emoji as this family shows it: who sits in the lotus position wears the brand's colour. */
export const thing = (name: string, x: number, y: number, size: number) =>
  emoji(name, x, y, size, { swap: name.startsWith('woman-in-lotus') ? { '#00A6ED': tint.rose } : {} });

export const couple = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    emoji('man-medium', -size * 0.26, -size * 0.04, size * 0.72) +
      emoji('woman-medium', size * 0.24, size * 0.06, size * 0.74) +
      heart(0, -size * 0.42, size * 0.22, tint.rose),
  );

/** A lotus seen from the side; its foot stands on (x, y). */
export const lotus = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    `<g transform="scale(${size / 100})">` +
      [-74, 74].map((a) => petal(30, 56, '#FFBDCD', a)).join('') +
      [-40, 40].map((a) => petal(36, 64, '#FF86A4', a)).join('') +
      petal(40, 68, tint.rose) +
      '</g>',
  );

/** Two rows of hills that fill the lower part of a picture, from about `y` down. */
export const hills = (y: number, back: string, front: string, width = 320, height = 220) =>
  `<path fill="${back}" d="M0 ${y + 14}C${width * 0.2} ${y - 18} ${width * 0.36} ${y + 6} ${width * 0.54} ${y - 2}S${width * 0.86} ${y - 22} ${width} ${y}V${height}H0Z"/>` +
  `<path fill="${front}" d="M0 ${y + 34}C${width * 0.25} ${y + 8} ${width * 0.47} ${y + 40} ${width * 0.7} ${y + 24}S${width * 0.92} ${y + 16} ${width} ${y + 26}V${height}H0Z"/>`;

/** A picture on a coloured ground with rounded corners. */
export const scene = (ground: string, inner: string, width = 320, height = 220, corner = 28) =>
  picture(
    width,
    height,
    `<defs><clipPath id="frame"><rect width="${width}" height="${height}" rx="${corner}"/></clipPath></defs>` +
      `<g clip-path="url(#frame)">${box(0, 0, width, height, 0, ground)}${inner}</g>`,
  );

/** A thing in a ringed bubble. */
export const bubble = (x: number, y: number, r: number, ground: string, name: string) =>
  disc(x, y, r + 4, tint.white) + disc(x, y, r, ground) + emoji(name, x, y, r * 1.3);
