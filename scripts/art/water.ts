import type { Animation, Part } from './lottie';
import { emoji, glint, tint } from './shapes';

const slabs = 10;
const top = 20;
const bottom = 56;
/** The glass leans outwards: how far its wall stands from the middle at a height. */
const wall = (y: number) => 20.5 - (5.5 * (y - 6)) / 49;

/** A slice of the water, with a little of the one beneath it, so that no seam shows. */
function slab(i: number, time: (frame: number) => number): Part {
  const height = (bottom - top) / slabs;
  const y = bottom - height * (i + 1);
  const low = Math.min(y + height + 0.6, bottom);
  const [a, b] = [wall(y), wall(low)];
  const shown = [time(14 + 4 * i), time(22 + 4 * i)].sort((first, second) => first - second);
  const isFilling = time(0) === 0;
  return {
    name: 'water',
    art: `<path fill="${i === slabs - 1 ? '#BFE8F8' : '#8FD3F0'}" d="M${-a} ${y}H${a}L${b} ${low}H${-b}Z"/>`,
    place: [50, 30],
    opacity: { [shown[0]!]: isFilling ? 0 : 100, [shown[1]!]: isFilling ? 100 : 0 },
  };
}

const frames = 70;

/** A glass that fills with water, or is emptied. */
const glass = (isFilling: boolean): Animation => {
  const time = (frame: number) => (isFilling ? frame : frames - frame);
  const drop: Part = {
    name: 'drop',
    art: emoji('droplet', 0, 0, 20),
    place: { 0: [50, 8], 16: [50, 66] },
    opacity: { 0: 0, 4: 100, 13: 100, 17: 0 },
    to: 18,
  };
  return {
    width: 100,
    height: 100,
    frames,
    parts: [
      {
        name: 'back',
        art: `<path fill="${tint.air}" d="M-20.5 6H20.5L15 56H-15Z"/>`,
        place: [50, 30],
      },
      ...Array.from({ length: slabs }, (_, i) => slab(i, time)),
      {
        name: 'glass',
        art: '<path fill="none" stroke="#3BA4C4" stroke-width="2.2" stroke-linejoin="round" d="M-21.5 5H21.5L16 57H-16Z"/>',
        place: [50, 30],
      },
      ...(isFilling
        ? [
            drop,
            {
              name: 'glint',
              art: glint(0, 0, 8, tint.honey),
              place: [78, 34],
              size: { 50: 0, 60: 100, 70: 70 },
            } as Part,
          ]
        : []),
    ],
  };
};

export const water = { glass_fills: glass(true), glass_empties: glass(false) };
