import dayjs from 'dayjs';

import { showMoment } from '@/domain/day';

export const postTime = (created_at?: string) => showMoment(created_at, 'DD MMM YY | hh:mm a');

const ago = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'} ago`;

export function commentAge(created_at: string | undefined, now: Date): string {
  const minutes = Math.floor((now.getTime() - dayjs(created_at ?? '').valueOf()) / 60_000);
  if (minutes >= 60) return ago(Math.floor(minutes / 60), 'hour');
  return minutes > 0 ? ago(minutes, 'minute') : 'Just now';
}
