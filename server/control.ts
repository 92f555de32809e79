import type { EndpointName } from '@/api/endpoints';
import { asLanguage } from '@/domain/language';
import type { UserRecord } from '@/domain/records/user';

import { digits, text, type Fields } from './call';
import { recordOf } from './routes/signIn';
import { asZone } from './time';
import { newUser, startOfDay, type CourseType } from './user';
import { openSession, type RecordedCall, type Rule, type World } from './world';

/** The user that a test asks for; everything may be left out. */
export type WantedUser = {
  type?: CourseType | '';
  /** Day of the course on which she stands today. */
  day?: number;
  language?: string;
  name?: string;
  /** Dial code and number. */
  mobile?: string;
  /** A device that knows her already: signing in on it needs no code. */
  device?: string;
  zone?: string;
  /** false: she has chosen no batches and no qualities for the baby yet. */
  onboarded?: boolean;
};

let lastNumber = 9_000_100_000;

function createUser(world: World, wanted: WantedUser): UserRecord {
  const { type = 'pregnant', day = 57, onboarded = true } = wanted;
  const zone = asZone(wanted.zone) ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
  const start = startOfDay(zone, day);
  const user = newUser({
    name: wanted.name ?? 'Asha Patel',
    email: 'asha@tavomi.example',
    mobile: digits(wanted.mobile) || `91${++lastNumber}`,
    city: 'Ahmedabad',
    proven: true,
    devices: new Set(wanted.device ? [wanted.device] : []),
    language: asLanguage(wanted.language),
    zone,
    type,
    lmp: type === 'pregnant' ? start : '',
    plannerSince: type === 'planner' ? start : startOfDay(zone, 1),
    ...(onboarded && {
      yogaBatch: 'yoga_morning',
      weeklyBatch: 'weekly_evening',
      qualityAreas: '1',
      qualities: '1,2',
    }),
  });
  world.users.set(user.key, user);
  return recordOf(user, openSession(world, user, true).token);
}

export type SentCode = { code: string };

/** The controls that tests use; see README.md. Nothing for an unknown one. */
export function answerTest(world: World, method: string, url: URL, body: Fields): unknown {
  const number = digits(url.searchParams.get('number'));
  switch (`${method} ${url.pathname.slice('/test/'.length)}`) {
    case 'POST users':
      return createUser(world, body as WantedUser);
    case 'POST rules':
      world.rules.push({ times: 1, ...(body as Rule) });
      return {};
    case 'DELETE rules':
      world.rules.length = 0;
      return {};
    case 'GET codes':
      return { code: world.codes.get(number)?.code ?? '' } satisfies SentCode;
    case 'DELETE codes': {
      const sent = world.codes.get(number);
      if (sent) sent.expires = 0;
      return {};
    }
    case 'GET calls': {
      const endpoint = text(url.searchParams.get('endpoint')) as EndpointName | '';
      return world.calls.filter((call) => !endpoint || call.endpoint === endpoint) satisfies RecordedCall[];
    }
    default:
      return undefined;
  }
}
