/*
 * Sends an alert with her position and keeps the reason if that fails. A press asks for both
 * permissions, then makes sure of the location services, fetches the position and calls the
 * server. Without a position the alert is pending, and the next return to the app tries again; a
 * refusal by the server is a failure and is not repeated by itself.
 */
import { useState } from 'react';

import { send_sos_messages_api } from '@/api/steps';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { usePress } from '@/core/usePress';
import type { Token } from '@/domain/records/token';
import { useLanguage } from '@/lib/language';
import { useForeground } from '@/lib/useForeground';
import type { Leave } from '@/platform/ongoing';
import { askFor } from '@/platform/permissions';
import { promptEnableGPS, tryFetchLocation } from '@/platform/position';
import { getString } from '@/texts/tools';

const requestSmsPermission = () =>
  askFor('SEND_SMS', {
    title: 'SMS Permission',
    message: 'We need SMS access to send SOS alerts.',
    buttonPositive: 'Allow',
    buttonNegative: 'Deny',
  });
const requestLocationPermission = () => askFor('ACCESS_FINE_LOCATION');
const requests = { sms: requestSmsPermission, location: requestLocationPermission };

export interface Refusal {
  of: keyof typeof requests;
  /**
   * "granted" is excluded, so a Refusal stands for a real refusal and null for none.
   */
  leave: Exclude<Leave, 'granted'>;
}

/** Her call for help. One that does not go out is told to her, so that she doesn't wait for help that nobody has called. */
export function useSosAlert(token: Token, onSent: () => void) {
  const language = useLanguage();
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  const [unsent, setUnsent] = useState<'sos_pending' | 'sos_failed' | null>(null);
  // Keeps a reason that is there already. Replacing "sos_pending" with "sos_failed" would switch
  // off the retry below.
  const { busy, press } = usePress(() => setUnsent((before) => before ?? 'sos_failed'));

  // Asks for one permission and records the outcome. A grant also clears an earlier refusal, which
  // closes its dialog.
  const isAllowed = async (of: Refusal['of']) => {
    const leave = await requests[of]();
    setRefusal(leave === 'granted' ? null : { of, leave });
    return leave === 'granted';
  };

  const send = async () => {
    // The position is fetched only once the location services are on. Either step coming back
    // empty ends the attempt before any request is made.
    const position = (await promptEnableGPS()) && (await tryFetchLocation());
    if (!position) return setUnsent('sos_pending');
    const answer = await send_sos_messages_api(position.latitude, position.longitude, token);
    // A refusal can arrive as a normal answer, so the status in it has to be checked before
    // success is reported.
    if (answer.status !== 200) {
      // A pending alert goes out also after she has closed the dialog.
      fireSnackbar(getString(language, 'sos_failed'));
      return setUnsent('sos_failed');
    }
    // Clearing the reason also ends the waiting for the foreground, so the alert is not sent again
    // on her next return.
    setUnsent(null);
    onSent();
    setTimeout(() => fireSnackbar('SOS Sent Successfully!'), 100);
  };
  // Calls send directly, as a pending alert has passed the permission requests already.
  useForeground(() => press(send), unsent === 'sos_pending');

  return {
    busy,
    refusal,
    /** Why the last alert has not gone out; "" where it has. */
    unsent: unsent ? getString(language, unsent) : '',
    onAlertPress: () =>
      press(async () => {
        // `&&` stops at the first refusal, so location is not asked for without SMS, and there is
        // one refusal at a time to explain.
        if ((await isAllowed('sms')) && (await isAllowed('location'))) await send();
        else setUnsent('sos_failed');
      }),
    askAgain: () => refusal && isAllowed(refusal.of),
    closeRefusal: () => setRefusal(null),
  };
}
