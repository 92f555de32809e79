// Foods of an Indian kitchen that the icon set lacks, drawn in its manner on its square of 32.

const at = (x: number, y: number, turn: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${drawing}</g>`;
/**
 * Without fill="none" SVG would fill the open curves with black.
 */
const line = (d: string, colour: string) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width=".8" stroke-linecap="round"/>`;
const ball = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`;
/**
 * A cube seen from above, centred on 0,0 and reaching 7 to each side, so that `at` can place it by
 * its middle. The three faces meet at 0,-1; the callers give their colours from light to dark,
 * which makes the depth.
 */
const block = (top: string, left: string, right: string) =>
  `<path d="M0-7L7-4L0-1L-7-4Z" fill="${top}"/><path d="M-7-4L0-1V7L-7 4Z" fill="${left}"/>` +
  `<path d="M7-4L0-1V7L7 4Z" fill="${right}"/>`;

/**
 * Covers y 16 to 30 and nearly the full width. It has to come first in a drawing, since SVG paints
 * later shapes over earlier ones.
 */
const plate = (colour: string) => `<ellipse cx="16" cy="23" rx="15.5" ry="7" fill="${colour}"/>`;
/**
 * The rim lies at y 17. The bowl comes after its contents and hides what hangs below the rim: a
 * ball of radius 2 in the lowest row, at y 16, reaches down to 18.
 */
const bowl = '<path d="M2 17H30C30 24 25 29 20 29H12C7 29 2 24 2 17Z" fill="#00A6ED"/>';
/** Places on a heap in the bowl, row by row. */
const heap = [7, 6, 5, 3].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [16 + (i - (count - 1) / 2) * 3.5, 16 - row * 2.8] as const),
);

/**
 * Drawn around 0,0, like the almond, so that the rotation in `at` tilts it about its own middle
 * instead of swinging it across the square.
 */
const date =
  '<rect x="-5" y="-11" width="10" height="22" rx="5" fill="#6D3622"/>' +
  line('M-2-7C-3-2-1 2-2 7M2-6C1-2 3 2 2 5', '#A0603F') +
  ball(0, -11, 1.3, '#E0A65C');
const almond =
  '<path d="M0-12C5-7 7 0 6.5 4.5C6 9 3 11 0 11S-6 9-6.5 4.5C-7 0-5-7 0-12Z" fill="#C9803F"/>' +
  line('M0-7V8M-2.5-4C-4 0-4 4-3 7M2.5-4C4 0 4 4 3 7', '#9A5826');
/**
 * The cube at the back comes first. The outer edges are at x 1.5 and 30.5, just inside the square.
 */
const cubes = (cube: string) => at(16, 11, 0, cube) + at(8.5, 19, 0, cube) + at(23.5, 19, 0, cube);
/**
 * Takes its place directly, without `at`, so the specks are offsets from the centre. In the
 * drawing below, the front two touch at x 16 and overlap the one behind, which is therefore drawn
 * first.
 */
const laddu = (x: number, y: number) =>
  ball(x, y, 6.5, '#8A4B2A') +
  ball(x - 2.5, y - 2, 1, '#F3D9A4') +
  ball(x + 2.5, y - 1, 0.9, '#9CCB62') +
  ball(x, y + 2.5, 1, '#F3D9A4');

/**
 * The contents of an SVG by the name of the food, without the svg element around them. Where a
 * heap is used, the index runs on through its rows: chana changes colour with each ball, and each
 * sesame grain is turned 67 degrees further than the one before, which makes the heap look
 * scattered.
 */
export const FOOD_DRAWINGS: Record<string, string> = {
  dates: at(10, 16, -18, date) + at(22, 17, 20, date),
  almonds: at(9, 15, -22, almond) + at(23, 18, 24, almond),
  walnut:
    '<path d="M16 2C24 4 28 10 28 17S23 29 16 30C9 29 4 24 4 17S8 4 16 2Z" fill="#C8955C"/>' +
    '<path d="M16 2C18 10 18 22 16 30C14 22 14 10 16 2Z" fill="#8F5E33"/>' +
    line(
      'M12 8C8 10 12 13 9 15S11 20 9 23M20 8C24 10 20 13 23 15S21 20 23 23M12.5 17V25M19.5 17V25',
      '#8F5E33',
    ),
  sesame:
    '<path d="M3 17C6 9 11 5.5 16 5.5S26 9 29 17Z" fill="#D9B77E"/>' +
    heap.map(([x, y], i) => at(x, y - 0.5, i * 67, '<ellipse rx="1.4" ry=".75" fill="#FFF6DF"/>')).join('') +
    bowl,
  chana: heap.map(([x, y], i) => ball(x, y, 2, i % 2 ? '#D9A24A' : '#B9772F')).join('') + bowl,
  paneer: plate('#86C06C') + cubes(block('#FAF0D7', '#EFE0B9', '#DCC898')),
  jaggery: plate('#E6DCEB') + cubes(block('#DFA04A', '#BF7A2A', '#9C5C1C')),
  laddus: plate('#FFCE7C') + laddu(16, 11) + laddu(9.5, 20) + laddu(22.5, 20),
  beetroot:
    '<path d="M16 12C10 10 8 5 9 1C14 2 16 6 16 12C16 6 18 2 23 1C24 5 22 10 16 12Z" fill="#44911B"/>' +
    '<path d="M16 10C22 10 25.5 14 25.5 18C25.5 24 18 26 16 31.5C14 26 6.5 24 6.5 18C6.5 14 10 10 16 10Z" fill="#9B1B4D"/>' +
    line('M10 17H14M18 21H22', '#C9568A'),
  'glass-of-water':
    '<path d="M6 2H26L23.5 28A2 2 0 0 1 21.5 30H10.5A2 2 0 0 1 8.5 28Z" fill="#CDEBFA"/>' +
    '<path d="M8.3 9H23.7L22 27.5H10Z" fill="#5BC0F2"/>',
};
