/*
 * Builds the texts and options of the wizard's two steps for a language and a user type, and turns
 * the ids selected in the second step into the goals to store. Steps and Selections are tuples in
 * the same order, so one index fits both.
 */
import { getString } from '@/texts/onboardingGoals';

import {
  goalOptions,
  goalsToStore,
  interestsPlanner,
  interestsPregnant,
  type GoalOption,
  type Option,
} from '../shared/goalOptions';

interface Step<Each extends Option> {
  title: string;
  subtitle: string;
  options: Each[];
}
type Steps = [interests: Step<Option>, goals: Step<GoalOption>];

/** The selected ids of each step. */
export type Selections = [interests: string[], goals: string[]];

export function buildSteps(language: string, userType: string | undefined): Steps {
  const isPlanner = userType === 'planner';
  // Ends the text keys: 'planner' reads onboarding_one_title_planner, while another type or none
  // reads onboarding_one_title.
  const end = isPlanner ? '_planner' : '';
  return [
    {
      title: getString(language, `onboarding_one_title${end}`),
      subtitle: getString(language, `onboarding_one_description${end}`),
      options: isPlanner ? interestsPlanner(language) : interestsPregnant(language),
    },
    {
      title: getString(language, `onboarding_two_title${end}`),
      subtitle: getString(language, `onboarding_two_description${end}`),
      options: goalOptions(language, userType),
    },
  ];
}

/** Only her goals are kept; what interests her just leads to them. */
export const chosenGoals = ([, { options }]: Steps, [, selected]: Selections): GoalOption[] =>
  goalsToStore(options, selected);
