import type { BabyQualityCategory } from '@/domain/records/content';

/** A quality; `activity_id` is the area that it belongs to. */
export type Chip = Pick<BabyQualityCategory, 'id' | 'activity_id' | 'name'>;

/** The server tells the qualities by their areas, or each by itself. */
export const chipsOf = (sent: BabyQualityCategory[]): Chip[] =>
  sent.flatMap(
    (one): Chip[] =>
      one.gundetail?.map(({ id, gun_name }) => ({ id, activity_id: one.id, name: gun_name })) ?? [one],
  );

/** The first half of the list, rounded down, and the rest. */
export function rowsOf(chips: Chip[]): [Chip[], Chip[]] {
  const half = Math.floor(chips.length / 2);
  return [chips.slice(0, half), chips.slice(half)];
}

/** Her picks as the server is told them: row by row, and within a row each id once. */
export function choiceOf(rows: Chip[][], picks: Chip[]) {
  const joined = (field: 'activity_id' | 'id') =>
    rows
      .flatMap((row) => [...new Set(row.filter((chip) => picks.includes(chip)).map((chip) => chip[field]))])
      .join();
  return { desire_baby_activity: joined('activity_id'), desire_baby_activity_guns: joined('id') };
}
