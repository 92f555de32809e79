/*
 * Carries out the two outcomes of the booking page: opening the recording now, or reserving a day
 * and time. Both send their request through the same `run`, so one `busy` covers them, and both
 * stop quietly when there is no answer. After a booking the way parts: the page is normally left,
 * but during onboarding the step is stored and the dashboard opened.
 */
import { useState } from 'react';

import { bookEventSlots, getRecordedEventForNow } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { goToDashboardDrawerActual, leave } from '@/core/navigation/navHelpers';
import type { Navigation, ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import type { Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { watchRecorded } from '@/features/workshops/joinWorkshop';
import { renewWorkshops } from '@/features/workshops/workshopLanguage';
import { keep } from '@/lib/kept';
import { useLater } from '@/lib/useLater';

/** What "SUBMIT" does with the chosen time. */
export function useBooking(navigation: Navigation, route: ScreenProps<'BookRequestedRecording'>['route']) {
  const { recordedEvent, user_key, isFromUpdate, isFromOnboardingChoose } = route.params ?? {};
  const { busy, run } = useAccountCall();
  const later = useLater();
  // The page stays a moment longer; a second press then must not book again.
  const [isBooked, setBooked] = useState(false);

  // The link comes with the answer and is opened half a second later; no slot is booked on this
  // path.
  const watchNow = async (language: Language) => {
    const answer = await run(({ token }) => getRecordedEventForNow(token, language));
    if (!answer) return;
    later(500, () => watchRecorded(answer.data?.recorded_link_1));
  };

  const book = async (day: Day, time: string, language: Language) => {
    if (isBooked) return;
    // The earlier booking's key is sent only when the page was opened to change it; in other cases
    // this is false or undefined, and `||` below turns that into an empty string. The flag is
    // compared exactly, with a capital here and without one in `isFromOnboardingChoose`.
    const booked = isFromUpdate === 'Yes' && recordedEvent?.user_slot_detail?.recorded_event_key;
    const answer = await run((user) =>
      bookEventSlots(
        {
          user_key: user_key ?? user.user_key,
          event_key: recordedEvent?.event_key,
          slot_date: day,
          slot_time: time,
          recorded_event_key: booked || '',
        },
        user.token,
        `?eventLang=${language}`,
      ),
    );
    if (!answer) return;
    setBooked(true);
    // Not awaited, so the message and the leaving don't wait for the renewal.
    void renewWorkshops();
    setTimeout(() => fireSnackbar(answer.message), 500);
    // Leaving at 900 ms gives the message, due at 500 ms, time to appear first.
    if (isFromOnboardingChoose !== 'yes') return later(900, () => leave(navigation, route));
    // Awaited so that the finished step is stored before the dashboard opens.
    await keep(AppKeys.onboardingchoose_option, 'yes');
    // She may have gone on without waiting.
    if (navigation.isFocused()) goToDashboardDrawerActual(navigation);
  };

  return { busy, watchNow, book };
}
