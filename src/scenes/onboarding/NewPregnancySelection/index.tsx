/*
 * Asks whether the user is pregnant or planning, and splits the path by the answer. Nothing is
 * drawn until the stored language is known.
 */
import { useState } from 'react';

import { goToLoginscreen } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { localDay } from '@/domain/day';
import type { Status } from '@/domain/pregnancy';
import { storeAnswers } from '@/features/programme/courseChange';
import { useStoredLanguage } from '@/lib/language';

import { StatusQuestion } from '../shared/questions/StatusQuestion';

/** The second question: is she pregnant, or do they plan a baby? */
export default function NewPregnancySelection({ navigation }: ScreenProps<'NewLMPPregnancySelectionScreen'>) {
  const language = useStoredLanguage();
  const [chosen, setChosen] = useState<Status | null>(null);
  if (!language) return null;

  const goOn = async (status: Status) => {
    if (status === 'pregnant') {
      // Nothing is stored on this branch; the date question comes next.
      return navigation.navigate('NewLMPDateSelectionScreen', { user_type: status });
    }
    // No date is asked of who is planning, so today's local day is stored with the status. It is
    // awaited, so the login opens after that.
    await storeAnswers(status, localDay(new Date()));
    goToLoginscreen(navigation, { isFromLmp: 'yes', isFromPlanner: 'yes', totalSteps: 3, currentStep: 3 });
  };

  return (
    <StatusQuestion
      counted
      keepsLmp
      language={language}
      chosen={chosen}
      onChoose={setChosen}
      onBack={navigation.goBack}
      onContinue={goOn}
    />
  );
}
