import type { PictureName } from '@/assets/pictures';

export interface MonthRecord {
  id: string;
  month: string;
  daysRange: string;
  monthImage: PictureName;
  /** Empty until it is first edited; then its unit stands before the digits. */
  bellySize: string;
  Weight: string;
}

export type Measure = 'bellySize' | 'Weight';

const units: Record<Measure, { unit: string; digits: number }> = {
  bellySize: { unit: ' inch ', digits: 4 },
  Weight: { unit: ' KG ', digits: 3 },
};

/** What the field shows after an edit. */
export function measured(field: Measure, text: string): string {
  const { unit, digits } = units[field];
  return unit + text.replace(/\D/g, '').slice(0, digits);
}

const month = (id: number, from: number, to: number): MonthRecord => ({
  id: String(id),
  month: `MONTH ${id}`,
  daysRange: `(${from} TO ${to} DAYS)`,
  monthImage: `Month_${id}` as PictureName,
  bellySize: '',
  Weight: '',
});

export const months: MonthRecord[] = [
  month(1, 1, 28),
  month(2, 29, 56),
  month(3, 57, 91),
  month(4, 92, 119),
  month(5, 120, 147),
  month(6, 148, 182),
  month(7, 183, 210),
  month(8, 211, 245),
  month(9, 246, 280),
];
