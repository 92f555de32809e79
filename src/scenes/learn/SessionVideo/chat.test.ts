/*
 * Checks the rules of the chat against one small workshop that starts at 10:00:00 UTC. The tests
 * share a viewer who comes at 10:05:30, so her join point is 10:05:00.
 */
import { added, formatDuration, joinPoint, linkOf, received, scripted, type ChatMessage } from './chat';

const start = Date.UTC(2025, 0, 5, 10);
const line = (time: string, more = {}) => ({ time, message: time, ...more });
const workshop = {
  start_date_time: '2025-01-05 10:00:00',
  admin_chat_messages: [line('00:04:59'), line('00:05:00'), line('soon')],
  workshop_videos: [{ messages: [line('00:06:00'), line('00:07:00', { timestamp: `${start + 329_000}` })] }],
};
/**
 * 330 seconds are five and a half minutes; joinPoint cuts them to 300.
 */
const joined = start + 330_000;

test('who comes late sees the script from the minute in which she came', () => {
  // 00:04:59 lies before 300 seconds, "soon" is no time, and 00:07:00 is dropped because its own
  // timestamp, 329 seconds, is before 330.
  expect(scripted(workshop, joined).map(({ at, message }) => [(at - start) / 1000, message.text])).toEqual([
    [300, '00:05:00'],
    [360, '00:06:00'],
  ]);
  // Ten minutes early nothing is old, so just "soon" is left out.
  expect(scripted(workshop, start - 600_000)).toHaveLength(4);
});

test('who comes back within the minute sees a scripted line once', () => {
  const lines = [joined, joined + 20_000].flatMap((at) =>
    scripted(workshop, at).map(({ message }) => message),
  );
  // Both visits fall into minute five and give the same ids, so added keeps two of the four lines.
  expect(lines.reduce(added, []).map(({ text }) => text)).toEqual(['00:05:00', '00:06:00']);
});

test('a message is taken once, and not from before she came', () => {
  const from = joinPoint(workshop, joined);
  const sent = { id: 'a', socketId: 'me', text: 'Hello', timestamp: '2025-01-05 10:05:00' };
  const first = received([sent], [], from, 'me');
  expect(first).toMatchObject({ text: 'Hello', self: true });
  expect(received(sent, [first!], from, 'me')).toBeNull();
  expect(received({ ...sent, timestamp: '2025-01-05 10:04:59' }, [], from, 'me')).toBeNull();
  expect(received(sent, [], null, 'me')).toBeNull();
});

test('messages without an id are told by their sender and time, in whatever form that comes', () => {
  const from = joinPoint(workshop, joined);
  const said = [
    { timestamp: start + 300_000 },
    { timestamp: start + 301_000 },
    { timestamp: start + 301_000 },
    { timestamp: start + 299_000 },
    { createdAt: '2025-01-05 10:05:02' },
    {},
    {},
  ].reduce<ChatMessage[]>((list, sent) => {
    const message = received({ socketId: 'hers', text: 'Hello', ...sent }, list, from, 'me');
    return message ? added(list, message) : list;
  }, []);
  // The repeated 301 and the early 299 fall away. The two without a time get fresh ids and both
  // stay.
  expect(said).toHaveLength(5);
});

test('a touch on a message opens its link', () => {
  const button = { id: '1', type: 'button', url: 'https://a', text: 'See https://b now' };
  expect(linkOf({ ...button, isClickable: true })).toBe('https://a');
  expect(linkOf(button)).toBe('https://b');
  expect(linkOf({ id: '2', text: 'javascript:x' })).toBeUndefined();
});

test('the time that she watched goes on beyond a day', () => {
  // 360,000.999 seconds are 100 hours; the fraction is cut off.
  expect([3_725_000, 360_000_999].map(formatDuration)).toEqual(['01:02:05', '100:00:00']);
});
