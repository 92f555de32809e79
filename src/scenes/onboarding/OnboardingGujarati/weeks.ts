import type { OnboardingWeekEntry } from '@/domain/records/user';

const WEEKS = 40;

export const asWeeks = (list: unknown): OnboardingWeekEntry[] => (Array.isArray(list) ? list : []);

/** Where she stands: the number in the first entry's week, 0 without one. */
export const currentWeek = ([first]: OnboardingWeekEntry[]): number =>
  Number(String(first?.onboarding_week ?? '').replace(/\D/g, ''));

export const weekProgress = (week: number): number => (week > 0 ? Math.min((week / WEEKS) * 100, 100) : 10);

export const daysToGo = (week: number): number => (WEEKS - week) * 7;
