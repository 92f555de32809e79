import { useEffect, useEffectEvent, useState } from 'react';

import { EventBus } from '@/core/events';
import type { Navigation } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import type { Kind } from '@/domain/liveClasses';
import { liveClass, loadClassSchedule } from '@/features/classes/classSchedule';
import { joinClass, type JoinOptions } from '@/features/classes/joinClass';
import { remindOfWebinar } from '@/features/reminders/reminders';
import { workshopLanguage } from '@/features/workshops/workshopLanguage';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

import type { HomeUser } from '../shared/homeUser';
import { useAfterAnswer } from '../shared/useAfterAnswer';

/** The kind of the class whose reminder she pressed, once. */
async function pressedReminder(): Promise<Kind | null> {
  const pressed = await LocalStore.get(SharedKeys.notificationClassRedirectType);
  if (pressed) await LocalStore.remove(SharedKeys.notificationClassRedirectType);
  return pressed === 'yoga' || pressed === 'weekly' ? pressed : null;
}

/**
 * Loads the classes for the whole dashboard. Gives what joins one; asked before the schedule has been answered, or has
 * failed, it waits for that.
 */
export function useHomeClasses(user: HomeUser | null, navigation: Navigation) {
  /** How often the schedule has been answered, or has failed. */
  const [schedules, setSchedules] = useState(0);
  const isScheduleKnown = schedules > 0;
  const [wanted, setWanted] = useState<{ kind: Kind; options?: JoinOptions } | null>(null);

  useAfterAnswer(user, 0, ({ info }) => remindOfWebinar(info.classWebinarVideo), { alsoBehind: true });
  const load = async ({ info }: HomeUser) => {
    const loading = workshopLanguage().then((language) => loadClassSchedule(info, language));
    await loading.finally(() => setSchedules((count) => count + 1));
  };
  useAfterAnswer(user, 2500, load, { alsoBehind: true });

  // A page that has gone while its classes loaded leaves the press to the one that takes its place.
  useEffect(() => {
    if (schedules > 0) void quietly(pressedReminder).then((kind) => kind && setWanted({ kind }));
  }, [schedules]);
  useIntentReplay('isFromClassesAction', isScheduleKnown, ({ sectionName }) =>
    setWanted({ kind: sectionName === 'weeklyclass' ? 'weekly' : 'yoga' }),
  );

  const join = useEffectEvent(async (kind: Kind, options?: JoinOptions) => {
    if (user) await joinClass(kind, await liveClass(kind, user.info), user, { ...options, askBatch: false });
  });
  useEffect(() => {
    if (isScheduleKnown && wanted) void join(wanted.kind, wanted.options);
  }, [isScheduleKnown, wanted]);

  const openSchedule = useEffectEvent((route: 'LiveDailyYoga' | 'WeeklyExpertSession') =>
    navigation.navigate(route, { user_key: user?.info.user_key }),
  );
  useEffect(
    () =>
      EventBus.on(AppKeys.live_class_events, ({ name }) => {
        if (name === 'yoga_class_screen') openSchedule('LiveDailyYoga');
        if (name === 'weekly_class_screen') openSchedule('WeeklyExpertSession');
      }),
    [],
  );

  return (kind: Kind, options?: JoinOptions) => setWanted({ kind, options });
}
