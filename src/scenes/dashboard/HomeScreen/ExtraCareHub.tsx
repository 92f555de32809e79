/*
 * Renders nothing, whatever section props it is given.
 */
import type { SectionProps } from './sections';

export function ExtraCareHub(_props: SectionProps) {
  return null;
}
