import { localDay, utcDay } from '@/domain/day';

/** Up to 279 days back, with the day and month of pregnancy that the date gives. */
export const anyPregnancyDay = { today: utcDay, shift: -1 } as const;

/** A pregnancy is known four weeks after the LMP at the earliest. */
export const knownPregnancy = { today: localDay, min: 29, max: 280 };

export const withinNineMonths = { today: localDay, max: 280 };
