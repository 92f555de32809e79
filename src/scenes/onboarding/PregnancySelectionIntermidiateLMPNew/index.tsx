import { useRef, useState } from 'react';

import { register } from '@/app/signIn';
import { OtpChannelSheet } from '@/components/auth/OtpChannelSheet';
import type { BottomSheetRef } from '@/components/BottomSheetNew';
import { newAccount, phoneOf, type AccountParams } from '@/components/questions/account';
import { LmpQuestion } from '@/components/questions/LmpQuestion';
import { useOnboardingAnew } from '@/components/questions/useOnboardingAnew';
import { useStoredLanguage } from '@/components/questions/useStoredLanguage';
import type { Day } from '@/domain/day';

interface Props {
  navigation: { goBack(): void };
  route: { params?: AccountParams };
}

/** Asks who has given her number for her last period, and has the code sent that proves the number. */
export default function PregnancySelectionIntermidiateLMPNew({ navigation, route }: Props) {
  const account = route.params ?? {};
  const language = useStoredLanguage();
  const [lmp, setLmp] = useState<Day>('');
  const sheet = useRef<BottomSheetRef>(null);
  useOnboardingAnew();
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
        language={language}
        phone={phoneOf(account)}
        request={(sendTo) => register(newAccount(account, { user_type: 'pregnant', lmp_date: lmp }), sendTo)}
      />
    </>
  );
}
