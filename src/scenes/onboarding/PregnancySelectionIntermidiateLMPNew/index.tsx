/*
 * Asks for the first day needed to register a pregnant user, then opens the sheet that requests
 * the code. The account details arrive as route parameters, while the picked day waits in local
 * state until the sheet calls for the registration, where the two are joined.
 */
import { useRef, useState } from 'react';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import type { ScreenProps } from '@/core/navigation/routes';
import type { Day } from '@/domain/day';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import { register } from '@/features/signIn/signIn';
import { useStoredLanguage } from '@/lib/language';

import { newAccount, phoneOf } from '../shared/questions/account';
import { LmpQuestion } from '../shared/questions/LmpQuestion';
import { useOnboardingAnew } from '../shared/questions/useOnboardingAnew';

/** Asks who has given her number for her last period, and has the code sent that proves the number. */
export default function PregnancySelectionIntermidiateLMPNew({
  navigation,
  route,
}: ScreenProps<'PregnancySelectionIntermidiateLMPNew'>) {
  const account = route.params ?? {};
  const language = useStoredLanguage();
  // Empty until a day is picked. Setting it renders the screen again, which gives the sheet a
  // `request` that carries the new day.
  const [lmp, setLmp] = useState<Day>('');
  const sheet = useRef<BottomSheetRef>(null);
  useOnboardingAnew();
  // Has to stay below the hooks, which must run in the same order at every render.
  if (!language) return null;

  return (
    <>
      <LmpQuestion
        language={language}
        onBack={navigation.goBack}
        onContinue={(picked) => {
          setLmp(picked);
          sheet.current?.show();
        }}
      />
      <OtpChannelSheet
        ref={sheet}
        phone={phoneOf(account)}
        request={(sendTo) => register(newAccount(account, { user_type: 'pregnant', lmp_date: lmp }), sendTo)}
      />
    </>
  );
}
