/*
 * Checks the path of a class from the server's lists to the screen: groups become one list, from
 * which the live class, the next one, the day's badge, the reminders and the step after a press
 * are worked out. The helpers build classes from a day and a time in one month, and a fixed moment
 * is passed in instead of the real clock. The flags for holidays run through most of it, because a
 * class without them may be live but doesn't count as held.
 */
import { wordedClock } from './live';
import {
  classOpening,
  classReminders,
  dayOff,
  findLive,
  findNext,
  joinStep,
  webinarClass,
  weeklyClasses,
  yogaClasses,
} from './liveClasses';
import type { WeeklyClassItem, YogaClassItem } from './records/classes';

/**
 * Without an offset the text is read as local time, the same way as the starts in the lists, so
 * the two can be compared in whatever zone the tests run.
 */
const at = (time: string) => new Date(`2026-02-${time}`);
const now = at('15T18:05');
/**
 * Numbers and strings are mixed on purpose of the check: the flags are compared after Number(), so
 * '0' and 0 must count alike.
 */
const HELD = { is_holiday: 0, is_day_holiday: '0' };
const HOLIDAY = { is_holiday: '1', is_day_holiday: 0 };
const BREAK = { is_holiday: 1, is_day_holiday: 1 };

const yoga = (class_key: string, time: string, more: YogaClassItem = HELD): YogaClassItem => ({
  class_key,
  starttime: `2026-02-${time}:00`,
  start_time: 'its time',
  link: `https://${class_key}`,
  ...more,
});
const weekly = (class_key: string, time: string, more: WeeklyClassItem = {}): WeeklyClassItem => ({
  class_key,
  class_status: 'Active',
  start_date: `2026-02-${time}:00`,
  start_time: 'its time',
  linkes: `https://${class_key}`,
  ...more,
});
const webinar = (time: string, more: WeeklyClassItem = {}) => [
  {
    weely_class_details: { start_date: `2026-02-${time}:00`, ...more },
  },
];

// At 18:05 a class at 18:10 has been open since 17:55 and is live. The next class is sought from
// 17:50 on, so one at 18:00 still counts but one at 07:00 doesn't, unless no held class lies
// ahead. The badge needs all of today's classes to be off, which is why the third row has none.
test.each([
  ['the first opened', [[yoga('A', '15 07:00'), yoga('B', '15 18:00')]], 'A ⦿ Live Now', 'B', ''],
  [
    'groups joined by start',
    [[yoga('A', '15 18:30')], [yoga('B', '15 18:10')]],
    'B ⦿ Live at its time',
    'B',
    '',
  ],
  [
    'a holiday of one',
    [[yoga('A', '15 18:10', HOLIDAY), yoga('B', '15 18:15')]],
    'B ⦿ Live at its time',
    'B',
    '',
  ],
  ['a weekly break', [[yoga('A', '15 18:10', BREAK), yoga('B', '16 07:00')]], '', 'B', 'Weekly Break'],
  ['a holiday', [[yoga('A', '15 18:10', HOLIDAY)]], '', undefined, 'Holiday'],
  ['nothing held ahead', [[yoga('A', '15 07:00'), yoga('B', '16 07:00', HOLIDAY)]], 'A ⦿ Live Now', 'A', ''],
  ['no marks', [[yoga('A', '15 18:10', {})]], 'A ⦿ Live at its time', undefined, ''],
  ['an unreadable start', [[yoga('A', 'soon'), yoga('B', '16 07:00')]], '', 'B', ''],
  ['no classes', [[]], '', undefined, ''],
])('yoga with %s', (_, groups, live, next, badge) => {
  const list = yogaClasses(groups.map((yogaList) => ({ yogaList })));
  const found = findLive('yoga', list, now);
  expect(found ? `${found.item.class_key} ${found.label}` : '').toBe(live);
  expect(findNext('yoga', list, now)?.class_key).toBe(next);
  expect(dayOff(list, now)).toBe(badge);
});

// A opens at 18:15, ten minutes after now, and B has been open since 17:15. Looking through the
// whole list finds B; with todayDecides the search stops at A, the first in the server's order,
// and gives null. X is closed and drops out before that.
test('of the weekly classes the first opened is live, unless the first of today decides', () => {
  const list = weeklyClasses({
    scheduleList: [
      weekly('X', '15 17:00', { class_status: 'Closed' }),
      weekly('A', '15 18:30'),
      weekly('B', '15 17:30'),
    ],
  });
  expect(findLive('weekly', list, now)?.item.class_key).toBe('B');
  expect(findLive('weekly', list, now, { todayDecides: true })).toBeNull();
});

// An end that is missing or before the start is replaced by start plus one hour, here 18:30.
// Reminders go by the end as sent, so 17:00 rules them out at 18:05 although the class itself
// isn't over.
test.each([
  ['without an end', {}, '18:30', false, true],
  ['with an end before its start', { endtime: '2026-02-15 17:00:00' }, '18:30', false, false],
  ['that has ended', { endtime: '2026-02-15 18:00:00' }, '18:00', true, false],
])('a webinar %s', (_, more, end, over, remind) => {
  const found = webinarClass(webinar('15 17:30', { ...more, video_url: 'v' }), now);
  // With no class_key the video_url names the class in the key, followed by the start as it was
  // sent.
  expect(found).toMatchObject({
    over,
    remind,
    markKey: '@CLASS_WEBINAR_REMOVED_v_2026-02-15 17:30:00',
    item: { start_time: '05:30 PM', endtime: `2026-02-15 ${end}:00`, linkes: 'v', class_status: 'Active' },
  });
});

test('the webinar stands before the classes, but not twice', () => {
  const item = webinarClass(webinar('15 17:30', { class_key: 'W' }), now)?.item;
  const keys = (scheduleList: WeeklyClassItem[]) =>
    weeklyClasses({ scheduleList }, item).map((one) => one.class_key);
  expect(keys([weekly('A', '15 18:30')])).toEqual(['W', 'A']);
  // The closed W is not listed itself, yet it keeps the webinar out: the search for the same key
  // and start covers the group before inactive classes are dropped.
  expect(keys([weekly('A', '15 18:30'), weekly('W', '15 17:30', { class_status: 'Closed' })])).toEqual(['A']);
  for (const none of [undefined, [], [{}], webinar('soon')]) {
    expect(webinarClass(none, now)).toBeNull();
  }
});

describe('reminders', () => {
  // Flattens the result for comparing: a reminder to set becomes a triple, a cancelled id stays a
  // bare string, and these come last.
  const plan = (...args: Parameters<typeof classReminders>) => {
    const { set, cancel } = classReminders(...args);
    return [...set.map(({ id, date, title }) => [id, date, title]), ...cancel];
  };
  const ready = 'Get Ready for Weekly class. Class will start at ';

  test('the two of a kind choose their class apart', () => {
    // At 09:00 the hour's notice needs a start from 10:00 on. A is too early, B is off and W
    // belongs to the webinar's own reminders, so C is taken. A quarter's notice needs 09:15 or
    // later, which A meets.
    const list = [
      weekly('A', '15 09:50'),
      weekly('B', '15 11:00', HOLIDAY),
      weekly('C', '16 16:00'),
      weekly('W', '15 10:30', { is_webinar_item: true }),
    ];
    expect(plan('weekly', list, at('15T09:00'))).toEqual([
      ['18', at('16T15:00'), 'Expert Lecture will be live in 1 hour'],
      ['12', at('15T09:35'), `${ready}its time`],
    ]);
  });

  test('a reminder whose time has passed is cancelled', () => {
    // An hour before 09:50 is 08:50, already past at 09:00, so id 19 is cancelled while the
    // quarter's notice at 09:35 remains.
    const item = webinarClass(webinar('15 09:50'), at('15T09:00'))?.item;
    expect(plan('webinar', item ? [item] : [], at('15T09:00'))).toEqual([
      ['16', at('15T09:35'), `${ready}09:50 AM`],
      '19',
    ]);
  });

  test('yoga needs a class that is surely held', () => {
    // A has no flags, B is off, and C is held but has no readable start to count back from; both
    // ids must be cancelled.
    const list = [yoga('A', '16 07:00', {}), yoga('B', '16 08:00', HOLIDAY), yoga('C', 'soon')];
    expect(plan('yoga', list, now)).toEqual(['17', '11']);
  });
});

describe('a press on a class', () => {
  // Both classes start at 18:00 and sorting keeps equal starts in their given order, so the
  // recorded one comes out first.
  const [recorded, plain] = yogaClasses([
    { yogaList: [yoga('A', '15 18:00')], is_yoga_recorded_class: 1 },
    { yogaList: [yoga('B', '15 18:00')] },
  ]);
  const member = { isGuest: false, yoga_batch_schedul: 5, redirect_webinar_url: '0' };
  const guest = { ...member, isGuest: true, yoga_batch_schedul: 0 };
  const player = {
    to: 'player',
    title: 'Live yoga class',
    starttime: '2026-02-15 18:00:00',
    externalRecordedWorkshopCategory: '',
  };

  // The rows follow the order of the checks: batch, nothing live, guest, player, link. A guest
  // isn't asked for a batch even with 0, and a batch that is absent altogether doesn't count as
  // unchosen.
  test.each([
    ['without a batch', plain, { ...member, yoga_batch_schedul: '0' }, {}, { to: 'batch' }],
    [
      'without a batch, by a link',
      plain,
      { ...member, yoga_batch_schedul: '' },
      { askBatch: false },
      { to: 'link', link: 'https://B' },
    ],
    ['with an unknown batch', null, { isGuest: false }, {}, { to: 'schedule' }],
    ['by a guest, nothing live', null, guest, {}, { to: 'schedule' }],
    ['by a guest', plain, guest, {}, { to: 'signIn' }],
    ['that is live beside a recorded one', plain, member, {}, { to: 'link', link: 'https://B' }],
    ['that is recorded', recorded, member, {}, player],
    ['that is recorded, no word on where it plays', recorded, { isGuest: false }, {}, player],
    [
      'that is recorded but plays outside',
      recorded,
      { ...member, redirect_webinar_url: '1' },
      {},
      { to: 'link', link: 'https://A' },
    ],
  ])('%s', (_, live, user, options, step) => {
    expect(joinStep('yoga', live ?? null, user, options)).toEqual(step);
  });

  test('a group’s mark for recordings does not reach the webinar', () => {
    const item = webinarClass(webinar('15 18:00', { linkes: 'https://W' }), now)?.item;
    // The mark is copied onto the group's own classes before the webinar is put in front, so the
    // webinar opens by its link.
    const [first] = weeklyClasses(
      { scheduleList: [weekly('A', '15 18:00')], is_weekly_recorded_class: 1 },
      item,
    );
    expect(joinStep('weekly', first ?? null, member)).toEqual({ to: 'link', link: 'https://W' });
  });
});

// 13:19 on the 18th opens at 13:04, 3 days and 03:03:45 after 10:00:15. Yesterday's class is
// 'over' for livePhase, but a class still listed can be joined, so it must come out as live.
test.each([
  ['days ahead', yoga('A', '18 13:19'), 'ahead 3 day : 3 hours : 3 min : 45 sec'],
  ['a quarter of an hour before its start', yoga('A', '15 10:15'), 'live'],
  ['of yesterday, still listed', yoga('A', '14 10:00'), 'live'],
  ['with an unreadable start', yoga('A', 'soon'), 'live'],
  ['on a holiday', yoga('A', '15 10:00', HOLIDAY), 'off'],
])('the first class of a schedule, %s', (_, item, expected) => {
  const { phase, msToOpen } = classOpening('yoga', item, at('15T10:00:15'));
  expect(phase === 'ahead' ? `ahead ${wordedClock(msToOpen)}` : phase).toBe(expected);
});
