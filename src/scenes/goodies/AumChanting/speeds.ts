import { chants } from '@/assets/chants';

export type Speed = keyof typeof chants;

interface Pace {
  /** Of a ring, from the middle until it begins anew, in milliseconds. */
  period: number;
  /** Between two rings of a kind; those of the other kind start half a step later. */
  step: number;
}

/** The stored name of a speed tells how long an Om is drawn: what it is called says how fast it goes. */
export const speeds: Record<Speed, Pace & { label: string }> = {
  short: { label: 'Slow', period: 8000, step: 2000 },
  medium: { label: 'Medium', period: 5800, step: 1500 },
  long: { label: 'Fast', period: 4000, step: 1000 },
};

export const isSpeed = (text: string): text is Speed => text in speeds;
