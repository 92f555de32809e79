import { authLogin, getCommunityCatagories } from '@/api';
import { messageOf } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { SharedKeys } from '@/domain/appKeys';
import { dialCodeOfZone } from '@/domain/contact';
import type { CommunityCategory, CommunityUser } from '@/domain/records/content';
import type { Answer } from '@/domain/records/envelope';
import { noToken } from '@/domain/records/token';
import { kept } from '@/lib/kept';
import { timeZone } from '@/platform/device';
import { quietly } from '@/platform/quietly';

/** Signs her in to the community, which has members and tokens of its own; they live only in memory. */
async function communitySignIn() {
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

/** Signs her in, unless she is `known` there, and fetches the categories. */
export async function askCommunity(known?: CommunityUser): Promise<Answer<Joined>> {
  if (!known) {
    const entry = await communitySignIn();
    if (entry.status !== 200) return { message: messageOf(entry) };
    const { token, username, user_key } = entry;
    return token ? askCommunity({ token, username, user_key }) : { status: 200 };
  }
  const answer = await getCommunityCatagories(known.token ?? noToken);
  if (answer.status !== 200) return { message: messageOf(answer) };
  return { status: 200, data: answer.categories && { member: known, categories: answer.categories } };
}

/** The same after a press; a failure gives its message. */
export async function joinCommunity(): Promise<Joined | string> {
  const answer = await askCommunity();
  return answer.data ?? messageOf(answer);
}

/** The category of a post whose notification she has pressed. */
export const pressedCategory = () =>
  quietly(async () => {
    const post = JSON.parse((await kept(SharedKeys.communityPost)) || 'null');
    return post?.data?.category_key as string | undefined;
  });
