import { addDays, daysBetween } from '@/domain/day';
import type { Language } from '@/domain/language';
import { weekOfDay, type Status } from '@/domain/pregnancy';
import type { Doctor, UpcomingAppointment } from '@/domain/records/healthHub';
import type { Sent } from '@/domain/records/shape';
import type { OnboardingWeekEntry, UserInfo } from '@/domain/records/user';
import type { SavedWalk, SosNumber } from '@/domain/walk';
import type { WaterRecord } from '@/domain/water';

import { DOCTORS } from './content/doctors';
import { STAGES } from './content/weeks';
import { read } from './content/words';
import { newKey } from './keys';
import { localDate } from './time';

export type User = {
  key: string;
  name: string;
  email: string;
  countryCode: string;
  /** dial code and number, digits only */
  mobile: string;
  city: string;
  password: string;
  /** false until she has proved her number once */
  proven: boolean;
  /** devices on which she has proved her number */
  devices: Set<string>;
  language: Language;
  zone: string;

  /** '' until she has chosen */
  type: Status | '';
  /** first day of the last period; '' until she has given it */
  lmp: string;
  lmpChanged: boolean;
  plannerSince: string;
  /** day of the course on which she joined */
  joinedOnDay: number;
  /** the day on which she has paused a course */
  pausedOn: Partial<Record<Status, string>>;
  /** courses whose end she has answered */
  completed: Set<Status>;

  /** chosen for the baby: ids of the areas and of the qualities, each joined by commas */
  qualityAreas: string;
  qualities: string;
  yogaBatch: string;
  weeklyBatch: string;
  healthDeclared: boolean;

  /** what she has finished, as "day/activity" */
  done: Set<string>;
  /** what she likes, as "day/entry" */
  liked: Set<string>;
  /** her opinions, by "day/entry" */
  opinions: Map<string, string>;
  diary: DiaryNote[];
  habit: { key: string; since: string } | null;
  hasAgent: boolean;
  readNotices: Set<number>;
  appointments: Appointment[];
  /** what she has drunk, newest first */
  water: WaterRecord[];
  /** her walks, newest first */
  walks: SavedWalk[];
  sosNumbers: SosNumber[];
  healthHub: { doctors: Doctor[]; appointment: UpcomingAppointment | null };

  /** when her next class or workshop begins, in ms, where that isn't the usual time */
  starts: { yoga?: number; weekly?: number; workshop?: number };
  seats: Set<string>;
  slot: { key: string; start: string } | null;

  /** fields of her user information that a test has laid down */
  info: Sent<UserInfo>;
};

export type DiaryNote = { key: string; day: number; activity: string; text: string; writtenAt: string };
export type Appointment = { key: string; date: string; time: string; cancelled: boolean };

const serverZone = Intl.DateTimeFormat().resolvedOptions().timeZone;

export function newUser(given: Partial<User>): User {
  const zone = given.zone ?? serverZone;
  const user: User = {
    key: newKey('user'),
    name: '',
    email: '',
    countryCode: '91',
    mobile: '',
    city: '',
    password: '',
    proven: false,
    devices: new Set(),
    language: 'english',
    type: '',
    lmp: '',
    lmpChanged: false,
    plannerSince: localDate(zone),
    joinedOnDay: 0,
    pausedOn: {},
    completed: new Set(),
    qualityAreas: '',
    qualities: '',
    yogaBatch: '',
    weeklyBatch: '',
    healthDeclared: false,
    done: new Set(),
    liked: new Set(),
    opinions: new Map(),
    diary: [],
    habit: null,
    hasAgent: false,
    readNotices: new Set(),
    appointments: [],
    water: [],
    walks: [],
    sosNumbers: [],
    healthHub: { doctors: DOCTORS, appointment: null },
    starts: {},
    seats: new Set(),
    slot: null,
    info: {},
    ...given,
    zone,
  };
  user.joinedOnDay ||= courseDay(user);
  return user;
}

/** Day 1 is the first day of the course; it goes on by one at each midnight of hers, unless she has paused it. */
export function courseDay(user: User): number {
  const start = user.type === 'planner' ? user.plannerSince : user.lmp;
  const today = (user.type && user.pausedOn[user.type]) || localDate(user.zone);
  return start ? Math.max(1, daysBetween(start, today) + 1) : 1;
}

/** As the app knows the state of a course. */
export const stateOf = (user: User, course: Status) =>
  user.pausedOn[course] ? 'Pause' : user.completed.has(course) ? 'Completed' : 'No';

/** The first day of a course that stands at `day` today. */
export const startOfDay = (zone: string, day: number) => addDays(localDate(zone), 1 - day);

/** Her week and the stages that follow it, as the story after the registration tells them. */
export function onboardingWeeks(user: User): OnboardingWeekEntry[] {
  if (user.type !== 'pregnant') return [];
  const week = weekOfDay(courseDay(user));
  const current = STAGES.findLastIndex(({ from }) => from <= week);
  return STAGES.slice(current).map(({ from, title, text }) => ({
    onboarding_week: Math.max(from, week),
    onboarding_text_1: read(title, user.language),
    onboarding_text_2: read(text, user.language),
  }));
}
