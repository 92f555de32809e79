/*
 * Builds the cards for interests and goals, and holds the rules for choosing goals. toggleOption
 * keeps the selection valid, goalsToStore widens it for storage and choiceOf narrows stored ids
 * back to what was tapped. They find the 'not' option by its tag, because its id differs: '15' for
 * pregnancy, '18' for planning.
 */
import type { PictureName } from '@/assets/pictures';
import { getString } from '@/texts/onboardingGoals';
import { COLORS } from '@/theme/sheets/StepWizardStyle';

import type { StoredGoal } from './goals';

export interface Option {
  id: string;
  label: string;
  accent: string;
  image: PictureName;
}
export type GoalOption = Option & StoredGoal;

/** The tag of the goal that leaves the choice to us. */
const NOT = 'not';

/**
 * Index 3 and above fall outside the list, so those cards are pink.
 */
const accentAt = (index: number) => [COLORS.teal, COLORS.purple, COLORS.orange][index] ?? COLORS.pink;
/**
 * Index 0 gives '10' and index 5 gives '15'. The id follows from the position, so reordering a
 * goal list changes what ids already stored stand for.
 */
const goalId = (index: number) => String(10 + index);

export const interestsPregnant = (language: string): Option[] =>
  ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map((n, index) => ({
    id: String(n),
    label: getString(language, `onboarding_one_option_${n}`),
    accent: accentAt(index),
    image: `onboarding_1_${n}`,
  }));

export const interestsPlanner = (language: string): Option[] =>
  ([1, 2, 3, 4, 5, 6, 7, 8] as const).map((n, index) => ({
    id: String(n),
    label: getString(language, `onboarding_one_option_${n}_planner`),
    accent: accentAt(index),
    image: n === 8 ? 'onboarding_1_8' : `onboarding_planner_1_${n}`,
  }));

export const buildOptionsPregnant = (language: string): GoalOption[] =>
  ([1, 2, 3, 4, 5, 6] as const).map((n, index) => ({
    id: goalId(index),
    label: getString(language, `onboarding_two_option_${n}`),
    goal_tag: n === 6 ? NOT : getString(language, `goal_tag_preg_${n}`),
    accent: accentAt(index),
    image: `onboarding_2_${n}`,
  }));

export const buildOptionsPlanner = (language: string): GoalOption[] =>
  ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map((n, index) => ({
    id: goalId(index),
    label: getString(language, `onboarding_two_option_${n}_planner`),
    goal_tag: n === 9 ? NOT : getString(language, `goal_tag_planner_${n}`),
    accent: accentAt(index),
    image: n === 9 ? 'onboarding_2_6' : `onboarding_planner_2_${n}`,
  }));

export const goalOptions = (language: string, userType: string | undefined): GoalOption[] =>
  userType === 'planner' ? buildOptionsPlanner(language) : buildOptionsPregnant(language);

/**
 * Interests have no goal_tag, so for them this is undefined and toggleOption is a plain toggle.
 */
const idOfNot = (options: Option[]) =>
  options.find((option) => 'goal_tag' in option && option.goal_tag === NOT)?.id;

/** Adds or removes an option. Who leaves the choice to us can't name a goal as well. */
export function toggleOption(options: Option[], selected: string[], id: string): string[] {
  if (selected.includes(id)) return selected.filter((each) => each !== id);
  const not = idOfNot(options);
  // With '15' as the 'not' id, a tap on it turns ['11', '12'] into ['15']; a tap on '12' after
  // that gives ['12'].
  return id === not ? [id] : [...selected.filter((each) => each !== not), id];
}

/** What is stored for a choice, in the order of the list: all goals when she leaves the choice to us. */
export const goalsToStore = (options: GoalOption[], selected: string[]): GoalOption[] =>
  selected.length === 1 && selected[0] === idOfNot(options)
    ? options
    : options.filter(({ id }) => selected.includes(id));

/** The choice that led to stored goals. */
export function choiceOf(options: GoalOption[], stored: string[]): string[] {
  // A stored 'not' stands for the whole list, so ['10', … '15'] comes back as ['15']; other ids
  // come back unchanged.
  const not = idOfNot(options);
  return not && stored.includes(not) ? [not] : stored;
}
