/*
 * Handles a pending request to follow her course, either by a dialog or with the answer she
 * pressed on the notification. Each new `info` starts two timers: the first may open the dialog,
 * the second gives the server a pressed answer. Both ways end in `answer`, which tells the rest of
 * the app.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { acceptRejectParentRequestAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { Dialog } from '@/components/overlays/Dialog';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { announce, useAccountCall } from '@/core/session/session';
import { SharedKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import type { UserInfo } from '@/domain/records/user';
import { isCourseOver, requestStep } from '@/domain/userInfo';
import { keep, kept } from '@/lib/kept';
import { useIsInFront } from '@/lib/useIsInFront';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/account';
import { AppColors } from '@/theme';

interface Props {
  /** The newest answer of the server; each is looked at once. */
  info: UserInfo;
  /** Her answer has changed what the server tells. */
  onAnswered(): void;
}

/**
 * Reads without clearing, which `ask` relies on.
 */
const pressedAnswer = () => kept(SharedKeys.action);

/** The answer pressed on a request's notification; it counts for one request. */
async function takePressedAnswer() {
  const pressed = await pressedAnswer();
  // Cleared before it is used, so that one press can't answer a later request as well.
  if (pressed) await keep(SharedKeys.action, '');
  return pressed;
}

/** Somebody wants to follow her course: asks her, unless she has answered on the notification. */
export function PartnerRequest({ info, onAnswered }: Props) {
  // Holds the key of the request and not a yes or no: when another request takes its place or it
  // is no longer pending, the keys differ and the dialog goes away.
  const [askedFor, setAskedFor] = useState<Num | null>(null);
  const { busy, run } = useAccountCall();
  const later = useLater();
  const isInFront = useIsInFront();
  const language = asLanguage(info.user_lang);
  // After the end of the course there is no request to look at, so nothing is asked or sent.
  const request = isCourseOver(info) ? undefined : info.request_received;
  const key = request?.status === 'Pending' ? request.key : undefined;

  const answer = async (status: 'Completed' | 'Rejected') => {
    const answered = await run(({ token }) => acceptRejectParentRequestAPI(key, status, token));
    // Without an answer from the server the dialog stays as it was, and she can press again.
    if (!answered) return;
    setAskedFor(null);
    announce.partnerAnswer();
    later(300, () => {
      onAnswered();
      fireSnackbar(answered.message, AppColors.GREEN);
    });
  };

  const ask = useEffectEvent(async () => {
    // Only looks at the pressed answer. Taking it here would leave nothing for
    // `giveThePressedAnswer`, which runs 200 ms later.
    if (requestStep(request, await pressedAnswer()) === 'ask') setAskedFor(key ?? null);
  });
  const giveThePressedAnswer = useEffectEvent(async () => {
    const step = requestStep(request, await takePressedAnswer());
    if (step === 'Completed' || step === 'Rejected') await answer(step);
  });
  // The order matters: if the answer were taken first, `ask` would find it cleared and could ask
  // what she has already answered. New information clears both timers and starts the wait again.
  // The effect events read the values of the latest render, not of the one that set the timers.
  useEffect(() => {
    const timers = [setTimeout(() => void ask(), 1800), setTimeout(() => void giveThePressedAnswer(), 2000)];
    return () => timers.forEach(clearTimeout);
  }, [info]);

  return (
    <Dialog
      visible={isInFront && askedFor !== null && askedFor === key}
      language={language}
      icon={<Image source={pictures.icm_coupleactivity} style={styles.picture} />}
      title={getString(language, 'partner_title')}
      text={getString(language, 'partner_text')}
      actions={[
        { label: getString(language, 'accept'), onPress: () => void answer('Completed') },
        { label: getString(language, 'decline'), onPress: () => void answer('Rejected') },
      ]}
      busy={busy}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 76, height: 76 } });
