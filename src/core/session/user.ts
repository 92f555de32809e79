import { AppKeys } from '@/domain/appKeys';
import type { PendingUser, UserRecord } from '@/domain/records/user';
import { TokenStore } from '@/platform/stores';

import { forgetLastUser } from './forget';

/** Whatever is stored in the place of her record. */
export async function readRecord(): Promise<Partial<UserRecord & PendingUser> | null> {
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
  const record = await readRecord();
  return record?.token && record.country_dial_code ? (record as PendingUser) : null;
}

/** Keeps the record of a signed-in user. */
export async function storeUser(record: UserRecord) {
  await forgetLastUser(String(record.user_key));
  await TokenStore.set(AppKeys.REGISTER_RESPONSE, JSON.stringify(record));
}

/** Keeps the form of a user who has still to prove her number. */
export const storePendingUser = (record: PendingUser) =>
  TokenStore.set(AppKeys.REGISTER_RESPONSE, JSON.stringify(record));
