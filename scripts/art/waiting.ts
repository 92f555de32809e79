/*
 * Describes the waiting animations as data: parts with art, a place and optional changes over
 * time. Where a property is an object, its keys are frame numbers and its values the state at that
 * frame. Art is drawn around (0, 0), and `place` carries it to its spot. Helpers build the
 * repeated parts by shifting their frames, and the moving values are chosen so that the last frame
 * joins the first.
 */
import type { Animation, Part } from './lottie';
import { disc, emoji, glint, heart, petal, tint } from './shapes';

/**
 * Sits in the middle of a 150 by 150 animation, so it fits only that size.
 */
const ground = (colour: string): Part => ({ name: 'ground', art: disc(0, 0, 62, colour), place: [75, 75] });

/**
 * Lives for 44 frames, drifting outwards from the middle at 75 while it fades in over 10 frames
 * and then out. With `x` 30 and `from` 32 it goes from (30, 62) at frame 32 to (22, 8) at frame
 * 76. `from` + 44 must stay within the animation, or the heart is cut off before it has faded.
 */
const rising = (x: number, from: number, size: number, fill: string): Part => ({
  name: 'heart',
  art: heart(0, 0, size, fill),
  place: { [from]: [x, 62], [from + 44]: [x + (x > 75 ? 8 : -8), 8] },
  opacity: { [from]: 0, [from + 10]: 100, [from + 44]: 0 },
  from,
  to: from + 44,
});

/** One of the things that a plan is made of; they come forward in turn. */
const ingredient = (name: string, x: number, y: number, turn: number): Part => ({
  name,
  art:
    disc(0, 0, 28, tint.white) +
    disc(0, 0, 25, [tint.cream, tint.mint, tint.haze, tint.air][turn]!) +
    emoji(name, 0, 0, 32),
  place: [x, y],
  size: { 0: 88, [turn * 30 + 4]: 88, [turn * 30 + 14]: 118, [turn * 30 + 26]: 88, 120: 88 },
});

/** A petal of the ring that fills while she waits. */
const step = (index: number): Part => ({
  name: 'petal',
  art: petal(20, 36, tint.rose, index * 45),
  place: [60, 60],
  opacity: { 0: 20, [index * 6 + 1]: 20, [index * 6 + 7]: 100, 52: 100, 60: 20 },
});

/**
 * Keep the first and last frames alike when changing a value, or the loop will jump. The blossom
 * in `preparing` may end at 45 degrees because its eight petals are 45 apart and look the same
 * again. Its ingredients swell 30 frames apart; the fourth is back at 88 by frame 116, within the
 * 120. In `preparing_steps` petals light up 6 frames apart, the last is full at 7 * 6 + 7 = 49,
 * and they fade together from 52. A ninth petal would be full only at 55, after that fade has
 * begun.
 */
export const waiting: Record<string, Animation> = {
  /** The baby before she has wished for anything, and after each wish. */
  quality_idle: {
    width: 150,
    height: 150,
    frames: 120,
    parts: [
      ground(tint.mist),
      {
        name: 'baby',
        art: emoji('baby-medium', 0, 0, 92),
        place: { 0: [75, 77], 60: [75, 73], 120: [75, 77] },
        turn: { 0: -4, 60: 4, 120: -4 },
      },
    ],
  },
  quality_picked: {
    width: 150,
    height: 150,
    frames: 120,
    parts: [
      ground(tint.cream),
      {
        name: 'baby',
        art: emoji('baby-medium', 0, 0, 94),
        place: {
          0: [75, 77],
          30: [75, 77],
          42: [75, 66],
          54: [75, 77],
          66: [75, 70],
          78: [75, 77],
          120: [75, 77],
        },
      },
      rising(30, 32, 18, tint.rose),
      rising(118, 44, 14, tint.blush),
      rising(44, 66, 12, tint.blush),
      {
        name: 'glint',
        art: glint(0, 0, 11, tint.amber),
        place: [122, 40],
        size: { 0: 0, 34: 0, 52: 110, 80: 30, 100: 100, 120: 0 },
      },
    ],
  },

  preparing: {
    width: 220,
    height: 220,
    frames: 120,
    rounds: 10,
    parts: [
      {
        name: 'blossom',
        art: [0, 45, 90, 135, 180, 225, 270, 315].map((a) => petal(62, 100, tint.petal, a, 0.6)).join(''),
        place: [110, 110],
        turn: { 0: 0, 120: 45 },
      },
      { name: 'disc', art: disc(0, 0, 50, tint.white), place: [110, 110] },
      {
        name: 'calendar',
        art: emoji('spiral-calendar', 0, 0, 64),
        place: [110, 110],
        size: { 0: 96, 60: 104, 120: 96 },
      },
      ingredient('open-book', 110, 30, 0),
      ingredient('green-salad', 190, 110, 1),
      ingredient('musical-notes', 110, 190, 2),
      ingredient('lotus', 30, 110, 3),
    ],
  },
  preparing_steps: {
    width: 120,
    height: 120,
    frames: 60,
    rounds: 20,
    parts: [0, 1, 2, 3, 4, 5, 6, 7].map(step),
  },
};
