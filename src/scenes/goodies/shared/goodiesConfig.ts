/** What the counting tools agree on. */
export const GoodiesConfig = {
  MIN_WATER_GLASS_LIMIT: 4,
  MAX_WATER_GLASS_LIMIT: 20,
  /** The hour at which a new day of counting begins, by the phone's clock. */
  TARGET_RESET_HOUR: 0,
};

export const inSeconds = (moment: Date) => Math.floor(moment.getTime() / 1000);

/** Whether the last new beginning, in seconds since 1970, belongs to an earlier day. */
export function isFromEarlierDay(lastReset: number, now: Date): boolean {
  const today = new Date(now);
  today.setHours(GoodiesConfig.TARGET_RESET_HOUR, 0, 0, 0);
  return lastReset < inSeconds(today);
}
