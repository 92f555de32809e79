import type { SectionProps } from './sections';

export function DayTracker(_props: SectionProps) {
  return null;
}
