/*
 * Asks whether the user is pregnant or planning, and sends each answer its own way. Pregnant leads
 * to the question about the last period; planning opens the code sheet during a registration, or
 * else stores the answer and returns to the login. A status that the account already has is
 * preselected until another one is chosen.
 */
import { useRef, useState } from 'react';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import type { ScreenProps } from '@/core/navigation/routes';
import { localDay } from '@/domain/day';
import type { Status } from '@/domain/pregnancy';
import { storeAnswers } from '@/features/programme/courseChange';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import { register, returnToLogin } from '@/features/signIn/signIn';
import { useStoredLanguage } from '@/lib/language';

import { useKnownStatus } from './useKnownStatus';
import { newAccount, phoneOf } from '../shared/questions/account';
import { StatusQuestion } from '../shared/questions/StatusQuestion';
import { useOnboardingAnew } from '../shared/questions/useOnboardingAnew';

/** Asks for the status of who has given her number, but not told whether she is pregnant. */
export default function PregnancySelectionIntermidiateNew({
  navigation,
  route,
}: ScreenProps<'PregnancySelectionIntermidiate'>) {
  const account = route.params ?? {};
  const language = useStoredLanguage();
  const [chosen, setChosen] = useState<Status | null>(null);
  const sheet = useRef<BottomSheetRef>(null);
  useOnboardingAnew();
  // Looked up only outside a registration, since a newcomer has no account yet to ask about.
  const known = useKnownStatus(!account.isFromRegistration);
  if (!language) return null;

  const goOn = async (status: Status) => {
    if (status === 'pregnant') {
      return navigation.navigate('PregnancySelectionIntermidiateLMPNew', {
        ...account,
        user_type: status,
        isFromRegistration: true,
      });
    }
    // Nothing is stored on this path; the sheet's own request registers the planner, with today as
    // the lmp_date.
    if (account.isFromRegistration) return sheet.current?.show();
    // Awaited, so that the return to the login starts only after storing has finished; if it
    // fails, the user stays here. Today's local day is handed over as the date, as in the
    // registration.
    await storeAnswers(status, localDay(new Date()));
    returnToLogin({ isFromPlanner: 'yes', totalSteps: 3, currentStep: 3 });
  };

  return (
    <>
      <StatusQuestion
        language={language}
        chosen={chosen ?? known}
        onChoose={setChosen}
        onBack={navigation.goBack}
        onContinue={goOn}
      />
      <OtpChannelSheet
        ref={sheet}
        phone={phoneOf(account)}
        request={(sendTo) =>
          register(newAccount(account, { user_type: 'planner', lmp_date: localDay(new Date()) }), sendTo)
        }
      />
    </>
  );
}
