/*
 * Checks the plain functions behind the diet's tabs: the meal for an hour, the recipe search and
 * the colouring of cards. Colours are drawn at random, so that test looks at a long list rather
 * than at fixed results.
 */
import { mealAt, recipesOf } from './meals';
import { assignGradientColors, DietCardPalette } from './palette';

test('every hour of the day leads to the meal that comes next', () => {
  // The expected blocks add up to 24 hours: 0 to 4 dinner, 5 to 10 breakfast, 11 to 13 lunch, 14
  // to 17 snacks, 18 to 23 dinner.
  const meals = Array.from({ length: 24 }, (_, hour) => mealAt(hour));
  expect(meals.join(' ')).toBe(
    [
      ...Array(5).fill('dinner'),
      ...Array(6).fill('breakfast'),
      ...Array(3).fill('lunch'),
      ...Array(4).fill('snacks'),
      ...Array(6).fill('dinner'),
    ].join(' '),
  );
});

test('the search looks at titles of the chosen meal alone, whatever their case', () => {
  const recipes = [
    { title: 'Spinach Dal', recipe_type: 'lunch' },
    { title: 'Rice (plain)', recipe_type: 'lunch' },
    { title: 'Dal soup', recipe_type: 'dinner' },
    { title: 'Dalia', recipe_type: 'Lunch' },
    { recipe_type: 'lunch' },
  ];
  const found = (search: string) => recipesOf(recipes, 'lunch', search).map(({ title }) => title);
  // An empty search is contained in any title, even a missing one, which counts as ''. 'Dalia'
  // stays out because 'Lunch' is not 'lunch'.
  expect(found('')).toEqual(['Spinach Dal', 'Rice (plain)', undefined]);
  expect(found('dAL')).toEqual(['Spinach Dal']);
  // The bracket is plain text here; taken as a regular expression it would throw.
  expect(found('(')).toEqual(['Rice (plain)']);
});

test('cards next to each other never share their colours', () => {
  const cards = assignGradientColors(
    Array.from({ length: 300 }, (_, key) => ({ key })),
    DietCardPalette,
  );
  const colours = cards.map((card) => card.gradientColor);
  // At place 0 the neighbour is colours[-1], which is undefined, so the first card cannot count as
  // a clash.
  expect(colours.filter((colour, place) => colour === colours[place - 1])).toEqual([]);
  expect(new Set(colours).size).toBe(DietCardPalette.length);
});
