// The design's colours that fall short of the contrast that axe asks for. They stay; a colour of our own choice has to pass.

/** Of letters. */
const faintInks = [
  ...['#e44672', '#e6275d', '#e75b82', '#e53935', '#ff0000', '#9b6d7a'], // pinks and reds
  ...['#3498db', '#3ba4c4', '#417ca8', '#678dc2', '#1976d2'], // blues
  ...['#4bae87', '#ca9fec', '#fbae00', '#dbac36'], // the batches' three, and the photos' gold
  ...['#79747e', '#7b7780', '#7b7b7b', '#7d7d7d', '#7e7779', '#808080', '#8e8a92', '#8e9aa2', '#999999'], // greys
];

/** Under white letters. */
const paleGrounds = [
  ...['#e44672', '#e6275d', '#e75b82', '#e77494', '#fc8884', '#ff0000', '#ff3333', '#f2780b'], // pinks and reds
  ...['#3ba4c4', '#417ca8', '#059669', '#48ac48'], // blues and greens
  ...['#4bae87', '#ca9fec', '#fcc64e', '#d3d3d3'], // the batches' three, and the grey tabs
];

/** Greys that pass everywhere else: on an unread notification, and on the chosen language. */
const pairs = ['#666666 on #e2dede', '#757575 on #fff0f5'];

export const isBrandPair = (ink: string, ground: string) =>
  faintInks.includes(ink) ||
  (['#ffffff', '#f6f6f6'].includes(ink) && paleGrounds.includes(ground)) ||
  pairs.includes(`${ink} on ${ground}`);
