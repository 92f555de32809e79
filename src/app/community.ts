import { authLogin } from '@/api';
import { dialCodeOfZone } from '@/domain/contact';
import type { Answer } from '@/domain/records/envelope';
import type { CommunityUser } from '@/domain/records/content';
import { timeZone } from '@/platform/device';

import { readUser } from './user';

/** Signs her in to the community, which has members and tokens of its own; they live only in memory. */
export async function communitySignIn(): Promise<Answer<unknown, CommunityUser>> {
  const user = await readUser();
  return authLogin({
    phone: user?.mobile_number,
    country_code: dialCodeOfZone(user?.user_timezones, timeZone()),
    name: user?.full_name,
  });
}
