import { entryAfter, type CompleteAction } from '@/domain/activities';
import type { ContentEntry } from '@/domain/records/activities';
import type { Num } from '@/domain/records/envelope';
import { isOn } from '@/domain/records/values';

/** What she did with the day's content since it was loaded. */
export interface Change {
  action: CompleteAction;
  /** The entry that she liked or has an opinion of; "done" always belongs to the first. */
  key?: Num;
  /** The server has taken it. */
  isSaved: boolean;
}

export const entriesAfter = <T extends ContentEntry>(changes: Change[], entries: T[]): T[] =>
  entries.map((entry, place) =>
    changes
      .filter(({ action, key }) => (action === 'done' ? place === 0 : key === entry.key))
      .reduce((now, { action }) => entryAfter(action, now), entry),
  );

/** She may be done before the content has come. */
export const isDoneAfter = (changes: Change[], entries: ContentEntry[]): boolean =>
  changes.some(({ action }) => action === 'done') || isOn(entries[0]?.is_done);
