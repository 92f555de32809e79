import { readUser } from '@/core/session/user';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

/** Runs a call of the hub with her token. Offline nothing happens: the page keeps what it shows. */
export async function whileOnline(call: (token: string) => Promise<void>): Promise<void> {
  if (!isOnline(await currentConnectivity())) return;
  const user = await readUser();
  if (user) await call(user.token);
}
