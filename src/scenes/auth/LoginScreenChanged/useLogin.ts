import { useIsFocused } from '@react-navigation/native';
import { useReducer, useRef } from 'react';
import { Keyboard } from 'react-native';

import type { ShakeableRef } from '@/components/motion/ShakeableView';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { navigate } from '@/core/navigation/navigationRef';
import { whenOnline } from '@/core/whenOnline';
import { login, register, sendCode, written, type SendTo } from '@/features/signIn/signIn';
import { chosenBefore, enter } from '@/features/signIn/signInExit';
import { isRefused, useStep } from '@/features/signIn/useStep';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { vibrate } from '@/platform/vibration';
import { AppColors } from '@/theme';

import { changed, emptyForm, problemOf, type Change, type LoginForm } from './loginForm';

const phoneOf = ({ country, number }: LoginForm) => ({ dial: country.dial, number });

/** From a number to the dashboard, to the code, or to the questions that come before it. */
export function useLogin() {
  const [form, change] = useReducer(changed, emptyForm);
  const { busy, run } = useStep();
  /** An answer is about the number that was sent: until it comes, the form stays as it is. */
  const edit = (edited: Change) => {
    if (!busy) change(edited);
  };
  const card = useRef<ShakeableRef>(null);
  const channelSheet = useRef<BottomSheetRef>(null);
  const phone = phoneOf(form);
  /** As it was when she pressed the button: the sheet that follows is about that, whatever she does until it stands. */
  const submitted = useRef(form);

  const findAccount = async () => {
    const found = await run(async () => {
      const result = await login(phone);
      return typeof result === 'object' && 'user' in result ? enter(result, phone) : result;
    });
    if (found === 'unproved') channelSheet.current?.show();
    if (found === 'unknown') change({ type: 'unknown' });
  };

  /** Her status and LMP are asked for before the registration, unless she has told them already. */
  const introduce = async () => {
    const { user_type, lmp_date } = await chosenBefore();
    if (user_type && lmp_date) return channelSheet.current?.show();
    navigate('PregnancySelectionIntermidiate', {
      country_dial_code: phone.dial,
      mobile_number: phone.number,
      full_name: form.name.trim(),
      city_update: form.city.trim(),
      isFromRegistration: true,
    });
  };

  const submit = () =>
    whenOnline(() => {
      vibrate();
      const problem = problemOf(form);
      if (problem) {
        card.current?.startShake();
        return fireSnackbar(problem, AppColors.red_color);
      }
      Keyboard.dismiss();
      submitted.current = form;
      return form.isNew ? introduce() : findAccount();
    });

  const requestCode = async (sendTo: SendTo) => {
    const { isNew, name, city } = submitted.current;
    const asked = phoneOf(submitted.current);
    if (!isNew) return sendCode(written(asked), sendTo);
    const sent = await register({ phone: asked, full_name: name, city, ...(await chosenBefore()) }, sendTo);
    if (!isRefused(sent)) change({ type: 'registered' });
    else if (sent.status === 401) {
      channelSheet.current?.close();
      change({ type: 'startOver' });
    }
    return sent;
  };

  const startOver = () => {
    vibrate();
    change({ type: 'startOver' });
  };

  const isFocused = useIsFocused();
  useHardwareBack(() => change({ type: 'startOver' }), form.isNew && isFocused);

  return { form, change: edit, phone, busy, card, channelSheet, submit, requestCode, startOver };
}
