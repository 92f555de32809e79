/*
 * Serves the daily list of activities, records what the user does with them and reports progress,
 * along with tips and news of the baby's size. The state they share lies on the user: done holds
 * "day/activity", while liked and opinions use "day/entry key". complete_activity writes these;
 * appmoduleapi and report read done, and marks reads all three for the content routes. A change to
 * either key format must therefore be made in all of these places.
 */
import { activityAt } from '@/domain/activities';
import { daysBetween } from '@/domain/day';
import { weekOfDay } from '@/domain/pregnancy';
import type { DayModuleItem, HabitWeek } from '@/domain/records/activities';
import type {
  ActivityReport,
  BabyInfoScreen,
  IntroDayItem,
  PregnancyDay,
  TipItem,
} from '@/domain/records/content';
import type { BabyInfo } from '@/domain/records/user';

import { portrait, scene, video } from '../addresses';
import { done, member, number, ok, refuse, text, type Call } from '../call';
import { asLargeAs, babyInfo, sizeInWeek } from '../content/babies';
import { COURSE, pictureOf, tutorialOf } from '../content/course';
import { DIET_TIPS } from '../content/food';
import { LETTERS } from '../content/letters';
import { read, turn } from '../content/words';
import { localDate } from '../time';
import { courseDay, type User } from '../user';
import { dayOf, yes } from './marks';

/** 0 to choose a habit; else the day of its course, which is followed by the questions. */
function habitWeek(user: User): 0 | HabitWeek {
  if (!user.habit) return 0;
  // The day of choosing is day 1, and both dates are taken in the user's zone. A habit chosen on
  // the 1st has day 7 on the 7th; on the 8th the count is 8, so habit_day becomes 0 and
  // is_feed_back is added. That lasts until user_habit_feedback_api clears the habit or another
  // one is chosen.
  const day = daysBetween(user.habit.since, localDate(user.zone)) + 1;
  return day > 7
    ? { key: user.habit.key, habit_day: 0, is_feed_back: 0 }
    : { key: user.habit.key, habit_day: day };
}

/**
 * A user whose type is still empty gets the course for pregnancy.
 */
const activitiesOf = (user: User) => COURSE[user.type || 'pregnant'];

const appmoduleapi = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  // The list position matters: slug is looked up by index, so the order of COURSE has to match the
  // order that activityAt uses. The popup field is added to the habit activity alone.
  const items = activitiesOf(user).map((activity, i): DayModuleItem => ({
    module_key: activity.key,
    module_name: read(activity.name, user.language),
    module_image: pictureOf(activity),
    description: read(activity.line, user.language),
    is_done: yes(user.done.has(`${day}/${activity.key}`)),
    list_index: i,
    recomended_index: activity.recommended ?? 0,
    module_activity_time_tag: `${activity.minutes} min`,
    text_color: activity.color,
    app_module_category_names: activity.area,
    tutorialsInfo: tutorialOf(activity, user.language),
    qcard_details: read(activity.tips, user.language),
    qcard_video_details: '',
    slug: activityAt(user.type, i)?.code,
    ...(activity.key === 'habit' && { is_open_popup: habitWeek(user) }),
  }));
  const { icon } = sizeInWeek(weekOfDay(day));
  const babyInfoScreen: BabyInfoScreen[] = [
    {
      top_message: asLargeAs(weekOfDay(day), user.language),
      bottom_message: read(turn(LETTERS, day), user.language).split('\n')[0],
      fruits_image: portrait(icon),
    },
  ];
  // A planner gets the activities without the baby's panel.
  return ok(items, user.type === 'planner' ? {} : { babyInfoScreen });
});

/** One call for "done", for a like and for an opinion. What is done stays done. */
const complete_activity = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  const activity = text(body.module_key);
  // Checked before anything is written, so a refused call leaves the user's marks as they were.
  if (!activitiesOf(user).some(({ key }) => key === activity)) return refuse('We do not know this activity');
  const entry = `${day}/${text(body.key)}`;
  // Recorded for the whole activity, not for the entry, so all entries of that activity on that
  // day show as done.
  if (text(body.is_done) === '1') user.done.add(`${day}/${activity}`);
  // A like follows each call: anything but 1, even a missing field, removes it. A caller that
  // reports "done" has to send the present like along, or it is lost.
  if (text(body.isLoveIt) === '1') user.liked.add(entry);
  else user.liked.delete(entry);
  // A missing or zero answerId keeps the earlier opinion, and a new answer replaces it.
  if (number(body.answerId)) user.opinions.set(entry, text(body.answerId));
  return done('Saved');
});

function report(user: User, { body }: Call) {
  const from = Math.max(1, number(body.from_day));
  // The range ends at today's course day at the latest, so days to come do not lower the share. On
  // course day 7, a request for days 1 to 10 counts 7 days.
  const to = Math.min(Math.max(from, number(body.to_day)), courseDay(user));
  // If the range starts after today, to falls below from: from 10 with course day 7 gives -2,
  // which becomes 0 days.
  const days = Math.max(to - from + 1, 0);
  const count = (keys: string[]) => {
    // Splits the "day/activity" entries that complete_activity stores, so activity keys must not
    // contain a slash. Entries for activities outside the given keys are left out.
    const finished = [...user.done].filter((entry) => {
      const [day, activity] = entry.split('/');
      return Number(day) >= from && Number(day) <= to && keys.includes(activity!);
    }).length;
    const all = keys.length * days;
    // With 6 activities over 7 days, all is 42, and 21 finished give 50. No days or no activities
    // give 0 instead of a division by zero.
    return { all, finished, share: all ? Math.round((finished / all) * 100) : 0 };
  };
  const activities = activitiesOf(user);
  const total = count(activities.map(({ key }) => key));
  // The shares carry no area name, so the app can tell them apart by their order alone: iq, pq,
  // eq, sq.
  const areas = (['iq', 'pq', 'eq', 'sq'] as const).map((area) => ({
    activity_persentage: count(activities.filter((each) => each.area === area).map(({ key }) => key)).share,
  }));
  return ok({
    totalActivityCount: total.all,
    userTotalDoneActivityCount: total.finished,
    ...(user.type === 'planner' ? { activityPercentage: total.share } : { reportArray: areas }),
  } satisfies ActivityReport);
}

// Around the day

/** A text, a picture and a film take turns. */
const paid_tips_api = member((user, { body }) => {
  const tips = [
    { data_types: 'text', media_url: '', description: read(DIET_TIPS.description, user.language) },
    {
      data_types: 'image',
      media_url: scene('pregnant-woman-medium', 'lotus', 'two-hearts'),
      description: 'Five quiet minutes in the afternoon do you both good.',
    },
    { data_types: 'video', media_url: video('about'), description: '' },
  ];
  const title = read(DIET_TIPS.title, user.language);
  return ok([{ title, ...turn(tips, dayOf(user, body.current_day)) }] satisfies TipItem[]);
});

const fruits_images_api = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  const { icon } = sizeInWeek(weekOfDay(day));
  // The first line is the greeting. Blank lines are dropped first; otherwise a letter with an
  // empty line after its greeting would leave the text addition empty.
  const [greeting, ...letter] = read(turn(LETTERS, day), user.language).split('\n').filter(Boolean);
  const additions = [
    { type: 'text', message_video: letter[0] },
    { type: 'image', image: scene('baby-medium', icon, 'two-hearts') },
    { type: 'video', message_video: video('about') },
  ];
  return ok([
    {
      top_message: asLargeAs(weekOfDay(day), user.language),
      fruits_image: portrait(icon),
      bottom_message: greeting,
      ...turn(additions, day),
    },
  ] satisfies IntroDayItem[]);
});

/**
 * Takes the day from the rest of the call, not from the body; without a usable day, dayOf falls
 * back to the user's course day.
 */
const getpregnancydaysapi = member((user, { rest }) => {
  const day = dayOf(user, rest[0]);
  const message = `${asLargeAs(weekOfDay(day), user.language)} ${read(turn(LETTERS, day), user.language).split('\n')[0]}`;
  const thumbnail_image = scene(sizeInWeek(weekOfDay(day)).icon, 'baby-medium', 'two-hearts');
  return ok([{ message, thumbnail_image }] satisfies PregnancyDay[]);
});

const getbabysizeapi = member((_, { rest }) => ok([babyInfo(number(rest[0]))] satisfies BabyInfo[]));

const tutorial_list_api = member((user, { body }) => {
  const activity = activitiesOf(user).find(({ key }) => key === text(body.module_key));
  // An unknown module gets an empty list, not a refusal.
  return ok({ tutorialsInfo: activity ? tutorialOf(activity, user.language) : [] });
});

/**
 * Both report routes share one function, and the user's type, not the route called, decides the
 * shape of the answer.
 */
export const dayRoutes = {
  appmoduleapi,
  complete_activity,
  tutorial_list_api,
  pregnant_activity_report_api: member(report),
  planner_activity_report_api: member(report),
  paid_tips_api,
  fruits_images_api,
  getpregnancydaysapi,
  getbabysizeapi,
};
