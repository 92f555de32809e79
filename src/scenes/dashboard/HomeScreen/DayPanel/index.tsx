import type { SectionProps } from './sections';

export function DayPanel(_props: SectionProps) {
  return null;
}
