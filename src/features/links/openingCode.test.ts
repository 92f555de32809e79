/*
 * Tests `captureCode` over several launches in a row. Links, waiting and storage are replaced, and
 * what one call leaves in the map is what the next launch finds.
 */
import { captureCode } from './openingCode';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use this file's
 * variables only if the names begin with `mock`.
 */
const mockStored = new Map<string, string>();
const mockReferrer = jest.fn(async () => '');
jest.mock('@/lib/wait', () => ({ wait: async () => undefined }));
jest.mock('@/platform/links', () => ({
  // No link opens the app here, so each launch goes on to the referrer.
  openingLink: async () => null,
  installReferrer: () => mockReferrer(),
}));
jest.mock('@/platform/stores', () => ({
  LocalStore: {
    get: async (key: string) => mockStored.get(key) ?? '',
    set: async (key: string, value: string) => void mockStored.set(key, value),
  },
}));

test.each([
  ['AB12', true],
  ['dear_mom', false],
])("the store's code %s is taken at the first launch only", async (code, hasLogo) => {
  mockStored.clear();
  mockReferrer.mockClear().mockResolvedValue(`utm_source=site&utm_content=${code}&utm_medium=banner`);
  expect(await captureCode()).toBe(code);
  expect(mockStored.get('ref_code')).toBe(code);
  expect(mockStored.has('referal_imagee')).toBe(hasLogo);

  // An emptied code is one already acted on: the next launch must not bring it back.
  mockStored.set('ref_code', '');
  expect(await captureCode()).toBeNull();
  expect(mockStored.get('ref_code')).toBe('');
});

test('the store is asked until it answers, then never again', async () => {
  mockStored.clear();
  mockReferrer
    .mockClear()
    .mockRejectedValueOnce(new Error('busy'))
    .mockResolvedValue('utm_source=google-play');
  // Launch one fails and records nothing, launch two gets an answer and sets the flag, three and
  // four no longer ask: two calls.
  for (let launch = 0; launch < 4; launch++) expect(await captureCode()).toBeNull();
  expect(mockReferrer).toHaveBeenCalledTimes(2);
});
