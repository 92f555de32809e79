/*
 * Pins down how digits are placed, erased and found in a message.
 */
import { codeIn, erased, typed } from './codeEntry';

// A box reports its whole text: '2x' in box 1 loses the x, and the focus still moves to box 2.
test.each([
  ['', 0, '4', '4', 1],
  ['482', 3, '1', '4821', 3],
  ['', 0, '123456', '1234', 3],
  ['12', 2, '78', '1278', 3],
  ['1234', 1, '', '134', 1],
  ['1234', 1, '9', '1934', 2],
  ['12', 1, '2x', '12', 2],
])('"%s", then in box %i "%s", gives "%s"', (code, box, text, next, focus) =>
  expect(typed(code, box, text)).toEqual({ code: next, box: focus }),
);

test('backspace takes the digit before an empty box, and leaves a full one to the box itself', () => {
  expect(erased('12', 2)).toEqual({ code: '1', box: 1 });
  expect(erased('12', 1)).toBeNull();
  expect(erased('', 0)).toBeNull();
});

// A longer run yields its first four digits; 911 is too short.
test.each([
  ['Your Tavomi code is 4821. Valid for 10 minutes.', '4821'],
  ['<#> 123456 is your code', '1234'],
  ['Call 911 now', undefined],
])('the code in "%s" is %s', (message, code) => expect(codeIn(message)).toBe(code));
