/*
 * Checks the workshop rules against fixed moments of January 2025: which reminders are set or
 * cancelled, what state her recorded slot is in, which days are offered and which masterclass is
 * counted down to. Each check that depends on the time hands in its own `now`, so no result hangs
 * on the real clock. `at`, `event` and `slot` build the input that the cases share.
 */
import { showDay } from './day';
import { letteredClock, livePhase, parseStart, timeParts } from './live';
import { recordedEvent, type WorkshopEvent } from './records/classes';
import {
  bookedMasterclass,
  dayChips,
  eventsOfDay,
  hasSeat,
  nextJoinedMoms,
  recordedPhase,
  reminders,
  shownDay,
  watchedTime,
} from './workshops';

// 5 January 2025 is a Sunday.
const at = (time: string) => new Date(`2025-${time}`);
/**
 * `event('01-05 10:00')` starts at '2025-01-05 10:00:00' on the day '2025-01-05', cut from the
 * first five characters. It holds no seat unless the second argument says so, as 1 or '1'.
 */
const event = (start: string, is_notify: WorkshopEvent['is_notify'] = 0): WorkshopEvent => ({
  title: start,
  start_date: `2025-${start}:00`,
  event_start_date: `2025-${start.slice(0, 5)}`,
  event_link: 'https://join',
  is_notify,
});
const slot = {
  recorded_link_1: 'https://watch',
  user_slot_detail: {
    event_start_time: '06:00 PM',
    start_date: '2025-01-05 18:00:00',
    end_date: '2025-01-05 19:00:00',
  },
};

// With `now` at 09:00, a start at 15:00 gives 14:45:10: the join opens a quarter of an hour
// before, and the seconds are then set to 10. The unbooked 10:00 loses to a seat although it is
// sooner. In the last case 09:10 has been open since 08:55 and the other start is tomorrow, so
// nothing is set.
test.each([
  [
    'the soonest seat',
    [event('01-05 10:00'), event('01-05 15:00', '1'), event('01-05 18:00', 1)],
    '14:45:10',
  ],
  ['without seats the last listed', [event('01-05 10:00'), event('01-05 18:00')], '17:45:10'],
  ['whatever its time', [event('01-05 18:00'), event('01-05 10:00')], '09:45:10'],
  ['only today and only ahead', [event('01-05 09:10', 1), event('01-06 10:00', 1)], undefined],
])('the workshop reminder takes %s', (_, events, time) => {
  const { set, cancel } = reminders(events, null, at('01-05T09:00'), false);
  expect(set.map((request) => [request.id, request.date])).toEqual(time ? [['10', at(`01-05T${time}`)]] : []);
  expect(cancel).toEqual([]);
});

// The flag is read back from the reminder's own data, as it would be from a pending one. Once it
// is true, an unbooked workshop leaves the pending reminder alone, while a seat replaces it even
// if it starts sooner.
test('a pending reminder for a seat yields only to another seat', () => {
  const now = at('01-05T09:00');
  const [pending] = reminders([event('01-05 15:00', 1)], null, now, false).set;
  const seatPending = hasSeat(pending?.userInfo ?? {});
  expect(seatPending).toBe(true);
  expect(reminders([event('01-05 18:00')], null, now, seatPending).set).toEqual([]);
  expect(reminders([event('01-05 10:00', 1)], null, now, seatPending).set).toHaveLength(1);
});

// The numbers are days, hours, minutes and seconds left. From 15:56:55.3 on the 4th to 18:00 on
// the 5th is 1 day, 2:03:04.7, and the fraction is dropped. On that earlier day "15" is cancelled;
// on the day itself it is set for 18:00:10. After the end the phase stays 'running' and the time
// left stops at zero.
test.each([
  ['01-04T15:56:55.300', 'waiting', [1, 2, 3, 4], [], ['15']],
  ['01-05T09:00:00', 'waiting', [0, 9, 0, 0], [at('01-05T18:00:10')], []],
  ['01-05T18:54:51', 'running', [0, 0, 5, 9], [], []],
  ['01-05T20:00:00', 'running', [0, 0, 0, 0], [], []],
])('her recorded slot at %s is %s', (time, phase, left, dates, cancel) => {
  const recorded = recordedPhase(slot, at(time));
  expect(recorded.phase).toBe(phase);
  expect(Object.values(timeParts(recorded.msLeft))).toEqual(left);

  const plan = reminders([], slot, at(time), false);
  expect(plan.set.map((request) => request.date)).toEqual(dates);
  expect(plan.cancel).toEqual(cancel);
});

test('tells no recorded workshop from one without a slot', () => {
  const phases = ['', null, [], {}].map(recordedEvent).map((none) => recordedPhase(none, at('01-05')).phase);
  expect(new Set(phases)).toEqual(new Set(['none']));
  for (const user_slot_detail of ['', null, undefined, [], {}]) {
    expect(recordedPhase(recordedEvent({ event_key: 'k', user_slot_detail }), at('01-05')).phase).toBe(
      'unbooked',
    );
  }
});

// Chips come out by day, not in the order of the list, and a Sunday that is also today or tomorrow
// appears once.
test('the days offered, and whose workshops show', () => {
  const chips = (events: WorkshopEvent[], now: Date) =>
    dayChips(events, now).map((chip) => [chip.day, chip.dayName, chip.dayDuration]);

  expect(chips([event('01-06 10:00'), event('01-05 10:00')], at('01-05T12:00'))).toEqual([
    ['2025-01-05', 'Sunday', 'Today'],
    ['2025-01-06', 'Monday', 'Tomorrow'],
  ]);
  expect(chips([event('01-05 10:00')], at('01-04T12:00'))).toEqual([['2025-01-05', 'Sunday', 'Tomorrow']]);

  // Seen from Monday the 6th, Wednesday the 8th gets no chip, being neither today, tomorrow nor a
  // Sunday, yet it is still the next day with workshops. After the last day the choice falls back
  // to the first one, also the 8th. The start 'soon' can't be read and counts nowhere.
  const later = [event('01-12 10:00'), event('01-08 10:00'), { start_date: 'soon' }];
  expect(chips(later, at('01-06T12:00'))).toEqual([['2025-01-12', 'Sunday', '']]);
  expect(shownDay(later, '2025-01-06')).toBe('2025-01-08');
  expect(eventsOfDay(later, '2025-01-06')).toEqual([later[1]]);
  expect(eventsOfDay(later, '2025-02-01')).toEqual([later[1]]);
  expect(eventsOfDay([{}], '2025-02-01')).toEqual([]);
});

test('the masterclass of the Learn tab is the next booked one, else the earliest past one', () => {
  const now = at('01-05T12:00');
  const past = event('01-04 10:00', 1);
  const next = event('01-06 16:00', 1);
  const booked = bookedMasterclass([event('01-05 13:00'), next, past], now);
  expect(booked).toBe(next);
  expect(showDay(booked?.start_date, 'D MMMM')).toBe('6 January');
  // The workshop starts at 16:00 on the 6th, so it opens at 15:45, which is 27 hours and 45
  // minutes after noon on the 5th.
  expect(letteredClock(livePhase(parseStart(booked?.start_date), now).msToOpen)).toBe(
    '01d : 03h : 45m : 00s',
  );
  expect(bookedMasterclass([event('01-04 11:00', 1), past], now)).toBe(past);
  expect(bookedMasterclass([{ is_notify: 1 }], now)).toBeNull();
});

test('small counts', () => {
  expect([3_725_900, 360_000_000].map(watchedTime)).toEqual(['01:02:05', '100:00:00']);
  // '94' gives 95, the highest number; '95' would give 96 and starts again at 50, as does text
  // that is no number.
  expect([null, '', '94', '95', 'x'].map(nextJoinedMoms)).toEqual([51, 51, 95, 50, 50]);
});
