import { minutesAndSeconds } from '@/domain/clock';
import { wholeNumber } from '@/domain/records/values';

/** As the counter shows them: "04 : 05". */
export const clockText = (seconds: number) => minutesAndSeconds(seconds, ' : ');

/** In seconds; 0 for a practice that goes on until she stops it. */
export const lengthOf = (duration?: string | null) => wholeNumber(duration) * 60;
