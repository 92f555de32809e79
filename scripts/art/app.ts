import { cradled, mark } from './brand';
import { bloom, box, petal, tint } from './shapes';

export const size = 512;
const middle = size / 2;

/** The mark in one colour: petals with gaps between them, the baby cut out of the middle one. */
const silhouette = (width: number, colour: string) => {
  const scale = width / 111;
  const place = `translate(${middle} ${middle}) scale(${scale}) translate(0 38)`;
  const petals = ([74, 40] as const).flatMap((turn) =>
    [-turn, turn].map((a) => petal(turn === 74 ? 30 : 38, turn === 74 ? 58 : 72, '#fff', a)),
  );
  const heartOf = petal(56, 84, '#fff');
  const baby = `<g transform="translate(0 -36)">${cradled('#000')}</g>`;
  const gap = (shape: string) => shape.replace('<path', '<path stroke="#000" stroke-width="5"');
  return (
    `<defs><mask id="mark" maskUnits="userSpaceOnUse" x="0" y="0" width="${size}" height="${size}"><g transform="${place}">` +
    `${petals.map(gap).join('')}${gap(heartOf)}${baby}</g></mask></defs>` +
    `<rect width="${size}" height="${size}" fill="${colour}" mask="url(#mark)"/>`
  );
};

/** Also the colour behind the adaptive icon. */
const ground = box(0, 0, size, size, 0, tint.mist);

const onBlossom = (width: number) =>
  bloom(middle, middle, width * 0.74, tint.white, 0.6) + mark(middle, middle, width);

const rounded =
  `<defs><clipPath id="round"><rect width="${size}" height="${size}" rx="112"/></clipPath></defs>` +
  `<g clip-path="url(#round)">${ground}${onBlossom(340)}</g>`;

/** What launchers, browsers and the status bar show: [file, pixels, drawing on a square of `size`]. */
export const appImages: [file: string, pixels: number, art: string][] = [
  ['icon', 1024, ground + onBlossom(330)],
  // launchers cut adaptive icons to any shape and show only their inner two thirds for sure
  ['adaptive-icon', 1024, onBlossom(245)],
  ['adaptive-icon-monochrome', 1024, silhouette(250, '#000')],
  ['t_notification', 96, silhouette(490, '#fff')],
  ['favicon', 48, mark(middle, middle, 500)],
  ['icon-192', 192, rounded],
  ['icon-512', 512, rounded],
  ['icon-maskable-512', 512, ground + onBlossom(290)],
];
