/*
 * Checks which requests `changeCourse` sends, in what order, and whether the other screens are
 * told. The mocked API and session write each request and announcement as a line into `mockSeen`,
 * so both can be compared as one sequence. `mockAnswers` replaces the answer of a request by its
 * name, and `mockInfo` is what reloading the user information gives.
 */
import type { Answer } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';

import { changeCourse, type CourseChange } from './courseChange';

const user = { token: 't' as Token, user_key: 7 };
const lmp = '2026-01-17';
const ok = { status: 200 };
const refused = { status: 400, message: 'No' };
/**
 * Has no `status`, which is how `turnOver` knows that no answer came; `refused` has one and leaves
 * no doubt behind.
 */
const lost = { message: 'No answer' };

/**
 * The `mock` prefix is needed: Jest lifts `jest.mock` above the imports and lets its factories use
 * outer variables with such names.
 */
let mockSeen: string[];
let mockAnswers: Record<string, Answer>;
let mockInfo: Answer;

jest.mock('@/platform/stores', () => ({}));
jest.mock('@/platform/reporting', () => ({}));
jest.mock('@/api', () => {
  const request =
    (name: string) =>
    async (...sent: unknown[]) => {
      // Undefined arguments are dropped but empty strings stay, hence the two spaces in `0
      // english`.
      mockSeen.push([name, ...sent.filter((value) => value !== undefined)].join(' '));
      return mockAnswers[name] ?? { status: 200 };
    };
  const names = ['upgradeToPregnant', 'changeLMPDate', 'changePregnancyStatus', 'pauseResumeAppAPI'];
  return Object.fromEntries(names.map((name) => [name, request(name)]));
});
jest.mock('@/core/session/session', () => ({
  announce: Object.fromEntries(
    ['course', 'pause', 'pregnancy', 'programme'].map((change) => [
      change,
      () => mockSeen.push(`told: ${change}`),
    ]),
  ),
  loadUserInfo: async () => mockInfo,
}));

beforeEach(() => {
  mockSeen = [];
  mockAnswers = {};
});

const upgrade = ['upgradeToPregnant pregnant t', 'told: pregnancy'];
const english = { language: 'english' };

test.each<[CourseChange, string[]]>([
  [{ do: 'upgrade', lmp, ...english }, [...upgrade, `changeLMPDate 7 ${lmp} t 0  english`, 'told: course']],
  [{ do: 'upgrade', lmp: null, ...english }, [...upgrade, 'told: course']],
  [{ do: 'lmp', lmp }, [`changeLMPDate 7 ${lmp} t`, 'told: course']],
  [
    { do: 'resume', lmp, type: 'planner' },
    [`changeLMPDate 7 ${lmp} t 0 pregnant`, 'pauseResumeAppAPI t 7', 'told: pause'],
  ],
  [{ do: 'switch', to: 'planner' }, ['changePregnancyStatus planner t', 'told: programme']],
  [{ do: 'pause' }, ['pauseResumeAppAPI t 7', 'told: pause']],
])('%j sends and tells in order', async (change, expected) => {
  expect(await changeCourse(user, change)).toEqual(ok);
  expect(mockSeen).toEqual(expected);
});

test('a refusal ends the requests, tells nobody, and trying again begins anew', async () => {
  mockAnswers = { changeLMPDate: refused };
  const change = { do: 'upgrade', lmp, ...english } as const;
  expect(await changeCourse(user, change)).toEqual(refused);
  const sent = [...upgrade, `changeLMPDate 7 ${lmp} t 0  english`];
  expect(mockSeen).toEqual(sent);
  await changeCourse(user, change);
  // The second try sends `upgradeToPregnant` again although it had succeeded, since no progress is
  // kept between calls.
  expect(mockSeen).toEqual([...sent, ...sent]);
});

test('a resume whose answer was lost is not turned back by the next try', async () => {
  mockAnswers = { pauseResumeAppAPI: lost };
  const change = { do: 'resume', lmp, type: 'pregnant' } as const;
  expect(await changeCourse(user, change)).toEqual(lost);
  mockAnswers = {};

  mockSeen = [];
  mockInfo = lost;
  expect(await changeCourse(user, change)).toEqual(lost);
  mockInfo = { status: 200, data: { is_app_stop: 'No' } };
  expect(await changeCourse(user, change)).toEqual(ok);
  // Both tries send the date again. The first stops at the lost user information; the second reads
  // that the course already runs and succeeds without another `pauseResumeAppAPI`.
  expect(mockSeen).toEqual([`changeLMPDate 7 ${lmp} t 0`, `changeLMPDate 7 ${lmp} t 0`, 'told: pause']);

  await changeCourse(user, { do: 'pause' });
  // The doubt is settled by now, so the pause is sent directly; the last entry is its
  // announcement.
  expect(mockSeen.at(-2)).toBe('pauseResumeAppAPI t 7');
});
