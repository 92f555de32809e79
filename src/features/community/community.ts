import { authLogin, getCommunityCatagories } from '@/api';
import { messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { SharedKeys } from '@/domain/appKeys';
import { dialCodeOfZone } from '@/domain/contact';
import type { CommunityCategory, CommunityUser } from '@/domain/records/content';
import type { Answer } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { timeZone } from '@/platform/device';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

/** Signs her in to the community, which has members and tokens of its own; they live only in memory. */
export async function communitySignIn(): Promise<Answer<unknown, CommunityUser>> {
  const user = await readUser();
  return authLogin({
    phone: user?.mobile_number,
    country_code: dialCodeOfZone(user?.user_timezones, timeZone()),
    name: user?.full_name,
  });
}

export interface Joined {
  member: CommunityUser;
  categories: CommunityCategory[];
}

/** Signs her in, unless she is `known` there, and fetches the categories; a refusal gives its message. */
export async function joinCommunity(known?: CommunityUser): Promise<Joined | string> {
  if (!known) {
    const entry = await communitySignIn();
    return entry.status === 200 ? joinCommunity(entry) : messageOf(entry);
  }
  const answer = await getCommunityCatagories(known.token ?? '');
  return answer.status === 200 ? { member: known, categories: listOf(answer.categories) } : messageOf(answer);
}

/** The category of a post whose notification she has pressed. */
export const pressedCategory = () =>
  quietly(async () => {
    const post = JSON.parse((await LocalStore.get(SharedKeys.communityPost)) || 'null');
    return post?.data?.category_key as string | undefined;
  });
