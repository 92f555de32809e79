/*
 * Answers the day's meals, the nutrient groups and the recipes. Meals and nutrient groups have the
 * same shape, so section and foods build both, and marks adds the user's done, like and opinion to
 * every section and recipe. Meals change with the day, while the groups and recipes stay the same
 * and just their marks differ.
 */
import type { DietPlanSection, Recipe } from '@/domain/records/content';

import { portrait, scene, video } from '../addresses';
import { member, ok } from '../call';
import { DISHES, MEALS, NUTRIENTS, WATCH, type Meal } from '../content/food';
import { read, turn } from '../content/words';
import type { User } from '../user';
import { dayOf, diaryDetails, marks } from './marks';

/**
 * The key holds activity, day and place, such as diet_12_1 for the first meal of day 12. The done
 * mark belongs to the activity, so all its sections show it together.
 */
const section = (user: User, day: number, activity: string, meal: Meal, i: number): DietPlanSection => ({
  ...marks(user, day, activity, `${activity}_${day}_${i + 1}`),
  title: read(meal.title, user.language),
  data_categories: 'PQ',
});
/**
 * Food keys start again at food_1 in every meal, so they are unique only within one.
 */
const foods = (user: User, meal: Meal) =>
  meal.foods.map(([name, options, icon], i) => ({
    key: `food_${i + 1}`,
    name: read(name, user.language),
    options: read(options, user.language),
    thumbnail_image: portrait(icon),
  }));

const diet = (activity: string) =>
  member((user, { body }) => {
    const day = dayOf(user, body.current_day);
    const meals = turn(MEALS, day).map((meal, i) => ({
      ...section(user, day, activity, meal, i),
      dietList: foods(user, meal),
    }));
    return ok(meals satisfies DietPlanSection[], diaryDetails(user, day, activity));
  });

const nutrition = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  const groups = NUTRIENTS.map((group, i) => ({
    ...section(user, day, 'nutrition', group, i),
    nutritionList: foods(user, group),
  }));
  return ok(groups satisfies DietPlanSection[]);
});

/**
 * The key has no day in it, yet marks looks it up under the day, so a like for recipe_3 on day 5
 * is gone on day 6.
 */
const recipes = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  return ok(
    DISHES.map((dish, i): Recipe => ({
      ...marks(user, day, 'recipe', `recipe_${i + 1}`),
      title: read(dish.title, user.language),
      recipe_type: dish.kind,
      recipe_time: read(dish.time, user.language),
      description: read(dish.method, user.language),
      data_types: 'image',
      file_url: '',
      list_thumbnail: portrait(...dish.icons),
      detail_thumbnail_image: scene(...dish.icons),
      OpinionDetail: [],
      refrerencevideo: [
        { key: `video_${i + 1}`, title: read(WATCH, user.language), video_url: video('kitchen') },
      ],
    })),
  );
});

export const foodRoutes = {
  diet_api: diet('diet'),
  planner_diet_api: diet('planner_diet'),
  recipe_api: recipes,
  planner_recipe_api: recipes,
  nutrition_api: nutrition,
  planner_nutrition_api: nutrition,
};
