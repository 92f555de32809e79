import type { BabyQuality, BabyQualityCategory } from '@/domain/records/content';

/** A quality by its place: the same one may stand in two categories. */
export type Pick = `${number}/${number}`;

export const qualitiesOf = (category: BabyQualityCategory): BabyQuality[] => category.gundetail ?? [];

const every = (categories: BabyQualityCategory[]) =>
  categories.flatMap((category, at) =>
    qualitiesOf(category).map((quality, index) => ({ pick: `${at}/${index}` as Pick, category, quality })),
  );

/** The qualities with the ids that the server has kept, "4,9". */
export function toggleSelectionQuality(categories: BabyQualityCategory[], saved = ''): Pick[] {
  const ids = saved.split(',').map((id) => Number.parseInt(id, 10));
  return every(categories)
    .filter(({ quality }) => ids.includes(Number(quality.id)))
    .map(({ pick }) => pick);
}

/** Her choice as the server keeps it, in the order in which it is shown. */
export function choiceOf(categories: BabyQualityCategory[], picks: Pick[]) {
  const picked = every(categories).filter(({ pick }) => picks.includes(pick));
  return {
    desire_baby_activity: [...new Set(picked.map(({ category }) => category.id))].join(),
    desire_baby_activity_guns: picked.map(({ quality }) => quality.id).join(),
  };
}
