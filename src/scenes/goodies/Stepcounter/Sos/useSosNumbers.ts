/*
 * Holds the form for a new SOS number and makes the two requests that change the list on the
 * server. Adding checks the country and the number on the phone, sends them, then empties the form
 * and loads the list again through `info`; deleting takes the entry out of the loaded list without
 * another request. Both run through the same `press`, so they share one `busy`.
 */
import { useState } from 'react';

import { delete_sos_number_api, save_sos_number_api } from '@/api/steps';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import type { Loaded } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import { typedNumber, type DialCode } from '@/domain/dialCodes';
import type { Token } from '@/domain/records/token';
import type { SosNumber, StepCounterInfo } from '@/domain/walk';
import { useLanguage } from '@/lib/language';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { getString } from '@/texts/tools';

const noCountry: DialCode = { dial: '', country: '' };
const invalid = 'Please enter a valid phone number';

/** The numbering plans are large: they are loaded for the first number that she adds. */
const numberError = (dial: string, number: string) =>
  import('@/domain/phone').then(
    ({ isValidPhone }) => (isValidPhone(dial, number) ? '' : invalid),
    () => SOMETHING_WENT_WRONG,
  );

/** Her SOS numbers, which the server keeps. What she has typed stays until it has taken it. */
export function useSosNumbers(token: Token, info: Loaded<StepCounterInfo>) {
  const language = useLanguage();
  const [country, setCountry] = useState(noCountry);
  const [number, setNumber] = useState('');
  const [error, setError] = useState('');
  const { busy, press } = usePress();

  const addNumber = () =>
    press(async () => {
      if (!number) return setError(invalid);
      // Without a dial code there is nothing to check the number against, so the text about the
      // country becomes the error and the phone module isn't loaded.
      const wrong = country.dial
        ? await numberError(country.dial, number)
        : getString(language, 'sos_country');
      // The empty string of a good number also clears the error that an earlier try left.
      setError(wrong);
      if (wrong) return;
      const answer = await save_sos_number_api(country.dial, number, token);
      if (answer.status !== 200) return setError(messageOf(answer));
      setNumber('');
      setCountry(noCountry);
      await info.retry();
    });

  const deleteNumber = ({ sos_key }: SosNumber) =>
    press(async () => {
      // Without this, a missing key would also match each other entry that has none, and the
      // filter below would drop them together.
      if (!sos_key) return;
      const answer = await delete_sos_number_api(sos_key, token);
      if (answer.status !== 200) return fireSnackbar(messageOf(answer));
      info.change((known) => ({
        ...known,
        user_sos_number: known.user_sos_number?.filter((each) => each.sos_key !== sos_key),
      }));
    });

  return {
    busy,
    country,
    number,
    error,
    setCountry,
    type: (typed: string) => setNumber(typedNumber(typed, country.dial)),
    addNumber,
    deleteNumber,
  };
}
