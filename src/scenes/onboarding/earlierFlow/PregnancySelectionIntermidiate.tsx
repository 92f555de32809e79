/*
 * Takes a status and an LMP and sends them one of two ways, split in next by
 * account.isFromRegistration. A falsy flag sends them at once through useLmpChange, with
 * openDashboard handed over as what comes after. Otherwise the answers go into state and the
 * channel sheet opens; its request registers the account with them, and openCode moves on to
 * OtpVerificationScreen with the chat number from the result.
 */
import { useRef, useState } from 'react';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import { register, usePushToken, type CodeSent } from '@/features/signIn/signIn';
import { openDashboard } from '@/features/signIn/signInExit';
import { keep } from '@/lib/kept';
import { useStoredLanguage } from '@/lib/language';

import { StatusPage } from './shared/StatusPage';
import { useLmpChange } from './shared/useLmpChange';
import { useStatusChoice, type Answers } from './shared/useStatusChoice';
import { newAccount, phoneOf } from '../shared/questions/account';
import { useOnboardingAnew } from '../shared/questions/useOnboardingAnew';

/** Status and LMP after she has given her number: a new one is registered with them, a known one is completed. */
export default function PregnancySelectionIntermidiate({
  navigation,
  route,
}: ScreenProps<'PregnancySelectionIntermidiate'>) {
  // The dial code 91 stands only while the route params bring no country_dial_code, because the
  // later spread wins.
  const account = { country_dial_code: '91', ...route.params };
  const language = useStoredLanguage();
  const { info, busy, send } = useLmpChange({ isWanted: account.isFromRegistration === false });
  const choice = useStatusChoice({ preset: info?.user_type });
  // Empty until next fills it. The sheet's request builds the new account from this state, so it
  // has to be set before a channel is chosen.
  const [given, setGiven] = useState({ user_type: '', lmp_date: '' });
  const channelSheet = useRef<BottomSheetRef>(null);
  useOnboardingAnew();
  usePushToken();
  if (!language) return null;

  const next = (answers: Answers) => {
    if (!account.isFromRegistration) {
      return send(answers.lmp_date, {
        user_type: answers.user_type,
        user_lang: language,
        after: openDashboard,
      });
    }
    setGiven(answers);
    channelSheet.current?.show();
  };

  const openCode = ({ chat_number }: CodeSent) => {
    // Not awaited, so the navigation below does not depend on this write having finished.
    void keep('isShowVerticalVideo', 'yes');
    navigation.navigate('AuthNavigator', { screen: 'OtpVerificationScreen', params: { chat_number } });
  };

  return (
    <StatusPage language={language} choice={choice} onBack={navigation.goBack} onNext={next}>
      <OtpChannelSheet
        ref={channelSheet}
        phone={phoneOf(account)}
        request={(sendTo) => register(newAccount(account, given), sendTo)}
        onSent={openCode}
      />
      <Loader isLoading={busy} />
    </StatusPage>
  );
}
