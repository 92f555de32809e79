import dayjs from 'dayjs';

import { dayOfInstant, daysBetween, type Day } from './day';
import { always, num, record, text, type Read } from './records/shape';

/** One drink. */
export const waterRecord = record({
  water_counter_key: always(text),
  water_ml: always(num),
  /** "01:07 PM", as the phone's clock showed it. */
  water_drink_time: text,
  /** A date with its time. */
  created_at: text,
});
export type WaterRecord = Read<typeof waterRecord>;

export const waterInfo = record({
  waterCounterTips: record({ tips: text, suggestion_text: text }),
});
export type WaterInfo = Read<typeof waterInfo>;

export const drinkTime = (now: Date): string => dayjs(now).format('hh:mm A');

export const dayOfDrink = ({ created_at }: WaterRecord): Day => dayOfInstant(created_at);

export const totalMl = (records: WaterRecord[]): number =>
  records.reduce((sum, { water_ml }) => sum + (Number(water_ml) || 0), 0);

/** The next time that the clock shows "7:00"; "24:00" is the midnight that ends the day. */
export function nextAt(time: string, now: Date): Date {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  const next = new Date(now);
  next.setHours(hour, minute, 0, 0);
  if (next <= now) next.setDate(next.getDate() + 1);
  return next;
}

/** Whether what has been loaded goes back to a day. Only a list that begins with the newest can tell. */
export function goesBackTo(day: Day, records: WaterRecord[]): boolean {
  const [newest, oldest] = [records[0], records.at(-1)].map((record) => record && dayOfDrink(record));
  return Boolean(newest && oldest && newest >= oldest && daysBetween(oldest, day) > 0);
}

const MIN_ML = 100;
const MAX_GLASS_ML = 1000;

/** Why a glass can't be this large; '' when it can. */
export function glassError(ml: number): string {
  if (!ml) return 'Please enter a valid Water ML';
  if (ml < MIN_ML) return 'Please enter 100 above Water ML';
  return ml > MAX_GLASS_ML ? 'You can not set above 1000 ML' : '';
}

const MAX_GOAL_ML = 5000;

export function goalError(ml: number, drunk: number): string {
  if (!ml || ml < MIN_ML) return 'Please enter 100 above Glass Goals';
  if (ml > MAX_GOAL_ML) return 'Sorry, But that is not good for your health';
  return ml <= drunk ? 'You cannot set a goal that is less than or equal to your current intake!' : '';
}
