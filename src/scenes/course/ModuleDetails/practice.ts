import { wholeNumber } from '@/domain/records/values';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** As the counter shows them: "04 : 05". */
export const clockText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))} : ${twoDigits(seconds % 60)}`;

/** In seconds; 0 for a practice that goes on until she stops it. */
export const lengthOf = (duration?: string | null) => wholeNumber(duration) * 60;
