import type { Maybe } from './envelope';

/** The records of a list; none where the server sends "", null or nothing in its place. */
export const listOf = <T extends object>(list?: Maybe<T[]>): T[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];

/** A record; null where the server sends an empty text, list or record, or nothing in its place. */
export const recordOf = <T extends object>(record?: Maybe<T>): T | null =>
  record && !Array.isArray(record) && Object.keys(record).length > 0 ? record : null;
