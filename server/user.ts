import type { Language } from '@/domain/language';
import type { OnboardingWeekEntry } from '@/domain/records/user';

import { daysAfter, daysFrom, localDate } from './time';
import { newKey } from './world';

export type CourseType = 'pregnant' | 'planner';
export const COURSE_DAYS: Record<CourseType, number> = { pregnant: 280, planner: 90 };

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
  type: CourseType | '';
  /** first day of the last period; '' until she has given it */
  lmp: string;
  lmpChanged: boolean;
  plannerSince: string;
  /** day of the course on which she joined */
  joinedOnDay: number;
  pausedOn: string;
  /** courses whose end she has answered */
  completed: Set<CourseType>;

  /** chosen for the baby: ids of the areas and of the qualities, each joined by commas */
  qualityAreas: string;
  qualities: string;
  yogaBatch: string;
  weeklyBatch: string;
};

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
    pausedOn: '',
    completed: new Set(),
    qualityAreas: '',
    qualities: '',
    yogaBatch: '',
    weeklyBatch: '',
    ...given,
    zone,
  };
  user.joinedOnDay ||= courseDay(user);
  return user;
}

/** Day 1 is the first day of the course; it goes on by one at each midnight of hers, unless she has paused it. */
export function courseDay(user: User): number {
  const start = user.type === 'planner' ? user.plannerSince : user.lmp;
  return start ? Math.max(1, daysFrom(start, user.pausedOn || localDate(user.zone)) + 1) : 1;
}

/** The first day of a course that stands at `day` today. */
export const startOfDay = (zone: string, day: number) => daysAfter(localDate(zone), 1 - day);

export const weekOf = (day: number) => Math.ceil(day / 7);
export const trimesterOf = (day: number) => (weekOf(day) <= 13 ? 1 : weekOf(day) <= 26 ? 2 : 3);

export function onboardingWeeks(_user: User): OnboardingWeekEntry[] {
  return [];
}
