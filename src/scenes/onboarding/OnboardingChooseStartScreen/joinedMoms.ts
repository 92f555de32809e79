const FIRST = 50;
const LAST = 95;

/** The number that the badge opens with, from the stored text. */
export const lastJoined = (stored: string): number => parseInt(stored, 10) || FIRST;

/** The number that follows; it begins anew after the last one, and with a text that holds no number. */
export function nextJoined(stored: string): number {
  const next = stored ? parseInt(stored, 10) + 1 : FIRST + 1;
  return next <= LAST ? next : FIRST;
}
