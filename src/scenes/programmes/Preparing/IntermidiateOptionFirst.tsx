/*
 * Plays the solution texts on a PreparingPage and, when they have run out, opens the choice screen
 * with the events and key it was given, unchanged.
 */
import type { ScreenProps } from '@/core/navigation/routes';
import { getString } from '@/texts/preparing';

import { PreparingPage } from './PreparingPage';

/** Leads to the choice of a workshop. */
export default function IntermidiateOptionFirst({
  navigation,
  route,
}: ScreenProps<'IntermidiateOptionFirst'>) {
  // The language serves the texts here and isn't passed on; the next screen reads the stored one.
  const { user_lang, filteredEvents, recordedEvent, user_key } = route.params ?? {};
  return (
    <PreparingPage
      headingText={getString(user_lang, 'solution_heading')}
      content={getString(user_lang, 'solution_lines')}
      headingDuration={1400}
      pause={800}
      onFinish={() =>
        navigation.navigate('IntermidiateOptionScreen', { filteredEvents, recordedEvent, user_key })
      }
    />
  );
}
