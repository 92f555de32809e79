import type { SectionProps } from './sections';

export function ProgressCard(_props: SectionProps) {
  return null;
}
