import type { ScreenProps } from '@/core/navigation/routes';

/** What a screen without a route is given by whoever mounts it. */
export interface UnroutedProps {
  navigation: ScreenProps<'ProblemSeletion'>['navigation'];
  /** Opens the next step, which has no route either. */
  open(step: 'PurposeScreen' | 'IntroSlider'): void;
}
