import type { Kinds } from '@/domain/batches';

/** How the two choices of a batch differ. */
export interface BatchPage {
  titles: Kinds<string>;
  hint: string;
  /** Of the button that unfolds a batch's classes, and folds them again. */
  unfold: string;
  fold: string;
  /**
   * The plainer one: names stand as they are sent, every class says when it starts, and her own batch carries a tag
   * and can't be ticked.
   */
  isListing?: boolean;
}

export const batchPages = {
  ChnageBatch: {
    titles: { yoga: 'Daily Live Yoga Class', weekly: 'Weekly Expert Session' },
    hint: '( Select any one batch )',
    unfold: 'View schedule',
    fold: 'Close',
  },
  ScheduleBatchListingScreen: {
    titles: { yoga: 'Daily live yoga', weekly: 'Weekly Expert Session' },
    hint: '(select any one batch)',
    unfold: 'view schedule',
    fold: 'close',
    isListing: true,
  },
} satisfies Record<string, BatchPage>;
