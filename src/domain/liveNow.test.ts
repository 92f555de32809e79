/*
 * Checks which cards liveNow lists, in what order and with what label. One shared set of user
 * information holds entries that should show at 18:05 beside others that should not, and the tests
 * vary the moment, the options or the sources given.
 */
import { liveNow } from './liveNow';
import type { UserInfo } from './records/user';

const now = new Date('2026-02-15T18:05:00');
const end = { endtime: '2026-02-15 19:00:00' };
/**
 * 'ended' stands before W and opened on the same day, so W appears in the result just because
 * ended classes are dropped before the search. 'no end' is live by its start but has no end to
 * reach, and must stay out.
 */
const info: UserInfo = {
  recodedEvent: {
    event_key: 'R',
    user_slot_detail: { start_date: '2026-02-15 18:00:00', end_date: '2026-02-15 19:00:00' },
  },
  weeklyExpertDetail: [
    {
      class_key: 'ended',
      class_status: 'Active',
      start_date: '2026-02-15 10:00:00',
      endtime: '2026-02-15 11:00:00',
    },
    { class_key: 'W', class_status: 'Active', start_date: '2026-02-15 18:00:00', ...end },
  ],
  liveYogaDetail: [
    { starttime: '2026-02-15 18:10:00', start_time: '06:10 PM', is_holiday: 0, is_day_holiday: 0, ...end },
  ],
  eventDetail: [
    {
      event_key: 'E',
      main_type: 'event',
      start_date: '2026-02-15 18:00:00',
      end_date: '2026-02-15 19:00:00',
    },
    { event_key: 'P', main_type: 'promotional', start_date: '2026-02-15 18:00:00', ...end },
    { event_key: 'no end', main_type: 'event', start_date: '2026-02-15 18:00:00' },
    { event_key: 'tomorrow', main_type: 'event', start_date: '2026-02-16 18:00:00', ...end },
  ],
};
const keys = (...args: Parameters<typeof liveNow>) => liveNow(...args).map((card) => card.event_key);

test('lists what she can join, workshops first and her recorded slot last', () => {
  expect(liveNow(info, now).map((card) => `${card.event_key}: ${card.isLiveNowGlobalLabel}`)).toEqual([
    'E: • Live Now',
    'P: • Live Now',
    'live_yoga_2026-02-15 18:10:00: ⦿ Live at 06:10 PM',
    'W: ⦿ Live Now',
    'R: • Live Now',
  ]);
  // eventsOnly removes the promotional workshop P but leaves the expert class W alone, as it
  // applies to workshops.
  expect(keys({ ...info, liveYogaDetail: [] }, now, { eventsOnly: true, dismissed: ['R'] })).toEqual([
    'E',
    'W',
  ]);
});

test('her recorded slot is not live before its start', () => {
  // Unlike the others, the slot has no 15 minutes of early opening.
  expect(keys({ recodedEvent: info.recodedEvent }, new Date('2026-02-15T17:59:59'))).toEqual([]);
});

test('everything leaves at its end', () => {
  expect(liveNow(info, new Date('2026-02-15T19:00:00'))).toEqual([]);
  expect(liveNow({ liveYogaDetail: [], recodedEvent: null }, now)).toEqual([]);
});

test('a webinar shows without any other expert class, until an hour after its start', () => {
  const classWebinarVideo = [{ weely_class_details: { class_key: 'W', start_date: '2026-02-15 17:30:00' } }];
  expect(keys({ classWebinarVideo }, now)).toEqual(['W']);
  // With no end sent, 17:30 plus one hour gives 18:30, and at that very moment the card is gone.
  expect(keys({ classWebinarVideo }, new Date('2026-02-15T18:30:00'))).toEqual([]);
});
