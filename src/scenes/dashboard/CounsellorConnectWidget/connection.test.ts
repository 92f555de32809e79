/*
 * Runs connectionOf over a table of server answers and compares the lines she is told and the
 * number to chat with.
 */
import { connectionOf } from './connection';

/**
 * One flag is the text '1' and the other the number 1; both count, as isReachable converts them
 * with Number.
 */
const meera = {
  full_name: 'Meera',
  mobile_number: '91 98',
  is_whatsapp_counselor: '1',
  is_counselor_online: 1,
};
const withSupport = 'You are now chatting with our support.';
const withMeera = ['Meera is online.', 'You are now chatting with Meera'];

test.each([
  ['a counsellor who is online', 200, meera, withMeera, '91 98'],
  ['one without a number', 200, { ...meera, mobile_number: null }, withMeera, undefined],
  [
    'one who does not chat',
    200,
    { ...meera, is_whatsapp_counselor: 0 },
    ['Meera is offline.', withSupport],
    undefined,
  ],
  ['nobody', 200, undefined, ['Anjali is offline.', withSupport], undefined],
  ['no counsellor of hers', 404, undefined, [withSupport], undefined],
])('the server names %s', (_, status, data, lines, number) => {
  const connection = connectionOf(
    { statusCode: status, data: { status, message: '', data } },
    'english',
    'Anjali',
  );
  // toEqual treats a missing number like an undefined one, so answers that carry no such key pass
  // too.
  expect(connection).toEqual({ lines: [expect.stringMatching(/^Connecting/), ...lines], number });
});
