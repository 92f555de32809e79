import type { EndpointName } from '@/api/endpoints';
import { addDays } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { type Status } from '@/domain/pregnancy';
import type { Sent } from '@/domain/records/shape';
import type { UserInfo, UserRecord } from '@/domain/records/user';

import { digits, text, type Fields } from './call';
import { WEEKLY_BATCHES, YOGA_BATCHES } from './content/classes';
import { COURSE } from './content/course';
import { HABITS } from './content/habits';
import { newKey } from './keys';
import { invite } from './routes/partner';
import { recordOf } from './routes/signIn';
import { asZone, localDate } from './time';
import { newUser, startOfDay } from './user';
import { openSession, type RecordedCall, type Rule, type World } from './world';

/** The user that a test asks for. Without anything: pregnant, on day 57, ready to use the app. */
export type WantedUser = {
  /** "": she has not chosen yet and has given no LMP date. */
  type?: Status | '';
  /** Day of the course on which she stands today; above 280 or 90 the course is over. */
  day?: number;
  language?: string;
  name?: string;
  /** Dial code and number. */
  mobile?: string;
  /** A device that knows her already: signing in on it needs no code. */
  device?: string;
  /** "Asia/Kolkata" when left out; the app tells the server its own with her first user information. */
  zone?: string;
  /** false: she has chosen no batches and no qualities for the baby yet. */
  onboarded?: boolean;
  paused?: boolean;
  /** She has agreed to the declaration that comes before the yoga classes. */
  healthDeclared?: boolean;
  /** What she has finished today: keys of activities, or "all". */
  done?: string[] | 'all';
  /** The day that a planner's habit has reached; above 7 its questions are due. */
  habitDay?: number;
  /** She came through a referral agent, who offers appointments. */
  agent?: boolean;
  /** The time of an appointment that she has with that agent tomorrow. */
  appointment?: string;
  /** An invitation of a partner waits for her answer. */
  invited?: boolean;
  /** Minutes until her next yoga class (8), expert class (this evening) and workshop (tomorrow). */
  startsIn?: { yoga?: number; weekly?: number; workshop?: number };
  /** Fields that her user information shall have whatever her state. */
  info?: Sent<UserInfo>;
};

let lastNumber = 919_000_100_000;

function createUser(world: World, wanted: WantedUser): UserRecord {
  const { type = 'pregnant', day = 57, onboarded = true, startsIn = {} } = wanted;
  const zone = asZone(wanted.zone) ?? 'Asia/Kolkata';
  const start = startOfDay(zone, day);
  const time = (minutes?: number) => (minutes === undefined ? undefined : Date.now() + minutes * 60_000);
  const finished = wanted.done === 'all' ? COURSE[type || 'pregnant'].map(({ key }) => key) : wanted.done;
  const user = newUser({
    name: wanted.name ?? 'Asha Patel',
    email: 'asha@tavomi.example',
    mobile: digits(wanted.mobile) || String(++lastNumber),
    city: 'Ahmedabad',
    proven: true,
    devices: new Set(wanted.device ? [wanted.device] : []),
    language: asLanguage(wanted.language),
    zone,
    type,
    lmp: type === 'pregnant' ? start : '',
    plannerSince: type === 'planner' ? start : localDate(zone),
    joinedOnDay: Math.max(1, day - 7),
    pausedOn: wanted.paused && type ? { [type]: localDate(zone) } : {},
    done: new Set(finished?.map((key) => `${day}/${key}`)),
    habit: wanted.habitDay
      ? { key: HABITS[0]!.key, since: addDays(localDate(zone), 1 - wanted.habitDay) }
      : null,
    healthDeclared: !!wanted.healthDeclared,
    hasAgent: !!wanted.agent,
    starts: { yoga: time(startsIn.yoga), weekly: time(startsIn.weekly), workshop: time(startsIn.workshop) },
    info: wanted.info ?? {},
    ...(onboarded && {
      yogaBatch: YOGA_BATCHES[0]!.key,
      weeklyBatch: WEEKLY_BATCHES[0]!.key,
      qualityAreas: '1',
      qualities: '10,11',
    }),
  });
  world.users.set(user.key, user);
  if (wanted.appointment) {
    const date = addDays(localDate(zone), 1);
    user.appointments.push({ key: newKey('appointment'), date, time: wanted.appointment, cancelled: false });
  }
  if (wanted.invited) {
    const sender = newUser({ name: 'Arjun Patel', mobile: '919000000009', proven: true });
    world.users.set(sender.key, sender);
    invite(world, sender, user.mobile, user.name);
  }
  return recordOf(user, openSession(world, user, true).token);
}

export type SentCode = { code: string };

/** The controls that tests use; see README.md. Nothing for an unknown one. */
export function answerTest(world: World, method: string, url: URL, body: Fields): unknown {
  const number = digits(url.searchParams.get('number'));
  switch (`${method} ${url.pathname.slice('/test/'.length)}`) {
    case 'POST users':
      return createUser(world, body);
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
