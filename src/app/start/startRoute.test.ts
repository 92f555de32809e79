/*
 * Checks which route the stored flags lead to, with plain objects in place of the phone's storage.
 * Both platform modules are mocked because importing startRoute loads them, though startRoute
 * itself reads only through the function it is given.
 */
import { startRoute } from './startRoute';

jest.mock('@/platform/reporting', () => ({}));
jest.mock('@/platform/stores', () => ({ LocalStore: {}, TokenStore: {} }));

/**
 * The capital counts: the row with 'yes' here is not signed in and ends at 'language'.
 */
const signedIn = { islog: 'Yes' };
const language = { selected_language: 'hindi' };

// Flags missing from a row read as ''. A 'Yes' for intermidiatenew fails the lower-case
// comparison, hence 'plan'.
test.each([
  [
    { ...signedIn, intermidiatenew: 'yes', onboardingchoose_option: 'yes', onboardnew_register: 'yes' },
    'dashboard',
  ],
  [{ ...signedIn, intermidiatenew: 'yes', onboardnew_register: 'yes' }, 'story'],
  [{ ...signedIn, intermidiatenew: 'yes' }, 'chooser'],
  [{ ...signedIn, onboardingchoose_option: 'yes', onboardnew_register: 'yes' }, 'story'],
  [{ ...signedIn, intermidiatenew: 'Yes', onboardnew_register: 'no' }, 'plan'],
  [{ islog: 'yes', intermidiatenew: 'yes', onboardingchoose_option: 'yes' }, 'language'],
  [{ ...language, pregnancy_status: 'pregnant' }, 'login'],
  [language, 'status'],
  [{ ...language, selected_pregnancy_status_intermidiate: 'yes' }, 'login'],
])('%j starts at %s', async (flags: Record<string, string>, route) => {
  expect(await startRoute(async (key) => flags[key] ?? '')).toBe(route);
});

test('a flag that cannot be read counts as empty', async () => {
  const read = async (key: string) => {
    if (key !== 'islog') throw new Error('unreadable');
    return 'Yes';
  };
  expect(await startRoute(read)).toBe('plan');
});
