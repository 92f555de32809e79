import { useEffect, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import { webinarClass, weeklyClasses, weeklyGroup, yogaClasses, yogaGroups } from '@/domain/liveClasses';
import type { ClassWebinarVideo, WeeklyClassItem } from '@/domain/records/classes';

import { announcedClass } from './classSchedule';

/** The class that the user information announces; looked at again when it is over. */
function useAnnouncedClass(webinar: ClassWebinarVideo | undefined, now: Date) {
  const [announced, setAnnounced] = useState<WeeklyClassItem | null>(null);
  const isOver = webinarClass(webinar, now)?.over ?? true;
  useEffect(() => {
    let wanted = true;
    void announcedClass(webinar).then((item) => wanted && setAnnounced(item));
    return () => {
      wanted = false;
    };
  }, [webinar, isOver]);
  return announced;
}

/** Her yoga and expert classes as the home screen has loaded them. */
export function useClasses(webinar: ClassWebinarVideo | undefined, now: Date) {
  const schedule = useGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI.data;
  const announced = useAnnouncedClass(webinar, now);
  return {
    yoga: yogaClasses(yogaGroups(schedule)),
    weekly: weeklyClasses(weeklyGroup(schedule), announced),
  };
}
