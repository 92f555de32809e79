import type { PictureName } from '@/assets/pictures';

import { parsedList } from '../../shared/parsedList';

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

/** What the field shows after an edit: a whole number, and up to two digits after its point. */
export function measured(field: Measure, text: string): string {
  const { unit, digits } = units[field];
  const [whole = '', part] = text.replace(/[^\d.,]/g, '').split(/[.,]/);
  return unit + whole.slice(0, digits) + (part === undefined ? '' : `.${part.slice(0, 2)}`);
}

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

const month = (id: number, from: number, to: number): MonthRecord => ({
  id: String(id),
  month: `MONTH ${id}`,
  daysRange: `(${from} TO ${to} DAYS)`,
  monthImage: `Month_${id}` as PictureName,
  bellySize: '',
  Weight: '',
});

const months: MonthRecord[] = [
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

/** The nine months with the measures that can be read from what is stored. */
export function readMonths(text: string): MonthRecord[] {
  const stored = parsedList<Record<string, unknown>>(text);
  return months.map((each) => {
    const { bellySize, Weight } = stored.find(({ id }) => id === each.id) ?? {};
    return { ...each, bellySize: asText(bellySize), Weight: asText(Weight) };
  });
}
