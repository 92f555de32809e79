/*
 * Turns creation times into labels: a formatted moment for posts, an age for comments.
 */
import dayjs from 'dayjs';

import { showMoment } from '@/domain/day';

export const postTime = (created_at: string | undefined, isOwn: boolean) =>
  showMoment(created_at, `DD MMM YY | ${isOwn ? 'HH :mm a' : 'HH:mm a'}`);

export function commentAge(created_at: string | undefined, now: Date): string {
  // An unreadable time makes this NaN, which fails both comparisons below and ends as 'Just now',
  // as does a future time. 90,000 seconds are 1,500 minutes, so 25 hours: there are no days.
  const minutes = Math.floor((now.getTime() - dayjs(created_at ?? '').valueOf()) / 60_000);
  if (minutes >= 60) return `${Math.floor(minutes / 60)} hours ago`;
  return minutes > 0 ? `${minutes} minutes ago` : 'Just now';
}
