/*
 * Registers an account from a filled form and leads to the next screen, or has the number proved
 * by a code first. A parent calls start through the ref; this runs registerByEmail under useStep,
 * whose busy flag drives the loader. registerByEmail navigates by itself when the account is made,
 * and otherwise returns a refusal or 'unproved'. Only 'unproved' opens the channel sheet, which
 * requests the code for the number that was sent and then opens the code screen.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { registerAPI } from '@/api';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import {
  goToDashboardDrawer,
  goToLanguageSelectionScreen,
  goToNewLMPIntermidiate,
} from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { EmailForm } from '@/core/navigation/params';
import { storeUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import { OtpChannelSheet } from '@/features/signIn/OtpChannelSheet';
import {
  keepPending,
  openCodeScreen,
  phoneFacts,
  sendCode,
  usePushToken,
  userRecord,
  written,
  type Phone,
} from '@/features/signIn/signIn';
import { refusal, useStep, type Refused } from '@/features/signIn/useStep';
import { keep } from '@/lib/kept';

/**
 * Picks the two phone fields out of the form, for the pending record and for the sheet alike.
 */
const phoneOf = (form: EmailForm): Phone => ({ dial: form.country_dial_code, number: form.mobile_number });

/** Makes the account and leads on to whatever it still lacks, unless its number has to be proved first. */
async function registerByEmail(form: EmailForm, keepsWeeks: boolean): Promise<'unproved' | Refused | void> {
  // The form spells its key passowrd; the request below sends the same value as password.
  const { full_name, email, country_dial_code, mobile_number, passowrd, city } = form;
  const { device } = await phoneFacts();
  const answer = await registerAPI({
    ...device,
    full_name,
    email,
    country_code: country_dial_code,
    mobile_number,
    password: passowrd,
    city,
  });
  const { data } = answer;
  // Status 101 means that the number has yet to be proved. Whatever keepPending returns is passed
  // on in place of 'unproved', and the sheet then stays shut.
  if (answer.status === 101) return (await keepPending(answer, phoneOf(form))) ?? 'unproved';
  if (answer.status !== 200) return refusal(answer);
  // A 200 without a token or a user key can't be stored as a session, so it is treated as a
  // refusal, with an empty answer to build it from.
  if (!data?.token || !data.user_key) return refusal({});
  const noboarding_week_info = keepsWeeks ? data.noboarding_week_info : undefined;
  // Awaited before any navigation, so the next screen finds the user already stored.
  await storeUser({ ...userRecord(data, data.token, data.user_key), noboarding_week_info });
  // What is missing is asked for in a fixed order: language first, then the LMP. An account that
  // lacks both goes to the language screen.
  if (!data.user_lang) return goToLanguageSelectionScreen(navigationRef);
  if (!data.lmp_date) {
    const account = { country_dial_code, mobile_number, full_name, isFromRegistration: false };
    return goToNewLMPIntermidiate(navigationRef, account);
  }
  // Reached only when neither language nor LMP is missing; the flag is kept before the dashboard
  // opens.
  await keep(AppKeys.ISLOG, 'Yes');
  goToDashboardDrawer(navigationRef);
}

const words = {
  title: 'select any one',
  whatsapp: 'receive OTP on - WhatsApp',
  sms: 'receive OTP on - SMS',
  button: 'Click to request OTP',
};

export interface RegistrationRef {
  start(): void;
}

interface Props {
  ref: Ref<RegistrationRef>;
  form: EmailForm;
  /** Whether her record takes the weeks of her story from the answer. */
  keepsWeeks?: boolean;
}

/** Registers a form that has been checked, with the overlay and the code's sheet that this may need. */
export function EmailRegistration({ ref, form, keepsWeeks = false }: Props) {
  const { busy, run } = useStep();
  const channelSheet = useRef<BottomSheetRef>(null);
  /** The number that was sent: she may write on before the answer. */
  const [phone, setPhone] = useState(() => phoneOf(form));
  usePushToken();

  // No dependency list is given, so the handle is renewed on each render and start closes over the
  // current form. With an empty list it would go on sending the first one.
  useImperativeHandle(ref, () => ({
    async start() {
      // Fixed before the request leaves, so the sheet asks for a code for the number that was
      // registered, even if the field has changed since.
      setPhone(phoneOf(form));
      if ((await run(() => registerByEmail(form, keepsWeeks))) === 'unproved') channelSheet.current?.show();
    },
  }));

  return (
    <>
      <OtpChannelSheet
        ref={channelSheet}
        words={words}
        phone={phone}
        request={(sendTo) => sendCode(written(phone), sendTo)}
        onSent={() => openCodeScreen({})}
      />
      <Loader isLoading={busy} />
    </>
  );
}
