/*
 * Draws the booking button as a pill with its lettering, and a short streak that runs once around
 * it. The streak's path is worked out frame by frame, as a place and a turn for each, and its last
 * frame falls on its first.
 */
import type { Animation, Part } from './lottie';
import { box } from './shapes';

const pink = '#E44672';
const [x, y] = [256, 135];
const frames = 61;

/** Each letter as a line, 34 wide and 56 high. */
const letters: Record<string, string> = {
  B: 'M0 56V0H16C36 0 36 26 16 26H0M16 26C39 26 39 56 16 56H0',
  O: 'M0 17A17 17 0 0 1 34 17V39A17 17 0 0 1 0 39Z',
  K: 'M0 0V56M31 0L2 32M13 22L33 56',
  N: 'M0 56V0L34 56V0',
  W: 'M-3 0L7 56L19 12L31 56L41 0',
};

const lettering = (text: string) =>
  [...text]
    .map((letter, i) => {
      // Letters stand 49 apart, and those after the space move back by 22 to narrow the gap: K
      // starts at -33 and N at 43, not 65. The space has no drawing but still counts as a place.
      const left = i * 49 - (i > 4 ? 22 : 0) - 180;
      return letters[letter]
        ? `<path d="${letters[letter]}" transform="translate(${left} -28)" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>`
        : '';
    })
    .join('');

/** Place and direction on the line around the pill, `part` of the way round from the start of its upper edge. */
function onTrack(part: number): { place: [number, number]; turn: number } {
  const [straight, radius] = [326, 76];
  const half = straight + Math.PI * radius;
  const isLower = part >= 0.5;
  // Each half of the way is one straight edge and one round end; the lower half mirrors the upper
  // through the middle.
  const way = (part * 2 - Number(isLower)) * half;
  const angle = Math.max(way - straight, 0) / radius;
  const side = isLower ? -1 : 1;
  return {
    place: [
      x + side * (Math.min(way, straight) - straight / 2 + radius * Math.sin(angle)),
      y - side * radius * Math.cos(angle),
    ],
    turn: (angle * 180) / Math.PI + (isLower ? 180 : 0),
  };
}

/** Runs once round the pill, slowly at both ends. */
function streak(): Part {
  // Part 0 and part 1 both give (93, 59), with turns of 0 and 360, so the streak never spins
  // backwards.
  const steps = Array.from({ length: frames }, (_, frame) =>
    onTrack((1 - Math.cos((Math.PI * frame) / 60)) / 2),
  );
  return {
    name: 'streak',
    art: box(-22, -2.5, 44, 5, 2.5, pink),
    place: Object.fromEntries(steps.map(({ place }, frame) => [frame, place])),
    turn: Object.fromEntries(steps.map(({ turn }, frame) => [frame, turn])),
  };
}

export const BookNowAnimation: Animation = {
  width: 512,
  height: 270,
  frames,
  parts: [
    { name: 'pill', art: box(-228, -64, 456, 128, 64, pink) + lettering('BOOK NOW'), place: [x, y] },
    streak(),
  ],
};
