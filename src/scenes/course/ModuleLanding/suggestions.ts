/*
 * Splits suggested items into day and month lists and turns their raw fields into card labels.
 */
import type { ActivityDetailItem } from '@/domain/records/content';

/** The items of the day, and those that stay for the month. */
export function splitSuggestions(items: ActivityDetailItem[]) {
  // Number() lets 1 and '1' both match; undefined and 'soon' give NaN, which equals nothing, so
  // those items stay with the day.
  const isOfMonth = (item: ActivityDetailItem) => Number(item.is_month_activity) === 1;
  return { day: items.filter((item) => !isOfMonth(item)), month: items.filter(isOfMonth) };
}

export function monthLabel({ data_categories }: ActivityDetailItem): string {
  // The whole string is compared, so 'SQ,EQ' matches neither code and gets the fallback name.
  const code = data_categories?.toUpperCase();
  if (code === 'SQ') return 'Monthly Samvad';
  return code === 'EQ' || code === 'PQ' ? 'Monthly Affirmations' : 'Monthly Focus';
}

/**
 * The match ends with the word itself: '10 minutes read ' becomes '10 min read', and trim then
 * drops the last space.
 */
export const durationLabel = ({ duration }: ActivityDetailItem): string =>
  (duration ?? '').replace(/minutes?/i, 'min').trim();
