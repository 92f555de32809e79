import type { Flag, Num } from './records/envelope';
import type { Batch } from './records/user';

/** One value for the daily yoga, one for the weekly expert classes. */
export type Kinds<T> = { yoga: T; weekly: T };

export const isOwnBatch = (batch: Batch): boolean =>
  Number(batch.user_yoga_batch) === 1 || Number(batch.user_weekly_batch) === 1;

export const classesOfBatch = ({ yogaList = [], scheduleList = [] }: Batch) => [...yogaList, ...scheduleList];

/** The list once she has chosen the batch with this key; an empty key leaves it as it is. */
export const withOwnBatch = (list: Batch[], mark: 'user_yoga_batch' | 'user_weekly_batch', key: string) =>
  key ? list.map((batch) => ({ ...batch, [mark]: String(batch.key) === key ? 1 : 0 })) : list;

/** Without classes it can't be chosen. */
export const isOnOffer = (batch: Batch): boolean => classesOfBatch(batch).length > 0;

/** There are batches of a kind to choose from and none is hers. */
export const lacksBatch = (list: Batch[] = []): boolean => list.some(isOnOffer) && !list.some(isOwnBatch);

/** She has chosen no batch of a kind; where the user information is silent, she has. */
export const isUnchosen = (schedul?: Flag): boolean => Number(schedul ?? NaN) === 0;

/** What the server knows a yoga batch by. */
export const yogaBatchKey = (batch?: Batch | null): Num | undefined =>
  batch?.yoga_batch_key || batch?.key || batch?.batch_key || undefined;

/** What "Submit" does with the ticked batches. Asked at the start of the app, she needs one of each kind. */
export function submitBatches(
  onStart: boolean,
  lacks: Kinds<boolean>,
  keys: Kinds<string>,
): 'send' | 'nothing' | { say: string } {
  if (!onStart) return keys.yoga || keys.weekly ? 'send' : { say: 'please select batch first.' };
  if (lacks.yoga && !keys.yoga) return { say: 'please select yoga batch first.' };
  if (lacks.weekly && !keys.weekly) return { say: 'please select weekly batch first.' };
  return lacks.yoga || lacks.weekly ? 'send' : 'nothing';
}
