/*
 * Checks how event names and parameters are cleaned, and that a funnel step is logged once for
 * each user. The reporting service and both stores are replaced by a mock function and one map, so
 * the tests can seed what is stored and read it back.
 */
import { bqLogEvent, cleanEventName, cleanParams } from './analytics';

const mockLog = jest.fn(async (_name: string, _params: object) => undefined);
const mockStored = new Map<string, string>();
jest.mock('@/platform/reporting', () => ({
  // The arrow looks up mockLog only when an event is logged; jest.mock is hoisted above the
  // constants, so a direct reference would be read too early.
  logEvent: (name: string, params: object) => mockLog(name, params),
  setUserId: async () => undefined,
}));
jest.mock('@/platform/stores', () => {
  const store = {
    get: async (key: string) => mockStored.get(key) ?? '',
    set: async (key: string, value: string) => void mockStored.set(key, value),
  };
  return { LocalStore: store, TokenStore: store };
});

test.each([
  ['Tab Viewed-More!', 'tab_viewed_more_'],
  ['3d_view', '_3d_view'],
  ['ga_start', 'custom_ga_start'],
  [`google_${'x'.repeat(40)}`, `custom_google_${'x'.repeat(26)}`],
  ['', 'unnamed_event'],
  [undefined, 'unnamed_event'],
])('event %j is named %s', (name, clean) => expect(cleanEventName(name)).toBe(clean));

test('parameters keep to the limits of the service', () => {
  expect(cleanParams({ '1st': true, 'a b': NaN, c: undefined, '': 'x' })).toEqual({ _1st: 1, a_b: 0, c: '' });
  const many = Object.fromEntries(Array.from({ length: 30 }, (_, index) => [`p${index}`, index]));
  // The empty key is dropped before the cut to 25, so it takes no place from the others.
  expect(Object.keys(cleanParams({ '': 0, ...many }))).toHaveLength(25);
});

test('a step counts once for a user, also when it is reported twice at once, and again after a failure', async () => {
  // The rejected call leaves no record, so one of the next two logs again: two calls in all.
  mockLog.mockRejectedValueOnce(new Error('no service'));
  await bqLogEvent('dashboard_viewed');
  await Promise.all([bqLogEvent('dashboard_viewed'), bqLogEvent('dashboard_viewed')]);
  expect(mockLog).toHaveBeenCalledTimes(2);
  mockStored.set('register_response', '{"user_key":7}');
  await bqLogEvent('dashboard_viewed');
  expect(mockLog).toHaveBeenCalledTimes(3);
  expect(JSON.parse(mockStored.get('bq_fired_events')!)).toEqual({
    'anonymous::dashboard_viewed': true,
    '7::dashboard_viewed': true,
  });
});
