/*
 * Keeps the memory of the server in worlds, one for each name, and holds the steps of signing in.
 * A code is sent to a number, checked and used up, while a session ties a token to a user and
 * tells whether she has proved her number. Everything lives in this process and is gone when it
 * ends.
 */
import { randomInt, randomUUID } from 'node:crypto';

import type { EndpointName } from '@/api/endpoints';
import type { Token } from '@/domain/records/token';

import { firstPosts, firstQuestions, type Member, type Post, type Question } from './community';
import type { Distortion } from './distort';
import type { User } from './user';

export type Session = { token: Token; userKey: string; mobile: string; proven: boolean };
export type Code = { code: string; expires: number; attemptsLeft: number };
export type Upload = { type: string; bytes: Uint8Array };

/** An invitation to follow the same course together. */
export type Invitation = {
  key: string;
  from: string;
  mobile: string;
  name: string;
  status: 'Pending' | 'Completed';
};

/** What a test may do to the next answers of an endpoint; see README.md. */
export type Rule = {
  /** Without it, the rule holds for every endpoint. */
  endpoint?: EndpointName;
  /**
   * How many answers the rule changes; the world's own list requires it, because takeRule counts
   * it down.
   */
  times?: number;
  status?: number;
  /**
   * Has an effect only together with status.
   */
  message?: string;
  /**
   * The HTTP status of the answer, also when body or status makes its content.
   */
  http?: number;
  body?: unknown;
  merge?: Record<string, unknown>;
  distort?: Distortion;
  delay?: number;
  drop?: boolean;
};

export type RecordedCall = {
  endpoint: EndpointName;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  body: unknown;
};

/** Everything the server remembers for one group of clients. */
export type World = {
  users: Map<string, User>;
  sessions: Map<string, Session>;
  codes: Map<string, Code>;
  rules: (Rule & { times: number })[];
  calls: RecordedCall[];
  uploads: Map<string, Upload>;
  invitations: Invitation[];
  /** by the community's own tokens */
  members: Map<string, Member>;
  posts: Post[];
  questions: Question[];
};

const CODE_LIFETIME = 10 * 60_000;
const CODE_ATTEMPTS = 5;

const worlds = new Map<string, World>();

/**
 * Makes the world on first use and returns the same object afterwards, so changes made through it
 * are seen by later requests.
 */
export function worldOf(name: string): World {
  let world = worlds.get(name);
  if (!world) {
    world = {
      users: new Map(),
      sessions: new Map(),
      codes: new Map(),
      rules: [],
      calls: [],
      uploads: new Map(),
      invitations: [],
      members: new Map(),
      posts: firstPosts(),
      questions: firstQuestions(),
    };
    worlds.set(name, world);
  }
  return world;
}

export const userByMobile = (world: World, mobile: string) =>
  [...world.users.values()].find((user) => user.mobile === mobile);

export function openSession(world: World, user: User, proven: boolean): Session {
  const session = { token: randomUUID() as string as Token, userKey: user.key, mobile: user.mobile, proven };
  world.sessions.set(session.token, session);
  return session;
}

/**
 * Replaces any earlier code for this number and starts the lifetime and the attempts afresh. Zeros
 * are put in front to keep four digits: 42 becomes 0042.
 */
export function sendCode(world: World, mobile: string, countryCode: string) {
  const code = String(randomInt(10_000)).padStart(4, '0');
  world.codes.set(mobile, { code, expires: Date.now() + CODE_LIFETIME, attemptsLeft: CODE_ATTEMPTS });
  console.log(`one-time code for ${readable(mobile, countryCode)}: ${code}`);
}

/** Uses up the code when it is right. */
export function checkCode(world: World, mobile: string, typed: string): 'right' | 'wrong' | 'expired' {
  const sent = world.codes.get(mobile);
  // After five wrong attempts none is left, so even the right code then counts as expired.
  if (!sent || sent.expires <= Date.now() || sent.attemptsLeft < 1) return 'expired';
  if (sent.code !== typed) {
    sent.attemptsLeft -= 1;
    return 'wrong';
  }
  world.codes.delete(mobile);
  return 'right';
}

function readable(mobile: string, countryCode: string) {
  // 919876543210 with country code 91 is shown as +91 98765 43210; a number that isn't ten digits
  // long stays ungrouped.
  const national = mobile.startsWith(countryCode) ? mobile.slice(countryCode.length) : mobile;
  return `+${countryCode} ${national.replace(/^(\d{5})(\d{5})$/, '$1 $2')}`;
}
