import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { Token } from '@/domain/records/token';

/** Runs a call of the hub with her token. Offline she is told why nothing happens. */
export async function whileOnline(call: (token: Token) => Promise<void>): Promise<void> {
  await whenOnline(async () => {
    const user = await readUser();
    if (user) await call(user.token);
  });
}
