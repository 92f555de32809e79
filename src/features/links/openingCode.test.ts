import { captureCode } from './openingCode';

const mockStored = new Map<string, string>();
let mockReferrer = '';
jest.mock('@/lib/wait', () => ({ wait: async () => undefined }));
jest.mock('@/platform/links', () => ({
  openingLink: async () => null,
  installReferrer: async () => mockReferrer,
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
  mockReferrer = `utm_source=site&utm_content=${code}&utm_medium=banner`;
  expect(await captureCode()).toBe(code);
  expect(mockStored.get('ref_code')).toBe(code);
  expect(mockStored.has('referal_imagee')).toBe(hasLogo);

  mockStored.set('ref_code', '');
  expect(await captureCode()).toBeNull();
  expect(mockStored.get('ref_code')).toBe('');
});
