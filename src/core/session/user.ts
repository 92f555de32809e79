import { AppKeys, SharedKeys } from '@/domain/appKeys';
import type { PendingUser, UserRecord } from '@/domain/records/user';
import { LocalStore, TokenStore } from '@/platform/stores';

async function readRecord(): Promise<Partial<UserRecord> | null> {
  try {
    return JSON.parse(await TokenStore.get(AppKeys.REGISTER_RESPONSE));
  } catch {
    return null;
  }
}

/** The signed-in user, or nothing: a record without a token opens no door. */
export async function readUser(): Promise<UserRecord | null> {
  const record = await readRecord();
  return record?.token ? (record as UserRecord) : null;
}

/** Who has still to prove her number, or nothing. */
export async function readPendingUser(): Promise<PendingUser | null> {
  const record = (await readRecord()) as Partial<PendingUser> | null;
  return record?.token && record.country_dial_code ? (record as PendingUser) : null;
}

/** What belongs to one user alone and outlives her sign-out. */
const ownKeys = [AppKeys.QUIZ_DATA, AppKeys.edd_date];

/** Another user than the last one finds nothing of hers. */
async function forgetOther(userKey: string) {
  const last = await LocalStore.get(SharedKeys.last_user_key);
  if (last === userKey) return;
  if (last) await Promise.all(ownKeys.map((key) => LocalStore.set(key, '')));
  await LocalStore.set(SharedKeys.last_user_key, userKey);
}

/** Keeps the record of a signed-in user. */
export async function storeUser(record: UserRecord) {
  await forgetOther(String(record.user_key)).catch(() => undefined);
  await TokenStore.set(AppKeys.REGISTER_RESPONSE, JSON.stringify(record));
}

/** Keeps the form of a user who has still to prove her number. */
export const storePendingUser = (record: PendingUser) =>
  TokenStore.set(AppKeys.REGISTER_RESPONSE, JSON.stringify(record));
