import { useEffect, useEffectEvent } from 'react';

import type { Navigation } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { isUnchosen } from '@/domain/batches';
import { isCourseOver } from '@/domain/userInfo';
import { kept } from '@/lib/kept';
import { useLater } from '@/lib/useLater';

import type { HomeUser } from '../shared/homeUser';
import { useAfterAnswer } from '../shared/useAfterAnswer';
import { askForQualities } from '../shared/useHandOffs';

const lacksBatch = ({ info }: HomeUser) =>
  isUnchosen(info.yoga_batch_schedul) || isUnchosen(info.weekly_class_batch_schedul);

/** What she has yet to choose: first a batch of each kind of class, then the qualities that she wishes for. */
export function useSetUp(answered: HomeUser | null, navigation: Navigation) {
  useAfterAnswer(answered, 1800, (user) => {
    if (user.isGuest || isCourseOver(user.info) || !lacksBatch(user)) return;
    navigation.navigate('ScheduleBatchListingScreen', { from_screen: 'dashboard_on_start', isShow: 'all' });
  });
  useAfterAnswer(answered, 2300, (user) => lacksBatch(user) || askForQualities(user, navigation));
}

/** The screens that prepare her plan leave word that the page is to load anew when she first comes back to it. */
export function useCallDash(user: HomeUser | null, navigation: Navigation, refresh: () => void) {
  const later = useLater();
  const returned = useEffectEvent(async () => {
    if (user?.info.user_type === 'pregnant' && (await kept(AppKeys.call_dash)) === 'yes')
      later(1500, refresh);
  });

  useEffect(() => {
    let leavings = 0;
    const stop = [
      navigation.addListener('blur', () => void (leavings += 1)),
      navigation.addListener('focus', () => void (leavings === 1 && returned())),
    ];
    return () => stop.forEach((release) => release());
  }, [navigation]);
}
