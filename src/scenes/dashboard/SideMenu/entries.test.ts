/*
 * Checks which rows the side menu offers for a given user record and which details and marks they
 * carry. The helpers call the entries' own isFor, detail and marks on plain objects, so nothing is
 * rendered and nothing is pressed.
 */
import type { UserInfo } from '@/domain/records/user';

import { sideMenu } from './entries';

// Jest hoists these calls above the imports, so the menu already receives the replacements when it
// loads. Empty objects do as long as no test presses an entry.
jest.mock('@/platform/stores', () => ({}));
jest.mock('@/platform/reporting', () => ({}));
jest.mock('@/platform/links', () => ({}));
// With 'android' the notification entry is part of the menu, which is why its label is in the list
// below.
jest.mock('@/platform/device', () => ({ osName: 'android' }));

/**
 * Left out of the expected texts, so that each case names just the rows that depend on the user. A
 * new entry shown to everybody must be added here, or the cases fail.
 */
const always = 'Account, Change language, Report, Notification Settings, Earn & Blessings, Rate & Review, '
  .concat('Suggest This App, Youtube, Community, About Us, Contact Us')
  .split(', ');

/**
 * An entry without isFor counts as shown. The labels keep the order of the menu, so the cases
 * check that order too.
 */
const shownTo = (info: UserInfo, update_quality = '') =>
  sideMenu
    .filter(({ isFor }) => isFor?.(info, { update_quality }) ?? true)
    .map(({ label }) => label)
    .filter((label) => !always.includes(label))
    .join(', ');

/**
 * The role is the string '1' here and the number 1 in the planner's case, so both forms are
 * covered.
 */
const pregnant = { user_role_type: '1', user_type: 'pregnant', change_lmp_date: 'No', is_app_stop: 'No' };
const own = 'Add partner, Change batch schedule, Change baby quality';
const request = { key: 'r', full_name: 'Arjun', mobile_number: '919812345678', status: 'Pending' };

// The days sit on the borders: 200 is the last that allows moving the course, 201 the first that
// does not, and 250 offers 'Stop app'. The two agents differ in the type of the flag alone: 1
// shows the booking row, '1' does not.
test.each<[string, UserInfo, string]>([
  ['nothing is known of her', {}, ''],
  [
    'a planner',
    { user_role_type: 1, user_type: 'planner', current_day: 20, is_app_stop: 'No' },
    'Add partner, Change batch schedule, Upgrade to pregnant',
  ],
  ['day 200', { ...pregnant, current_day: '200' }, `${own}, Change Day, pause app`],
  ['day 201', { ...pregnant, current_day: 201 }, own],
  ['day 250', { ...pregnant, current_day: 250 }, `${own}, Stop app`],
  ['paused early', { ...pregnant, current_day: 90, is_app_stop: 'Pause' }, `${own}, Change Day, resume app`],
  ['paused late', { ...pregnant, current_day: 260, is_app_stop: 'Pause' }, own],
  ['not the main user', { ...pregnant, user_role_type: 2, current_day: 90 }, 'Change baby quality'],
  [
    'an agent with appointments',
    { ...pregnant, current_day: 210, agent_info: { is_enable_appointment: 1 } },
    `Book appoinment, ${own}`,
  ],
  ['an agent without', { ...pregnant, current_day: 210, agent_info: { is_enable_appointment: '1' } }, own],
  [
    'her own request beside a linked partner',
    { ...pregnant, current_day: 210, partnerInfo: { full_name: 'A' }, myRequest: request },
    'Cancel partner request, Change batch schedule, Change baby quality',
  ],
])('the side menu offers what fits: %s', (_, info, expected) => {
  expect(shownTo(info)).toBe(expected);
});

test('only Android has settings of ours for the notifications', () => {
  // A function and not a value, because the entry has to be asked again after osName is replaced.
  const offersSettings = () =>
    sideMenu.find(({ label }) => label === 'Notification Settings')!.isFor!({}, { update_quality: '' });
  expect(offersSettings()).toBe(true);
  jest.replaceProperty(jest.requireMock('@/platform/device'), 'osName', 'ios');
  expect(offersSettings()).toBe(false);
  // Undoes the replaced property, so later tests see 'android' again.
  jest.restoreAllMocks();
});

test('an entry tells where she stands', () => {
  const texts = (info: UserInfo, label: string) => {
    // Two entries carry the label 'Change Day', so isFor has to pick the one that fits the record.
    const entry = sideMenu.find((each) => each.label === label && each.isFor?.(info, { update_quality: '' }));
    return [entry?.detail?.(info), ...(entry?.marks?.(info) ?? [])];
  };
  const used = { ...pregnant, current_day: 90, change_lmp_date: 'Yes', myRequest: request };
  expect(texts({ ...used, lmp_date: '2026-01-17' }, 'Change Day')).toEqual([
    undefined,
    '0 attempt left...',
    'LMP : 17-01-2026',
  ]);
  expect(texts({ ...used, lmp_date: '' }, 'Change Day')).toEqual([undefined, '0 attempt left...']);
  expect(texts(used, 'Cancel partner request')).toEqual(['(Sent to Arjun | 919812345678)']);
});
