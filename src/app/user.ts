import { AppKeys } from '@/domain/appKeys';
import type { PendingUser, UserRecord } from '@/domain/records/user';
import { TokenStore } from '@/platform/stores';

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

export const storeUser = (record: UserRecord | PendingUser) =>
  TokenStore.set(AppKeys.REGISTER_RESPONSE, JSON.stringify(record));
