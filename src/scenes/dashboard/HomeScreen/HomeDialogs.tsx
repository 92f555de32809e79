import type { SectionProps } from './sections';

export function HomeDialogs(_props: SectionProps) {
  return null;
}
