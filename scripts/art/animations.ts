/*
 * Holds the table of the app's animations, described as layered parts whose place, size, turn and
 * opacity are either fixed or given as a map from frame to value. The functions above the table
 * build parts that repeat with small changes, and the table gives each scene its canvas and its
 * number of frames. The drawing script turns each entry into a Lottie file. Scenes that play in
 * rounds end on the values they began with, so a change to a first or last key has to be made to
 * both.
 */
import { BookNowAnimation } from './bookNow';
import { cradled } from './brand';
import { letterBabies } from './letterBabies';
import type { Animation, Part } from './lottie';
import { disc, emoji, glint, heart, line, petal, tint } from './shapes';
import { waiting } from './waiting';
import { water } from './water';

/** The brand's lotus opens until frame 30, then breathes; from 30 to 120 it can be played round and round. */
function opening(): Part[] {
  // Each petal swings out from upright by frame 30, goes six per cent further by 75 and returns by
  // 120: a turn of 74 reaches 78.44 and comes back to 74. Frames 30 and 120 must agree, or the
  // petals would jump when the breathing part repeats.
  const leaf = (name: string, turn: number, width: number, height: number, fill: string): Part => ({
    name,
    art: petal(width, height, fill),
    place: [160, 232],
    size: { 0: 20, 26: 100 },
    turn: { 0: 0, 30: turn, 75: turn * 1.06, 120: turn },
  });
  // A heart lives for 50 frames and is transparent at both ends. The two below run from 34 to 84
  // and from 62 to 112, so neither is in sight at frame 30 or 120, where the round closes.
  const rising = (x: number, start: number, size: number, fill: string): Part => ({
    name: 'heart',
    art: heart(0, 0, size, fill),
    place: { [start]: [x, 96], [start + 50]: [x + 10, 36] },
    opacity: { [start]: 0, [start + 14]: 100, [start + 50]: 0 },
    from: start,
    to: start + 50,
  });
  // Whatever moves after frame 30 has the same value there as at 120. The glints, for example,
  // shrink and grow in between but return to 40 and to 90.
  return [
    {
      name: 'glow',
      art: disc(0, 0, 130, tint.mist, 0.8),
      place: [160, 156],
      size: { 0: 30, 30: 100, 75: 106, 120: 100 },
    },
    leaf('left outer', -74, 66, 128, '#FFBDCD'),
    leaf('right outer', 74, 66, 128, '#FFBDCD'),
    leaf('left', -40, 84, 160, '#FF86A4'),
    leaf('right', 40, 84, 160, '#FF86A4'),
    leaf('middle', 0, 124, 186, tint.rose),
    {
      name: 'baby',
      art: `<g transform="scale(2.2)">${cradled(tint.white)}</g>`,
      place: { 0: [160, 168], 30: [160, 152], 75: [160, 149], 120: [160, 152] },
      size: { 0: 0, 10: 0, 30: 100 },
      turn: { 30: 0, 52: -5, 98: 5, 120: 0 },
    },
    rising(222, 34, 24, tint.rose),
    rising(88, 62, 18, tint.blush),
    {
      name: 'glint',
      art: glint(0, 0, 14, tint.honey),
      place: [62, 92],
      size: { 0: 0, 30: 40, 60: 110, 90: 40, 105: 90, 120: 40 },
    },
    {
      name: 'glint',
      art: glint(0, 0, 10, tint.honey),
      place: [262, 128],
      size: { 0: 0, 30: 90, 70: 30, 100: 100, 120: 90 },
    },
  ];
}

/** A ring that spreads and fades without end, `start` frames into each round. */
function ripple(start: number): Part[] {
  const ring: Part = { name: 'ring', art: disc(0, 0, 100, tint.blush), place: [150, 124] };
  // A ring grows from 66 to 116 and fades from 45 to 0 over 100 frames, but begins in the middle
  // of the round, so its life is cut in two where the round ends. Started at 20, it has grown to
  // 106 with 9 of its opacity left at frame 100.
  const grown = 66 + (100 - start) * 0.5;
  const left = start * 0.45;
  // The second part takes over at frame 0 with exactly the values the first one ended on, and
  // finishes at `start`. So `start` has to lie between 0 and 100: at 0 the two keys of the second
  // part would be one and the same.
  return [
    { ...ring, size: { [start]: 66, 100: grown }, opacity: { [start]: 45, 100: left }, from: start },
    { ...ring, size: { 0: grown, [start]: 116 }, opacity: { 0: left, [start]: 0 }, to: start },
  ];
}

/** A baby's call: its face in a ring that rings, and beside it what the call is about. */
const call = (about: Part[]): Animation => ({
  width: 300,
  height: 240,
  frames: 100,
  rounds: 5,
  parts: [
    ...[20, 53, 86].flatMap(ripple),
    { name: 'ground', art: disc(0, 0, 72, tint.white) + disc(0, 0, 65, tint.mist), place: [150, 124] },
    {
      name: 'baby',
      art: emoji('baby-medium', 0, 0, 112),
      place: [150, 126],
      turn: { 0: 0, 8: -7, 16: 7, 24: -7, 32: 7, 40: 0, 100: 0 },
    },
    ...about,
  ],
});

/**
 * The white disc is a tenth of the size wider in radius than the coloured one, which leaves a rim:
 * at size 46 the radii are about 35.9 and 31.3. It rises by 6 and is back at frame 100, the length
 * of a call's round.
 */
const badge = (name: string, x: number, y: number, size: number, ground: string): Part => ({
  name,
  art: disc(0, 0, size * 0.78, tint.white) + disc(0, 0, size * 0.68, ground) + emoji(name, 0, 0, size * 0.92),
  place: { 0: [x, y], 50: [x, y - 6], 100: [x, y] },
});

/**
 * A star that is won swells to 125 at frame 50 plus its delay, so delays of 0, 8 and 16 make three
 * stars swell one after another. The delay should stay below 40 to keep the last beat before frame
 * 100. A star not won is recoloured in one grey and keeps still.
 */
const star = (x: number, y: number, size: number, won: boolean, delay: number): Part => ({
  name: 'star',
  art: emoji('star', 0, 0, size, won ? {} : { swap: { '#[0-9a-f]{6}': '#E3DCE2' } }),
  place: [x, y],
  size: won ? { 0: 100, [40 + delay]: 100, [50 + delay]: 125, [60 + delay]: 100, 100: 100 } : 100,
});

/** Petals and hearts that burst from the middle and sail down. */
function shower(width: number, height: number, count: number): Part[] {
  const colours = [tint.rose, tint.blush, tint.honey, tint.sea, tint.violet, tint.leaf, tint.coral];
  return Array.from({ length: count }, (_, i): Part => {
    // Steps of 137.5 degrees, the golden angle, never line up in spokes, so neighbours in the list
    // fly to different sides.
    const angle = (i * 137.5 * Math.PI) / 180;
    // Stepping by 7 mixes near and far petals. With 36 of them each gets its own reach, from 0.45
    // to about 0.98; a count divisible by 7 would leave only a few distinct distances.
    const reach = 0.45 + (0.55 * ((i * 7) % count)) / count;
    // The first petal, on a canvas of 350 by 400, starts at (175, 240), peaks at about (244, 144)
    // and sinks to about (226, 312). The sideways reach stays under 0.44 of the width, so the
    // peaks lie inside the canvas.
    const peak: [number, number] = [
      width / 2 + Math.cos(angle) * reach * width * 0.44,
      height * 0.36 + Math.sin(angle) * reach * height * 0.28,
    ];
    const fill = colours[i % colours.length] ?? tint.rose;
    // Every third piece is a heart, and odd and even ones drift and spin in opposite directions.
    // The keys are fixed frames that end at 90, so a scene that uses the shower needs 90 frames to
    // show it whole.
    return {
      name: 'petal',
      art: i % 3 ? petal(15, 20, fill) : heart(0, 0, 17, fill),
      place: {
        0: [width / 2, height * 0.6],
        26: peak,
        90: [peak[0] + (i % 2 ? 18 : -18), peak[1] + height * 0.42],
      },
      turn: { 0: 0, 90: (i % 2 ? 1 : -1) * (180 + i * 11) },
      size: { 0: 20, 20: 100, 90: 90 },
      opacity: { 0: 0, 5: 100, 66: 100, 90: 0 },
    };
  });
}

/** A play button that becomes the word, and a button again. */
function playing(): Part[] {
  const navy = '#150C36';
  const triangle = (colour: string) =>
    line('M-10 -13L14 0L-10 13Z', colour, { size: 48, width: 7, fill: colour });
  const word =
    'M-42 -8V18M-42 0A9 9 0 1 1 -24 0A9 9 0 1 1 -42 0M-12 -20V9M18 0A9 9 0 1 1 0 0A9 9 0 1 1 18 0M18 -9V9M28 -9L37 9M46 -9L33 19';
  // Both triangles share these keys and move as one. While they stand at the left the pink one is
  // faded out and the dark one shows, and the word appears beside it. All is back in its first
  // state by frame 48, so the scene can start over from 60 without a jump.
  const place: Part['place'] = { 0: [160, 90], 5: [160, 90], 20: [84, 90], 38: [84, 90], 48: [160, 90] };
  return [
    {
      name: 'disc',
      art: disc(0, 0, 69, navy),
      place: [160, 90],
      opacity: { 0: 100, 5: 100, 14: 0, 38: 0, 48: 100 },
    },
    { name: 'dark triangle', art: triangle('#28223D'), place },
    {
      name: 'pink triangle',
      art: triangle('#ED509E'),
      place,
      opacity: { 0: 100, 5: 100, 16: 0, 38: 0, 48: 100 },
    },
    {
      name: 'word',
      art: line(word, navy, { size: 36, width: 6 }),
      place: [196, 90],
      size: { 11: 90, 25: 108, 35: 108, 47: 90 },
      opacity: { 11: 0, 25: 100, 35: 100, 47: 0 },
      from: 10,
      to: 48,
    },
  ];
}

/**
 * Each key becomes a file name and a bare property name in the generated table, so it has to be a
 * valid identifier. The entries spread in at the end would replace an earlier one of the same
 * name.
 */
export const animations: Record<string, Animation> = {
  LandingPlayAnimation: { width: 320, height: 180, frames: 60, parts: playing() },

  splash: { width: 320, height: 300, frames: 120, parts: opening() },

  live: {
    width: 50,
    height: 50,
    frames: 45,
    parts: [
      {
        name: 'wave',
        art: disc(0, 0, 24, tint.rose),
        place: [25, 25],
        size: { 0: 40, 45: 100 },
        opacity: { 0: 55, 45: 0 },
      },
      {
        name: 'dot',
        art: disc(0, 0, 11, tint.rose) + disc(0, 0, 4, tint.white),
        place: [25, 25],
        size: { 0: 100, 22: 88, 45: 100 },
      },
    ],
  },

  empty: {
    width: 320,
    height: 260,
    frames: 120,
    rounds: 10,
    parts: [
      { name: 'ground', art: disc(0, 0, 104, tint.mist), place: [160, 132] },
      {
        name: 'cloud',
        art: emoji('cloud', 0, 0, 64),
        place: { 0: [66, 70], 60: [82, 70], 120: [66, 70] },
      },
      {
        name: 'cloud',
        art: emoji('cloud', 0, 0, 46),
        place: { 0: [262, 98], 60: [248, 98], 120: [262, 98] },
      },
      { name: 'nest', art: emoji('empty-nest', 0, 0, 150), place: [160, 158] },
      {
        name: 'bird',
        art: emoji('baby-chick', 0, 0, 58),
        place: {
          0: [160, 96],
          20: [160, 96],
          30: [160, 82],
          40: [160, 96],
          50: [160, 82],
          60: [160, 96],
          120: [160, 96],
        },
        turn: { 60: 0, 75: -10, 95: -10, 110: 0 },
      },
      {
        name: 'leaf',
        art: petal(16, 24, tint.leaf),
        place: { 0: [236, 30], 40: [214, 90], 80: [244, 150], 120: [222, 214] },
        turn: { 0: 20, 40: 130, 80: 60, 120: 170 },
        opacity: { 0: 0, 14: 100, 100: 100, 120: 0 },
      },
    ],
  },

  reassurance: {
    width: 100,
    height: 100,
    frames: 60,
    parts: [
      { name: 'hands', art: emoji('palms-up-together-medium', 0, 0, 76), place: [50, 66] },
      {
        name: 'heart',
        art: heart(0, 0, 40, tint.rose) + disc(-7, -7, 4, tint.blush),
        place: { 0: [50, 32], 30: [50, 28], 60: [50, 32] },
        size: { 0: 92, 10: 108, 20: 92, 30: 108, 60: 92 },
      },
    ],
  },

  baby_calling_module: call([
    badge('open-book', 240, 62, 46, tint.cream),
    badge('musical-notes', 62, 70, 34, tint.haze),
  ]),
  baby_calling_none: call([
    {
      ...badge('waving-hand-medium', 240, 62, 46, tint.cream),
      turn: { 40: 0, 50: 16, 60: -8, 70: 16, 80: 0, 100: 0 },
    },
    star(106, 214, 30, false, 0),
    star(150, 222, 34, false, 0),
    star(194, 214, 30, false, 0),
  ]),
  baby_calling_some: call([
    badge('flexed-biceps-medium', 240, 62, 46, tint.cream),
    star(106, 214, 30, true, 0),
    star(150, 222, 34, true, 8),
    star(194, 214, 30, false, 0),
  ]),
  baby_calling_all: call([
    badge('party-popper', 240, 62, 46, tint.cream),
    star(106, 214, 30, true, 0),
    star(150, 222, 34, true, 8),
    star(194, 214, 30, true, 16),
  ]),

  success: {
    width: 180,
    height: 180,
    frames: 90,
    parts: [
      ...[0, 45].map((turn): Part => ({
        name: 'blossom',
        art: [0, 90, 180, 270].map((a) => petal(52, 84, turn ? '#FF86A4' : '#FFBDCD', a)).join(''),
        place: [90, 90],
        turn: { 0: turn, 90: turn + 90 },
        size: { 0: 92, 16: 104, 45: 96, 90: 92 },
      })),
      {
        name: 'disc',
        art: disc(0, 0, 44, tint.white) + disc(0, 0, 38, '#4CAF50'),
        place: [90, 90],
        size: { 0: 90, 14: 108, 26: 100, 80: 100, 90: 90 },
      },
      {
        name: 'tick',
        art: '<path d="M-17 1L-5 13L18 -12" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>',
        place: [90, 90],
        size: { 0: 80, 18: 115, 30: 100, 80: 100, 90: 80 },
      },
    ],
  },

  celebration: {
    width: 350,
    height: 400,
    frames: 90,
    parts: [
      ...shower(350, 400, 36),
      {
        name: 'popper',
        art: emoji('party-popper', 0, 0, 120),
        place: [175, 268],
        size: { 0: 40, 10: 112, 18: 100, 74: 100, 90: 40 },
        opacity: { 0: 0, 5: 100, 78: 100, 90: 0 },
      },
    ],
  },

  BookNowAnimation,

  ...letterBabies,

  ...waiting,
  ...water,
};
