import type { SectionProps } from './sections';

export function ChatWithUs(_props: SectionProps) {
  return null;
}
