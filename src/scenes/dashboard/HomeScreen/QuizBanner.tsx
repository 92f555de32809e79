/*
 * Draws nothing: whatever props it is given, it returns null.
 */
import type { SectionProps } from './sections';

export function QuizBanner(_props: SectionProps) {
  return null;
}
