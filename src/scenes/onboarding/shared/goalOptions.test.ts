/*
 * Checks how taps on goals become stored goals and how those are read back, using the English
 * lists. Pregnancy goals have the ids 10 to 15 and planner goals 10 to 18; the last of each list
 * carries the 'not' tag.
 */
import {
  buildOptionsPlanner,
  buildOptionsPregnant,
  choiceOf,
  goalsToStore,
  toggleOption,
} from './goalOptions';

const pregnant = buildOptionsPregnant('english');
const planner = buildOptionsPlanner('english');
/**
 * Replays the taps from an empty selection, each working on the result of the one before.
 */
const tap = (options: typeof pregnant, ids: string[]) =>
  ids.reduce<string[]>((selected, id) => toggleOption(options, selected, id), []);

test.each([
  { taps: ['13', '11'], stored: ['11', '13'] },
  { taps: ['11', '12', '15'], stored: ['10', '11', '12', '13', '14', '15'] },
  { taps: ['15', '12'], stored: ['12'] },
  { taps: ['12', '12'], stored: [] },
])('taps on $taps store $stored', ({ taps, stored }) => {
  expect(goalsToStore(pregnant, tap(pregnant, taps)).map(({ id }) => id)).toEqual(stored);
});

test('the choice left to us is stored as every goal, and read back as it was made', () => {
  const stored = goalsToStore(planner, ['18']);
  expect(stored).toHaveLength(9);
  expect(stored.at(-1)?.goal_tag).toBe('not');
  const ids = stored.map(({ id }) => id);
  expect(choiceOf(planner, ids)).toEqual(['18']);
  expect(choiceOf(planner, ['10', '14'])).toEqual(['10', '14']);
});
