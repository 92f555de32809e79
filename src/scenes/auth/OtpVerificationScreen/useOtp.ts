import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import type { ShakeableRef } from '@/components/motion/ShakeableView';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { readPendingUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { Num } from '@/domain/records/envelope';
import type { PendingUser } from '@/domain/records/user';
import {
  provedBefore,
  proveNumber,
  returnToLogin,
  written,
  type CodeSent,
  type Phone,
  type Proved,
} from '@/features/signIn/signIn';
import { enter } from '@/features/signIn/signInExit';
import { isRefused, useStep } from '@/features/signIn/useStep';
import { useLater } from '@/lib/useLater';
import { onCodeMessage } from '@/platform/sms';
import { vibrate } from '@/platform/vibration';
import { AppColors } from '@/theme';

import type { CodeBoxesRef } from './CodeBoxes';
import { codeIn } from './codeEntry';
import { useCountdown } from './useCountdown';

/** The number that has to be proved. */
interface Target {
  pending: PendingUser;
  phone: Phone;
  /** As the server writes it. */
  mobile_number: Num;
}

const targetOf = (pending: PendingUser): Target => ({
  pending,
  phone: { dial: pending.country_dial_code ?? '', number: pending.mobile_number_without_code ?? '' },
  mobile_number: pending.mobile_number,
});

/** The check of the code, from the pending sign-in that the login left to the way into the app. */
export function useOtp() {
  const [target, setTarget] = useState<Target>();
  const [code, setCode] = useState('');
  const { timer, restart } = useCountdown();
  const { busy, run } = useStep();
  const card = useRef<ShakeableRef>(null);
  const boxes = useRef<CodeBoxesRef>(null);
  const proved = useRef<Proved>(undefined);
  /** The number of a check whose answer was lost: the server may have taken the code. */
  const unsure = useRef<Phone>(undefined);
  const later = useLater();

  /** A sheet that closes takes the focus with it, so the boxes ask for it afterwards. */
  const focusBoxes = (after = 800) => later(after, () => boxes.current?.focus());

  const begin = useEffectEvent((pending: PendingUser | null) => {
    if (!pending) return returnToLogin();
    const found = targetOf(pending);
    setTarget(found);
    restart(found.phone.dial);
    focusBoxes(Platform.select({ ios: 350 }));
  });
  useEffect(() => {
    let wanted = true;
    void readPendingUser().then((pending) => wanted && begin(pending));
    return () => {
      wanted = false;
    };
  }, []);

  /** A code is good for one check: once it was right, another try only goes on from there. */
  const prove = async ({ mobile_number, phone, ...target }: Target, typed: string) => {
    // A login that was asked for since has begun the proof anew.
    const pending = (await readPendingUser()) ?? target.pending;
    let result = proved.current ?? (await proveNumber(pending, mobile_number, phone.dial, typed));
    if (isRefused(result)) {
      if (!result.status) unsure.current = phone;
      else if (unsure.current === phone) result = (await provedBefore(pending, phone)) ?? result;
    }
    if (!isRefused(result)) {
      proved.current = result;
      return enter(result, phone);
    }
    if (result.status) {
      setCode('');
      card.current?.startShake();
      later(100, () => boxes.current?.focus());
    }
    return result;
  };

  const verify = (typed: string) =>
    whenOnline(() => {
      if (!target) return;
      vibrate();
      if (proved.current || typed) return run(() => prove(target, typed));
      card.current?.startShake();
      fireSnackbar('please enter OTP', AppColors.red_color);
    });

  const readMessage = useEffectEvent((message: string) => {
    const found = codeIn(message);
    if (!found) return;
    setCode(found);
    later(500, () => verify(found));
  });
  // Another code screen may lie over this one.
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? onCodeMessage((message) => readMessage(message)) : undefined), [isFocused]);

  const codeSent = ({ message }: CodeSent, newPhone?: Phone) => {
    const phone = newPhone ?? target?.phone;
    // `code` is what stood there when she asked: the new one may have come before this answer.
    setCode((now) => (now === code ? '' : now));
    if (phone) restart(phone.dial);
    later(100, () => fireSnackbar(message, AppColors.GREEN));
    focusBoxes();
  };

  const changeNumber = (phone: Phone, sent: CodeSent) => {
    proved.current = undefined;
    setTarget((old) => old && { ...old, phone, mobile_number: written(phone) });
    codeSent(sent, phone);
  };

  return { target, code, setCode, timer, busy, card, boxes, verify, codeSent, changeNumber };
}
