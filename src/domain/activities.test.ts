/*
 * Checks the rules for a day's activities with plain calls. Small item lists go through sorting,
 * counting and filtering; two tables then map a user type and position to an activity, and a
 * habit's state to what a tap opens. The last part builds request bodies from one `launch` and one
 * `story`, which tests spread into variants rather than alter, so their order does not matter.
 */
import {
  activityAt,
  type CompleteAction,
  completionBody,
  dayMinutes,
  entryAfter,
  entryOfDone,
  habitStep,
  isLocked,
  itemsOfQuotient,
  orderDay,
  progress,
} from './activities';
import type { ContentEntry } from './records/activities';

describe('the list of a day', () => {
  test('shows recommended items first, all others as sent', () => {
    // Only ranks above zero count, so 0, the blank, the missing one and -3 tie at the end as sent.
    // C and E tie at 1 and keep their order too, which needs a stable sort.
    const ranks = { A: 0, B: 2, C: 1, D: '', E: '1', F: undefined, G: -3 };
    const items = Object.entries(ranks).map(([slug, recomended_index]) => ({ slug, recomended_index }));
    expect(orderDay(items).map((item) => item.slug)).toEqual(['C', 'E', 'B', 'A', 'D', 'F', 'G']);
  });

  test('counts an item as done only by the number 1', () => {
    expect(progress([{ is_done: 1 }, { is_done: '1' }, { is_done: 0 }, { is_done: 1 }])).toEqual({
      done: 2,
      total: 4,
      next: 1,
    });
    expect(progress([{ is_done: 1 }]).next).toBe(-1);
  });

  test('adds up the minutes and filters by quotient', () => {
    // Odd places are eq, so that filter keeps '5 min' and the blank: 5 + 0. Text without a number
    // adds 0.
    const items = ['10 min', '5 min', 'soon', ''].map((module_activity_time_tag, i) => ({
      module_activity_time_tag,
      app_module_category_names: i % 2 ? 'eq' : 'iq',
    }));
    expect(dayMinutes(items)).toBe(15);
    expect(dayMinutes(itemsOfQuotient(items, 'eq'))).toBe(5);
    expect(itemsOfQuotient(items, 'all')).toHaveLength(4);
  });

  test('is empty where the server sends no list', () => {
    const list = orderDay(undefined);
    expect([list, progress(list).total, dayMinutes(list)]).toEqual([[], 0, 0]);
  });

  test('opens day by day, compared as numbers', () => {
    // Compared as text, '10' would come before '9' and open too early. A day equal to her own is
    // open.
    expect([isLocked('10', '9'), isLocked(9, '9'), isLocked('9', 10)]).toEqual([true, false, false]);
  });
});

// Positions start at 0 in each list, so 12 and 7 lie just past the ends. A blank position matches
// nothing instead of counting as 0.
test.each([
  ['', '9', 'shloka_duzir'],
  ['pregnant', 0, 'dear_mom'],
  ['planner', 4, 'yoga_planner'],
  ['pregnant', 12, undefined],
  ['planner', 7, undefined],
  ['planner', '', undefined],
  ['planner', undefined, undefined],
])('the activity of user type "%s" at %p is %s', (userType, position, code) => {
  expect(activityAt(userType, position)?.code).toBe(code);
});

// From another activity the shape of the state is not looked at, so even {} and null give the
// course; only a bare zero or blank is decided before that.
test.each([
  ['0', 'choose', 'choose'],
  ['', 'choose', 'choose'],
  [{ habit_day: 0, is_feed_back: 0 }, 'feedback', 'course'],
  [{ habit_day: '', is_feed_back: '0' }, 'feedback', 'course'],
  [{ habit_day: 0, is_feed_back: 1 }, 'course', 'course'],
  [{ habit_day: 2 }, 'course', 'course'],
  [{}, 'none', 'course'],
  [null, 'none', 'course'],
])('a habit with the state %j opens: %s; from another activity: %s', (popup, step, stepInSheet) => {
  expect([habitStep(popup), habitStep(popup, true)]).toEqual([step, stepInSheet]);
});

describe('what is sent', () => {
  const launch = {
    user_key: 'u1',
    module_key: 'm1',
    current_day: 7,
    user_type: 'pregnant',
    screenPosition: 2,
  };
  const story: ContentEntry = { key: 'k1', is_done: 0, is_love_it: '', answer_id: '', data_categories: 'EQ' };

  test('carries what she did before', () => {
    const steps: [CompleteAction, isLoveIt: string, answerId: number, is_done: string][] = [
      [{ like: true }, '1', 0, '0'],
      [{ answer: 57 }, '1', 57, '0'],
      ['done', '1', 57, '1'],
      [{ like: false }, '0', 57, '1'],
    ];
    let entry = story;
    // Each action works on the entry that the one before it left, so the like and 57 must still be
    // there when 'done' is sent.
    for (const [action, isLoveIt, answerId, is_done] of steps) {
      expect(completionBody(action, entry, launch)).toMatchObject({ key: 'k1', isLoveIt, answerId, is_done });
      entry = entryAfter(action, entry);
    }
  });

  test('names the activity and its categories only when it is done', () => {
    expect(completionBody('done', story, launch)).toEqual({
      user_key: 'u1',
      completedKey: '',
      current_day: 7,
      module_key: 'm1',
      isLoveIt: '0',
      key: 'k1',
      answerId: 0,
      is_done: '1',
      type: '',
      data_categories: 'EQ',
      module_name: 'pregnant_story',
    });
    expect(completionBody({ like: true }, story, launch)).toMatchObject({
      data_categories: '',
      module_name: '',
    });
    // With no entry the body is still marked done, but there are no categories to report and the
    // name stays blank.
    expect(completionBody('done', undefined, launch)).toMatchObject({
      isLoveIt: '0',
      key: '',
      is_done: '1',
      data_categories: '',
      module_name: '',
    });
  });

  test('has the type of habits and diets, but not for an opinion', () => {
    const habit = { ...launch, user_type: 'planner', screenPosition: 3 };
    const diet = { ...launch, screenPosition: 7 };
    expect(completionBody('done', story, habit).type).toBe('habit');
    expect(completionBody({ answer: 1 }, story, habit).type).toBe('');
    expect(completionBody({ like: true }, story, diet).type).toBe('diet');
    expect(completionBody({ like: true }, story, diet, 'recipe').type).toBe('recipe');
  });

  test('has neither like nor opinion for the letter to the baby', () => {
    // Position 0 sends neither value, though the entry holds both.
    const liked = { ...story, is_love_it: 1, answer_id: 57 };
    expect(completionBody('done', liked, { ...launch, screenPosition: 0 })).toMatchObject({
      isLoveIt: '0',
      answerId: 0,
    });
  });

  test('reports the categories of all talks to the baby, elsewhere those of the first entry', () => {
    // Split at commas, blanks dropped, repeats kept once in order of first sight: SQ, EQ, PQ.
    const entries = ['SQ', 'EQ,PQ', 'SQ', ''].map((data_categories) => ({ data_categories }));
    expect(entryOfDone(entries, { ...launch, screenPosition: 1 })?.data_categories).toBe('SQ,EQ,PQ');
    expect(entryOfDone(entries, launch)?.data_categories).toBe('SQ');
    expect(entryOfDone([], launch)).toBeUndefined();
  });
});
