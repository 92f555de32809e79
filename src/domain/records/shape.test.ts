/*
 * Pins down how the readers turn loose server values into typed ones: fields first, then lists,
 * then records that count as none, last a single entry in a list's place. All but the last go
 * through `entry`.
 */
import { always, flag, list, num, oneOrMore, record, text, withData } from './shape';

const entry = record({ key: always(num), title: text, day: num, is_done: flag, tags: list(text) });
const read = (data: unknown, more?: object) =>
  withData(list(entry), { owner: record({ name: text }) })({ status: 200, data, ...more });

// No row sends `key`, so `always` adds it as "". A null `day` becomes undefined, which `toEqual`
// treats as absent.
test.each([
  [
    { title: null, day: null, is_done: null, tags: null },
    { title: '', is_done: null, tags: [] },
  ],
  [
    { title: { a: 1 }, day: [], is_done: {}, tags: '' },
    { title: '', is_done: null, tags: [] },
  ],
  [
    { title: 108, day: '7', is_done: true, tags: ['a', null, 2, {}] },
    { title: '108', day: '7', is_done: 1, tags: ['a', '2'] },
  ],
  [{ unknown: { kept: 1 } }, { unknown: { kept: 1 } }],
])('the fields %j are read as %j', (sent, fields) => expect(entry(sent)).toEqual({ key: '', ...fields }));

// Keys 0 and 2 are all digits, so that record is a list with a gap; `key` is not, so its record
// gives [].
test.each([
  [
    [{ key: 1 }, null, 'x', {}, [], { key: 2 }],
    [{ key: 1 }, { key: 2 }],
  ],
  [{ 0: { key: 1 }, 2: { key: 2 } }, [{ key: 1 }, { key: 2 }]],
  [{ key: 1 }, []],
  [{}, []],
  ['', []],
  [null, undefined],
  [undefined, undefined],
])('the data %j is the list %j', (data, items) => expect(read(data).data).toEqual(items));

// Beside the data null stays null; as the data it becomes undefined.
test.each(['', null, [], {}, 5])('%j in a record’s place is none', (owner) => {
  expect(read([], { owner })).toEqual({ status: 200, data: [], owner: null });
  expect(withData(entry)({ status: 200, data: owner }).data).toBeUndefined();
});

test('a single entry may stand for its list', () => {
  expect(['a', ['a', 'b'], '', null].map(oneOrMore(text))).toEqual([['a'], ['a', 'b'], [], []]);
});
