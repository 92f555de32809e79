import type { SectionProps } from './sections';

export function RoutineHeading(_props: SectionProps) {
  return null;
}
