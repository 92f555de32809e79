/*
 * Shows the yoga card and the weekly card from the schedule in the global state and the class that
 * the user information announces. One `now` runs through all the lookups, and their results fill
 * both the labels of each card and its press handler. A press goes to `joinClass`, except for a
 * paused guest on the page that lists batches, who gets an event instead.
 */
import { pictures } from '@/assets/pictures';
import { EventBus } from '@/core/events';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import {
  dayOff,
  findLive,
  findNext,
  isWatchOnTvOffered,
  CLASS_TYPES,
  type ClassItem,
  type Kind,
} from '@/domain/liveClasses';
import { isPaused } from '@/domain/userInfo';
import { useNow } from '@/lib/useNow';
import { getString } from '@/texts/classes';

import { BatchList } from './BatchList';
import { ClassCard, classTime } from './ClassCard';
import { joinClass } from './joinClass';
import { useClasses } from './useClasses';
import { WatchOnTv } from './WatchOnTv';

interface Props {
  user: DashboardUser;
  /** On the page of the classes a guest sees which yoga batches there are. */
  listsBatches?: boolean;
}

/** The daily yoga and the weekly expert class: when the next one is, and the way into the one that is live. */
export function ClassCards({ user, listsBatches = false }: Props) {
  const { info, isGuest } = user;
  const language = asLanguage(info.user_lang);
  const isPlanner = info.user_type === 'planner';
  // True only for a guest on the page that lists batches. It drops the "Next class" prefix, shows
  // the batches under the yoga text and lets a pause stop the press.
  const looksAround = isGuest && listsBatches;

  // The same moment is used for everything below, so a class can't count as live in one lookup and
  // as still to come in another.
  const now = useNow(15_000);
  const { yoga, weekly } = useClasses(info.classWebinarVideo, now);
  const liveYoga = findLive('yoga', yoga, now);
  const liveWeekly = findLive('weekly', weekly, now);
  const nextYoga = findNext('yoga', yoga, now);
  // The weekly card takes the first entry of its list without a search by time. With an empty list
  // this is undefined and the card gets "".
  const nextWeekly = weekly[0];

  // An empty time stays empty instead of becoming "Next class : ", because the card hides the line
  // only for "".
  const next = (time: string) => (time && !looksAround ? `Next class : ${time}` : time);
  // The default turns the undefined of `liveYoga?.item` into the null that `joinClass` expects
  // when nothing is live. A paused user who isn't such a guest still reaches `joinClass`.
  const open = (kind: Kind, live: ClassItem | null = null) =>
    looksAround && isPaused(info)
      ? EventBus.emit(AppKeys.live_class_events, { name: 'pause_dialog' })
      : void joinClass(kind, live, user);
  // Yields a value that React doesn't draw unless a class is live, the user is signed in and the
  // setting allows it, so it can go straight into `footer`.
  const watchOnTv = (kind: Kind, live?: ClassItem) =>
    live &&
    !isGuest &&
    isWatchOnTvOffered(info.disable_watch_on_big_screen) && (
      <WatchOnTv classType={CLASS_TYPES[kind]} classKey={live.class_key} />
    );

  return (
    <>
      <ClassCard
        language={language}
        picture={isPlanner ? pictures.Planner_Yoga : pictures.Pregnant_Yoga}
        title={getString(language, 'live_class_yoga_title')}
        description={getString(language, 'live_class_yoga_desc')}
        next={nextYoga ? next(classTime(nextYoga.starttime, nextYoga)) : ''}
        dayOff={dayOff(yoga, now)}
        liveLabel={liveYoga?.label ?? ''}
        onPress={() => open('yoga', liveYoga?.item)}
        footer={watchOnTv('yoga', liveYoga?.item)}
      >
        {looksAround && !!info.yogaBatchDetails?.length && <BatchList batches={info.yogaBatchDetails} />}
      </ClassCard>
      <ClassCard
        language={language}
        picture={isPlanner ? pictures.Planner_Weekly : pictures.Pregnant_Weekly}
        title={getString(language, 'live_class_weekly_title')}
        description={getString(language, 'live_class_weekly_desc')}
        next={nextWeekly ? next(classTime(nextWeekly.start_date, nextWeekly)) : ''}
        liveLabel={liveWeekly?.label ?? ''}
        onPress={() => open('weekly', liveWeekly?.item)}
        footer={watchOnTv('weekly', liveWeekly?.item)}
      />
    </>
  );
}
