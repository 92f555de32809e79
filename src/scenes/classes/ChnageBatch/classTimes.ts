import { showDay } from '@/domain/day';
import { hoursOf } from '@/domain/live';
import type { BatchClass } from '@/domain/records/user';

/** "Start on 05/03/2025, 10:00 to 11:00", of as much as is known; `weekday` stands in for a missing date. */
export function classTimes({ start_date, start_time, end_time }: BatchClass, weekday?: string) {
  const day = showDay(start_date, 'DD/MM/YYYY') || weekday;
  return [day && `Start on ${day}`, hoursOf(start_time, end_time, 'to')].filter(Boolean).join(', ');
}
