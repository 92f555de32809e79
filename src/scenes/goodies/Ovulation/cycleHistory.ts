import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

import type { Day } from '@/domain/day';

/** One saved entry. */
export interface CycleRow {
  user_id: number;
  user_day: number;
  user_date: Day;
}

const table =
  'CREATE TABLE IF NOT EXISTS table_user(user_id INTEGER PRIMARY KEY AUTOINCREMENT,user_day INTEGER(2),user_date TEXT)';

let opened: Promise<SQLiteDatabase> | undefined;

async function open() {
  const database = await openDatabaseAsync('UserDatabase1.db');
  await database.execAsync(table);
  return database;
}

/** One handle for the life of the app; an opening that failed is tried again. */
function database() {
  opened ??= open().catch((failure: unknown) => {
    opened = undefined;
    throw failure;
  });
  return opened;
}

export async function addEntry(cycleDay: string, lmp: Day): Promise<void> {
  await (
    await database()
  ).runAsync('INSERT INTO table_user(user_day, user_date) VALUES(?, ?)', cycleDay, lmp);
}

/** The newest first. */
export async function listEntries(): Promise<CycleRow[]> {
  return (await database()).getAllAsync<CycleRow>('SELECT * FROM table_user ORDER BY user_id DESC');
}
