import type { Num } from '@/domain/records/envelope';
import { wholeNumber } from '@/domain/records/values';

/** A run of course days, both ends included. */
export interface Days {
  from: number;
  to: number;
}

/** The first days shown begin a little before her own. */
export function firstDays(ownDay: Num | undefined): Days {
  const from = Math.max(wholeNumber(ownDay) - 3, 1);
  return { from, to: from + 8 };
}

export const daysAfter = ({ to }: Days): Days => ({ from: to + 1, to: to + 8 });
