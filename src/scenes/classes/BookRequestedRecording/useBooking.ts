import { bookEventSlots, getRecordedEventForNow } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { goToDashboardDrawerActual } from '@/core/navigation/navHelpers';
import { navigate } from '@/core/navigation/navigationRef';
import type { BookingParams } from '@/core/navigation/params';
import type { Navigation } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import type { Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { recordOf } from '@/domain/records/listOf';
import { useLater } from '@/lib/useLater';
import { LocalStore } from '@/platform/stores';

/** What "SUBMIT" does with the chosen time. */
export function useBooking(navigation: Navigation, params: BookingParams = {}) {
  const { recordedEvent, user_key, isFromUpdate, isFromOnboardingChoose } = params;
  const language = asLanguage(params.user_lang);
  const { busy, run } = useAccountCall();
  const later = useLater();

  const watchNow = async () => {
    const answer = await run(({ token }) => getRecordedEventForNow(token, language));
    if (!answer) return;
    const video_url_event = answer.data?.recorded_link_1;
    later(500, () =>
      video_url_event
        ? navigate('DashboardNavigatorNew', { screen: 'RecordedEventDetails', params: { video_url_event } })
        : fireSnackbar('Event not found'),
    );
  };

  const book = async (day: Day, time: string) => {
    const booked = isFromUpdate === 'Yes' && recordOf(recordedEvent?.user_slot_detail)?.recorded_event_key;
    const answer = await run((user) =>
      bookEventSlots(
        user_key ?? user.user_key,
        recordedEvent?.event_key,
        day,
        time,
        user.token,
        booked || '',
        `?eventLang=${language}`,
      ),
    );
    if (!answer) return;
    setTimeout(() => fireSnackbar(answer.message), 500);
    if (isFromOnboardingChoose !== 'yes') return later(900, navigation.goBack);
    await LocalStore.set(AppKeys.onboardingchoose_option, 'yes').catch(() => undefined);
    goToDashboardDrawerActual(navigation);
  };

  return { busy, watchNow, book };
}
