import type { PictureName } from '@/assets/pictures';

/** What the tiles show; without a picture they show their numbers. */
export const imageSets = {
  default: null,
  alternate: 'puzzle_bird',
  third: 'puzzle_lava',
  fourth: 'puzzle_baby',
  fifth: 'puzzle_cute_baby',
  sixth: 'puzzle_happy_baby',
  seventh: 'puzzle_mother',
} satisfies Record<string, PictureName | null>;

export type ImageSet = keyof typeof imageSets;

export function drawImageSet(): ImageSet {
  const names = Object.keys(imageSets) as ImageSet[];
  return names[Math.floor(names.length * Math.random())]!;
}
