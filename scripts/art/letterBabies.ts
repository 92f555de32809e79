/*
 * Builds four scenes of a baby as lists of parts that lottie can turn into vector layers. The
 * helpers from shapes give SVG text, which serves as a part's `art`, while the maps from frame to
 * value say how that part moves. The order of a list is the order of painting: in the envelope
 * scene the back, the baby and the front must follow one another, or the baby would not sit
 * inside. Art is drawn around (0, 0) because parts turn and grow about that point; the moon is
 * drawn 120 below it and therefore swings like a pendulum.
 */
import type { Animation, Part } from './lottie';
import { at, box, disc, emoji, glint, heart, petal, tint } from './shapes';

/**
 * At 30 frames a second a scene lasts 4 seconds. The key frames are written out as 0, 60 and 120
 * and don't follow from this number, so a new length means changing them too.
 */
const FRAMES = 120;
/**
 * Half of the width of 320 that `moving` sets. It also decides which way a heart drifts: one that
 * starts at x 92 ends at 76, one from 222 ends at 238.
 */
const MIDDLE = 160;

/**
 * Comes first in its scene, because a later place would cover the parts before it. At frame 60 the
 * outer disc grows from a radius of 122 to about 125.7, which still fits the canvas around (160,
 * 146), and at 120 it is back at its first size.
 */
const ground = (fill: string): Part => ({
  name: 'ground',
  art: disc(0, 0, 122, fill, 0.5) + disc(0, 0, 100, fill),
  place: [MIDDLE, 146],
  size: { 0: 100, 60: 103, 120: 100 },
});

/** A heart that sets out at frame `start`, rises and fades. */
const rising = (x: number, y: number, start: number, size: number, fill: string): Part => ({
  name: 'heart',
  art: heart(0, 0, size, fill),
  place: { [start]: [x, y], [start + 60]: [x + (x < MIDDLE ? -16 : 16), y - 76] },
  opacity: { [start]: 0, [start + 12]: 100, [start + 60]: 0 },
  from: start,
  to: start + 60,
});

/**
 * `lit` is the frame of greatest size and must lie between 0 and 120, both excluded: at 120 the
 * last key would overwrite it and the glint would never swell. Whole-number keys are listed in
 * ascending order, so the frames reach lottie sorted whatever `lit` is.
 */
const twinkling = (x: number, y: number, size: number, lit: number): Part => ({
  name: 'glint',
  art: glint(0, 0, size, tint.honey),
  place: [x, y],
  size: { 0: 60, [lit]: 115, 120: 60 },
});

/**
 * Centred on (0, 0), so that a part made of it rocks about the middle of the drawing.
 */
const baby = (size: number) => emoji('baby-medium', 0, 0, size);

/** The same face with its eyes closed. */
const asleep = (size: number) => {
  // Each length is a fraction of `size`, which keeps the lids on the face at any scale. At 78 the
  // left lid lies at x -12.87 and y 7.8, and its curve sags by 2.73, half the depth of its control
  // point.
  const lid = (x: number) =>
    `<path transform="translate(${x * size} ${size * 0.1})" d="M${size * -0.075} 0Q0 ${size * 0.07} ${size * 0.075} 0" fill="none" stroke="#593b39" stroke-width="${size * 0.028}" stroke-linecap="round"/>`;
  // Takes the place of three colours of the drawing. The lids follow the face in the text, so they
  // are painted over it.
  const skin = '#c68d7b';
  return (
    emoji('baby-medium', 0, 0, size, { swap: { '#fff': skin, '#7d4533': skin, '#000': skin } }) +
    lid(-0.165) +
    lid(0.147)
  );
};

/** Lies in a lotus and waves. */
const greeting: Part[] = [
  ground(tint.mist),
  ...[-72, 72, -38, 38].map((turn, i): Part => ({
    name: 'leaf',
    art: i < 2 ? petal(74, 128, '#FFBDCD') : petal(92, 152, '#FF9DB5'),
    place: [MIDDLE, 256],
    turn: { 0: turn, 60: turn * 1.07, 120: turn },
  })),
  {
    name: 'baby',
    art: baby(122),
    place: { 0: [MIDDLE, 132], 60: [MIDDLE, 126], 120: [MIDDLE, 132] },
    turn: { 0: -4, 60: 4, 120: -4 },
  },
  { name: 'leaf', art: petal(170, 86, tint.rose), place: [MIDDLE, 266] },
  {
    name: 'hand',
    art: at(0, -22, emoji('waving-hand-medium', 0, 0, 48)),
    place: [236, 196],
    turn: { 0: 0, 12: 20, 24: -8, 36: 20, 48: -8, 60: 0, 120: 0 },
  },
  rising(92, 108, 6, 24, tint.rose),
  rising(222, 96, 40, 19, tint.blush),
];

/** Sleeps in the moon, which rocks. */
const sleeping: Part[] = [
  ground(tint.haze),
  {
    name: 'moon',
    art: at(
      0,
      120,
      `<path fill="${tint.honey}" d="M-86 -46A88 88 0 1 0 86 -46A96 78 0 0 1 -86 -46Z"/>` +
        `<path fill="#FFE8AE" d="M-64 18A74 74 0 0 0 64 18A88 88 0 0 1 -64 18Z"/>` +
        `<path fill="${tint.lilac}" d="M-30 6C-22 -38 22 -46 52 -26C70 -12 72 -2 66 4C44 32 -8 42 -30 6Z"/>` +
        `<path fill="none" stroke="${tint.white}" stroke-width="5" stroke-linecap="round" d="M-20 -6C-10 -34 24 -36 50 -18"/>` +
        heart(22, 2, 20, tint.white) +
        at(-42, -24, asleep(78), { turn: -24 }),
    ),
    place: [MIDDLE, 40],
    turn: { 0: -7, 60: 7, 120: -7 },
  },
  { name: 'cloud', art: emoji('cloud', 0, 0, 74), place: { 0: [78, 244], 60: [90, 244], 120: [78, 244] } },
  {
    name: 'cloud',
    art: emoji('cloud', 0, 0, 56),
    place: { 0: [246, 236], 60: [234, 236], 120: [246, 236] },
  },
  { name: 'star', art: emoji('star', 0, 0, 26), place: [232, 70], size: { 0: 80, 45: 112, 120: 80 } },
  twinkling(76, 96, 13, 30),
  twinkling(118, 40, 9, 80),
  twinkling(262, 130, 10, 60),
];

/** Watches a butterfly among flowers. */
const playing: Part[] = [
  ground(tint.dew),
  { name: 'sun', art: emoji('sun', 0, 0, 52), place: [84, 66], turn: { 0: 0, 120: 45 } },
  {
    name: 'baby',
    art: baby(128),
    place: { 0: [MIDDLE, 158], 30: [MIDDLE, 152], 60: [MIDDLE, 158], 90: [MIDDLE, 152], 120: [MIDDLE, 158] },
    turn: { 0: -6, 60: 7, 120: -6 },
  },
  {
    name: 'meadow',
    art: `<path fill="${tint.leaf}" d="M-112 10Q-60 -22 0 -4Q60 14 112 -8Q100 54 0 56Q-100 54 -112 10Z"/>`,
    place: [MIDDLE, 216],
  },
  ...(
    [
      ['tulip', 84, 206, 46],
      ['blossom', 122, 232, 38],
      ['cherry-blossom', 206, 230, 36],
      ['tulip', 240, 202, 42],
    ] as const
  ).map(([name, x, y, size], i): Part => ({
    name,
    art: at(0, -size / 2, emoji(name, 0, 0, size)),
    place: [x, y + size / 2],
    turn: i % 2 ? { 0: 5, 60: -5, 120: 5 } : { 0: -5, 60: 5, 120: -5 },
  })),
  {
    name: 'butterfly',
    art: emoji('butterfly', 0, 0, 42),
    place: { 0: [232, 96], 30: [196, 52], 60: [112, 78], 90: [170, 40], 120: [232, 96] },
    turn: { 0: 10, 30: -14, 60: 8, 90: 18, 120: 10 },
    size: { 0: 100, 8: 84, 16: 100, 24: 84, 32: 100, 60: 100, 68: 84, 76: 100, 84: 84, 92: 100, 120: 100 },
  },
];

/** Looks out of the envelope that its letter came in. */
const writing: Part[] = [
  ground(tint.cream),
  {
    name: 'back',
    art:
      `<path fill="#F3A9BB" d="M-92 -4L-8 -62Q0 -67 8 -62L92 -4Z"/>` + box(-92, -6, 184, 60, 10, '#F3A9BB'),
    place: [MIDDLE, 176],
  },
  {
    name: 'baby',
    art: baby(112),
    place: { 0: [MIDDLE, 140], 30: [MIDDLE, 118], 90: [MIDDLE, 118], 120: [MIDDLE, 140] },
    turn: { 0: 0, 30: 0, 45: -7, 60: 7, 75: -5, 90: 0, 120: 0 },
  },
  {
    name: 'front',
    art:
      `<path fill="${tint.petal}" d="M-92 -2L0 50L92 -2V78Q92 90 80 90H-80Q-92 90 -92 78Z"/>` +
      `<path fill="#FFDCE5" d="M-88 87L-10 36Q0 30 10 36L88 87Q85 90 80 90H-80Q-85 90 -88 87Z"/>` +
      heart(0, 58, 30, tint.rose),
    place: [MIDDLE, 168],
  },
  rising(84, 130, 24, 22, tint.rose),
  rising(240, 122, 46, 26, tint.blush),
  twinkling(252, 62, 11, 40),
  twinkling(70, 74, 9, 80),
];

/**
 * Leaves out `rounds`, so lottie takes a single round and writes the layers directly instead of as
 * a repeated asset.
 */
const moving = (parts: Part[]): Animation => ({ width: 320, height: 280, frames: FRAMES, parts });

/** The baby beside its daily letters. */
export const letterBabies = {
  letter_baby_1: moving(greeting),
  letter_baby_2: moving(sleeping),
  letter_baby_3: moving(playing),
  letter_baby_4: moving(writing),
};
