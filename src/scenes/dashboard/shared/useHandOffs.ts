import { useEffect } from 'react';

import { trackRecordedEventAPI } from '@/api';
import { EventBus } from '@/core/events';
import type { Navigation } from '@/core/navigation/routes';
import { readUser } from '@/core/session/user';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import { isCourseOver } from '@/domain/userInfo';
import { usePushTokenRenewal } from '@/features/account/usePushTokenRenewal';
import { keep, kept } from '@/lib/kept';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

import type { HomeUser } from './homeUser';
import { useAfterAnswer } from './useAfterAnswer';

/** How long she watched the recorded workshop that she has just left. */
async function reportWatchedTime(watched_time: Num) {
  const user = isOnline(await currentConnectivity()) && (await readUser());
  if (user) await trackRecordedEventAPI(watched_time, user.token);
}

/** A pregnant user chooses the qualities that she wishes for before her course goes on. */
export function askForQualities({ info, status }: HomeUser, navigation: Navigation) {
  if (status !== 'pregnant' || isCourseOver(info) || info.desire_baby_activitys) return;
  navigation.navigate('BabyQualitySelectionNew', { isFromScreen: 'dashboard' });
}

/** Takes up what pressed notifications and other screens have left for the dashboard. */
export function useHandOffs(user: HomeUser | null, navigation: Navigation) {
  usePushTokenRenewal();
  useAfterAnswer(user, 600, async ({ info }) => {
    if (isCourseOver(info) || (await kept(SharedKeys.is_web_event)) !== 'yes') return;
    const event_key = await kept(SharedKeys.is_web_event_data);
    await keep(SharedKeys.is_web_event, '');
    await keep(SharedKeys.is_web_event_data, '');
    navigation.navigate('EventDetailScreen', { event_key, list_type: 'event', user_lang: info.user_lang });
  });

  useEffect(
    () => EventBus.on(AppKeys.TRACK_EVENT, ({ watched_time }) => void reportWatchedTime(watched_time)),
    [],
  );
}
