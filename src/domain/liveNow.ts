/*
 * Gathers what can be joined at a given moment into one list of cards of a common shape. liveNow
 * picks workshops by livePhase, one yoga and one expert class by findLive and the recorded slot by
 * its start, and the card builders turn these picks into session items. A last filter over the
 * finished cards drops the ended and the dismissed, so a builder has to pass on the end and a key.
 */
import dayjs from 'dayjs';

import { liveLabel, livePhase, parseStart } from './live';
import { CLASS_TYPES, findLive, webinarClass, weeklyClasses } from './liveClasses';
import type {
  EventSlot,
  LiveSessionItem,
  RecordedEvent,
  WeeklyClassItem,
  WorkshopEvent,
  YogaClassItem,
} from './records/classes';
import type { UserInfo } from './records/user';

/**
 * A missing or unreadable end falls back to now, which isn't later than itself, so such an item
 * counts as ended.
 */
export const endsLater = (item: Pick<WorkshopEvent, 'endtime' | 'end_date'>, now: Date) =>
  (parseStart(item.endtime || item.end_date) ?? now) > now;

/**
 * main_type is overwritten here, so eventsOnly has to be judged on the workshop before it becomes
 * a card.
 */
const workshopCard = (e: WorkshopEvent, now: Date): LiveSessionItem => ({
  ...e,
  main_type: 'event',
  class_type: 'event',
  isLive: 1,
  isLiveNowGlobalLabel: liveLabel(parseStart(e.start_date), e.event_start_time, now),
});

/**
 * The key falls back to one made from the start, so that a card without a key of its own can still
 * be dismissed.
 */
const yogaCard = (item: YogaClassItem, label: string): LiveSessionItem => ({
  ...item,
  main_type: 'live_yoga_class',
  class_type: CLASS_TYPES.yoga,
  event_key: item.event_key || item.class_key || `live_yoga_${item.starttime}`,
  isLive: 1,
  isLiveNowGlobalLabel: label,
});

const weeklyCard = (item: WeeklyClassItem, label: string): LiveSessionItem => ({
  ...item,
  main_type: 'live_weekly_class',
  class_type: CLASS_TYPES.weekly,
  event_key: item.event_key || item.class_key || `weekly_${item.start_date}`,
  isLive: 1,
  isLiveNowGlobalLabel: label,
});

/**
 * The label is fixed because liveNow lets the slot in from its start on, when there is no "Live
 * at" left to show.
 */
const recordedCard = (r: RecordedEvent, slot: EventSlot): LiveSessionItem => ({
  main_type: 'recorded_event',
  event_key: r.event_key || slot.recorded_event_key || `rec_${slot.start_date}_${slot.end_date}`,
  title: r.title || 'Recorded Event',
  small_image: r.small_image ?? '',
  large_image: r.large_image ?? '',
  event_link: r.recorded_link_1?.trim() ?? '',
  is_redirect_external_url: 1,
  external_recorded_workshop_category: r.external_recorded_workshop_category ?? '',
  start_date: slot.start_date,
  end_date: slot.end_date,
  event_start_time: dayjs(parseStart(slot.start_date)).format('hh:mm A'),
  event_end_time: dayjs(parseStart(slot.end_date)).format('hh:mm A'),
  isLive: 1,
  isLiveNowGlobalLabel: '• Live Now',
});

/**
 * What she can join at this moment: workshops, the yoga class, the expert class, her recorded slot.
 * `dismissed`: keys of the cards that she closed; `eventsOnly`: of the workshops only those marked as events;
 * `todayDecides`: as in `findLive`, for the expert class.
 */
export function liveNow(
  info: UserInfo,
  now: Date,
  o: { dismissed?: string[]; todayDecides?: boolean; eventsOnly?: boolean } = {},
): LiveSessionItem[] {
  const workshops = (info.eventDetail ?? []).filter(
    (e) =>
      (!o.eventsOnly || e.main_type === 'event') && livePhase(parseStart(e.start_date), now).phase === 'live',
  );
  // The list is cut to its first class before the search: if that one isn't live or surely held,
  // no later one steps in.
  const yoga = findLive('yoga', (info.liveYogaDetail ?? []).slice(0, 1), now, { heldOnly: true });

  const webinar = webinarClass(info.classWebinarVideo, now);
  const experts = weeklyClasses({ scheduleList: info.weeklyExpertDetail }, webinar?.item);
  // An expert class that has ended must not hide the one after it.
  const running = experts.filter((item) => endsLater(item, now));
  const weekly = findLive('weekly', running, now, o);

  const recorded = info.recodedEvent;
  const slot = recorded?.user_slot_detail;
  const slotStart = parseStart(slot?.start_date);

  // The order here is the order on the screen's list; dismissed keys are compared as text.
  return [
    ...workshops.map((e) => workshopCard(e, now)),
    ...(yoga ? [yogaCard(yoga.item, yoga.label)] : []),
    ...(weekly ? [weeklyCard(weekly.item, weekly.label)] : []),
    ...(recorded && slot && slotStart && slotStart <= now ? [recordedCard(recorded, slot)] : []),
  ].filter(
    (card) => endsLater(card, now) && !(card.event_key && o.dismissed?.includes(String(card.event_key))),
  );
}
