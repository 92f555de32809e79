import { goToLoginscreen } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { useStoredLanguage } from '@/lib/language';

import { LmpQuestion } from '../shared/questions/LmpQuestion';

/** The third question, for who is pregnant: the first day of her last period. */
export default function NewLMPDateSelection({ navigation }: ScreenProps<'NewLMPDateSelectionScreen'>) {
  const language = useStoredLanguage();
  if (!language) return null;

  return (
    <LmpQuestion
      counted
      language={language}
      onBack={navigation.goBack}
      onContinue={(_lmp, selected_week) =>
        goToLoginscreen(navigation, { isFromLmp: 'yes', totalSteps: 4, currentStep: 4, selected_week })
      }
    />
  );
}
