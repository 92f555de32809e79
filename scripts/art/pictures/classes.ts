/*
 * Draws the pictures of the class sessions, gathered by name. Two of them come from heldHeart,
 * which lays figures on a heart and adds the hands in the same colour; the others are put together
 * from emoji and lines directly.
 */
import { picture, type Pictures } from '../picture';
import { at, bloom, box, disc, emoji, glint, heart, line, tint } from '../shapes';

/**
 * The hands and figures are drawn for 70 units, so another value would shift the mirrored hand but
 * not resize the drawing.
 */
const side = 70;
/**
 * Shared, so that the woman in the banner and the one in sessions_yoga wear the same colour.
 */
const rosy = { swap: { '#00A6ED': tint.rose } };

/** A grey heart that two hands hold from below, with figures in the colour of the hands. */
function heldHeart(colour: string, figures: string) {
  // The left hand only. The right one is its mirror image, x becoming 70 - x, so the edge at 33
  // meets its twin at 37.
  const hand = `<path fill="${colour}" d="M33 68C33 60 30 56 24 52C16 46.5 10 40 7.5 31C6.8 28.5 3.4 28.6 3.2 31.4C2.5 43 8 53 17 60C20 62.5 21 65 21 68Z"/>`;
  // The darker heart is 2 larger and lies beneath, which leaves a thin rim.
  const art =
    heart(35, 29, 60, '#B3B3B3') +
    heart(35, 29, 58, '#EBEBEB') +
    figures +
    hand +
    `<g transform="translate(${side} 0) scale(-1 1)">${hand}</g>`;
  return picture(side, side, art, 3);
}

const unborn = (colour: string) =>
  disc(39, 22, 7, colour) +
  `<path fill="${colour}" d="M32 23C24 25 22.5 35 28 40C32 43.5 38 42.5 41.5 39.5L45.5 41C48 41.5 48.5 38.5 46.5 37.5L41 34.5C39.5 33.8 38 34.2 36.5 35C36 33 37.5 32 41.5 32.5C43.5 32.5 43.7 30 41.5 29.7C37 29.5 33.5 27.5 32 23Z"/>`;

/** A child who stands on (0, 0). */
const child = (colour: string, body: string) =>
  disc(0, -22, 3.8, colour) + body + box(-3, -9, 2.6, 9, 1.3, colour) + box(0.4, -9, 2.6, 9, 1.3, colour);

/**
 * The two stand at 28 and 42, evenly about the middle at 35, and the line adds their arms.
 */
const children = (colour: string) =>
  at(28, 42, child(colour, box(-4, -17.5, 8, 11, 2.5, colour))) +
  at(42, 42, child(colour, `<path fill="${colour}" d="M-2.5 -17.5H2.5L6.5 -6H-6.5Z"/>`)) +
  line('M31 27L35 31L39.5 27M25 27L21.5 33M44.5 27L48.5 32', colour, { width: 2.2 });

export const classes: Pictures = {
  sessions_banner: picture(
    330,
    200,
    box(0, 0, 330, 200, 0, tint.mist) +
      bloom(165, 108, 128, tint.petal, 0.8) +
      disc(165, 104, 76, tint.white, 0.92) +
      emoji('woman-in-lotus-position-medium', 165, 102, 122, rosy) +
      emoji('lotus', 44, 164, 52) +
      emoji('lotus', 288, 168, 42) +
      heart(290, 36, 18, tint.rose, { turn: 12 }) +
      glint(40, 40, 11, tint.honey),
  ),
  sessions_unborn: heldHeart('#E64F78', unborn('#E64F78')),
  sessions_parenting: heldHeart('#AA3FAA', children('#AA3FAA')),
  sessions_yoga: picture(side, side, emoji('woman-in-lotus-position-medium', 35, 35, 70, rosy), 3),
  sessions_lectures: picture(
    side,
    side,
    emoji('woman-shrugging-medium', 35, 33, 70, { swap: { '#8B62BF': '#EF4172', '#774AA6': tint.deep } }) +
      line('M35 52V68M28 68H42M42 68C50 68 50 64 56 66', '#352538', { width: 2 }) +
      box(31, 41, 8, 13, 4, '#352538'),
    3,
  ),
};
