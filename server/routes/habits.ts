/*
 * Leads the user through a habit: lists the habits with their questions, starts one, shows its
 * days and ends it after the feedback. The state is user.habit, with the key and the date of the
 * choice, from which habitWeek in day.ts counts the days. Choosing sets it, the daily content
 * needs it, and feedback clears it.
 */
import type {
  ActivityDetailItem,
  AssessmentFeedbackItem,
  ExploreDay,
  HabitChoice,
  HabitFeedbackQuestion,
} from '@/domain/records/content';

import { portrait, scene } from '../addresses';
import { done, member, number, ok, refuse, text, type Fields } from '../call';
import { FEEDBACK_QUESTIONS, HABITS } from '../content/habits';
import { read } from '../content/words';
import { localDate } from '../time';
import { dayOf, marks } from './marks';

/**
 * The assessment_key made here comes back with the answers, and the choice handler rebuilds it to
 * find the question, so both must use the same format. Missing options are filled with empty text.
 */
const habit_improvement_list_api = member((user) =>
  ok(
    HABITS.map(({ key, title, questions }): HabitChoice => ({
      key,
      title: read(title, user.language),
      is_habit_select: 0,
      isSelected: '0',
      assessmentList: questions.map(({ question, options }, i) => ({
        assessment_key: `${key}_${i + 1}`,
        question: read(question, user.language),
        option_1: read(options[0] ?? '', user.language),
        option_2: read(options[1] ?? '', user.language),
        option_3: read(options[2] ?? '', user.language),
        isAnswerSelect: 0,
      })),
    })),
  ),
);

/** The course begins on the day of the choice. */
const select_user_improvement_habit_api = member((user, { body }) => {
  const habit = HABITS.find(({ key }) => key === text(body.key));
  if (!habit) return refuse('Please choose one of the habits');
  // Stored before the answers are looked at, so a choice without answers counts too. Choosing
  // again, even the same habit, starts again at day 1.
  user.habit = { key: habit.key, since: localDate(user.zone) };
  const answers = Array.isArray(body.assessment_detail) ? (body.assessment_detail as Fields[]) : null;
  if (!answers) return ok({ habit_day: 1 });
  const feedback = answers.flatMap(({ assessment_key, option_name }): AssessmentFeedbackItem[] => {
    const asked = habit.questions.find((_, i) => `${habit.key}_${i + 1}` === text(assessment_key));
    // option_2 becomes 2 - 1 = 1, the second piece of advice. An option without advice gives empty
    // feedback, while an answer to an unknown question is left out.
    const chosen = number(text(option_name).replace('option_', '')) - 1;
    if (!asked) return [];
    return [
      {
        question: read(asked.question, user.language),
        feedback: read(asked.advice[chosen] ?? '', user.language),
      },
    ];
  });
  return ok(feedback, { habit_day: 1 });
});

const user_improvement_habit_data_api = member((user, { body }) => {
  const habit = HABITS.find(({ key }) => key === user.habit?.key);
  if (!habit) return refuse('Please choose a habit first');
  // Keeps the day within the habit's own days. The 0 that habitWeek reports after the week becomes
  // day 1, and a number past the end becomes the last day.
  const habitDay = Math.min(Math.max(number(body.habit_day), 1), habit.days.length);
  const [title, description, icon] = habit.days[habitDay - 1]!;
  const key = `${habit.key}_day_${habitDay}`;
  const item: ActivityDetailItem = {
    ...marks(user, dayOf(user, body.current_day), 'habit', key),
    title: read(title, user.language),
    description: read(description, user.language),
    duration: '5 min',
    data_types: 'image',
    data_categories: 'PQ',
    file_url: '',
    list_thumbnail: portrait(icon),
    detail_thumbnail_image: scene(icon, 'seedling', 'sparkles'),
    OpinionDetail: [],
  };
  // pregnancy_day carries the day of the habit here, counted from 1.
  const exploreData = habit.days.map(([name, , picture], i): ExploreDay => ({
    title: read(name, user.language),
    list_thumbnail: portrait(picture),
    pregnancy_day: i + 1,
  }));
  return ok([item], { habit_title: read(habit.title, user.language), exploreData });
});

export const habitRoutes = {
  habit_improvement_list_api,
  select_user_improvement_habit_api,
  user_improvement_habit_data_api,
  habit_feedback_list_api: member((user) =>
    ok(
      FEEDBACK_QUESTIONS.map((question, i): HabitFeedbackQuestion => ({
        feedback_key: `feedback_${i + 1}`,
        question: read(question, user.language),
      })),
    ),
  ),
  /** With answers or without: the way is free for the next habit. */
  user_habit_feedback_api: member((user) => {
    // With no habit, habitWeek returns 0, which asks the user to choose again.
    user.habit = null;
    return done('Thank you for telling us');
  }),
};
