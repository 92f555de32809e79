export const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');

/** "02:05"; the minutes go on beyond an hour. */
export const minutesAndSeconds = (seconds: number, between = ':'): string =>
  [seconds / 60, seconds % 60].map(twoDigits).join(between);

/** "01:02:05"; the hours go on beyond a day. */
export function hoursMinutesSeconds(seconds: number): string {
  const all = Math.max(seconds, 0) || 0;
  return `${twoDigits(all / 3600)}:${minutesAndSeconds(all % 3600)}`;
}
