import type { Recipe } from '@/domain/records/content';

/** The menus of the day; a recipe's `recipe_type` is one of the keys. */
export const arrMenu = [
  { id: 1, key: 'breakfast', title: 'BreakFast' },
  { id: 2, key: 'lunch', title: 'Lunch' },
  { id: 3, key: 'snacks', title: 'Snacks' },
  { id: 4, key: 'dinner', title: 'Dinner' },
] as const;

export type Meal = (typeof arrMenu)[number]['key'];

/** The meal that comes next at this hour of the day; who is up before six looks forward to breakfast. */
export function mealAt(hour: number): Meal {
  if (hour < 5 || hour >= 18) return 'dinner';
  if (hour < 11) return 'breakfast';
  return hour < 14 ? 'lunch' : 'snacks';
}

export const recipesOf = <T extends Recipe>(recipes: T[], meal: Meal, search: string): T[] =>
  recipes.filter(
    ({ recipe_type, title }) =>
      recipe_type === meal && (title ?? '').toUpperCase().includes(search.toUpperCase()),
  );
